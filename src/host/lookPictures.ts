// Pictures for scenes that are only looked at: each comes when it is about to be seen, so that no pack has
// to be made first.
import { showEverything } from '../play/everything';
import type { Pack } from '../stage/bundles';
import { Mask, Sprite } from '../stage/looks';
import type { Node } from '../stage/node';
import { type PictureInfo, pictures } from '../stage/pictures';
import { stage } from '../stage/stage';
import { take } from './packs';

type Known = (PictureInfo & { pixels?: number }) | { error: string };

/** Pixels for a unit of a drawing. */
const steps = [0.25, 0.5, 1, 1.7, 2.6, 4.3];
/** What the packs of the game have at the most. */
const finest = 1.7;

let folder = '';
let known: Record<string, Known> = {};
const asked = new Set<string>();
const shown = new Map<string, number>();
const forget: (() => void)[] = [];

/** The scene waits for the answer, as it would not for a picture of its pack. */
function ask(name: string): Known {
  const request = new XMLHttpRequest();
  request.open('GET', `drawing?${new URLSearchParams({ folder, name })}`, false);
  request.send();
  return JSON.parse(request.responseText);
}

function infoOf(name: string): PictureInfo & { pixels?: number } {
  known[name] ??= ask(name);
  const info = known[name];
  if ('error' in info) throw new Error(info.error);
  return info;
}
pictures.add(infoOf);

const { info } = pictures;
pictures.info = (name) => {
  const found = info(name);
  asked.add(name);
  return found;
};

export function forgetPictures(): void {
  for (const one of forget.splice(0)) one();
  shown.clear();
}

/** The drawings of a level's own folder come before those that all share. */
export async function drawFor(level: string): Promise<void> {
  forgetPictures();
  asked.clear();
  folder = level;
  known = await (await fetch(`drawings?${new URLSearchParams({ folder })}`)).json();
}

function pixelsFor(node: Node, name: string): number {
  const { width, pixels = finest } = infoOf(name);
  let zoom = node.width / width;
  for (let one: Node | null = node; one; one = one.parent) {
    zoom *= Math.max(Math.abs(one.scaleX), Math.abs(one.scaleY));
  }
  const most = pixels * Math.min(2.5, Math.max(0.2, zoom));
  return Math.min(most, steps.find((step) => step >= zoom * stage.resolution) ?? most);
}

/** Fetches what can be seen now and was not seen as large before. */
export async function fetchPictures(): Promise<void> {
  const wanted = new Map<string, number>();
  stage.world.walk((node) => {
    const name = node.live && (node.get(Sprite)?.picture || node.get(Mask)?.picture);
    if (!name) return;
    const pixels = Math.round(pixelsFor(node, name) * 100) / 100;
    if (pixels > Math.max(shown.get(name) ?? 0, wanted.get(name) ?? 0)) wanted.set(name, pixels);
  });
  if (wanted.size === 0) return;
  const answer = await fetch(`pictures?${new URLSearchParams({ folder })}`, {
    method: 'POST',
    body: JSON.stringify([...wanted]),
  });
  if (!answer.ok) throw new Error(await answer.text());
  forget.push((await take(await answer.arrayBuffer())).forget);
  for (const [name, pixels] of wanted) shown.set(name, pixels);
}

/** Pictures that were shown since `drawFor` though these packs would not bring them. */
export async function missingFrom(packs: Pack[]): Promise<string[]> {
  const missing = new Set(asked);
  for (const pack of packs) {
    if (missing.size === 0) break;
    asked.clear();
    await showEverything(pack);
    for (const name of asked) missing.delete(name);
  }
  return [...missing];
}
