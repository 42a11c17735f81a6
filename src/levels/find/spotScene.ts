// The scene of a picture to search, made from its table.

import { Speaks } from '../../kit/captions';
import { anybody, figure } from '../../kit/figures';
import { holdSign } from '../../kit/holdSign';
import { idle } from '../../kit/motions';
import { md, shadow } from '../../kit/scenery';
import { edge } from '../../stage/layout';
import { Label, Sprite } from '../../stage/looks';
import type { ComponentClass } from '../../stage/node';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  ref,
  size,
  type Trait,
  thumb,
  use,
} from '../../stage/scene';
import { alsoUses, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import { Countdown } from '../baseScript/Countdown';
import { named } from '../baseScript/named';
import { whatBecomes } from './becomes';
import { dragZhao } from './dragZhao';
import { Fades } from './Fades';
import { levelDaAn } from './levelDaAn';
import { means } from './means';
import { answerSigns, roomParts, searchRoom, standing, type Words } from './room';
import { Spot } from './Spot';
import { isOfCast, SpotLevel, slots } from './SpotLevel';
import { SpotPicture, type WholePicture } from './SpotPicture';
import { sways } from './Sways';
import { isFind, nameOf, type SpotTable, type Thing } from './spots';
import { onTap } from './Tap';
import { tricks } from './tricks';

/** The whole picture is seen at first. */
const whole = 0.75;

/** Below the title. */
const clock = (seconds: number) =>
  node(
    'clock',
    plate(150, 76, paints.cream, { radius: 36, depth: 6 }),
    edge({ top: 212, right: 14 }),
    node('picture', at(-40, 2), picture('alarm-clock', 50)),
    node('timeLabel', at(26, 2), text('', 44, { ink: '#d1442c' })),
    use(Countdown, {
      seconds,
      timer: 'allButAndroid',
      ticks: 'once',
      label: ref('mask/clock/timeLabel', Label),
    }),
  );

/**
 * Anybody of the cast moves, and so does a picture as soon as it has a clip of its own, whether
 * for all the time or for a tap.
 */
const isFigure = ([name, , , , more = {}]: Thing): boolean =>
  isOfCast(name) || Boolean(more.does ?? more.reacts);

/** A picture, or a figure where it moves. */
function looks(thing: Thing): Trait[] {
  // The defaults build on each other. With `does` alone, a tap plays that same clip; with `reacts`
  // alone, the thing idles until it is tapped; with neither, both are the idle motion.
  const [name, x, y, width, { does = idle(), reacts = does } = {}] = thing;
  const clips = { does, reacts };
  return isFigure(thing)
    ? [at(x, y), figure(anybody(name, clips), 'does', width)]
    : [picture(name, width), standing(x, y)];
}

/**
 * One trait serves all things that are not searched for: it hands the tapped node to the level,
 * which chooses the answer.
 */
const tapped = onTap(SpotLevel, (level, made) => level.answer(made));

/** Found, it has a ring and for a while its name around its middle. */
function signs(thing: Thing): NodeData {
  const [, , , width, more = {}] = thing;
  // A figure is placed by its foot, so its signs go up by half its size: 135 for somebody 270
  // high. A picture needs no such shift.
  return answerSigns(more.find && nameOf(thing), isFigure(thing) ? width / 2 : 0);
}

/**
 * Turns a table into the prefab of its level. The order of the things to find is the link between
 * its parts: it gives the tags and the pictures of the strip alike, so both must come from the
 * same filtered list.
 */
export function spotScene(level: string, table: SpotTable): NodeData {
  const { backdrop, colour, isWordless = false, seconds, things, drags } = table;
  // 'level178' becomes '178', which goes into the name of the prefab and of the classes made for
  // tables with `drags`.
  const number = level.replace('level', '');
  // The class of a find and that of the picture are chosen together, so a table with `drags`
  // changes how things are found as well as how the picture moves.
  const [Found, Picture]: [ComponentClass<Spot>, ComponentClass<WholePicture>] = drags
    ? [named(`levelDaAn_${number}`, levelDaAn), named(`dragZhao_${number}`, dragZhao)]
    : [Spot, SpotPicture];
  const finds = things.filter(isFind);
  // The strip has two rows, and an odd number is rounded up: 15 finds need 8 columns.
  const columns = Math.ceil(finds.length / 2);
  // In the order of `finds`, so that the place of a picture here equals the `tagNum` of its thing.
  const answerSprites = finds.map(([name, , , , more]) => more?.strip ?? name);
  const after = whatBecomes(table.becomes);
  const made = things.map((thing) => {
    const {
      find,
      means: also,
      says,
      sways: swing,
      trick,
      opens = [],
      ring,
      fades = false,
    } = thing[4] ?? {};
    const [name, x, y] = thing;
    // A trick brings its own traits. The thing leaves here with its name and its place, and the
    // other options below are not applied to it.
    if (trick) return node(name, ...tricks[trick](name), standing(x, y));
    const words: Words = [...looks(thing), ...(says ? [use(Speaks)] : [])];
    if (swing) words.push(sways(...swing));
    if (also) words.push(means(also));
    if (isOfCast(name)) words.push(shadow(thing[3] * 0.5));
    // What is not searched for ends here, with a tap that makes the level answer. A find gets its
    // `Spot` instead.
    if (!find) return node(nameOf(thing), ...words, tapped);
    if (fades) words.push(use(Fades));
    // `finds` holds the very same arrays as `things`, so `indexOf` finds this one by identity,
    // even if two entries look alike. Tags count from 0.
    const spot = use(Found, { tagNum: finds.indexOf(thing), isAnswer: true, opens, ring });
    // What a press brings to light lies hidden in the thing, under the name of its picture. A
    // blinking picture lies hidden in that in turn, under the fixed name `nodes`, and is just as
    // wide.
    const parts = opens.map(({ shows, at: [dx, dy, width], blinks }) => {
      const light = blinks ? [node('nodes', hidden, picture(blinks, width))] : [];
      return node(shows, hidden, at(dx, dy), picture(shows, width), ...light);
    });
    if (after) {
      // What the thing `gets` replaces the usual picture, but the width stays that of `after`.
      const { head = 0, gets = after.shows } = thing[4] ?? {};
      // The share `aside` grows with the thing: with a head at 10, an `aside` of 0.3 and a size of
      // 100, x is 10 + 30 = 40.
      const x = head + (after.aside ?? 0) * thing[3];
      // People stand on their point, pictures lie around it.
      const y = isOfCast(name) ? thing[3] * 0.9 : 0;
      // Hidden until the find has had its say. For somebody of the cast 270 high it sits at 243,
      // near the top of the head.
      parts.push(node('after', hidden, layer(1), at(x, y), picture(gets, after.width)));
    }
    return node(nameOf(thing), ...words, thumb(118), ...parts, spot, signs(thing));
  });
  // The first part is the bundle, and up to two more are paths in it. A single name such as
  // 'label134' has no paths, and neither has a table without a view, so then nothing more is
  // declared as used.
  const [bundle, ...answer] = table.view?.split('&') ?? [];
  // The pictures in the strip shrink with the number of columns, to the width of a column less 24,
  // but never exceed 92, or 116 where there are no words.
  return prefab(
    `Level_${number}`,
    alsoUses(...answer.slice(0, 2).map((path) => `${bundle}/${path}`)),
    size(750, 1334),
    use(named(level, SpotLevel), {
      md,
      table,
      columns,
      needCount: finds.length,
      ...roomParts,
      answerSprites,
      pictureSide: Math.min(isWordless ? 116 : 92, slots / columns - 24),
    }),
    ...searchRoom(
      {
        backdrop,
        colour,
        columns,
        shadows: table.hasShadows ? answerSprites : [],
        slots,
        answers: finds.length,
        // A tall screen shows more than the picture, and that is felt as well.
        zoom: [size(750, 948), thumb(2000), use(Picture)],
        drawn: whole,
        over: seconds ? [clock(seconds)] : [],
      },
      ...made,
    ),
    node(
      'entry',
      hidden,
      node('spr', at(0, isWordless ? 0 : 20), use(Sprite)),
      node('lab', at(0, -48), text('', 38)),
    ),
    holdSign,
  );
}
