// Puts many drawings into one picture.
import { MaxRectsPacker, Rectangle } from 'maxrects-packer';
import sharp, { type Sharp } from 'sharp';
import type { Drawing } from '../../art/pictures/svg';
import type { Frame } from '../../src/view/textures';
import { drawn } from './drawn';

/** Phones draw larger ones slowly or not at all. */
const largest = 2048;
/**
 * Clear pixels between neighbours, so that smoothing at the edge of one picture does not take in
 * the next.
 */
const gap = 4;

interface Raster {
  name: string;
  data: Buffer;
  box: { left: number; top: number; width: number; height: number };
  full: { width: number; height: number };
  drawing: Drawing;
  isFlat: boolean;
}

/** Draws an SVG and cuts off its clear borders. */
async function rasterise(name: string, drawing: Drawing): Promise<Raster> {
  const { width, height, pixels } = await drawn(drawing.svg, drawing.pixels ?? 2).catch((error) => {
    throw new Error(`picture "${name}": ${error.message}`);
  });
  const rgba = Buffer.from(pixels);
  // The edges start crossed over, so the first visible pixel sets all four. With none, `right`
  // stays -1.
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4;
      const alpha = rgba[at + 3];
      if (alpha === 0) continue;
      // The renderer gives colours darkened by their own opacity.
      if (alpha < 255) {
        // At an opacity of 128, a stored 128 becomes 255 again. The cap matters, since a Buffer
        // keeps only the low eight bits and 258 would turn into 2.
        for (let i = at; i < at + 3; i++) rgba[i] = Math.min(255, (rgba[i] * 255) / alpha);
      }
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y);
    }
  }
  if (right < 0) throw new Error(`picture "${name}" is empty`);
  // Both edges belong to the box: from 3 to 7 is five pixels.
  const box = { left, top, width: right - left + 1, height: bottom - top + 1 };
  const raw = { width, height, channels: 4 as const };
  const whole = await sharp(rgba, { raw }).extract(box).png({ compressionLevel: 1 }).toBuffer();
  const few = await inFewColours(whole);
  const data = few ?? whole;
  // Which of the two is smaller shows with little effort.
  const [soft, exact] = await Promise.all([
    packed(sharp(whole), false, 2),
    packed(sharp(data), true, 2),
  ]);
  // Where few colours will do, lossless need only be smaller. With all colours it must save more
  // than a quarter: 700 bytes against 1000 win, 800 do not.
  const isFlat = exact.length < soft.length * (few ? 1 : 0.75);
  return { name, data: isFlat ? data : whole, box, full: { width, height }, drawing, isFlat };
}

/** Characters have a few flat colours. Fewer shades along their edges are not seen and spare much. */
async function inFewColours(image: Buffer): Promise<Buffer | null> {
  const few = await sharp(image).png({ palette: true, colours: 16, dither: 0 }).toBuffer();
  // A palette image may come without opacity. `ensureAlpha` gives both four bytes a pixel, so the
  // same index means the same place.
  const [before, after] = await Promise.all(
    [image, few].map((one) => sharp(one).ensureAlpha().raw().toBuffer()),
  );
  let [seen, changed] = [0, 0];
  for (let i = 0; i < before.length; i += 4) {
    if (before[i + 3] === 0) continue;
    seen++;
    if ([0, 1, 2, 3].some((at) => Math.abs(before[i + at] - after[i + at]) > 2)) changed++;
  }
  // Of 1000 visible pixels, 149 may differ by more than 2 in some channel; 150 are too many.
  return changed < seen * 0.15 ? few : null;
}

/** Flat colours with hard edges, as characters have them, are smallest when nothing is lost. */
const packed = (image: Sharp, isFlat: boolean, effort = 6): Promise<Buffer> =>
  image
    .webp(
      isFlat
        ? { lossless: true, effort }
        : { quality: 62, alphaQuality: 50, effort, smartSubsample: true },
    )
    .toBuffer();

export interface Atlas {
  image: Buffer;
  frames: Record<string, Frame>;
}

export async function makeAtlases(drawings: Map<string, Drawing>): Promise<Atlas[]> {
  const rasters = await Promise.all([...drawings].map(([name, one]) => rasterise(name, one)));
  // A sheet is compressed in one way as a whole, so flat and soft pictures never share one.
  const groups = [true, false].map((flat) => rasters.filter(({ isFlat }) => isFlat === flat));
  return (await Promise.all(groups.map(joined))).flat();
}

/**
 * Gives as many sheets as the pictures need, and none for an empty group, so `rasters[0]` is read
 * only where there is one.
 */
async function joined(rasters: Raster[]): Promise<Atlas[]> {
  const packer = new MaxRectsPacker<Rectangle>(largest, largest, gap, { pot: false, smart: true });
  packer.addArray(
    rasters.map((raster) => {
      // The packer works with sizes alone; `data` carries the raster along to its place.
      const place = new Rectangle(raster.box.width, raster.box.height);
      place.data = raster;
      return place;
    }),
  );
  return Promise.all(
    packer.bins.map(async ({ width, height, rects }) => {
      const frames: Record<string, Frame> = {};
      for (const { x, y, data } of rects) {
        const { name, box, full, drawing } = data as Raster;
        // `box` is the place on the sheet, `full` tells where the piece belongs in the uncut
        // picture: with 6 cut from the left and 10 from the top of 200 by 160, it is 6, 10, 200,
        // 160.
        frames[name] = {
          box: [x, y, box.width, box.height],
          full: [box.left, box.top, full.width, full.height],
          units: [drawing.width, drawing.height],
          ...(drawing.x || drawing.y ? { place: [drawing.x ?? 0, drawing.y ?? 0] } : {}),
        };
      }
      const clear = { r: 0, g: 0, b: 0, alpha: 0 };
      const sheet = sharp({ create: { width, height, channels: 4, background: clear } }).composite(
        rects.map(({ x, y, data }) => ({ input: data.data, left: x, top: y })),
      );
      return { image: await packed(sheet, rasters[0].isFlat), frames };
    }),
  );
}
