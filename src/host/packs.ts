// Fetches packs: one file with the pictures, letters and sounds of a folder.
import { bundles } from '../stage/bundles';
import { addAtlas, expectPictures, type Frame } from '../view/textures';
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
  /** So does what is needed only after a while; the sizes of its pictures are known before. */
  later?: Record<string, number[]>;
}

interface Taken extends Pick<Contents, 'speaks' | 'later'> {
  forget: () => void;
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

export async function take(data: ArrayBuffer): Promise<Taken> {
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
  return { ...contents, forget };
}

/** What a level can do without for a while is tried so many times, with so many seconds between. */
const [tries, pause] = [12, 5];

/** What follows a pack: comes when the line allows, and is dropped when the level has gone. */
function follow(address: string): () => void {
  let isWanted = true;
  let forget = () => {};
  const ask = async (left: number): Promise<void> => {
    try {
      const pack = await take(await download(address));
      if (isWanted) forget = pack.forget;
      else pack.forget();
    } catch {
      if (left > 0) setTimeout(() => isWanted && ask(left - 1), pause * 1000);
    }
  };
  void ask(tries);
  return () => {
    isWanted = false;
    forget();
  };
}

export function fetchPacksFrom(folder: string): void {
  // A built page names the edition that belongs to its code.
  const edition = document.querySelector<HTMLMetaElement>('meta[name=packs]')?.content ?? '';
  const addressOf = (name: string) => `${folder}/${name}.pack${edition && `?${edition}`}`;
  bundles.fetchPack = async (id, progress) => {
    const data = await download(addressOf(id), { progress });
    const { forget, speaks, later } = await take(data);
    const steps = [forget];
    if (later) steps.push(expectPictures(later), follow(addressOf(`${id}.later`)));
    // Lines need their stand-ins only where no voice of the device can say them. Without them the
    // captions tell the story.
    if (speaks && !speaksMandarin()) steps.push(follow(addressOf(`${id}.voices`)));
    return () => {
      for (const step of steps) step();
    };
  };
}
