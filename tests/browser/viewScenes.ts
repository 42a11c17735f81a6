// Small scenes of plain areas, and which colours have to be where. The page draws them all, the test
// looks at its pixels.
import { Area, Mask, Pen } from '../../src/stage/looks';
import { Node } from '../../src/stage/node';
import {
  anchor,
  at,
  hidden,
  instantiate,
  layer,
  type NodeData,
  node,
  opacity,
  scale,
  size,
  turn,
  use,
} from '../../src/stage/scene';
import { area, pen, plate } from '../../src/stage/words';

/** Each scene has a square of this size, with its zero point in the middle. */
export const square = 100;
/**
 * `none` is the white of the page's background, so a spot of this colour says that nothing was
 * drawn there.
 */
const [red, blue, none] = ['#ff0000', '#0000ff', '#ffffff'];

/**
 * One colour throughout, no round corners, no depth and no shadow: a spot inside the plate can
 * then only be plain red.
 */
const board = plate(
  30,
  30,
  { light: red, dark: red, rim: red, edge: red },
  { radius: 0, depth: 0, shadow: false },
);

type Spot = [x: number, y: number, colour: string];
/**
 * A scene should stay within 50 units of its zero point on each side, or it would reach into the
 * square of its neighbour. Spots describe the state after `change`, not the first drawing.
 */
interface Drawn {
  scene: NodeData;
  /** What happens after it was drawn once. */
  change?: (scene: Node) => void;
  spots: Spot[];
}

/**
 * Strokes from -30 to 30 at the height `y` and adds to what the pen has drawn before, as nothing
 * is cleared here. Without a `Pen` it does nothing.
 */
const line = (scene: Node, colour: string, y: number) => {
  const lines = scene.get(Pen);
  if (!lines) return;
  lines.strokeColour = colour;
  lines.moveTo(-30, y);
  lines.lineTo(30, y);
  lines.stroke();
};

/**
 * The keys name the scenes in the test's results, and their order gives the squares. Expected
 * colours are exact: opacity 51 is a fifth of 255, so black on white leaves 204, which is
 * `#cccccc`.
 */
export const drawn: Record<string, Drawn> = {
  'y goes up': {
    scene: node('', node('', at(30, 20), area(20, 20, red))),
    spots: [
      [30, 20, red],
      [30, -20, none],
    ],
  },
  'angles go counter-clockwise, about the anchor': {
    scene: node('', area(40, 10, red), anchor(0, 0.5), turn(90)),
    spots: [
      [0, 30, red],
      [30, 0, none],
      [0, -30, none],
    ],
  },
  'a plate that has come to rest still follows its size, and a second one like it stays': {
    scene: node('', node('one', at(-20, 0), board), node('two', at(20, 0), board)),
    // The left plate reaches from -35 to -5 at first and from -25 to -15 afterwards, so -32 turns
    // white. The right one must keep its 5 to 35, even if both share one drawing.
    change: (scene) => {
      scene.child('one').width = 10;
    },
    spots: [
      [-20, 0, red],
      [-32, 0, none],
      [20, 0, red],
      [32, 0, red],
    ],
  },
  'a negative scale mirrors': {
    scene: node('', scale(-1, 1), node('', at(30, 0), area(20, 20, red))),
    spots: [
      [-30, 0, red],
      [30, 0, none],
    ],
  },
  'layers come before the order of siblings': {
    scene: node('', node('', layer(1), area(20, 20, red)), node('', area(60, 60, blue))),
    spots: [
      [0, 0, red],
      [20, 0, blue],
    ],
  },
  'what lies below a node fades with it, and hides with it': {
    scene: node(
      '',
      opacity(51),
      node('', area(20, 20, '#000000')),
      node('', hidden, node('', at(30, 0), area(20, 20, red))),
    ),
    spots: [
      [0, 0, '#cccccc'],
      [30, 0, none],
    ],
  },
  'a mask shows its children in its own rectangle': {
    scene: node('', size(40, 40), Mask, node('', area(90, 90, red))),
    spots: [
      [16, 16, red],
      [30, 0, none],
    ],
  },
  'an oval mask hides the corners': {
    scene: node('', size(40, 40), use(Mask, { shape: 'oval' }), node('', area(90, 90, red))),
    spots: [
      [14, 0, red],
      [18, 18, none],
    ],
  },
  'a change of colour and size is seen': {
    scene: node('', area(20, 20, red)),
    // At first the area ends 10 units from the middle, then 40, so the spot at 30 is blue only if
    // the new width was drawn.
    change: (scene) => Object.assign(scene, { colour: blue, width: 80 }),
    spots: [
      [0, 0, blue],
      [30, 0, blue],
    ],
  },
  'lines stay until they are cleared': {
    scene: node('', pen({ lineWidth: 10 }), (made) => line(made, red, 0)),
    // Clearing must take the red line away, and the second blue line must not wipe out the first.
    // With a width of 10 they cover 15 to 25 above and below the middle.
    change(scene) {
      scene.get(Pen)?.clear();
      for (const y of [-20, 20]) line(scene, blue, y);
    },
    spots: [
      [0, 0, none],
      [0, 20, blue],
      [0, -20, blue],
    ],
  },
  'what goes, comes and moves house is seen at once': {
    scene: node(
      '',
      node('gone', at(0, 30), area(20, 20, red)),
      node('left', at(-30, 0), node('guest', area(20, 20, blue))),
      node('right', at(30, 0)),
    ),
    change(scene) {
      scene.child('gone').destroy();
      // The guest sits at the zero point of its parent, so with the new parent it appears at 30
      // and no longer at -30.
      scene.child('right').addChild(scene.child('left/guest'));
      // The node joins the living tree first and gets its `Area` only afterwards, so the view has
      // to notice a look that comes late.
      const late = scene.addChild(new Node('late'));
      Object.assign(late, { y: -30, width: 20, height: 20, colour: red }).add(Area);
    },
    spots: [
      [0, 30, none],
      [-30, 0, none],
      [30, 0, blue],
      [0, -30, red],
    ],
  },
};

/** All scenes side by side, as nodes that are live. */
export function drawnWorld(): { world: Node; change(): void } {
  const world = Node.makeWorld();
  const changes = Object.values(drawn).map(({ scene, change }, i) => {
    const place = world.addChild(new Node());
    // The middle of the i-th square: (50, -50), then (150, -50). The y is negative because the
    // stage counts upwards and the picture lies below its top edge.
    place.position = { x: (i + 0.5) * square, y: -square / 2 };
    const made = place.addChild(instantiate(scene));
    // Keeps hold of the node made from the scene, so that the change meets the one on show.
    // Nothing happens until the caller asks, which must be after the first drawing.
    return () => change?.(made);
  });
  return {
    world,
    change() {
      for (const change of changes) change();
    },
  };
}
