// Draws pictures: whole, filled in part, or going on to the edges of the screen.
import { Container, Sprite as Image, Texture } from 'pixi.js';
import type { Sprite } from '../stage/looks';
import { Surroundings } from './edges';
import { Filling } from './filling';
import type { Painter } from './painter';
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
  const around = look.endless ? new Surroundings(whole, look.endless === 'aside') : null;
  const filling = new Filling(look, shape);
  return {
    display: still?.display ?? shape,
    update(node) {
      const texture = textureOf(look.picture);
      image.texture = texture;
      around?.follow(texture, node.width * Math.abs(node.worldMatrix.a));
      whole.position.set((0.5 - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height);
      const { width, height } = texture.orig;
      whole.scale.set(node.width / (width || 1), node.height / (height || 1));
      for (const one of whole.children as Image[]) one.tint = node.colour;
      if (look.fill !== 'none') {
        still?.change();
        filling.show(node, whole.position);
        return;
      }
      filling.hide();
      const seen = [texture.uid, node.width, node.height, node.colour];
      if (look.endless === true || around?.hasSides)
        still?.settleBehind(node, ...seen, around?.hasSides);
      else still?.settleMoving(node, ...seen, node.anchorX, node.anchorY);
    },
  };
}
