/*
 * Plays small scenes on the shared `stage` and checks what the tree of nodes does: the order in
 * which components load, start, update and end, how references and clones are wired, and how
 * places, boxes, layers and the visible area are worked out. `Teller` writes each call it gets
 * into the shared `log`, and `lines` returns just what one action wrote there. Tests of the order
 * go through `stage.run` and `stage.step`, since loading happens in the first and starting and
 * updating in the second. Where only the tree matters, `instantiate` builds nodes without running
 * a scene.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component } from './component';
import { errors } from './errors';
import { Node } from './node';
import { at, hidden, inside, instantiate, node, off, prefab, ref, scale, size, use } from './scene';
import { design, stage } from './stage';

// One stage serves all tests, so a scene left over from one would go on in the next.
beforeEach(() => stage.reset());

let log: string[] = [];
class Teller extends Component {
  word = '';
  override onLoad() {
    log.push(`load ${this.word}`);
  }
  override start() {
    log.push(`start ${this.word}`);
  }
  override update() {
    log.push(`update ${this.word}`);
  }
  override onDestroy() {
    log.push(`end ${this.word}`);
  }
}
const teller = (word: string) => use(Teller, { word });
/**
 * `log` is replaced and not emptied, so a list returned earlier stays as it was.
 */
const lines = (run: () => void) => {
  log = [];
  run();
  return log;
};

test('components load from the top down, start when they can run, and end with the scene', () => {
  const scene = [
    node('Canvas', teller('a'), node('b', teller('b')), node('c', hidden, teller('c'))),
    node('Other', off(Teller, { word: 'd' }), node('unseen', hidden, teller('e'))),
  ];
  // Loading depends on the node, not on the switch of the component: "d" is off and loads all the
  // same, while "c" and "e" wait because their nodes are hidden.
  expect(lines(() => stage.run(scene))).toEqual(['load a', 'load b', 'load d']);
  // All starts come before the first update, and "d", being off, gets neither.
  expect(lines(() => stage.step(0.1))).toEqual(['start a', 'start b', 'update a', 'update b']);
  const late = stage.canvas?.child('c') as Node;
  expect(
    lines(() => {
      late.active = true;
    }),
  ).toEqual(['load c']);
  // Hidden again before a frame came, so "c" has loaded but never starts.
  late.active = false;
  expect(lines(() => stage.step(0.1))).toEqual(['update a', 'update b']);
  // Children end before their parent, hence "b" and "c" before "a". What has loaded also ends,
  // even if it never started; "e" never loaded and is not told.
  expect(lines(() => stage.run([]))).toEqual(['end b', 'end c', 'end a', 'end d']);
});

test('the first to awake finds all of its scene', () => {
  let found: Node | null = null;
  class Early extends Component {
    override onLoad() {
      // "late" stands behind this node in the scene, so the whole tree must be there before the
      // first `onLoad` runs.
      found = stage.world.find('late');
    }
  }
  stage.run([node('early', Early), node('late')]);
  expect(found).toBe(stage.world.child('late'));
});

test('who is switched on by another has its start before its first update', () => {
  class Switch extends Component {
    other: Node | null = null;
    override start() {
      if (this.other) this.other.active = false;
    }
    override update() {
      if (this.other) this.other.active = true;
    }
  }
  stage.run([prefab('a', use(Switch, { other: ref('b') }), node('b', teller('b')))]);
  // In this frame `start` of the switch hides "b" before its turn, and `update` shows it again
  // when the starts are over. An update of "b" here would come before its start.
  expect(lines(() => stage.step(0.1))).toEqual([]);
  expect(lines(() => stage.step(0.1))).toEqual(['start b', 'update b']);
});

