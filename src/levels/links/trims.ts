// What is drawn once on an item or on the ground under them all.
import type { Pen } from '../../stage/looks';

/** Draws around the middle of a face of this size. */
export type Trim = (pen: Pen, width: number, height: number) => void;

/**
 * Only adds dashes to the path, so the caller sets the colour and strokes. Each dash fills the
 * middle 56% of its share of the way, which leaves equal gaps at both ends.
 */
function dashed(pen: Pen, x: number, y: number, dx: number, dy: number, on: number): void {
  const length = Math.hypot(dx, dy);
  // Rounding to whole shares keeps the dashes even: 154 units with `on` 10 give 154 / 19, so 8
  // dashes. A very short way still gets one.
  const count = Math.max(1, Math.round(length / (on * 1.9)));
  for (let i = 0; i < count; i++) {
    const [a, b] = [(i + 0.22) / count, (i + 0.78) / count];
    pen.moveTo(x + dx * a, y + dy * a);
    pen.lineTo(x + dx * b, y + dy * b);
  }
}

/** A seam along the edge. */
export const seam =
  (colour: string, inset = 9, width = 3): Trim =>
  (pen, w, h) => {
    const [x, y] = [w / 2 - inset, h / 2 - inset];
    const corner = 14;
    Object.assign(pen, { strokeColour: colour, lineWidth: width });
    // Each turn draws two opposite edges, which start and stop 14 units short of the corners so
    // that the dashes do not meet there.
    for (const side of [1, -1]) {
      dashed(pen, -x + corner, side * y, 2 * (x - corner), 0, 10);
      dashed(pen, side * x, -y + corner, 0, 2 * (y - corner), 10);
    }
    pen.stroke();
  };

/** Heads of nails or screws in the corners. */
export const nails =
  (colour: string, light: string, inset = 14, radius = 4.5): Trim =>
  (pen, w, h) => {
    for (const x of [-1, 1]) {
      for (const y of [-1, 1]) {
        const [left, top] = [x * (w / 2 - inset), y * (h / 2 - inset)];
        pen.fillColour = colour;
        pen.circle(left, top, radius, true);
        // The light spot comes second or the head would cover it. It is shifted the same way on
        // all four, as if lit from one side.
        pen.fillColour = light;
        pen.circle(left - 1.2, top + 1.2, radius * 0.45, true);
      }
    }
  };

/** A thin line inside the edge. */
export const inlay =
  (colour: string, inset = 8, width = 2.5): Trim =>
  (pen, w, h) => {
    const [x, y, cut] = [w / 2 - inset, h / 2 - inset, 12];
    Object.assign(pen, { strokeColour: colour, lineWidth: width });
    // The last point below equals this one, which closes the outline with its four cut corners.
    pen.moveTo(-x + cut, y);
    for (const [a, b] of [
      [x - cut, y],
      [x, y - cut],
      [x, -y + cut],
      [x - cut, -y],
      [-x + cut, -y],
      [-x, -y + cut],
      [-x, y - cut],
      [-x + cut, y],
    ]) {
      pen.lineTo(a, b);
    }
    pen.stroke();
  };

/** Lines across, as on planks, cloth or a writing book. */
export const lines =
  (colour: string, step: number, width = 3, margin = 16): Trim =>
  (pen, w, h) => {
    Object.assign(pen, { strokeColour: colour, lineWidth: width });
    // With a height of 100, a step of 20 and the usual margin, lines lie at 30, 10, -10 and -30.
    // `step` must be above zero, or the loop would not end.
    for (let y = h / 2 - step; y > margin - h / 2; y -= step) {
      pen.moveTo(margin - w / 2, y);
      pen.lineTo(w / 2 - margin, y);
    }
    pen.stroke();
  };

/** Scattered dots: stars, flour, drops. */
export const dots =
  (colours: string[], count: number, largest = 4): Trim =>
  (pen, w, h) => {
    for (let i = 0; i < count; i++) {
      // Multiples of two fixed fractions scatter the dots without chance, so the same face looks
      // the same each time it is drawn.
      const [x, y] = [((i * 0.618_034) % 1) - 0.5, ((i * 0.754_878) % 1) - 0.5];
      pen.fillColour = colours[i % colours.length];
      // The factor runs through 0, 2, 4, 1, 3, so with `largest` 4 the radii are 1.2, 2.8, 4.4, 2
      // and 3.6.
      pen.circle(x * (w - 40), y * (h - 40), 1.2 + ((i * 7) % 5) * 0.2 * largest, true);
    }
  };

/**
 * Takes any number of trims; later ones are drawn over earlier ones.
 */
export const both =
  (...trims: Trim[]): Trim =>
  (pen, w, h) => {
    for (const trim of trims) trim(pen, w, h);
  };

/** How a recording looks. */
export const waves =
  (colour: string, seconds: number): Trim =>
  (pen, w, h) => {
    Object.assign(pen, { strokeColour: colour, lineWidth: 6 });
    // Bars stand 13 units apart: a width of 130 gets 10, and from 221 on it stays at 17. `seconds`
    // only shifts the sine, so a recording keeps its pattern.
    const count = Math.min(17, Math.floor(w / 13));
    for (let i = 0; i < count; i++) {
      const [x, high] = [
        i * 13 - w / 2 + 4,
        h * (0.16 + 0.46 * Math.abs(Math.sin(i * 1.9 + seconds * 97))),
      ];
      pen.moveTo(x, -high / 2);
      pen.lineTo(x, high / 2);
    }
    pen.stroke();
  };
