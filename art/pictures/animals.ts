// Animals that look to the right, each also with shut and with dizzy eyes: "dog", "dog-shut",
// "dog-dizzy".
import { fromTheFront, fromTheSide } from './eyes';
import { iconShapes } from './icons';
import { type Drawing, drawing } from './svg';

/** Their eyes are too small to be seen shut. */
const withoutEyes = ['swan', 'black-bird', 'skunk', 'snail'];

const lines = { shut: 'M-5-1Q0 5 5-1', dizzy: 'M-4.5-4.5L4.5 4.5M4.5-4.5L-4.5 4.5' };

/** Icons of animals look to the left. */
const mirrored = (shapes: string): Drawing =>
  drawing(128, 128, `<g transform="translate(128 0) scale(-1 1)">${shapes}</g>`);
const plain = (shapes: string): Drawing => drawing(128, 128, shapes);

const newEyes = (eyes: string, line: string) =>
  eyes
    .split(' | ')
    .map((eye) => {
      const [x, y, skin, half] = eye.split(' ');
      // Small eyes get larger ones, so that they can be seen.
      const size = Math.max(3.8, Number(half)) / 5;
      return `<g transform="translate(${x} ${y}) scale(${size})"><circle r="${(Number(half) + 1.6) / size}" fill="${skin}"/>
        <path d="${line}" fill="none" stroke="#2d2a2a" stroke-width="3" stroke-linecap="round"/></g>`;
    })
    .join('');

const family = (eyesOf: Record<string, string>, draw: (shapes: string) => Drawing) =>
  Object.entries(eyesOf).flatMap(([name, eyes]): [string, () => Drawing][] => [
    [name, () => draw(iconShapes(name))],
    ...Object.entries(lines).map(([mood, line]): [string, () => Drawing] => [
      `${name}-${mood}`,
      () => draw(iconShapes(name) + newEyes(eyes, line)),
    ]),
  ]);

export const animals: Record<string, () => Drawing> = Object.fromEntries([
  ...family(fromTheSide, mirrored),
  ...family(fromTheFront, plain),
  ...withoutEyes.map((name): [string, () => Drawing] => [name, () => mirrored(iconShapes(name))]),
]);