test.each(['onLoad', 'onEnable', 'start', 'update', 'onDisable', 'onDestroy'] as const)(
  'a node that destroys itself in %s ends once, and the frame goes on',
  (step) => {
    class Fleeting extends Teller {
      override onDestroy() {
        super.onDestroy();
      }
    }
    // Replaces the method for this case only, as the class is made anew in each. For `onDestroy`
    // the override above is lost with it, so the line is written by hand; there the node is
    // destroyed once more while it is already ending.
    Fleeting.prototype[step] = function (this: Teller) {
      if (step === 'onDestroy') log.push('end x');
      this.node.destroy();
    };
    const other = teller('other');
    log = [];
    stage.run([node('a', use(Fleeting, { word: 'x' }), node('child', other)), node('b', other)]);
    stage.step(0.1);
    // Brings about `onDisable` and `onDestroy`, which two plain frames would not reach. In the
    // other cases the node is gone by now, hence the `?.`.
    stage.world.find('a')?.destroy();
    stage.step(0.1);
    expect(log.filter((line) => line === 'end x')).toHaveLength(1);
    expect(log.at(-1)).toBe('update other');
    expect(errors.list).toEqual([]);
  },
);

test('what lasts outlives a scene, lies above the next one, and goes when the game starts anew', () => {
  stage.run([node('Canvas'), node('UIRoot', teller('ui'))]);
  stage.keep(stage.world.child('UIRoot'));
  // As a video of the host leaves it.
  stage.pause();
  stage.run([node('Canvas'), node('Light')]);
  // "UIRoot" was there before "Light" and still comes last, which puts it above the new scene.
  expect(stage.world.children.map((one) => one.name)).toEqual(['Canvas', 'Light', 'UIRoot']);
  expect(lines(() => stage.reset())).toEqual(['end ui']);
});

class Linker extends Component {
  other: Node | null = null;
  friend: Teller | null = null;
  many: Node[] = [];
}
const pair = prefab(
  'Pair',
  use(Linker, { other: ref('in'), friend: ref('in', Teller), many: [ref('in'), ref('')] }),
  node('in', at(5, 5), teller('x')),
);

test('properties point to nodes of their own prefab, also in a prefab inside another', () => {
  // Three nodes are called "in" here: one of the outer prefab and one in each pair. A reference
  // must stop at its own prefab and not take the outer one.
  const whole = instantiate(
    prefab('Whole', node('in'), inside(pair, 'Left'), inside(pair, 'Right')),
  );
  for (const name of ['Left', 'Right']) {
    const one = whole.child(name);
    expect(one.get(Linker)).toMatchObject({
      other: one.child('in'),
      friend: one.child('in').get(Teller),
      many: [one.child('in'), one],
    });
  }
  // Making the prefab passes; the missing path is noticed only when nodes are built from it.
  const broken = prefab('Broken', use(Linker, { other: ref('nowhere') }));
  expect(() => instantiate(broken)).toThrow('"Broken": "Broken" has no child "nowhere"');
});

test('functions bound to a component are bound to the clone in the clone', () => {
  class Counter extends Component {
    count = 0;
    /**
     * The arrow function holds on to the `this` it was made with. Copied as it is, it would count
     * in the model and give [1, 0].
     */
    add = () => ++this.count;
  }
  const model = instantiate(node('a', Counter));
  const clone = model.clone();
  clone.get(Counter)?.add();
  expect([model, clone].map((one) => one.get(Counter)?.count)).toEqual([0, 1]);
});

test('a clone has its own components with the values of now, and points to its own nodes', () => {
  const model = instantiate(pair);
  const word = model.child('in').get(Teller) as Teller;
  // Changed after building, so a clone made from the prefab's values would still say "x".
  word.word = 'changed';
  const clone = model.clone();
  expect(clone.child('in').get(Teller)).not.toBe(word);
  expect(clone.get(Linker)).toMatchObject({
    other: clone.child('in'),
    friend: { word: 'changed' },
    many: [clone.child('in'), clone],
  });
});

test('what a component has made is not copied: its twin makes its own', () => {
  const model = instantiate(node('a', node('b')));
  model.addChild(new Node('part')).made = true;
  model.lean = 12;
  const clone = model.clone();
  expect([clone.children.map(({ name }) => name), clone.lean]).toEqual([['b'], 12]);
});

test('a destroyed node takes no children away from others', () => {
  const [gone, home] = [new Node('gone'), instantiate(node('home', node('child')))];
  gone.destroy();
  // The call does nothing, and the child stays where it was.
  gone.addChild(home.child('child'));
  expect(home.find('child')?.parent).toBe(home);
});

