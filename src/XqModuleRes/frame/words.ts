// The family of boards, titles and buttons that all pop-ups and pages are made of. Every button made
// here clicks by itself: its handler plays no sound.
import { button, type Click, InputBlocker } from '../../stage/button';
import type { Paint } from '../../stage/looks';
import { at, type NodeData, node, size, type Trait, thumb, turn, use } from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { BT_BODY_COLOR, btButton, tap } from './btButton';
import { bright, ink, paints, titleOutline } from './paints';
import { Veil } from './Veil';

type Word = Parameters<typeof node>[1];

/** Dims what lies beneath a pop-up and keeps fingers off it, also beside the stage of a wide window. */
const veilOf = (dark: number): NodeData =>
  node('veil', area(6000, 6000, '#2b1405'), use(Veil, { dark }), InputBlocker);
export const veil = veilOf(150);
/** For pop-ups without a board. */
export const darkVeil = veilOf(205);

/** A cream board with an orange sign on its upper edge; what lies on it keeps its touches. */
export const panel = (
  name: string,
  width: number,
  height: number,
  title: string,
  ...more: Word[]
): NodeData =>
  node(
    name,
    plate(width, height, paints.cream, { radius: 40, depth: 14 }),
    InputBlocker,
    sign(title, at(0, height / 2)),
    ...more,
  );

/** An orange sign with a title, as wide as its words need. */
export const sign = (words: string, ...more: Word[]): NodeData =>
  node(
    'sign',
    plate(Math.max(300, [...words].length * 46 + 120), 88, paints.orange, { radius: 44 }),
    node('title', text(words, 46, { ink: bright, outline: titleOutline })),
    ...more,
  );

export const { NORMAL, OUTSTANDING, OBVIOUS } = BT_BODY_COLOR;

/** A button with words on it. Its label is "Background/Label". */
export const bigButton = (
  name: string,
  words: string,
  body: BT_BODY_COLOR,
  width: number,
  clicks: Click[],
  ...more: Word[]
): NodeData =>
  node(
    name,
    size(width, 100),
    button(...clicks),
    use(btButton, { bodyColor: body, strButton: words }),
    node(
      'Background',
      plate(width, 92, paints.sky, { radius: 46 }),
      node('Label', text(words, 42)),
    ),
    ...more,
  );

/** For a big button of a level that says itself how it sounds. */
export const silent: Trait = (made) => {
  const skin = made.get(btButton);
  if (skin) skin.isSilent = true;
};

/** The same with a clapper board in front of the words: it costs a video. */
export const videoButton = (
  name: string,
  words: string,
  width: number,
  clicks: Click[],
  ...more: Word[]
): NodeData =>
  bigButton(
    name,
    words,
    OUTSTANDING,
    width,
    clicks,
    node('video', at(-width / 2 + 56, 2), picture('clapper-board', 56)),
    ...more,
  );

/** A button on the scene of a level, with a word on it. What a tap does and how it sounds comes with it. */
export const pill = (
  name: string,
  words: string,
  width: number,
  height: number,
  paint: Paint,
  ...more: Word[]
): NodeData =>
  node(
    name,
    plate(width, height, paint, { radius: height / 2 }),
    thumb(),
    node('words', at(0, 2), text(words, Math.round(14 + 0.31 * height))),
    ...more,
  );

/** A round button with a small picture or drawing on it. */
export const roundButton = (
  name: string,
  paint: Paint,
  symbol: NodeData,
  clicks: Click[],
  ...more: Word[]
): NodeData =>
  node(
    name,
    plate(76, 76, paint, { radius: 38, depth: 8 }),
    thumb(),
    button(tap, ...clicks),
    symbol,
    ...more,
  );

const bar = (name: string, length: number, angle: number, x = 0, y = 0) =>
  node(name, at(x, y), turn(angle), area(length, 10, '#ffffff', 5));
const cross = node('cross', bar('a', 40, 45), bar('b', 40, -45));
const arrow = node('arrow', bar('a', 28, 40, -1, 8), bar('b', 28, -40, -1, -8));
export const plus = node('plus', at(0, 1), bar('a', 38, 0), bar('b', 38, 90));

export const closeButton = (name: string, clicks: Click[], ...more: Word[]): NodeData =>
  roundButton(name, paints.red, cross, clicks, ...more);
export const backButton = (name: string, clicks: Click[], ...more: Word[]): NodeData =>
  roundButton(name, paints.blue, arrow, clicks, ...more);

/** Brown words on a board. */
export const line = (name: string, words: string, letterSize: number, ...more: Word[]): NodeData =>
  node(name, text(words, letterSize, { ink }), ...more);

/** The same in several lines of a width. */
export const lines = (
  name: string,
  words: string,
  letterSize: number,
  width: number,
  ...more: Word[]
): NodeData => node(name, text(words, letterSize, { ink, width }), ...more);
