// Finds out what a pack needs by making everything in it: pictures, letters and sounds.
import type { Drawing } from '../art/pictures/draw';
import type { comSpSkeleton } from '../src/engines/components/comSpSkeleton';
import type { Sound } from '../src/stage/audio';
import type { Pack } from '../src/stage/bundles';
import type { Moves } from '../src/stage/clip';
import type { Node } from '../src/stage/node';
import type { NodeData } from '../src/stage/scene';
import type { GameCode } from './game';
import { type Letters, lettersOf } from './letters';
import { checkNames } from './names';

/** Can be written as JSON. */
export interface Needs extends Letters {
  drawings: [string, Drawing][];
  sounds: (Sound & { name: string })[];
}

type Draw = (name: string) => Drawing;

const isNodeData = (value: unknown): value is NodeData =>
  typeof value === 'object' && value !== null && Array.isArray((value as NodeData).words);

interface Shown {
  /** How large each picture is shown at the most; 1 is as large as drawn. */
  zooms: Map<string, number>;
  /** The names of all clips that its figures know. */
  clips: Set<string>;
}

/** Makes nodes in every look they can take, so that each picture is asked for once. */
async function showEverything(game: GameCode, roots: NodeData[]): Promise<Shown> {
  const { instantiate } =
    await game.load<typeof import('../src/stage/scene')>('src/stage/scene.ts');
  const { comSpSkeleton: Skeleton } = await game.load<
    typeof import('../src/engines/components/comSpSkeleton')
  >('src/engines/components/comSpSkeleton.ts');
  const { Sprite: Picture } =
    await game.load<typeof import('../src/stage/looks')>('src/stage/looks.ts');
  const { errors } = await game.load<typeof import('../src/stage/errors')>('src/stage/errors.ts');
  errors.list.length = 0;
  const [zooms, clips] = [new Map<string, number>(), new Set<string>()];
  const measure = (top: Node) =>
    top.walk((node) => {
      const sprite = node.get(Picture);
      if (!sprite?.picture) return;
      let [zoom, posed] = [sprite.zoom, sprite.zoom];
      for (let one: Node | null = node; one; one = one.parent) {
        const size = Math.max(Math.abs(one.scaleX), Math.abs(one.scaleY));
        // What starts small may grow to its full size; figures are measured in all their poses.
        zoom *= Math.max(1, size);
        posed *= size;
        if (one.made) zoom = posed;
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
      for (const clip of Object.keys(player?.figure?.clips ?? {})) clips.add(clip);
      for (const component of node.components) {
        for (const value of Object.values(component).flat()) if (isNodeData(value)) visit(value);
      }
    });
  };
  for (const root of roots) visit(root);
  // What a component meets with is reported and stops no game, but it stops a build.
  if (errors.list.length > 0) throw errors.list[0];
  return { zooms, clips };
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
    await game.load<typeof import('../art/pictures/draw')>('art/pictures/draw.ts');
  const { pictures } =
    await game.load<typeof import('../src/stage/pictures')>('src/stage/pictures.ts');
  const art = files.find((file) => file.endsWith('/art.ts'));
  const own = art ? (await game.load<{ drawings: Record<string, Drawing> }>(art)).drawings : {};
  const draw: Draw = drawWith(own);

  const drawings = new Map<string, Drawing>();
  const remove = pictures.add((name) => {
    const drawing = drawings.get(name) ?? draw(name);
    drawings.set(name, drawing);
    return drawing;
  });
  const [prefabs, scenes, tables] = await Promise.all(
    [pack.prefabs, pack.scenes, pack.sounds].map((items) => loaded(items)),
  );
  const { zooms, clips } = await showEverything(game, [
    ...(prefabs as NodeData[]),
    ...(scenes as NodeData[][]).flat(),
  ]).finally(remove);
  const sounds = (tables as Record<string, Sound>[]).flatMap((table) =>
    Object.entries(table).map(([name, sound]) => ({ ...sound, name })),
  );
  if (scripts) {
    const { folder, shared } = scripts;
    // Some tables leave out the folder that all their sounds share.
    const isOwn = (name: string) => sounds.some((sound) => `/${sound.name}`.endsWith(`/${name}`));
    checkNames(folder, {
      sound: (name) => (name.includes('/') ? shared.includes(name) : isOwn(name)),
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

const loaded = (items: Record<string, () => Promise<unknown>> = {}): Promise<unknown[]> =>
  Promise.all(Object.values(items).map((load) => load()));

/** Pixels for a design unit: as many as the finest phones show. */
const sharpness = 1.7;

/** As many pixels as its largest showing needs; an icon on a button needs few. */
function fitted(drawing: Drawing, zoom = 1): Drawing {
  const pixels = (drawing.pixels ?? sharpness) * Math.min(2.5, Math.max(0.2, zoom));
  return { ...drawing, pixels: Math.round(pixels * 100) / 100 };
}
