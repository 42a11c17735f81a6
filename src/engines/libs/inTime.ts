import { after } from '../../stage/time';

/** A connection that says nothing for so long will not bring it any more. */
const patience = 30;

/** Fails when a load takes too long: in a tunnel one can stay silent for ever. */
export const inTime = <T>(load: Promise<T>, seconds = patience): Promise<T> =>
  new Promise((resolve, reject) => {
    const limit = after(seconds, () => reject(new Error(`nothing for ${seconds} s`)));
    load.then(resolve, reject).finally(() => limit.cancel());
  });
