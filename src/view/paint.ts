// Draws the looks of nodes with pixi.
import { Container, FillGradient, Graphics } from 'pixi.js';
import { Area, Label, type Look, type Paint, Pen, Plate, Sprite } from '../stage/looks';
import { paintLabel } from './label';
import { onChange, type Painter, shared } from './painter';
import { paintSprite } from './sprite';
import { Still } from './still';

/** Each needs a small picture of its own. */
const downwards = shared(
  ({ light, dark }: Pick<Paint, 'light' | 'dark'>) =>
    new FillGradient({
      type: 'linear',
      start: { x: 0, y: 0 },
      end: { x: 0, y: 1 },
      textureSpace: 'local',
      colorStops: [
        { offset: 0, color: light },
        { offset: 1, color: dark },
      ],
    }),
);

/**
 * Stacks four drawings, from the shadow at the back to the shine in front, inside a `Still` that
 * swaps them for a shared picture once nothing has changed for some frames.
 */
function paintPlate(look: Plate): Painter {
  const shape = new Container();
  const still = new Still(shape);
  const { display } = still;
  const [shadow, rim, face, shine] = [0, 1, 2, 3].map(() => shape.addChild(new Graphics()));
  const draw = onChange(({ width, height, anchorX, anchorY }) => {
    // A kept picture hides the shapes and shows the old state, so it has to go whenever they are
    // drawn anew.
    still.change();
    const { paint, depth } = look;
    // Corners can't be rounder than half the shorter side: a plate of 40 by 100 with radius 30
    // gets 20.
    const radius = Math.min(look.radius, width / 2, height / 2);
    // The origin is the node's anchor, and anchorY counts from below: with height 100, an anchorY
    // of 0 puts the top at -100, and 1 puts it at 0.
    const [left, top] = [-anchorX * width, (anchorY - 1) * height];
    for (const part of [shadow, rim, face, shine]) part.clear();
    if (look.shadow) {
      shadow
        .roundRect(left - 2, top + 8, width + 4, height + depth + 4, radius + 3)
        .fill({ color: '#3a1c08', alpha: 0.22 });
    }
    // As large as the face but lower by `depth`, so only its lower strip stays in sight.
    if (depth > 0) rim.roundRect(left, top + depth, width, height, radius).fill(paint.rim);
    face
      .roundRect(left, top, width, height, radius)
      .fill(downwards({ light: paint.light, dark: paint.dark }))
      .stroke({ color: paint.edge, width: 5, alignment: 1 });
    // Flat plates get no shine; the old one was already cleared above.
    if (depth === 0) return;
    // The inset grows with the corners but is at least 12: radius 40 gives 18, radius 20 would
    // give 9 and gets 12.
    const inset = Math.max(12, radius * 0.45);
    shine
      .roundRect(left + inset, top + 9, width - 2 * inset, Math.min(16, height * 0.18), 9)
      .fill({ color: '#ffffff', alpha: 0.45 });
  });
  return {
    display,
    update(node) {
      const { paint, radius, depth, shadow } = look;
      // `paint` is compared by identity here, so a change of colours needs a new object to be
      // noticed.
      draw(node, paint, radius, depth, shadow);
      const { width, height, anchorX, anchorY } = node;
      // Plates with equal values share one picture, so whatever alters the drawing must be among
      // them. The node's colour is left out because the tint lies on the display around the
      // picture.
      still.settle(width, height, anchorX, anchorY, paint, radius, depth, shadow);
      display.tint = node.colour;
    },
  };
}

function paintArea(look: Area): Painter {
  const display = new Graphics();
  const draw = onChange(({ width, height, anchorX, anchorY }) => {
    display
      .clear()
      .roundRect(-anchorX * width, (anchorY - 1) * height, width, height, look.radius)
      .fill('#ffffff');
  });
  return {
    display,
    update(node) {
      // The area is drawn in white and coloured by the tint, so a new colour needs no new drawing.
      draw(node, look.radius);
      display.tint = node.colour;
    },
  };
}

function paintPen(look: Pen): Painter {
  const display = new Graphics();
  // `drawn` counts the steps already on the display, so each frame adds only the new ones.
  let [page, drawn] = [look.page, 0];
  // Points alternate x and y, and only y is turned over: [3, 4, 5, 6] becomes [3, -4, 5, -6].
  const flip = (points: number[]) => points.map((value, i) => (i % 2 ? -value : value));
  return {
    display,
    update() {
      // Another page or a shorter list means that earlier steps are gone, so drawing starts again
      // from the first.
      if (look.page !== page || look.steps.length < drawn) {
        display.clear();
        [page, drawn] = [look.page, 0];
      }
      for (; drawn < look.steps.length; drawn++) {
        const step = look.steps[drawn];
        if (step.kind === 'circle') display.circle(step.x, -step.y, step.radius);
        else display.poly(flip(step.points), step.kind === 'shape');
        if ('fill' in step && step.fill) display.fill(step.fill);
        if ('stroke' in step && step.stroke) {
          const { colour, width } = step.stroke;
          display.stroke({ color: colour, width, cap: 'round', join: 'round' });
        }
      }
    },
  };
}

/**
 * The first match wins, so a look derived from another one in this list must be asked for before
 * it.
 */
export function painterOf(look: Look): Painter {
  if (look instanceof Sprite) return paintSprite(look);
  if (look instanceof Label) return paintLabel(look);
  if (look instanceof Plate) return paintPlate(look);
  if (look instanceof Area) return paintArea(look);
  if (look instanceof Pen) return paintPen(look);
  throw new Error(`no painter for ${look.constructor.name}`);
}
