/** One thing we watch, with its bar. */
export const line = (what: string, value: string, bar: string, limit = 'at most'): void =>
  console.log(`${what.padEnd(52)} ${value.padStart(10)}   (${limit} ${bar})`);

export const kilobytes = (bytes: number): string => `${(bytes / 1024).toFixed(1)} KB`;
