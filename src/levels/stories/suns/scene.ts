// The sky, the archer, and his name with the bow in it.
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, person } from '../../../kit/figures';
import { burn, cheer, hop, idle, talk } from '../../../kit/motions';
import { strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Voice } from '../../../kit/sounds';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  off,
  opacity,
  prefab,
  size,
  use,
} from '../../../stage/scene';
import { area, box, picture } from '../../../stage/words';
import { dragBow, dragBow2 } from './dragBow';
import type { SunLevel } from './SunLevel';

/** The middle of 羿, its width, and how far below it its lower half lies. */
const [x, y, width, low] = [-185, -42, 380, -68];
/**
 * Each piece of 羿 below adds this to its stroke numbers, so the fixed strokes 0-5 and the movable
 * 6, 7 and 8 look like one character.
 */
const ink = '#4a3340*18';
/** His hands. */
const hands = 180;

/** Where suns come up, one after the other: column and row. */
const places = [
  [5, 1],
  [3, 0],
  [1, 1],
  [4, 2],
  [0, 0],
  [6, 0],
  [2, 2],
  [3, 1],
  [6, 2],
  [0, 2],
  [1, 0],
  [2, 0],
  [4, 0],
  [5, 0],
  [0, 1],
  [2, 1],
  [4, 1],
  [6, 1],
  [1, 2],
  [3, 2],
];

/**
 * The even turn from 0 to -360 ends where it began, so the loop of 6 seconds has no jump. In Boom
 * the disc swells to 1.2 before it collapses to 0, and the flash, hidden at rest, fades out to
 * opacity 0.
 */
const sun = ensemble(
  {
    disc: { picture: 'sun-disc', width: 256 },
    ri: { picture: 'part:日/0-3#d9432f*26', at: [0, 0], width: 96 },
    flash: { picture: 'collision', width: 230, hidden: true },
  },
  {
    animation: {
      seconds: 6,
      loop: true,
      parts: { disc: { angle: [0, [-180, 'even'], [-360, 'even']] }, ri: { scaleY: [1, 1.06, 1] } },
    },
    Boom: {
      seconds: 0.5,
      parts: {
        disc: { scaleX: [1, 1.2, 0], scaleY: [1, 1.2, 0] },
        ri: { y: [0, 30, -200], opacity: [1, 1, 0], angle: [0, 40, 160] },
        flash: { scaleX: [0.3, 1.1, 1.2], scaleY: [0.3, 1.1, 1.2], opacity: [1, 1, 0] },
      },
    },
  },
);

/**
 * The values are steps of scaleY within 0.15 seconds: 0.1 is a nearly flat string, 1 a fully drawn
 * one. Line passes through -0.2, so the string whips beyond flat before it rests at 0.1.
 */
const string = (...scaleY: number[]): Clip => ({ seconds: 0.15, parts: { string: { scaleY } } });
const bowString = ensemble(
  { string: { picture: 'bow-string', at: [0, -14], width: 200, foot: 1 } },
  { Line_Stand: string(0.1, 0.1), Line_Stand02: string(0.1, 1), Line: string(1, -0.2, 0.1) },
);

/**
 * idle is spread a second time inside parts because a new parts object replaces the old one whole;
 * without that, only the hands would move.
 */
const aim = (seconds = 1.6): Clip => ({
  ...idle(seconds),
  parts: {
    ...idle(seconds).parts,
    handL: { x: [-10], y: [112, 116, 112] },
    handR: { x: [10], y: [112, 116, 112] },
  },
});

interface Sky {
  place: string;
  /**
   * Taken from the front of places, which holds 20 entries, so a larger number adds no more suns.
   */
  suns: number;
  friend: string;
  voice: Voice;
  /** How much free room its picture has below the feet. */
  sole?: number;
  /** The stroke 丿 can be taken off the bow. */
  isLoose?: boolean;
}

/**
 * Node names matter beyond this function: the swipe rule in dragBow2 finds the loose stroke by the
 * name yi_3.
 */
export const sunScene = (
  name: string,
  level: new () => SunLevel,
  { place, suns, friend, voice, sole = 0, isLoose }: Sky,
): NodeData => {
  const bow = isLoose ? dragBow2 : dragBow;
  const arrow = (stroke: number) => strokes('羿', `${stroke}${ink}`, width);
  // Both arrows get a child of this name, so it is told apart by its path, such as
  // arrows/shu/head.
  const head = (dx: number, dy: number) =>
    node('head', hidden, at(dx, dy), picture('arrow-head', 44));
  // kc has the same y as hy_drag because the bow keeps its height until it is taken: it slides 365
  // sideways, from -185 to 180. hy_drag starts at the very place of name, where its strokes 6 to 8
  // complete 羿. Only the first sun is visible at the start; its [5, 1] gives x = 5 * 106 - 318 =
  // 212 and y = 402 - 106 = 296.
  return prefab(
    name,
    use(level, { md }),
    size(750, 1334),
    node('backdrop', backdrop(place)),
    ...places
      .slice(0, suns)
      .map(([column, row], i) =>
        node(
          `sun${i + 1}`,
          ...(i ? [hidden] : []),
          at(column * 106 - 318, 402 - row * 106),
          figure(sun, 'animation', 116),
          button(click(level, 'onClickSun')),
        ),
      ),
    node('name', at(x, y), strokesInSquare('羿', `0-5${ink}`, width)),
    node(
      'hy',
      at(hands, -500),
      shadow(140),
      speaks('hero'),
      figure(
        person('giant', {
          stand: idle(),
          talk: talk(1.4),
          aim: aim(),
          Hot: burn(1.8),
          Clap: cheer(),
        }),
        'stand',
        265,
      ),
      button(click(level, 'clickHy')),
      node('smoke', hidden, at(0, 230), figure(effect('smoke'), 'animation', 240)),
    ),
    node(
      'friend',
      at(-235, -500 - sole),
      shadow(130, 0, sole),
      speaks(voice),
      figure(actor(friend, { stand: idle(), hop: hop() }), 'stand', 170),
      button(click(level, 'clickFriend')),
    ),
    node('kc', at(hands, y), box(1, 170, 200, 0, low)),
    node(
      'hy_drag',
      layer(1),
      at(x, y),
      size(310, 250),
      anchor(0.5, 0.98),
      box(0, 100, 100, 0, low),
      bow,
      node('hy_line', hidden, figure(bowString, 'Line_Stand', width)),
      node('heng', strokes('羿', `6${ink}`, width)),
      node(
        'arrows',
        node('yi_3', arrow(7), ...(isLoose ? [off(dragBow2)] : []), head(30, 92)),
        node('shu', arrow(8), head(-6, 108)),
      ),
    ),
    ...[1, 2].map((i) => node(`arrow${i}`, hidden, layer(2), picture('flying-arrow', 44))),
    node('black', hidden, layer(5), opacity(0), area(6000, 6000, '#0b1030')),
    guangGuang,
  );
};
