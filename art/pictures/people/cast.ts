// The people of the game: a head, what is on it, and clothes. A new person is one line.
import type { Outfit } from './clothes';
import type { HeadName } from './heads';
import type { Headwear } from './headwear';

/**
 * One person, or through Partial the changes that a look makes. Partial reaches only the top
 * level, so a look that touches the outfit has to give a whole one: the barefoot teenager repeats
 * cut, top and legs just to change the shoes.
 */
export interface Person {
  /**
   * Several people share a head; hair, headwear and clothes tell them apart. The student has the
   * girl's head with glasses.
   */
  head: HeadName;
  /** Dark hair in another colour. */
  hair?: string;
  /**
   * A list because things combine, such as the glasses and bun of the teacher.
   */
  wears?: Headwear[];
  outfit: Outfit;
  /** Children are the same figure, drawn smaller. */
  size?: number;
  /** The same person in other clothes, by name. */
  looks?: Record<string, Partial<Person>>;
  /**
   * Mostly set by a look, but a person can have one from the start, as guanYu is angry without any
   * look.
   */
  state?: State;
}

/** What can befall anybody; each is one of everybody's looks. */
const states = ['dirty', 'burnt', 'wet', 'frozen', 'angry', 'ill', 'stone', 'gold'] as const;
/**
 * Taken from the list, so a word added there becomes a valid state and a look of everybody at
 * once. Without "as const" this would be plain string, and a misspelt state would pass the type
 * check.
 */
export type State = (typeof states)[number];
/**
 * Gives { dirty: { state: 'dirty' }, burnt: { state: 'burnt' } } and so on, each look named like
 * its state. Everybody shares these same small objects, so they must not be changed in place.
 */
const befallen = Object.fromEntries(states.map((state) => [state, { state }]));

/**
 * A change here reaches only the outfits that use the name; the worker has the same blue written
 * out.
 */
const jeans = '#4d6fa8';
/**
 * A warm, very dark brown rather than pure black; the three helpers below use it for shoes.
 */
const black = '#3b3333';
/**
 * One colour from top to legs, always with black shoes. Each call makes a new object, so extras
 * can be spread in for one person: emperor and liuBei start from the same gold robe and add their
 * trim separately. The fairy's outfit is written out because her shoes are pink.
 */
const robe = (top: string): Outfit => ({ cut: 'robe', top, legs: top, shoes: black });
/**
 * Unlike the robe it takes a colour of its own for the legs, so the order of the arguments
 * matters: the general is green above and brown below.
 */
const tunic = (top: string, legs: string): Outfit => ({ cut: 'tunic', top, legs, shoes: black });
/**
 * Jacket and trousers in one colour. Suits with different trousers, such as the boss's, are
 * written out in full.
 */
const suit = (top: string): Outfit => ({ cut: 'suit', top, legs: top, shoes: black });

/**
 * Keys are the names that people are looked up by. The type checks heads, headwear and clothes but
 * accepts any string as a name. Sizes run from 0.66 for the baby to 1.12 for the giant, and are
 * left out for ordinary grown-ups. Looks hold only what is special to a person, since the shared
 * states are added below.
 */
