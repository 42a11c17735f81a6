/*
 * Checks that clips and figures fit together, by posing puppets at chosen times and reading the
 * result back from the node tree. Tables first run through the shared sheets and clips; later
 * tests build single figures for one rule each, such as which picture shows, what lies in front or
 * which way a character reads. Many pose the same puppet several times in a row, so the order of
 * those poses is part of the test: what one clip changes must not remain in the next. Pictures are
 * registered before the first test and released after the last.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { draw } from '../../art/pictures/draw';
import { moments } from '../../art/sheets/moments';
import { clips, sheets } from '../../art/sheets/rows';
import { comSpSkeleton } from '../engines/components/comSpSkeleton';
import { poseOf } from '../stage/clip';
import { errors } from '../stage/errors';
import { Sprite } from '../stage/looks';
import { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { instantiate, node } from '../stage/scene';
import { stage } from '../stage/stage';
import { ensemble } from './ensemble';
import { actor, figure, letter, person } from './figures';
import {
  become,
  climb,
  coloured,
  feeling,
  hang,
  holding,
  idle,
  left,
  motion,
  shatter,
  showing,
  sleep,
  startle,
  walk,
} from './motions';
import { shadow } from './scenery';

let forget: () => void;
beforeAll(() => {
  forget = pictures.add(draw);
});
afterAll(() => forget());

test.each(Object.keys(sheets))('all %s find their pictures at every moment', (sheet) => {
  for (const { label, figure, clip } of sheets[sheet]()) {
    const puppet = figure.make(new Node(label));
    // Times are shares of a clip, and the added 1 makes sure its very end is tried too. One puppet
    // goes through all the moments of its row.
    for (const time of [...moments(clip), 1]) {
      expect(() => puppet.pose(clip, time), label).not.toThrow();
    }
  }
});

/** After these a figure is somewhere else, something else, or gone. */
const lasting = new Set(
  `become bend dissolve explode faint flatten flush flyOff freeze lie melt plunge pounce roll shatter
  shrink sit turnAway vanish`.split(/\s+/),
);
/**
 * Tied only to the start of a name, so longer names with these beginnings are skipped as well.
 * Without the g flag, test() remembers no position, and the pattern can be reused in the loop.
 */
const flying = /^(mark|mouth|bit|held|face|shard)/;

test.each(Object.entries(clips))('%s ends where another motion can begin', (name, clip) => {
  for (const part of Object.keys(clip.parts)) {
    if (flying.test(part) || lasting.has(name)) continue;
    // A loop runs into itself, so its end is compared with its own start. A clip that plays once
    // is compared with the pose of 'none', a name standing for a part that the clip does not move.
    const [start, end] = [
      clip.loop ? poseOf(clip, part, 0) : poseOf(clip, 'none', 0),
      poseOf(clip, part, 1),
    ];
    for (const key of ['x', 'y', 'scaleX', 'scaleY', 'opacity'] as const) {
      expect(end[key], `${part} ${key}`).toBeCloseTo(start[key], 5);
    }
    // Whole turns count as no turn: from 0 to 360 leaves 360 % 360 = 0 and passes, while from 0 to
    // 180 leaves 180 and fails.
    expect(Math.abs(end.angle - start.angle) % 360, `${part} angle`).toBeCloseTo(0, 5);
  }
});

test('every motion moves animals, people and characters', () => {
  for (const [name, { parts }] of Object.entries(clips)) {
    expect(Object.keys(parts), name).toContain('icon');
    const body = ['all', 'body', 'head', 'handR', 'footR'].filter((part) => part in parts);
    expect(body, name).not.toEqual([]);
  }
});

const shown = (root: Node) => {
  const names: string[] = [];
  root.walk((one) => {
    const look = one.get(Sprite);
    if (one.active && look?.picture) names.push(look.picture);
  });
  return names;
};

