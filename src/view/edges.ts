// What lies beside a backdrop in a window that is wider or higher than it.
import { type Container, Sprite as Image, Rectangle, Texture } from 'pixi.js';
import { stage } from '../stage/stage';

const far = 3000;
/** Packed pictures mix the colours of neighbours in blocks: the last pixels are not to be trusted. */
const rim = 8;

/** The picture in this many pixels across; going on beside it, it needs no more. */
const [near, dim] = [250, 12];
/**
 * Mirrored, then once more as it was, and so on to the edge of the window; for a picture that covers
 * so much of the stage.
 */
const copiesFor = (wide: number): number =>
  Math.min(12, Math.max(2, Math.ceil((stage.visible.width / 2 + stage.beside) / (wide || 1))));
const shade = '#1d1430';

type Pen = CanvasRenderingContext2D;
function sheet(width: number, height: number): Pen {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [width, height];
  return canvas.getContext('2d') as Pen;
}

/** Half by half, since browsers leave out what lies between when they shrink a picture at once. */
function resized(from: CanvasImageSource, size: number, to: number, ratio: number): Pen {
  const step = to < size ? Math.max(to, size / 2) : Math.min(to, size * 2);
  const pen = sheet(Math.round(step), Math.round(step * ratio));
  pen.drawImage(from, 0, 0, pen.canvas.width, pen.canvas.height);
  return step === to ? pen : resized(pen.canvas, step, to, ratio);
}

/** From the picture outwards. */
function fade(pen: Pen, from: string, to: string, over: number): void {
  const way = pen.createLinearGradient(0, 0, over, 0);
  way.addColorStop(0, from);
  way.addColorStop(1, to);
  pen.fillStyle = way;
  pen.fillRect(0, 0, pen.canvas.width, pen.canvas.height);
}

/** The picture goes on as its own reflection, ever softer and darker. */
function reflection({ source, frame }: Texture, isLeft: boolean, copies: number): Texture {
  const ratio = frame.height / (frame.width - 2 * rim);
  const whole = sheet(frame.width - 2 * rim, frame.height);
  const { resource } = source;
  whole.drawImage(resource, -frame.x - rim, -frame.y);
  const sharp = resized(whole.canvas, whole.canvas.width, near, ratio);
  const soft = resized(resized(sharp.canvas, near, dim, ratio).canvas, dim, near, ratio);

  const row = ({ canvas }: Pen): Pen => {
    const pen = sheet(near * copies, canvas.height);
    for (let i = 0; i < copies; i++) {
      // On the right the first copy is turned around, on the left all is drawn as seen in a mirror.
      const isTurned = (i % 2 === 0) !== isLeft;
      pen.setTransform(isTurned ? -1 : 1, 0, 0, 1, (i + (isTurned ? 1 : 0)) * near, 0);
      pen.drawImage(canvas, 0, 0);
    }
    pen.setTransform(1, 0, 0, 1, 0, 0);
    return pen;
  };
  const pen = row(sharp);
  const blur = row(soft);
  blur.globalCompositeOperation = 'destination-in';
  fade(blur, '#0000', '#000f', near * 0.12);
  pen.drawImage(blur.canvas, 0, 0);
  // Water in front of a lake has nothing above it.
  pen.globalCompositeOperation = 'source-atop';
  fade(pen, `${shade}00`, `${shade}80`, near * 0.8);
  return Texture.from(pen.canvas);
}

function side(texture: Texture, x: number, y: number, width: number, height: number): Image {
  const image = new Image({ texture, x, y });
  image.setSize(width, height);
  return image;
}

/** A row of pixels that goes on upwards or downwards; it lies in the source of its picture, which stays. */
function goesOn({ source, frame }: Texture, row: number, box: Rectangle): Image {
  const texture = new Texture({
    source,
    frame: new Rectangle(frame.x, frame.y + row, frame.width, 1),
  });
  const image = side(texture, box.x, box.y, box.width, box.height);
  image.on('destroyed', () => texture.destroy());
  return image;
}

/** Its first and last row go on above and below it. */
function aboveAndBelow(
  texture: Texture,
  x: number,
  width: number,
  height: number,
  cut = 0,
): Image[] {
  const [first, last] = [cut, texture.frame.height - 1 - cut];
  return [
    goesOn(texture, first, new Rectangle(x, -height / 2 - far, width, far + cut)),
    goesOn(texture, last, new Rectangle(x, height / 2 - cut, width, far + cut)),
  ];
}

/** What is seen on the left and on the right of it, in pixels of the picture. */
function besides(texture: Texture, isOnlyAside: boolean, copies: number): Image[] {
  const { width, height } = texture.orig;
  return [true, false].flatMap((isLeft) => {
    const drawn = reflection(texture, isLeft, copies);
    const reach = (width - 2 * rim) * copies;
    const x = width / 2 - rim;
    // Clear rows above and below it are not in the atlas.
    const [top, high] = texture.trim ? [texture.trim.y, texture.trim.height] : [0, height];
    const image = side(drawn, x, top - height / 2, reach, high);
    image.on('destroyed', () => drawn.destroy(true));
    const rows = isOnlyAside ? [] : aboveAndBelow(drawn, x, reach, height);
    const images = [...rows, image];
    if (!isLeft) return images;
    for (const one of images) {
      one.x *= -1;
      one.scale.x *= -1;
    }
    return images;
  });
}

/** What goes on around a picture, as far as the window shows it. */
export class Surroundings {
  hasSides = false;
  private texture = Texture.EMPTY;
  private images: Image[] = [];
  private copies = 0;

  constructor(
    private readonly whole: Container,
    private readonly isOnlyAside = false,
  ) {}

  /** `wide` is how much of the stage it covers. */
  follow(texture: Texture, wide: number): void {
    const copies = copiesFor(wide);
    if (this.texture !== texture || (this.hasSides && copies > this.copies)) {
      this.texture = texture;
      for (const image of this.images.splice(0)) image.destroy();
      this.hasSides = false;
      if (texture !== Texture.EMPTY && !this.isOnlyAside) {
        const { width, height } = texture.orig;
        this.add(aboveAndBelow(texture, -width / 2, width, height, rim));
      }
    }
    const isWideEnough = stage.beside <= 0 && wide > stage.visible.width - 1;
    if (this.hasSides || texture === Texture.EMPTY || isWideEnough) return;
    this.hasSides = true;
    this.copies = copies;
    this.add(besides(texture, this.isOnlyAside, copies));
  }

  private add(images: Image[]): void {
    this.images.push(...images);
    this.whole.addChild(...images);
  }
}
