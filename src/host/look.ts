// Shows any prefab, scene or level for pictures, on a clock that only goes on when it is told to. The page
// that does so lives longer than this code, which comes anew after every change.

import { device } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { poseAs } from '../engines/pose';
import { mainRoot } from '../Game/MainRoot';
import { prefabOf } from '../levels/record';
import { folders, levels, packs } from '../packs';
import { levelNamed, openLevel, prepare } from '../play/open-level';
import { Player } from '../play/player';
import { playsOf } from '../play/plays-of';
import { type Play, run } from '../play/script';
import { bundles, type Pack } from '../stage/bundles';
import { errors } from '../stage/errors';
import { Label } from '../stage/looks';
import { inside, type NodeData, node } from '../stage/scene';
import { stage } from '../stage/stage';
import { drawFor, fetchPictures, forgetPictures, missingFrom } from './lookPictures';
import { Screen } from './screen';

export interface LookOrder {
  name: string;
  /** Which play script, from 1; nobody touches anything without it. */
  play?: number;
  /** Only the moment so many seconds after the start. */
  at?: number;
  /** Only the moment after this step of the play, from 1. */
  step?: number;
  renderer?: 'webgl' | 'canvas';
}

export interface Looked {
  /** The names of all play scripts of the level. */
  plays: string[];
  error?: string;
  /** It was left in the middle of a play; the next look wants a fresh copy of this code. */
  isOver?: boolean;
}

declare global {
  interface Window {
    /** The code of the game as it was at the last look. */
    game?: typeof import('./look');
    /** Fonts that the page has. */
    fonts?: Set<string>;
    /** Given by the tool that takes the pictures, each as the address of its data. */
    shoot(words: string, picture: string): Promise<void>;
  }
}

let screen: Screen | null = null;

async function addFont(family: string, file: string, unicodeRange?: string): Promise<void> {
  window.fonts ??= new Set();
  const name = `${file} ${unicodeRange}`;
  if (window.fonts.has(name)) return;
  window.fonts.add(name);
  const font = new FontFace(family, `url(fonts/${file})`, { unicodeRange });
  document.fonts.add(await font.load());
}

async function open(renderer: LookOrder['renderer'] = 'canvas'): Promise<Screen> {
  for (const pack of packs) bundles.define(pack);
  document.body.replaceChildren();
  const rare: string[] = await (await fetch('rare')).json();
  const range = rare.map((sign) => `U+${sign.codePointAt(0)?.toString(16)}`).join();
  const [opened] = await Promise.all([
    Screen.open(document.body, { renderer, stepped: true }),
    addFont('title', 'title').then(() => addFont('title', 'rare', range)),
  ]);
  return opened;
}

/** The second font is large and seldom seen. */
function hasBookFont(): boolean {
  let found = false;
  stage.world.walk((node) => {
    found ||= node.get(Label)?.family === 'text' || node.get(Label)?.family === 'device';
  });
  return found;
}

async function shoot(words: string): Promise<void> {
  if (hasBookFont()) await addFont('text', 'text');
  await fetchPictures();
  screen?.draw();
  // Taken from the canvas at once: what the browser shows can be a frame behind.
  await window.shoot(words, screen?.canvas.toDataURL() ?? '');
}

/** The clock waits for loads, and this one never ends. */
const stop = () => {
  bundles.loading++;
};

/** Runs until so many seconds have passed on the stage, and leaves it as it is then. */
const moment = (seconds: number) =>
  new Promise<void>((resolve) => {
    const step = stage.step.bind(stage);
    let left = seconds;
    stage.step = (dt) => {
      step(dt);
      left -= dt;
      if (left > 0) return;
      stop();
      resolve();
    };
  });

/** What is there while a level is played: its own pack, then those of menus and pages. */
const rank = ({ id, isPassing }: Pack, level: string): number => {
  if (id === level) return 0;
  return isPassing ? 2 : 1;
};

