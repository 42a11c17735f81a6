import type { Reading } from '../engines/services/miniGameContent/hosts';

export type ReadingCall = (reading: Reading) => void;

/** The answers of a host's sensor call, as lines of the log. */
export const logged = (call: string) => ({
  success: () => console.info(call, 'success'),
  fail: (error?: unknown) => console.warn(call, 'fail', error),
  complete: () => console.info(call, 'complete'),
});
