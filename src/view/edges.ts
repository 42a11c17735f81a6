// What lies beside a backdrop in a window that is wider or higher than it.
import { Sprite as Image, Rectangle, Texture } from 'pixi.js';

const far = 3000;
const samples = 240;
/** Clouds, branches and flowers on the edge are smaller than this many samples. */
const reach = 12;

/** How far a small thing can reach into the picture, in steps; ground and sky go on further. */
const [steps, step] = [5, 50];

/** The colours along a side of the picture, without the small things that happen to cross it. */
function calmColumn({ source, frame }: Texture, x: number, inwards: 1 | -1): Texture {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [1 + steps, samples];
  const pen = canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  const columns = Array.from({ length: 1 + steps }, (_, i) => {
    const left = frame.x + x + i * step * inwards;
    pen.drawImage(source.resource, left, frame.y, 1, frame.height, i, 0, 1, samples);
    const { data } = pen.getImageData(i, 0, 1, samples);
    return Array.from({ length: samples }, (_, row) => data.slice(row * 4, row * 4 + 4));
  });
  const apart = (a: Uint8ClampedArray, b: Uint8ClampedArray) =>
    Math.abs(a[0] - b[0]) + Math.abs(a[1] - b[1]) + Math.abs(a[2] - b[2]);
  const [outer, ...inner] = columns;
  canvas.width = 1;
  const calm = pen.createImageData(1, samples);
  outer.forEach((colour, i) => {
    const around = outer.slice(Math.max(0, i - reach), i + reach + 1);
    const strangeness = around.map((one) => around.reduce((sum, two) => sum + apart(one, two), 0));
    const usual = around[strangeness.indexOf(Math.min(...strangeness))];
    const goesOn = inner.filter((column) => apart(colour, column[i]) < 100).length > steps / 2;
    calm.data.set(goesOn || apart(colour, usual) < 100 ? colour : usual, i * 4);
  });
  pen.putImageData(calm, 0, 0);
  return Texture.from(canvas);
}

/** The outermost colours of a backdrop go on to the edges of any window. */
export function stretchEdges(texture: Texture): Image[] {
  const { frame, source, orig } = texture;
  const [w, h] = [orig.width, orig.height];
  // Packed pictures mix the colours of neighbours in blocks: the last pixels are not to be trusted,
  // and are covered.
  const inner = Math.min(8, w / 2, h / 2);
  const row = (y: number) =>
    new Texture({ source, frame: new Rectangle(frame.x, frame.y + y, w, 1) });
  const side = (texture: Texture, x: number, y: number, width: number, height: number) => {
    const image = new Image({ texture, x, y });
    image.setSize(width, height);
    // Rows lie in the atlas of the picture, which stays.
    image.on('destroyed', () => texture.destroy(texture.source !== source));
    return image;
  };
  return [
    side(calmColumn(texture, inner, 1), -w / 2 - far, -h / 2, far + inner, h),
    side(calmColumn(texture, w - inner, -1), w / 2 - inner, -h / 2, far + inner, h),
    side(row(inner), -w / 2, -h / 2 - far, w, far + inner),
    side(row(h - inner), -w / 2, h / 2 - inner, w, far + inner),
  ];
}
