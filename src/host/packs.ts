// Fetches packs: one file with the pictures, letters and sounds of a folder.
import { levels } from '../levels/known';
import { bundles } from '../stage/bundles';
import { addAtlas, type Frame } from '../view/textures';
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

async function download(address: string, progress: (share: number) => void): Promise<ArrayBuffer> {
  const answer = await fetch(address);
  if (!answer.ok || !answer.body) throw new Error(`${address}: ${answer.status}`);
  const total = Number(answer.headers.get('content-length')) || 0;
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  const reader = answer.body.getReader();
  let received = 0;
  for (;;) {
    const { done, value } = await reader.read();
    if (done) break;
    pieces.push(value);
    received += value.length;
    if (total) progress(Math.min(1, received / total));
  }
  return new Blob(pieces).arrayBuffer();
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

async function take(data: ArrayBuffer): Promise<{ forget: () => void; speaks: boolean }> {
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

/** Levels whose pictures and sounds are kept, the last one at the end. An evening has many levels. */
const kept: { id: string; forget: () => void }[] = [];
const most = 3;

function keep(id: string, forget: () => void): void {
  if (!(id in levels)) return;
  kept.push({ id, forget });
  while (new Set(kept.map((one) => one.id)).size > most) {
    const [oldest] = kept.splice(0, 1);
    oldest.forget();
    bundles.forget(oldest.id);
  }
}

export function fetchPacksFrom(folder: string): void {
  const fetchOne = async (id: string, file: string, progress = (_: number) => {}) => {
    const { forget, speaks } = await take(await download(`${folder}/${file}`, progress));
    keep(id, forget);
    return speaks;
  };
  bundles.fetchPack = async (id, progress) => {
    const speaks = await fetchOne(id, `${id}.pack`, progress);
    // Lines need their stand-ins only where no voice of the device can say them. Without them the
    // captions tell the story.
    if (speaks && !speaksMandarin()) void fetchOne(id, `${id}.voices.pack`).catch(() => {});
  };
}
