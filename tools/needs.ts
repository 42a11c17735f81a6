// Finds out what a pack needs by making everything in it: pictures, letters and sounds.
import { readFileSync } from 'node:fs';
import type { Drawing } from '../art/pictures/draw';
import type { comSpSkeleton } from '../src/engines/components/comSpSkeleton';
import type { Sound } from '../src/stage/audio';
import type { Pack } from '../src/stage/bundles';
import type { Moves } from '../src/stage/clip';
import type { Node } from '../src/stage/node';
import type { NodeData } from '../src/stage/scene';
import type { GameCode } from './game';

export interface Needs {
  drawings: Map<string, Drawing>;
  letters: Set<string>;
  /** Whether longer texts in the second font appear. */
  bookFont: boolean;
  sounds: Sound[];
}

type Draw = (name: string) => Drawing;

const isNodeData = (value: unknown): value is NodeData =>
  typeof value === 'object' && value !== null && Array.isArray((value as NodeData).words);

/**
 * Makes nodes in every look they can take, so that each picture is asked for once. Gives how large
 * each is shown at the most; 1 is as large as drawn.
 */
async function showEverything(game: GameCode, roots: NodeData[]): Promise<Map<string, number>> {
  const { instantiate } =
    await game.load<typeof import('../src/stage/scene')>('src/stage/scene.ts');
  const { comSpSkeleton: Skeleton } = await game.load<
    typeof import('../src/engines/components/comSpSkeleton')
  >('src/engines/components/comSpSkeleton.ts');
  const { Sprite: Picture } =
    await game.load<typeof import('../src/stage/looks')>('src/stage/looks.ts');
  const zooms = new Map<string, number>();
  const measure = (top: Node) =>
    top.walk((node) => {
      const sprite = node.get(Picture);
      if (!sprite?.picture) return;
      let zoom = sprite.zoom;
      // What starts small may grow to its full size.
      for (let one: Node | null = node; one; one = one.parent) {
        zoom *= Math.max(1, Math.abs(one.scaleX), Math.abs(one.scaleY));
      }
      zooms.set(sprite.picture, Math.max(zoom, zooms.get(sprite.picture) ?? 0));
    });
  const seen = new Set<NodeData>();
  const visit = (data: NodeData) => {
    if (seen.has(data)) return;
    seen.add(data);
    const top = instantiate(data);
    measure(top);
    top.walk((node: Node) => {
      const player = node.get(Skeleton);
      if (player) poseAll(player, () => measure(node));
      for (const component of node.components) {
        for (const value of Object.values(component).flat()) if (isNodeData(value)) visit(value);
      }
    });
  };
  for (const root of roots) visit(root);
  return zooms;
}

function poseAll(player: comSpSkeleton, posed: () => void): void {
  const puppet = player.dress();
  const { figure } = player;
  if (!puppet || !figure) return;
  for (const skin of ['', ...(figure.skins ?? [])]) {
    if (skin) puppet.wear?.(skin);
    for (const clip of Object.values(figure.clips)) {
      const parts: Moves[] = Object.values(clip.parts);
      const times = parts.flatMap(({ times = [], picture = [] }) =>
        times.length > 0 ? times : picture.map((_, i) => i / (picture.length - 1 || 1)),
      );
      for (const time of new Set([0, ...times, 1])) {
        puppet.pose(clip, time);
        posed();
      }
    }
  }
}

/** Everything that is not plain Latin, and of that only what the game's own texts can hold. */
const lettersIn = (text: string) => [...text].filter((sign) => sign > '\u00a0');
const latin = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));

async function lettersOf(
  game: GameCode,
  pack: Pack,
  files: string[],
): Promise<Pick<Needs, 'letters' | 'bookFont'>> {
  const letters = new Set(lettersIn((await pack.letters?.()) ?? ''));
  let bookFont = false;
  const all = new Set<string>();
  for (const file of files) for (const one of await game.importedBy(file)) all.add(one);
  for (const file of all) {
    if (!file.endsWith('.ts') || file.includes('node_modules')) continue;
    // Other levels' records are known everywhere and shown nowhere else.
    if (file.endsWith('/record.ts') && !files.some((own) => file.endsWith(own))) continue;
    const source = readFileSync(file, 'utf8');
    for (const letter of lettersIn(source)) letters.add(letter);
    bookFont ||= source.includes("family: 'text'");
  }
  return { letters, bookFont };
}

let earlier: Promise<unknown> = Promise.resolve();

/** One pack after the other: the stage would answer for the pictures of both. */
export function needsOf(game: GameCode, pack: Pack, files: string[]): Promise<Needs> {
  const needs = earlier.then(() => findNeeds(game, pack, files));
  earlier = needs.catch(() => {});
  return needs;
}

async function findNeeds(game: GameCode, pack: Pack, files: string[]): Promise<Needs> {
  const { drawWith } =
    await game.load<typeof import('../art/pictures/draw')>('art/pictures/draw.ts');
  const { pictures } =
    await game.load<typeof import('../src/stage/pictures')>('src/stage/pictures.ts');
  const art = files.find((file) => file.endsWith('/art.ts'));
  const own = art ? (await game.load<{ drawings: Record<string, Drawing> }>(art)).drawings : {};
  const draw: Draw = drawWith(own);

  const drawings = new Map<string, Drawing>();
  let zooms = new Map<string, number>();
  const remove = pictures.add((name) => {
    const drawing = drawings.get(name) ?? draw(name);
    drawings.set(name, drawing);
    return drawing;
  });
  try {
    const prefabs = await Promise.all(Object.values(pack.prefabs ?? {}).map((load) => load()));
    const scenes = await Promise.all(Object.values(pack.scenes ?? {}).map((load) => load()));
    zooms = await showEverything(game, [...prefabs, ...scenes.flat()]);
  } catch (error) {
    throw new Error(`pack "${pack.id}": ${(error as Error).message}`, { cause: error });
  } finally {
    remove();
  }
  const tables = await Promise.all(Object.values(pack.sounds ?? {}).map((load) => load()));
  const sounds = tables.flatMap((table) => Object.values(table));
  for (const [name, drawing] of drawings) drawings.set(name, fitted(drawing, zooms.get(name)));
  return { drawings, sounds, ...(await lettersOf(game, pack, files)) };
}

/** Pixels for a design unit: as many as the finest phones show. */
const sharpness = 1.7;

/** As many pixels as its largest showing needs; an icon on a button needs few. */
function fitted(drawing: Drawing, zoom = 1): Drawing {
  const pixels = (drawing.pixels ?? sharpness) * Math.min(2.5, Math.max(0.2, zoom));
  return { ...drawing, pixels: Math.round(pixels * 100) / 100 };
}

export { latin };
