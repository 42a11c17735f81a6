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
import { actor, figure, person } from './figures';
import { become, idle, left, walk } from './motions';

let forget: () => void;
beforeAll(() => {
  forget = pictures.add(draw);
});
afterAll(() => forget());

test.each(Object.keys(sheets))('all %s find their pictures at every moment', (sheet) => {
  for (const { label, figure, clip } of sheets[sheet]()) {
    const puppet = figure.make(new Node(label));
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
const flying = /^(mark|mouth|bit|held|face|shard)/;

test.each(Object.entries(clips))('%s ends where another motion can begin', (name, clip) => {
  for (const part of Object.keys(clip.parts)) {
    if (flying.test(part) || lasting.has(name)) continue;
    const [start, end] = [
      clip.loop ? poseOf(clip, part, 0) : poseOf(clip, 'none', 0),
      poseOf(clip, part, 1),
    ];
    for (const key of ['x', 'y', 'scaleX', 'scaleY', 'opacity'] as const) {
      expect(end[key], `${part} ${key}`).toBeCloseTo(start[key], 5);
    }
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
  expect(dog.hit({ x: 0, y: 150 })).toBe(true);
  expect(dog.hit({ x: 0, y: -20 })).toBe(false);
  expect(errors.list).toEqual([]);
});

test('people wear skins, change clothes within a clip, and put the old ones on again', () => {
  const parent = new Node('Ren');
  const change = become('fine');
  const man = person('man', { walk: walk(), change }).make(parent);
  const clothes = () => shown(parent).find((name) => name.endsWith('/torso'));
  expect(clothes()).toBe('person:man/torso');
  man.pose(change, 1);
  expect(clothes()).toBe('person:man-fine/torso');
  man.pose(left(walk()), 0);
  expect(clothes()).toBe('person:man/torso');
  expect(parent.children[0].scaleX).toBeLessThan(0);
  man.wear?.('emperor');
  expect(clothes()).toBe('person:emperor/torso');
  man.wear?.('default');
  expect(clothes()).toBe('person:man/torso');
});
