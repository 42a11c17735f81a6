// Finds out what a pack needs by making everything in it: pictures, letters and sounds.
import type { Drawing } from '../../art/pictures/svg';
import type { Sound } from '../../src/stage/audio';
import type { Pack } from '../../src/stage/bundles';
import type { GameCode } from '../game';
import { type Letters, lettersOf } from './letters';
import { checkNames } from './names';

/** Can be written as JSON. */
export interface Needs extends Letters {
  drawings: [string, Drawing][];
  sounds: (Sound & { name: string })[];
}

type Draw = (name: string) => Drawing;

/** A folder whose scripts ask for sounds, and the sounds that all folders may ask for. */
interface Scripts {
  folder: string;
  shared: string[];
}

let earlier: Promise<unknown> = Promise.resolve();

/** One pack after the other: the stage would answer for the pictures of both. */
export function needsOf(
  game: GameCode,
  pack: Pack,
  files: string[],
  own?: Scripts,
): Promise<Needs> {
  const needs = earlier.then(() => findNeeds(game, pack, files, own));
  earlier = needs.catch(() => {});
  return needs;
}

async function findNeeds(
  game: GameCode,
  pack: Pack,
  files: string[],
  scripts?: Scripts,
): Promise<Needs> {
  const { drawWith } =
    await game.load<typeof import('../../art/pictures/draw')>('art/pictures/draw.ts');
  const { pictures } =
    await game.load<typeof import('../../src/stage/pictures')>('src/stage/pictures.ts');
  const art = files.find((file) => file.endsWith('/art.ts'));
  const own = art ? (await game.load<{ drawings: Record<string, Drawing> }>(art)).drawings : {};
  const draw: Draw = drawWith(own);

  const drawings = new Map<string, Drawing>();
  const remove = pictures.add((name) => {
    const drawing = drawings.get(name) ?? draw(name);
    drawings.set(name, drawing);
    return drawing;
  });
  const { showEverything } =
    await game.load<typeof import('../../src/play/everything')>('src/play/everything.ts');
  const { zooms, clips } = await showEverything(pack).finally(remove);
  const tables = await Promise.all(Object.values(pack.sounds ?? {}).map((load) => load()));
  const sounds = tables.flatMap((table) =>
    Object.entries(table).map(([name, sound]) => ({ ...sound, name })),
  );
  if (scripts) {
    const { folder, shared } = scripts;
    // Scripts may leave out the bundle, and the folder that all its sounds share.
    const paths = Object.keys(pack.sounds ?? {}).flatMap((bundle) =>
      sounds.map(({ name }) => `/${bundle}/${name}`),
    );
    const isOwn = (name: string) => paths.some((path) => path.endsWith(`/${name}`));
    checkNames(folder, {
      sound: (name) => isOwn(name) || shared.includes(name),
      clip: (name) => clips.has(name),
    });
  }
  const sized = [...drawings].map(([name, drawing]): [string, Drawing] => [
    name,
    fitted(drawing, zooms.get(name)),
  ]);
  // Letters in pictures are drawn.
  const written = files.filter((file) => file !== art);
  return { drawings: sized, sounds, ...(await lettersOf(game, pack, written)) };
}

/** Pixels for a design unit: as many as phones show across their width. */
const sharpness = 1.5;

/** As many pixels as its largest showing needs; an icon on a button needs few. */
function fitted(drawing: Drawing, zoom = 1): Drawing {
  const pixels = (drawing.pixels ?? sharpness) * Math.min(2.5, Math.max(0.2, zoom));
  return { ...drawing, pixels: Math.round(pixels * 100) / 100 };
}
