// Without a graphics chip shapes are slow to draw and pictures fast, most of all those that need no
// scaling: what has come to rest is drawn once, as a picture that all shapes like it share.
import { Container, Sprite as Image, Rectangle, type Renderer, type Texture } from 'pixi.js';
import type { Node } from '../stage/node';
import { stage } from '../stage/stage';

interface Kept {
  texture: Texture;
  /** Its upper left corner. */
  x: number;
  y: number;
  users: number;
}

let artist: Renderer | null = null;
const kept = new Map<string, Kept>();

/** From now on what rests becomes a picture. */
export function drawStillsBy(renderer: Renderer): void {
  artist = renderer;
}

/** Frames without a change after which a shape counts as resting. */
const rest = 3;

export class Still {
  readonly display = new Container();
  private picture: Image | null = null;
  private key = '';
  private place = '';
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
    const { x, y, width, height } = this.shape.getLocalBounds();
    this.show(artist, JSON.stringify(values), new Rectangle(x - 1, y - 1, width + 2, height + 2));
  }

  /** For a large picture that moves as a whole, like a ground under a camera. */
  settleMoving(node: Node, ...values: unknown[]): void {
    if (!artist) return;
    const { a, b, c, d } = node.worldMatrix;
    const place = [a, b, c, d, ...values].join();
    if (place !== this.place) this.change();
    this.place = place;
    if (a !== 1 || d !== 1 || b !== 0 || c !== 0) return;
    this.settle(...values);
    if (this.picture) Object.assign(this.picture, { roundPixels: true });
  }

  /** For what goes on beyond the window: only what can be seen is kept, and it must not be scaled. */
  settleBehind(node: Node, ...values: unknown[]): void {
    if (!artist) return;
    const { width, height } = artist.screen;
    const { a, b, c, d, tx, ty } = node.worldMatrix;
    const place = [stage.resolution, width, height, a, b, c, d, tx, ty, ...values].join();
    if (place !== this.place) this.change();
    this.place = place;
    if (this.picture || ++this.frames < rest || a !== 1 || d !== 1 || b !== 0 || c !== 0) return;
    const left = stage.world.x - tx - width / 2;
    const top = ty - stage.world.y - height / 2;
    this.show(artist, place, new Rectangle(left, top, width, height));
    if (this.picture) Object.assign(this.picture, { roundPixels: true });
  }

  private show(renderer: Renderer, name: string, frame: Rectangle): void {
    const { resolution } = stage;
    this.key = `${resolution} ${name}`;
    const one = kept.get(this.key) ?? this.draw(renderer, resolution, frame);
    kept.set(this.key, one);
    one.users++;
    const { texture, x, y } = one;
    this.picture = new Image({ texture, x, y, scale: 1 / resolution });
    this.shape.visible = false;
    this.display.addChild(this.picture);
  }

  /** In pixels of the screen. */
  private draw(renderer: Renderer, resolution: number, { x, y, width, height }: Rectangle): Kept {
    const frame = new Rectangle(
      x * resolution,
      y * resolution,
      Math.ceil(width * resolution - 0.01),
      Math.ceil(height * resolution - 0.01),
    );
    const paper = new Container({ children: [this.shape] });
    this.shape.scale.set(resolution);
    const texture = renderer.generateTexture({ target: paper, frame, resolution: 1 });
    this.shape.scale.set(1);
    this.display.addChildAt(this.shape, 0);
    paper.destroy();
    return { texture, x, y, users: 0 };
  }
}
