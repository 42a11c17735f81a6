// The pictures that have arrived, by their names.
import { ImageSource, Rectangle, Texture } from 'pixi.js';
import { type PictureInfo, pictures } from '../stage/pictures';

/** A picture in an atlas. Clear borders are cut off; `full` is its size with them. */
export interface Frame {
  /** In pixels of the atlas: x, y, width, height. */
  box: [number, number, number, number];
  /** The cut off borders on the left and above, then the full width and height, in pixels. */
  full: [number, number, number, number];
  /** Its size in design units. */
  units: [number, number];
  place?: [number, number];
}

interface Entry {
  texture: Texture;
  info: PictureInfo;
}

/** Several packs can hold the same picture; the last one serves until it goes. */
const entries = new Map<string, Entry[]>();
const entryOf = (name: string) => entries.get(name)?.at(-1);
pictures.add((name) => entryOf(name)?.info);

export function textureOf(name: string): Texture {
  return entryOf(name)?.texture ?? Texture.EMPTY;
}

/** Pictures on their way, by name: width, height and place. They are clear until they come. */
export function expectPictures(sizes: Record<string, number[]>): () => void {
  const added = Object.entries(sizes).map(([name, [width, height, x, y]]) => {
    const entry = { texture: Texture.EMPTY, info: { width, height, x, y } };
    entries.set(name, [entry, ...(entries.get(name) ?? [])]);
    return [name, entry] as const;
  });
  return () => {
    for (const [name, entry] of added) drop(name, entry);
  };
}

const drop = (name: string, entry: Entry) =>
  entries.set(name, entries.get(name)?.filter((one) => one !== entry) ?? []);

const sameSize = (a: PictureInfo, b: PictureInfo) => a.width === b.width && a.height === b.height;

/** Takes over the pictures of an atlas and returns what gives their memory back. */
export function addAtlas(image: ImageBitmap, frames: Record<string, Frame>): () => void {
  const source = new ImageSource({
    resource: image,
    alphaMode: 'premultiply-alpha-on-upload',
    // Smaller copies keep a picture smooth when it is drawn much smaller than it was made.
    autoGenerateMipmaps: true,
  });
  const added = Object.entries(frames).map(([name, { box, full, units, place }]) => {
    const [left, top, width, height] = full;
    const texture = new Texture({
      source,
      frame: new Rectangle(...box),
      orig: new Rectangle(0, 0, width, height),
      trim: new Rectangle(left, top, box[2], box[3]),
    });
    const info = { width: units[0], height: units[1], x: place?.[0], y: place?.[1] };
    const entry = { texture, info };
    const others = entries.get(name) ?? [];
    const latest = others.at(-1);
    // The same drawing in more pixels stays in front.
    const isCoarser = latest && sameSize(latest.info, info) && latest.texture.orig.width > width;
    entries.set(name, isCoarser ? [entry, ...others] : [...others, entry]);
    return [name, entry] as const;
  });
  return () => {
    for (const [name, entry] of added) {
      drop(name, entry);
      entry.texture.destroy();
    }
    source.destroy();
    // Its memory lies outside of what the browser clears away in time.
    image.close();
  };
}
