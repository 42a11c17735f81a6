// Many things in one file, so that a page has to ask only once.

export interface Part {
  entry: Record<string, unknown>;
  data: Buffer;
}

/** What a pack says of the files that follow it. */
interface Followers {
  /** Spoken lines lie in a pack of their own. */
  speaks?: boolean;
  /** So does what is needed only after a while; its pictures have their sizes from the start. */
  later?: Record<string, number[]>;
}

/** The whole as `src/host/packs.ts` reads it. */
export function join(
  atlases: Part[],
  fonts: Part[],
  sounds: Part[],
  { speaks = false, later }: Followers = {},
): Buffer {
  const list = (parts: Part[]) =>
    parts.map(({ entry, data }) => ({ bytes: data.length, ...entry }));
  const contents = {
    atlases: list(atlases),
    fonts: list(fonts),
    sounds: list(sounds),
    speaks,
    later,
  };
  const header = Buffer.from(JSON.stringify(contents));
  const length = Buffer.alloc(4);
  length.writeUInt32BE(header.length);
  const data = [...atlases, ...fonts, ...sounds].map((part) => part.data);
  return Buffer.concat([length, header, ...data]);
}