test('space: turned, mirrored and scaled parents, moving house, boxes', () => {
  const parent = instantiate(
    prefab(
      'p',
      at(100, 50),
      scale(-2, 1),
      node('c', at(10, 0), size(20, 10)),
      node('far', at(0, 300)),
    ),
  );
  parent.angle = 90;
  const child = parent.child('c');
  // (10, 0) is scaled to (-20, 0), turned by 90 degrees to (0, -20), and from (100, 50) that leads
  // to (100, 30).
  const place = child.worldPosition;
  expect(place.x).toBeCloseTo(100);
  expect(place.y).toBeCloseTo(30);
  expect(child.fromWorld(child.toWorld({ x: 3, y: 4 })).x).toBeCloseTo(3);
  // 20 by 10 becomes 40 by 10 through the scale, and the quarter turn swaps the sides.
  const { width, height } = child.ownBox;
  expect([Math.round(width), Math.round(height)]).toEqual([10, 40]);
  // Hidden nodes do not count for the box; "far" would lie 300 to the left of its parent.
  parent.child('far').active = false;
  expect(parent.worldBox.width).toBeCloseTo(10);

  const home = new Node('home');
  home.position = { x: -5, y: -5 };
  // `moveInto` keeps the place in the world, so `x` becomes 105 in a home at -5. `addChild` below
  // keeps the local numbers instead, and the node jumps.
  child.moveInto(home);
  expect(child.worldPosition.x).toBeCloseTo(100);
  parent.addChild(child);
  expect(child.x).toBeCloseTo(105);
});

test('a component is found by its base class: on the node, below it depth first, or above', () => {
  class Special extends Teller {}
  const deep = node('b', node('c', use(Special, { word: 'c' })));
  const root = instantiate(node('a', teller('a'), node('x'), deep, node('d', teller('d'))));
  const word = (found: Teller | null) => found?.word;
  expect([
    word(root.get(Teller)),
    word(root.child('b').getBelow(Teller)),
    word(root.child('b/c').getAbove(Teller)),
    word(root.child('x').getAbove(Teller)),
    word(root.child('x').getBelow(Teller)),
  ]).toEqual(['a', 'c', 'c', 'a', undefined]);
  // Without its own component the root has to look below: "c" lies deeper than "d" but in an
  // earlier branch, so it is found first.
  root.components.length = 0;
  expect(word(root.getBelow(Teller))).toBe('c');
});

test('siblings are drawn by layer first; equal layers keep their order', () => {
  const parent = instantiate(prefab('p', node('a'), node('b'), node('c')));
  parent.child('a').zIndex = 1;
  parent.child('c').zIndex = -1;
  expect(parent.drawOrder.map(({ name }) => name)).toEqual(['c', 'b', 'a']);
  // Sorting must leave the order of the children alone, or the old one could not come back.
  parent.child('a').zIndex = 0;
  parent.child('c').zIndex = 0;
  expect(parent.drawOrder.map(({ name }) => name)).toEqual(['a', 'b', 'c']);
});

// The side that is tighter sets the scale. At 390 by 844 it is the width: 390 / 750 = 0.52, and
// 844 / 0.52 gives 1623. The wide window would show about 2134 across, but the width ends at 1000.
test.each([
  ['a long phone', 390, 844, 750, 1623],
  ['a small phone', 360, 640, 750.4, 1334],
  ['a tablet', 820, 1180, 927, 1334],
  ['a wide window', 1440, 900, 1000, 1334],
])('%s shows the whole design', (_, width, height, seenWidth, seenHeight) => {
  stage.resize(width, height);
  expect(stage.visible.width).toBeCloseTo(seenWidth, 0);
  expect(stage.visible.height).toBeCloseTo(seenHeight, 0);
});

test.each([
  ['held sideways', 844, 390],
  ['upright', 390, 844],
  ['as wide as a tablet', 820, 1180],
])('a bar at the lower edge of a phone %s lifts no button over the design', (_, width, height) => {
  stage.resize(width, height, { bottom: 21 });
  // The strip under the design, half of what is seen beyond its height. The safe edge may fill it
  // but not reach further, so where the height fits exactly nothing is left for the bar.
  const below = (stage.visible.height - design.height) / 2;
  expect(below - stage.safe.bottom).toBeGreaterThan(-0.01);
});