test('a scene puts a figure in place and size, and fingers can hit it', () => {
  const dog = instantiate(
    node('Gou', figure(actor('dog', { Gou_Stand: idle() }), 'Gou_Stand', 200)),
  );
  const player = dog.get(comSpSkeleton);
  player?.dress();
  expect(player?.animation).toBe('Gou_Stand');
  expect(shown(dog)).toEqual(['dog']);
  expect(dog.ownBox).toMatchObject({ width: 200, height: 200 });
  // The figure stands on its place: a point 150 up lies within its height of 200, one 20 below
  // does not.
  expect(dog.hit({ x: 0, y: 150 })).toBe(true);
  expect(dog.hit({ x: 0, y: -20 })).toBe(false);
  expect(errors.list).toEqual([]);
});

/** All that can be seen of a figure: its pictures, and what moves or colours them. */
function looksOf(node: Node): string[] {
  if (!node.active) return [];
  const { x, y, angle, scaleX, opacity, colour } = node;
  const below = node.children.flatMap(looksOf);
  const picture = node.get(Sprite)?.picture;
  // A group without a picture is listed only if something below it shows. Its line then starts
  // with an empty name but still holds its place, angle and colour, so a clip that moves only the
  // group is noticed.
  if (!picture && below.length === 0) return [];
  return [[picture, x, y, angle, scaleX, opacity, colour].join(' '), ...below];
}

const clipsOf = { shatter: shatter() };
test.each([
  ['an animal', actor('dog', clipsOf), []],
  [
    'a person',
    person('man', clipsOf),
    [holding('axe', idle()), feeling('sad', idle()), showing('emperor', idle())],
  ],
  ['a living character', letter('大', clipsOf), [feeling('sad', idle())]],
  ['a tile', letter('好', clipsOf), [holding('axe', idle()), feeling('sad', idle())]],
])('%s shows each change of a clip, and nothing of it in the next one', (_, kind, own) => {
  const root = new Node('figure');
  const puppet = kind.make(root);
  const after = (clip = idle()) => {
    puppet.pose(clip, 0.5);
    return looksOf(root);
  };
  const plain = after();
  // All these clips go through the same puppet, with idle() posed again after each. A mirrored
  // side, a colour or a shard left over from one would make the next comparison with `plain` fail.
  for (const clip of [left(idle()), coloured('#ff0000', idle()), startle(), shatter(), ...own]) {
    expect(after(clip)).not.toEqual(plain);
    expect(after()).toEqual(plain);
  }
});

test.each([
  ['dog', sleep(), 'dog-shut'],
  ['sunflower', sleep(), 'sunflower'],
  ['egg', become('hatching-chick'), 'hatching-chick'],
  ['dog', showing('rabbit', walk()), 'rabbit'],
])('%s shows the picture that a motion asks for, if there is one', (picture, clip, expected) => {
  const root = new Node('actor');
  const puppet = actor(picture, {}).make(root);
  // Posed at the very end, since a motion such as become() may change the picture on its way.
  puppet.pose(clip, 1);
  expect(shown(root)).toContain(expected);
  // The new picture must also be the one from which the next pose finds its shut eyes, even where
  // the first picture had none, as with 'sunflower'.
  puppet.wear?.('cat');
  puppet.pose(sleep(), 0);
  expect(shown(root)).toContain('cat-shut');
});

test.each([climb(), hang()])('a character can be read while it moves: $name', (clip) => {
  const root = new Node('letter');
  letter('大', {}).make(root).pose(clip, 0);
  // The fallback of 90 makes the test fail if the node is not found, instead of passing on a
  // missing angle.
  expect(Math.abs(root.find('letter/all')?.angle ?? 90)).toBeLessThan(30);
});

