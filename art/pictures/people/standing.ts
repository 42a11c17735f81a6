// Somebody standing still as one picture: for pictures on a wall, crowds and contact sheets.
import { type Drawing, inside, placed } from '../svg';
import { face } from './faces';
import { heads } from './heads';
import { chin } from './measures';
import { personNamed, personPiece } from './people';

/** Where the joints lie, counted up from the ground, and how far to the side. */
const limbs: [piece: string, aside: number, height: number][] = [
  ['thigh', 20, 80],
  ['shin', 21, 46],
  ['shoe', 22, 14],
];
const arms: typeof limbs = [
  ['forearm', 48, 124],
  ['upperArm', 40, 158],
  ['hand', 50, 88],
];

/** A piece with its joint at a point; the left side is mirrored. */
function put(drawing: Drawing, x: number, height: number, scaleX = 1): string {
  const { x: dx = 0, y: dy = 0, width, height: tall } = drawing;
  const shapes = inside(drawing, dx - width / 2, -dy - tall / 2);
  return `<g transform="translate(${x} ${-height}) scale(${scaleX} 1)">${shapes}</g>`;
}

/** "man", "man-fine", and with a mood "man/angry". */
export function standing(text: string): Drawing {
  const [name, mood = 'smile'] = text.split('/');
  const person = personNamed(name);
  const { eyes, brow } = heads[person.head];
  const piece = (kind: string) => personPiece(`${name}/${kind}`);
  const both = (parts: typeof limbs) =>
    [-1, 1]
      .flatMap((side) => parts.map(([kind, x, y]) => put(piece(kind), side * x, y, side)))
      .join('');
  const neck = 166;
  const shapes = [
    both(limbs),
    put(piece('torso'), 0, 80),
    both(arms),
    put(piece('head'), 0, neck),
    put(face(`${brow}/${mood}`), 0, neck + chin.y - eyes),
  ].join('');
  const size = person.size ?? 1;
  const [width, height] = [Math.round(190 * size), Math.round(342 * size)];
  const scaled = `<g transform="scale(${size})">${shapes}</g>`;
  return placed(width, height, scaled, -width / 2, 6 - height);
}
