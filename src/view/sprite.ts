// Draws pictures: whole, filled in part, or going on to the edges of the screen.
import { Container, Graphics, Sprite as Image, Texture } from 'pixi.js';
import type { Sprite } from '../stage/looks';
import { stage } from '../stage/stage';
import { aboveAndBelow, besides } from './edges';
import { onChange, type Painter } from './painter';
import { Still } from './still';
import { textureOf } from './textures';

/** From about half a screen on, scaling it anew for every frame takes longest of all. */
const large = 400_000;

export function paintSprite(look: Sprite): Painter {
  const image = new Image(Texture.EMPTY);
  /** In pixels of the picture. */
  const whole = new Container({ children: [image] as Container[] });
  const shape = new Container({ children: [whole] as Container[] });
  const isLarge = look.node.width * look.node.height > large;
  const still = look.endless || isLarge ? new Still(shape) : null;
  image.anchor.set(0.5);
  let edges: Image[] = [];
  let hasSides = false;
  const mask = new Graphics();
  const fill = onChange(({ width, height }) => {
    const { fill, fillStart: start, fillRange: range } = look;
    const from = fill === 'right' || fill === 'down' ? start - 0.5 : 0.5 - start - range;
    mask.clear();
    if (fill === 'round') {
      const angle = (start - 0.25) * 2 * Math.PI;
      const radius = Math.hypot(width, height) / 2;
      mask.moveTo(0, 0).arc(0, 0, radius, angle, angle + range * 2 * Math.PI, range < 0);
    } else if (fill === 'left' || fill === 'right') {
      mask.rect(width * from, -height / 2, width * range, height);
    } else {
      mask.rect(-width / 2, height * from, width, height * range);
    }
    mask.fill('#fff');
  });
  return {
    display: still?.display ?? shape,
    update(node) {
      const texture = textureOf(look.picture);
      if (image.texture !== texture) {
        image.texture = texture;
        for (const edge of edges) edge.destroy();
        edges = look.endless && texture !== Texture.EMPTY ? aboveAndBelow(texture) : [];
        if (edges.length > 0) whole.addChild(...edges);
        hasSides = false;
      }
      if (edges.length > 0 && !hasSides && stage.beside > 0) {
        const sides = besides(texture);
        edges.push(...sides);
        whole.addChild(...sides);
        hasSides = true;
      }
      whole.position.set((0.5 - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height);
      const { width, height } = texture.orig;
      whole.scale.set(node.width / (width || 1), node.height / (height || 1));
      for (const one of [image, ...edges]) one.tint = node.colour;
      if (look.fill === 'none') {
        if (shape.mask) {
          shape.mask = null;
          // Without its task it would be a white area.
          shape.removeChild(mask);
        }
        const seen = [texture.uid, node.width, node.height, node.colour, hasSides];
        if (look.endless) still?.settleBehind(node, ...seen);
        else still?.settleMoving(node, ...seen, node.anchorX, node.anchorY);
        return;
      }
      still?.change();
      if (!shape.mask) {
        shape.addChild(mask);
        shape.mask = mask;
      }
      mask.position.copyFrom(whole.position);
      fill(node, look.fill, look.fillStart, look.fillRange);
    },
  };
}
