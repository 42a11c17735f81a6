// The pieces of people by name: "man/torso", "man/head", and in other clothes "man-fine/torso".
import { type Drawing, placed } from '../svg';
import { type Person, people } from './cast';
import { pieces } from './clothes';
import { headShapes } from './head-shapes';
import { headwear } from './headwear';
import { chin, headBox } from './measures';
import { befallen } from './states';

/** Somebody of the cast, also in one of the other looks. */
export function personNamed(name: string): Person {
  if (Object.hasOwn(people, name)) return people[name];
  const [who, look] = name.split('-');
  const person = people[who];
  const other = person?.looks?.[look];
  if (!other) throw new Error(`nobody is called "${name}"`);
  return { ...person, ...other };
}

/** Every head with hair has it in the same few dark colours. */
const darkHair = /#(312d2d|454140|543930|5d4037|3c2b24|232020)/gi;

function head({ head, hair, wears = [] }: Person): Drawing {
  const shapes = headShapes(head);
  const own = hair ? shapes.replace(darkHair, hair) : shapes;
  const { left, top, width, height } = headBox;
  const worn = wears.map((item) => headwear[item]).join('');
  const drawn = placed(width, height, own + worn, left, top);
  // It turns about the chin.
  return { ...drawn, x: left + width / 2 - chin.x, y: chin.y - top - height / 2 };
}

export function personPiece(text: string): Drawing {
  const [name, piece] = text.split('/');
  const person = personNamed(name);
  const drawing = dressed(person, piece);
  return person.state ? befallen(drawing, person.state, piece) : drawing;
}

/** The colour of hands and bare legs. */
const skin = '#f9ddbd';

function dressed(person: Person, piece: string): Drawing {
  if (piece === 'head') return head(person);
  if (!Object.hasOwn(pieces, piece)) throw new Error(`people have no "${piece}"`);
  return pieces[piece](person.outfit, skin);
}
