// What `npm run look` can be asked for.
import { readdirSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { LookOrder } from '../../src/host/look';
import { root } from '../game';
import { keepFile } from '../keep';
import type { Shot, Size, Studio } from './studio';

const folder = 'built/looks/';
/** The light over a level that has just begun is gone by then. */
const begun = 1.5;

const help = `npm run look                            the first moment of every level
npm run look -- level10                 a level: its start, then each of its plays
npm run look -- level10 --play 2        only that play
npm run look -- level10 --play 2 --step 3     the moment after its third step, large
npm run look -- level10 --at 4.5        4.5 seconds after the start, large; with --play, into that play
               --size 360x640 --size 820x1180   on other screens`;

type Say = (line: string) => void;

/** A number from the command line, or nothing. */
function numberIn(name: string, text: string | undefined, least: number): number | undefined {
  if (text === undefined) return undefined;
  const number = Number(text);
  if (!(number >= least))
    throw new Error(`--${name} wants a number from ${least} on, not "${text}"`);
  return number;
}

function sizeIn(text: string): Size {
  const [, width, height] = /^(\d{2,4})x(\d{2,4})$/.exec(text) ?? [];
  if (!height) throw new Error(`--size wants something like 360x640, not "${text}"`);
  return { width: Number(width), height: Number(height) };
}

/** Does what the words ask for; what cannot be shown ends it as an error. */
export async function follow(studio: Studio, args: string[], say: Say): Promise<void> {
  if (args.includes('--help')) return say(help);
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      play: { type: 'string' },
      step: { type: 'string' },
      at: { type: 'string' },
      size: { type: 'string', multiple: true, default: ['750x1334'] },
      renderer: { type: 'string', default: 'canvas' },
    },
  });
  const order = {
    play: numberIn('play', values.play, 1),
    step: numberIn('step', values.step, 1),
    at: numberIn('at', values.at, 0),
    renderer: values.renderer === 'webgl' ? ('webgl' as const) : ('canvas' as const),
  };
  const sizes = values.size.map(sizeIn);
  await studio.refresh();
  if (positionals.length === 0) return overview(studio, sizes[0], say);
  for (const name of positionals) {
    for (const size of sizes) {
      const isUsual = size.width === 750 && size.height === 1334;
      const file = `${name.replace(/\W+/g, '-')}${isUsual ? '' : `-${size.width}x${size.height}`}`;
      await lookAt(studio, { ...order, name }, size, file, say);
    }
  }
}

async function lookAt(studio: Studio, order: LookOrder, size: Size, name: string, say: Say) {
  const save = (file: string, image: Buffer) => {
    keepFile(`${root}${folder}${file}.png`, image);
    say(`${folder}${file}.png`);
  };
  const failed = (error: string, last: Shot | undefined) => {
    if (last?.words === 'stuck') save(`${name}-stuck`, last.image);
    return new Error(`${order.name}: ${error}`);
  };
  const { play, step, at } = order;
  if (step !== undefined || at !== undefined) {
    const shots: Shot[] = [];
    const { error } = await studio.look({ ...order, play: play ?? (step && 1) }, size, (shot) =>
      shots.push(shot),
    );
    if (error) throw failed(error, shots.at(-1));
    const moment = `${step ? `-${play ?? 1}-step${step}` : `${play ? `-${play}` : ''}-at${at}`}`;
    return save(`${name}${moment}`, shots[0].image);
  }

  // Pictures of an earlier look would be taken for new ones.
  for (const file of readdirSync(root + folder)) {
    if (new RegExp(`^${name}(-\\d+|-stuck)?\\.png$`).test(file)) rmSync(root + folder + file);
  }
  let start: Shot | undefined;
  const { plays, error } = await studio.look(
    { ...order, play: undefined, at: begun },
    size,
    (shot) => {
      start ??= { ...shot, words: 'start' };
      if (shot.words !== 'stuck') save(name, shot.image);
    },
  );
  if (error || !start)
    throw failed(error ?? 'there is nothing to see', start && { ...start, words: 'stuck' });
  if (play && play > plays.length) throw new Error(`${order.name} has ${plays.length} plays`);
  const { saveSheet } = await import('./sheet');
  for (const [i, words] of plays.entries()) {
    if (play && play !== i + 1) continue;
    const shots = [start];
    const { error } = await studio.look({ ...order, play: i + 1 }, size, (shot) =>
      shots.push(shot),
    );
    const file = `${folder}${name}-${i + 1}.png`;
    await saveSheet(root + file, [shots], size, { width: 375, perRow: 6 });
    say(`${file}  ${words}`);
    if (error) throw failed(error, shots.at(-1));
  }
}

/** Every level as it begins, so that neighbours that look alike are seen. */
async function overview(studio: Studio, size: Size, say: Say): Promise<void> {
  const lists = await studio.lists();
  const left = [...new Set(Object.values(lists).flat())];
  const seen = new Map<string, Shot>();
  const nothing = Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}"><rect width="100%" height="100%" fill="#c33"/></svg>`,
  );
  const takeSome = async () => {
    for (let name = left.shift(); name; name = left.shift()) {
      const shot: Shot = { words: '', image: nothing };
      const { error } = await studio.look({ name, at: begun }, size, ({ image }) => {
        shot.image = image;
      });
      if (error) say(`${name}: ${error}`);
      seen.set(name, { ...shot, words: error ? `${name}: ${error}` : name });
    }
  };
  // Two keep each other's waiting short, and leave the machine to others.
  await Promise.all([takeSome(), takeSome()]);
  const { saveSheet } = await import('./sheet');
  const rows = Object.entries(lists).map(([list, names]) =>
    names.map((name, i) => {
      const shot = seen.get(name) as Shot;
      return { ...shot, words: `${list} ${i + 1}, ${shot.words}` };
    }),
  );
  await saveSheet(`${root}${folder}levels.png`, rows, size, { width: 190, perRow: 10, lines: 2 });
  say(`${folder}levels.png`);
}
