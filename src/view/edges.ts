// What lies beside a backdrop in a window that is wider or higher than it.
import { type Container, Sprite as Image, Rectangle, Texture } from 'pixi.js';
import { stage } from '../stage/stage';

const far = 3000;
/** Packed pictures mix the colours of neighbours in blocks: the last pixels are not to be trusted. */
const rim = 8;

/** The picture in this many pixels across; going on beside it, it needs no more. */
const [near, dim] = [250, 12];
/** Mirrored, and then once more as it was: that is enough for the widest screens. */
const copies = 2;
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
function reflection({ source, frame }: Texture, isLeft: boolean): Texture {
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
  fade(pen, `${shade}00`, `${shade}80`, near * 0.8);
  return Texture.from(pen.canvas);
}

function side(texture: Texture, x: number, y: number, width: number, height: number): Image {
  const image = new Image({ texture, x, y });
  image.setSize(width, height);
  return image;
}

/** What is seen on the left and on the right of it, in pixels of the picture. */
function besides(texture: Texture): Image[] {
  const { width, height } = texture.orig;
  return [true, false].map((isLeft) => {
    const drawn = reflection(texture, isLeft);
    const reach = (width - 2 * rim) * copies;
    const image = side(drawn, width / 2 - rim, -height / 2, reach, height);
    if (isLeft) {
      image.x *= -1;
      image.scale.x *= -1;
    }
    image.on('destroyed', () => drawn.destroy(true));
    return image;
  });
}

/** Its first and last row go on above and below it. */
function aboveAndBelow({ frame, source, orig }: Texture): Image[] {
  const { width, height } = orig;
  const row = (y: number) =>
    new Texture({ source, frame: new Rectangle(frame.x, frame.y + y, width, 1) });
  const images = [
    side(row(rim), -width / 2, -height / 2 - far, width, far + rim),
    side(row(height - rim), -width / 2, height / 2 - rim, width, far + rim),
  ];
  // They lie in the atlas of the picture, which stays.
  for (const image of images) image.on('destroyed', () => image.texture.destroy());
  return images;
}

/** What goes on around a picture, as far as the window shows it. */
export class Surroundings {
  hasSides = false;
  private texture = Texture.EMPTY;
  private images: Image[] = [];

  constructor(private readonly whole: Container) {}

  follow(texture: Texture): void {
    if (this.texture !== texture) {
      this.texture = texture;
      for (const image of this.images.splice(0)) image.destroy();
      this.hasSides = false;
      if (texture !== Texture.EMPTY) this.add(aboveAndBelow(texture));
    }
    if (this.hasSides || texture === Texture.EMPTY || stage.beside <= 0) return;
    this.hasSides = true;
    this.add(besides(texture));
  }

  private add(images: Image[]): void {
    this.images.push(...images);
    this.whole.addChild(...images);
  }
}
