// The shapes through which masked nodes are seen.
import { Graphics, Sprite as Image } from 'pixi.js';
import type { Mask } from '../stage/looks';
import { onChange, type Painter } from './painter';
import { textureOf } from './textures';

export function paintMask(mask: Mask): Painter {
  if (mask.shape === 'picture') {
    const display = new Image(textureOf(mask.picture));
    return {
      display,
      update({ rect: { x, y, width, height } }) {
        // Nodes count y upwards and the screen downwards: a rectangle from y 10 with height 40 has
        // its upper edge at -50.
        display.position.set(x, -y - height);
        display.setSize(width, height);
      },
    };
  }
  const display = new Graphics();
  const draw = onChange(({ rect: { x, y, width, height } }) => {
    display.clear();
    if (mask.shape === 'oval') {
      display.ellipse(x + width / 2, -y - height / 2, width / 2, height / 2);
    } else {
      display.rect(x, -y - height, width, height);
    }
    display.fill('#fff');
  });
  // The shape goes along as a value, so a change between oval and rectangle draws anew even at an
  // equal size. Whether a picture serves as the mask is settled once, when the painter is made.
  return { display, update: (node) => draw(node, mask.shape) };
}
