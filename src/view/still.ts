// Without a graphics chip shapes are slow to draw and pictures fast: a shape that has come to rest is
// drawn once, as a picture that all shapes like it share.
import { Container, Sprite as Image, Rectangle, type Renderer, type Texture } from 'pixi.js';
import { stage } from '../stage/stage';

interface Kept {
  texture: Texture;
  frame: Rectangle;
  users: number;
}

let artist: Renderer | null = null;
const kept = new Map<string, Kept>();

/** From now on shapes at rest become pictures. */
export function drawStillsBy(renderer: Renderer): void {
  artist = renderer;
}

/** Frames without a change after which a shape counts as resting. */
const rest = 3;

export class Still {
  readonly display = new Container();
  private picture: Image | null = null;
  private key = '';
  private frames = 0;

  constructor(private readonly shape: Container) {
    this.display.addChild(shape);
    this.display.on('destroyed', () => this.letGo());
  }

  private letGo(): void {
    const { key } = this;
    const one = kept.get(key);
    this.key = '';
    if (!one || --one.users > 0) return;
    kept.delete(key);
    one.texture.destroy(true);
  }

  /** The shape has changed. */
  change(): void {
    this.frames = 0;
    if (!this.picture) return;
    this.picture.destroy();
    this.picture = null;
    this.shape.visible = true;
    this.letGo();
  }

  /** Called every frame; shapes with equal values look the same. */
  settle(...values: unknown[]): void {
    if (!artist) return;
    const { resolution } = stage;
    if (this.picture && !this.key.startsWith(`${resolution} `)) this.change();
    if (this.picture || ++this.frames < rest) return;
    this.key = `${resolution} ${JSON.stringify(values)}`;
    const one = kept.get(this.key) ?? this.draw(artist, resolution);
    kept.set(this.key, one);
    one.users++;
    this.picture = new Image({ texture: one.texture, x: one.frame.x, y: one.frame.y });
    this.shape.visible = false;
    this.display.addChild(this.picture);
  }

  private draw(renderer: Renderer, resolution: number): Kept {
    const { x, y, width, height } = this.shape.getLocalBounds();
    const [left, top] = [Math.floor(x) - 1, Math.floor(y) - 1];
    const frame = new Rectangle(
      left,
      top,
      Math.ceil(x + width) + 1 - left,
      Math.ceil(y + height) + 1 - top,
    );
    const texture = renderer.generateTexture({ target: this.shape, frame, resolution });
    // Being drawn alone has made a group of it, which would cost time in every picture.
    this.shape.disableRenderGroup();
    return { texture, frame, users: 0 };
  }
}
