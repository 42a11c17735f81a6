// Many things in one file, so that a page has to ask only once.

export interface Part {
  entry: Record<string, unknown>;
  data: Buffer;
}

/** The whole as `src/host/packs.ts` reads it. */
export function join(atlases: Part[], fonts: Part[], sounds: Part[], speaks = false): Buffer {
  const list = (parts: Part[]) =>
    parts.map(({ entry, data }) => ({ bytes: data.length, ...entry }));
  const contents = { atlases: list(atlases), fonts: list(fonts), sounds: list(sounds), speaks };
  const header = Buffer.from(JSON.stringify(contents));
  const length = Buffer.alloc(4);
  length.writeUInt32BE(header.length);
  const data = [...atlases, ...fonts, ...sounds].map((part) => part.data);
  return Buffer.concat([length, header, ...data]);
}