const cast: Record<string, Person> = {
  // Today
  man: {
    head: 'man',
    outfit: { cut: 'shirt', top: '#f57f2c', legs: jeans, shoes: '#9a5532' },
    looks: { fine: { outfit: suit('#3f4f74') } },
  },
  woman: {
    head: 'woman',
    outfit: { cut: 'dress', top: '#e2557b', legs: jeans, shoes: '#b23a5c' },
    looks: {
      fine: { wears: ['flower'], outfit: { cut: 'gown', top: '#7d5fc0', legs: '', shoes: black } },
    },
  },
  boy: {
    head: 'boy',
    outfit: { cut: 'shirt', top: '#37a66b', legs: '#7a5a44', shoes: '#d9483b' },
    size: 0.84,
  },
  girl: {
    head: 'girl',
    outfit: { cut: 'dress', top: '#f2b632', legs: jeans, shoes: '#d9483b' },
    size: 0.84,
  },
  baby: {
    head: 'baby',
    outfit: { cut: 'hoodie', top: '#8fd0e8', legs: '#8fd0e8', shoes: '#fff4e3' },
    size: 0.66,
  },
  teenager: {
    head: 'teenager',
    outfit: { cut: 'hoodie', top: '#5a6fd0', legs: '#3f4560', shoes: '#f0f0f0' },
    looks: {
      barefoot: { outfit: { cut: 'hoodie', top: '#5a6fd0', legs: '#3f4560', shoes: '#f2c79c' } },
    },
    size: 0.94,
  },
  student: {
    head: 'girl',
    wears: ['glasses'],
    outfit: { cut: 'hoodie', top: '#e7edf5', legs: '#35507f', shoes: '#f0f0f0', with: ['scarf'] },
    size: 0.9,
  },
  grandpa: {
    head: 'grandpa',
    outfit: { cut: 'shirt', top: '#5f86b8', legs: '#6b625c', shoes: '#4a3a32' },
  },
  grandma: {
    head: 'grandma',
    outfit: { cut: 'dress', top: '#8b6bb5', legs: jeans, shoes: '#5b3f7d' },
  },
  clerk: {
    head: 'man',
    wears: ['glasses'],
    outfit: { cut: 'suit', top: '#56617a', legs: '#56617a', shoes: black },
  },
  boss: {
    head: 'bald',
    wears: ['moustache'],
    outfit: { cut: 'suit', top: '#7a4a35', legs: '#5c3a2c', shoes: black, with: ['belly'] },
  },
  teacher: {
    head: 'woman',
    wears: ['glasses', 'bun'],
    outfit: { cut: 'suit', top: '#2f8f83', legs: '#2c4a55', shoes: black },
  },
  cook: {
    head: 'man',
    wears: ['cookHat', 'moustache'],
    outfit: { cut: 'coat', top: '#f6f3ee', legs: '#5a5f6b', shoes: black, with: ['scarf'] },
  },
  doctor: {
    head: 'man',
    wears: ['glasses'],
    outfit: { cut: 'coat', top: '#f4f7fa', legs: '#5b7fa8', shoes: black, with: ['stethoscope'] },
  },
  policeman: {
    head: 'man',
    wears: ['policeCap'],
    outfit: { cut: 'coat', top: '#3f66a6', legs: '#2f4469', shoes: black, with: ['badge'] },
  },
  worker: {
    head: 'man',
    wears: ['hardHat'],
    outfit: { cut: 'shirt', top: '#f0b429', legs: '#4d6fa8', shoes: '#8a5a33', with: ['overalls'] },
  },
  farmer: {
    head: 'man',
    wears: ['strawHat'],
    outfit: { cut: 'shirt', top: '#c9563f', legs: '#3f6a94', shoes: '#8a5a33', with: ['overalls'] },
  },
  landlady: {
    head: 'elder',
    wears: ['earrings'],
    outfit: { cut: 'dress', top: '#c23a4b', legs: '', shoes: '#7a2434', with: ['pearls', 'belly'] },
  },
  aunt: {
    head: 'woman',
    hair: '#6b3f2a',
    wears: ['bun', 'earrings'],
    outfit: { cut: 'dress', top: '#3d9d8f', legs: '', shoes: '#2c6f66', with: ['apron'] },
  },
  motherInLaw: {
    head: 'woman',
    hair: '#5a3a34',
    wears: ['bun', 'glasses', 'earrings'],
    outfit: { cut: 'dress', top: '#8a3f9c', legs: '', shoes: '#5f2a70', with: ['pearls', 'belly'] },
  },
  strongman: {
    head: 'bald',
    wears: ['moustache'],
    outfit: { cut: 'vest', top: '#d9483b', legs: '#3f4560', shoes: '#8a5a33' },
    size: 1.08,
  },
  thief: {
    head: 'man',
    wears: ['thiefMask', 'cap'],
    outfit: { cut: 'sweater', top: '#e9e4da', legs: '#3f3d4a', shoes: black, with: ['stripes'] },
  },
  singer: {
    head: 'teenager',
    hair: '#7c4fb0',
    wears: ['sunglasses'],
    outfit: { cut: 'suit', top: '#e0a52e', legs: '#3b3333', shoes: '#ffffff' },
  },
  // Old times
  scholar: { head: 'man', wears: ['topknot'], outfit: robe('#3f8f9e') },
  official: { head: 'man', wears: ['official'], outfit: robe('#b8433f') },
  emperor: {
    head: 'man',
    wears: ['emperor', 'beard'],
    outfit: { ...robe('#e0a52e'), with: ['goldTrim'] },
  },
  general: {
    head: 'man',
    wears: ['helmet', 'beard'],
    outfit: { ...tunic('#4f7f52', '#6b4a38'), with: ['armour'] },
  },
  soldier: {
    head: 'man',
    wears: ['soldierHat'],
    outfit: { ...tunic('#a5473c', '#5a4a44'), with: ['armour'] },
  },
  // Three heroes of old who became brothers under peach trees.
  liuBei: {
    head: 'man',
    wears: ['topknot', 'moustache'],
    outfit: { ...robe('#e0a52e'), with: ['goldTrim'] },
  },
  guanYu: {
    head: 'man',
    wears: ['greenWrap', 'beard'],
    outfit: { ...robe('#3f9a5a'), with: ['goldTrim'] },
    state: 'angry',
  },
  zhangFei: {
    head: 'wild',
    wears: ['headband', 'bushyBeard'],
    outfit: { ...tunic('#4a4f6b', '#3b3333'), with: ['armour'] },
  },
  lady: { head: 'woman', wears: ['topknot'], outfit: robe('#d9789c') },
  fairy: {
    head: 'woman',
    wears: ['fairyLoops'],
    outfit: { cut: 'robe', top: '#9fd8ee', legs: '#9fd8ee', shoes: '#f7b9c9', with: ['ribbon'] },
  },
  maid: { head: 'girl', wears: ['buns'], outfit: tunic('#7fb85a', '#f2e6cf'), size: 0.94 },
  servant: { head: 'man', wears: ['smallCap'], outfit: tunic('#6f8fa6', '#4a4f5c') },
  peasant: { head: 'man', wears: ['strawHat'], outfit: tunic('#b99a6b', '#7c6a55') },
  swordsman: {
    head: 'man',
    wears: ['strawHat', 'beard'],
    outfit: { ...robe('#46507a'), with: ['scarf'] },
  },
  monk: {
    head: 'bald',
    wears: ['monkDots'],
    outfit: { ...robe('#e39a3c'), with: ['kasaya'] },
  },
  priest: {
    head: 'elder',
    wears: ['topknot', 'greyBeard'],
    outfit: { ...robe('#5b6f8f'), with: ['yinYang'] },
  },
  wiseman: { head: 'grandpa', wears: ['greyBeard'], outfit: robe('#e8e2d6') },
  giant: {
    head: 'wild',
    wears: ['beard', 'headband'],
    outfit: { cut: 'tigerSkin', top: '#f0a13a', legs: '', shoes: '#8a5a33' },
    size: 1.12,
  },
};

/**
 * The cast with everybody's looks filled in: the man ends up with nine, the eight states and his
 * own "fine". A person without looks gets just the eight, because spreading undefined adds
 * nothing. Own looks come last, so one named "wet" would replace the shared one for that person
 * alone. The entries are new objects and leave the cast as it was, but the outfits inside are
 * still the same ones. The states are added to the person only, not inside each look.
 */
export const people: Record<string, Person> = Object.fromEntries(
  Object.entries(cast).map(([name, one]) => [
    name,
    { ...one, looks: { ...befallen, ...one.looks } },
  ]),
);
