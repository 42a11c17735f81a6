// The page's own rhythm.

/** A page that comes back from the background takes one short step: no countdown ends in a pocket. */
const longest = 0.1;

/** Calls before every picture that the browser shows, with the seconds of play since the last one. */
export function everyFrame(call: (seconds: number) => void): void {
  let last: number | null = null;
  const frame = (now: number) => {
    // Asked for first, so that an error costs one frame and not the game.
    requestAnimationFrame(frame);
    const seconds = last === null ? 0 : (now - last) / 1000;
    last = now;
    call(Math.min(longest, seconds));
  };
  requestAnimationFrame(frame);
}