/** Whether the page stands still afterwards. */
async function playLevel(
  level: string,
  play: Play | undefined,
  order: LookOrder,
): Promise<boolean> {
  const { at, step } = order;
  if (play && step && step > play.steps.length) {
    throw new Error(`"${play.name}" has ${play.steps.length} steps`);
  }
  await openLevel(level, play?.topic);
  if (!play) {
    await new Player().pass(at ?? 0.1);
    await shoot('start');
    return false;
  }
  if (at !== undefined) {
    await Promise.race([moment(at), run(play)]);
    await shoot(`after ${at} s`);
    return true;
  }
  if (step === undefined) {
    await run(play, shoot);
    const ownFirst = [...packs].sort((a, b) => rank(a, level) - rank(b, level));
    const [missing] = await missingFrom(ownFirst.filter((pack) => rank(pack, level) < 2));
    if (missing) {
      throw new Error(
        `picture "${missing}" is shown, but no scene names it, and players would not get it; alsoUses('${missing}') does`,
      );
    }
    return false;
  }
  let done = 0;
  await new Promise<void>((resolve, reject) => {
    const afterStep = async () => {
      if (++done < step) return;
      stop();
      resolve();
    };
    run(play, afterStep).catch(reject);
  });
  await shoot(play.steps[step - 1].words);
  return true;
}

async function showItem(name: string, seconds = 2): Promise<void> {
  const isScene = bundles.names('scene').includes(name);
  if (!isScene && !bundles.names('prefab').includes(name)) {
    throw new Error('there is no such level, prefab or scene');
  }
  const [bundle] = name.split('/');
  await bundles.load(bundle);
  await prepare();
  if (isScene) stage.run(await bundles.item('scene', name));
  else {
    const data = await bundles.item<NodeData>('prefab', name);
    stage.run([node('Canvas', inside(data, data.name))]);
  }
  await new Player().pass(seconds);
  await shoot(name);
}

export async function look(order: LookOrder): Promise<Looked> {
  screen ??= await open(order.renderer);
  let plays: Play[] = [];
  // Whatever a handler throws ends the look, though it would not end a game.
  const fault = new Promise<never>((_, reject) => {
    errors.report = reject;
  });
  const show = async () => {
    const level = levelNamed(order.name);
    await drawFor(level ? folders[level] : '');
    freshGame();
    // A fresh stage has the usual size again, and the window perhaps another.
    window.dispatchEvent(new Event('resize'));
    plays = level ? await playsOf(level) : [];
    const play = order.play === undefined ? undefined : plays[order.play - 1];
    poseAs(device, play?.host ?? null);
    if (order.play && !play) throw new Error(`it has ${plays.length} plays`);
    if (level) return playLevel(level, play, order);
    await showItem(order.name, order.at);
    return false;
  };
  const result = (isOver: boolean, error?: string): Looked => ({
    plays: plays.map(({ name }) => name),
    isOver,
    error,
  });
  try {
    return result(await Promise.race([show(), fault]));
  } catch (error) {
    stop();
    // Before anything has opened there is nothing to see.
    if (stage.world.children.length > 0) await shoot('stuck').catch(() => {});
    return result(true, (error as Error).message);
  }
}

/** Makes room for another copy of this code; a play under way ends. */
export function leave(): void {
  stage.step = () => {
    throw new Error('nobody looks any more');
  };
  bundles.loading = 0;
  forgetPictures();
}

/** The levels of each list in the order of play, then those that stand in none. */
export async function lists(): Promise<Record<string, string[]>> {
  screen ??= await open();
  await drawFor('');
  freshGame();
  await prepare();
  const lists: Record<string, string[]> = {};
  const left = new Set(Object.keys(levels));
  for (const [mode, list] of mainRoot.configTable.LevelSourceList) {
    const records = mainRoot.levelSystem.GetModeLevelInfo(mode)?.values() ?? [];
    lists[list] = [...records].map((record) => levelNamed(prefabOf(record)) ?? record.name);
    for (const name of lists[list]) left.delete(name);
  }
  return { ...lists, none: [...left] };
}