test('the body never hides what a hand holds', () => {
  const root = new Node('man');
  const man = person('man', {}).make(root);
  // Looked up anew at each call, so it reads the order after the latest pose. At -1 the arm lies
  // behind the body; holding something must bring it up to 0.
  const arm = () => root.find('figure/all/body/armR')?.zIndex;
  man.pose(walk(), 0);
  expect(arm()).toBe(-1);
  man.pose(holding('axe', walk()), 0);
  expect(arm()).toBe(0);
});

test('a hidden part of an ensemble shows in the clips that name it', () => {
  const root = new Node('plant');
  const parts = { stem: 'sunflower', star: { picture: 'star', hidden: true } };
  const plant = ensemble(parts, {}).make(root);
  const star = () => root.find('ensemble/star')?.opacity;
  // Right after make() the star is already hidden, because an ensemble poses itself at rest once.
  // Nodes count opacity from 0 to 255, whereas clips give it from 0 to 1.
  expect(star()).toBe(0);
  plant.pose(motion(1, { star: { y: [0, 50] } }), 0);
  expect(star()).toBe(255);
});

test('a clip changes the picture of a part of an ensemble, and the next one has its own again', () => {
  const root = new Node('face');
  const face = ensemble({ eyes: { picture: 'eyes:smile', width: 80 } }, {}).make(root);
  const eyes = () => root.child('ensemble/eyes').get(Sprite)?.picture;
  face.pose(motion(1, { eyes: { picture: ['eyes:wow', 'eyes:dizzy'] } }), 1);
  expect(eyes()).toBe('eyes:dizzy');
  // This clip names no eyes, so the pose brings no picture and the ensemble falls back to the
  // part's own.
  face.pose(motion(1, {}), 0);
  expect(eyes()).toBe('eyes:smile');
});

test('a shadow goes along on the ground and shrinks under a jump', () => {
  // Single values hold for the whole clip, so one step is enough to see the shadow follow x to 40
  // while its y stays 0.
  const jump = motion(1, { icon: { x: [40], y: [100] } });
  stage.reset();
  stage.run([node('Gou', figure(actor('dog', { jump }), 'jump', 128), shadow(100))]);
  stage.step(1 / 60);
  const { x, y, scale } = stage.world.child('Gou/shadow');
  expect([x, y]).toEqual([40, 0]);
  expect(scale).toBeLessThan(0.9);
});

test('people wear skins, change clothes within a clip, and put the old ones on again', () => {
  const parent = new Node('Ren');
  const change = become('fine');
  const man = person('man', { walk: walk(), change }).make(parent);
  // The torso stands for the whole skin, as its picture name carries the skin before the slash.
  const clothes = () => shown(parent).find((name) => name.endsWith('/torso'));
  expect(clothes()).toBe('person:man/torso');
  man.pose(change, 1);
  expect(clothes()).toBe('person:man-fine/torso');
  man.pose(left(walk()), 0);
  expect(clothes()).toBe('person:man/torso');
  expect(parent.children[0].scaleX).toBeLessThan(0);
  man.wear?.('emperor');
  man.pose(walk(), 0);
  expect(clothes()).toBe('person:emperor/torso');
  // No pose follows here, unlike after 'emperor': wear() itself has to change the clothes at once.
  man.wear?.('default');
  expect(clothes()).toBe('person:man/torso');
});

test.each([
  [1, walk()],
  [-1, walk()],
  [1, left(walk())],
])('a character reads the same whichever way it looks', (way, clip) => {
  const bull = instantiate(node('Niu', figure(letter('人', { clip }), 'clip', 256)));
  bull.scaleX = way;
  const puppet = bull.get(comSpSkeleton)?.dress();
  puppet?.pose(clip, 0);
  const stroke = [...bull.allBelow(Sprite)].find(({ picture }) => picture.startsWith('part:'));
  // `a` is the horizontal factor of the world matrix, and a negative one would show the stroke
  // mirrored. It must stay positive whether the node is flipped by scaleX = -1 or the clip turns
  // the figure left.
  expect(stroke?.node.worldMatrix.a).toBeGreaterThan(0);
});
