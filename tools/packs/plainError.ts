/** Something wrong with the game's data: one line tells it, and where it was found helps nobody. */
export function plainError(message: string): Error {
  const error = new Error(message);
  error.stack = `Error: ${message}`;
  return error;
}
