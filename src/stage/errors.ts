// One faulty handler must not stop the game: what it throws is reported, and the frame goes on.
// Tests look at the list and fail on anything in it.

export const errors = {
  list: [] as unknown[],
  report(error: unknown): void {
    errors.list.push(error);
    if (errors.list.length > 100) errors.list.shift();
    console.error(error);
  },
};

export function guard(run: () => void): void {
  try {
    run();
  } catch (error) {
    errors.report(error);
  }
}
