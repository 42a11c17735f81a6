// What the stage knows of a picture before anything is drawn: its size and its place.

export interface PictureInfo {
  width: number;
  height: number;
  /** Where its middle lies from the zero point it was drawn around. */
  x?: number;
  y?: number;
}

type Source = (name: string) => PictureInfo | undefined;

const sources = new Set<Source>();

export const pictures = {
  /** The art of a bundle, or a drawing board in tests. Returns what takes it away again. */
  add(source: Source): () => void {
    sources.add(source);
    return () => sources.delete(source);
  },

  info(name: string): PictureInfo {
    for (const source of sources) {
      const info = source(name);
      if (info) return info;
    }
    throw new Error(`no picture "${name}"`);
  },
};
