// Fetches packs: one file with the pictures, letters and sounds of a folder.
import { bundles } from '../stage/bundles';
import { addAtlas, type Frame } from '../view/textures';
import { download } from './download';
import { addSoundFile } from './sound';
import { speaksMandarin } from './speech';

/** The first part of a pack says what follows it. */
interface Contents {
  atlases: { bytes: number; frames: Record<string, Frame> }[];
  fonts: { bytes: number; family: string; range: string }[];
  sounds: { bytes: number; name: string }[];
  /** Spoken lines lie in a pack of their own. */
  speaks: boolean;
}

function unpack(data: ArrayBuffer): { contents: Contents; next: (bytes: number) => ArrayBuffer } {
  const length = new DataView(data).getUint32(0);
  const contents = JSON.parse(new TextDecoder().decode(data.slice(4, 4 + length))) as Contents;
  let at = 4 + length;
  const next = (bytes: number) => {
    at += bytes;
    return data.slice(at - bytes, at);
  };
  return { contents, next };
}

export async function take(data: ArrayBuffer): Promise<{ forget: () => void; speaks: boolean }> {
  const { contents, next } = unpack(data);
  const atlases = contents.atlases.map(async ({ bytes, frames }) => {
    const picture = new Blob([next(bytes)], { type: 'image/webp' });
    return addAtlas(await createImageBitmap(picture), frames);
  });
  const fonts = contents.fonts.map(async ({ bytes, family, range }) => {
    const font = new FontFace(family, next(bytes), { unicodeRange: range });
    document.fonts.add(await font.load());
    return () => void document.fonts.delete(font);
  });
  const sounds = contents.sounds.map(({ bytes, name }) => addSoundFile(name, next(bytes)));
  // A text drawn before its letters are there would show a system font.
  const letters = await Promise.all(fonts);
  const steps = [...sounds, ...letters, ...(await Promise.all(atlases))];
  const forget = () => {
    for (const step of steps) step();
  };
  return { forget, speaks: contents.speaks };
}

export function fetchPacksFrom(folder: string): void {
  // A built page names the edition that belongs to its code.
  const edition = document.querySelector<HTMLMetaElement>('meta[name=packs]')?.content ?? '';
  const addressOf = (name: string) => `${folder}/${name}.pack${edition && `?${edition}`}`;
  bundles.fetchPack = async (id, progress) => {
    const data = await download(addressOf(id), { progress });
    const { forget, speaks } = await take(data);
    if (!speaks || speaksMandarin()) return forget;
    // Lines need their stand-ins only where no voice of the device can say them. Without them the
    // captions tell the story.
    const voices = download(addressOf(`${id}.voices`))
      .then(take)
      .catch(() => null);
    return () => {
      forget();
      void voices.then((pack) => pack?.forget());
    };
  };
}
