import { after } from './time';

/** Fails when something takes longer than that many seconds of play. */
export const inTime = <T>(load: Promise<T>, seconds: number): Promise<T> =>
  new Promise((resolve, reject) => {
    const limit = after(seconds, () => reject(new Error(`nothing for ${seconds} s`)));
    load.then(resolve, reject).finally(() => limit.cancel());
  });
