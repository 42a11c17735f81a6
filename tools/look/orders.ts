// What `npm run look` can be asked for.
import { readdirSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { LookOrder } from '../../src/host/look';
import { keepFile } from '../keep';
import { root } from '../root';
import { begun, overview, type Say } from './overview';
import { saveSheet } from './sheet';
import type { Shot, Size, Studio } from './studio';

const folder = 'built/looks/';

const help = `npm run look                            the first moment of every level
npm run look -- level10                 a level: its start, then each of its plays
npm run look -- level10 --play 2        only that play
npm run look -- level10 --play 2 --step 3     the moment after its third step, large
npm run look -- level10 --at 4.5        4.5 seconds after the start, large; with --play, into that play
               --size 360x640 --size 820x1180   on other screens`;

/** A number from the command line, or nothing. */
function numberIn(name: string, text: string | undefined, least: number): number | undefined {
  if (text === undefined) return undefined;
  const number = Number(text);
  // Put as a negation so that words that are no number fail too: "abc" becomes NaN, and no
  // comparison with NaN holds.
  if (!(number >= least))
    throw new Error(`--${name} wants a number from ${least} on, not "${text}"`);
  return number;
}

function sizeIn(text: string): Size {
  // Without a match the empty list leaves height undefined, which the next line turns into the
  // error.
  const [, width, height] = /^(\d{2,4})x(\d{2,4})$/.exec(text) ?? [];
  if (!height) throw new Error(`--size wants something like 360x640, not "${text}"`);
  return { width: Number(width), height: Number(height) };
}

/** Does what the words ask for; what cannot be shown ends it as an error. */
export async function follow(studio: Studio, args: string[], say: Say): Promise<void> {
  // Comes before parseArgs, which throws on options it was not told of, and --help is not among
  // them.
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
  // By now the numbers and sizes have been checked, so a mistyped one ends the order before any
  // work starts.
  await studio.refresh();
  if (positionals.length === 0) return overview(studio, sizes[0], `${folder}levels.png`, say);
  for (const name of positionals) {
    for (const size of sizes) {
      const isUsual = size.width === 750 && size.height === 1334;
      // Only word characters and hyphens remain, so lookAt can put the name into a pattern
      // unescaped. At 360x640, level10 becomes level10-360x640.
      const file = `${name.replace(/\W+/g, '-')}${isUsual ? '' : `-${size.width}x${size.height}`}`;
      await lookAt(studio, { ...order, name }, size, file, say);
    }
  }
}

/**
 * With a step or a time it saves one large picture and is done. Otherwise it saves the start, then
 * one sheet for each play asked for.
 */
async function lookAt(studio: Studio, order: LookOrder, size: Size, name: string, say: Say) {
  const save = (file: string, image: Buffer) => {
    keepFile(`${root}${folder}${file}.png`, image);
    say(`${folder}${file}.png`);
  };
  // Hands the error back for the caller to throw, after saving the last shot if the look got
  // stuck.
  const failed = (error: string, last: Shot | undefined) => {
    if (last?.words === 'stuck') save(`${name}-stuck`, last.image);
    return new Error(`${order.name}: ${error}`);
  };
  const { play, step, at } = order;
  if (step !== undefined || at !== undefined) {
    const shots: Shot[] = [];
    // A step without a play means play 1; a time without one leaves the play undefined, so it
    // counts from the level's start.
    const { error } = await studio.look({ ...order, play: play ?? (step && 1) }, size, (shot) =>
      shots.push(shot),
    );
    if (error) throw failed(error, shots.at(-1));
    // Play 2, step 3 ends in -2-step3; 4.5 seconds without a play ends in -at4.5.
    const moment = `${step ? `-${play ?? 1}-step${step}` : `${play ? `-${play}` : ''}-at${at}`}`;
    return save(`${name}${moment}`, shots[0].image);
  }

  // Pictures of an earlier look would be taken for new ones.
  for (const file of readdirSync(root + folder)) {
    // Takes level10.png, level10-2.png and level10-stuck.png, but leaves single moments and other
    // sizes, such as level10-2-step3.png.
    if (new RegExp(`^${name}(-\\d+|-stuck)?\\.png$`).test(file)) rmSync(root + folder + file);
  }
  const seen: Shot[] = [];
  // This look also brings the list of plays, so a --play that is too high can be refused only
  // after it.
  const first = await studio.look({ ...order, play: undefined, at: begun }, size, (shot) => {
    seen.push(shot);
    if (shot.words !== 'stuck') save(name, shot.image);
  });
  const { plays } = first;
  if (first.error) throw failed(first.error, seen.at(-1));
  if (play && play > plays.length) throw new Error(`${order.name} has ${plays.length} plays`);
  // A sheet is put together while the next play is under way.
  let saving: Promise<void> = Promise.resolve();
  for (const [i, words] of plays.entries()) {
    if (play && play !== i + 1) continue;
    // A fresh copy for each play: every sheet opens with the start and holds no steps of the play
    // before.
    const shots = [...seen];
    const { error } = await studio.look({ ...order, play: i + 1 }, size, (shot) =>
      shots.push(shot),
    );
    const file = `${folder}${name}-${i + 1}.png`;
    // At most one sheet is in the making, so the files are reported in the order of the plays and
    // a failed save ends the order here.
    await saving;
    saving = saveSheet(root + file, [shots], size, { width: 375, perRow: 6 }).then(() =>
      say(`${file}  ${words}`),
    );
    if (!error) continue;
    // The sheet of the play that failed is finished first, so that its steps up to the error can
    // be seen; later plays are not tried.
    await saving;
    throw failed(error, shots.at(-1));
  }
  await saving;
}
