/*
 * Puts a named picture on a sprite, and answers null after reporting whatever went wrong.
 */
import { errors } from '../../stage/errors';
import type { Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';

/** As large as fits. A missing picture leaves the place empty. */
export function showPicture(
  sprite: Sprite,
  name: string,
  width: number,
  height: number,
): Node | null {
  try {
    const drawn = pictures.info(name);
    // The smaller ratio decides: 400 by 200 in a box of 200 by 200 gets zoom 0.5.
    sprite.zoom = Math.min(width / drawn.width, height / drawn.height);
    sprite.picture = name;
    return sprite.node;
  } catch (error) {
    console.warn(name.startsWith('Img/tips/') ? '加载提示图片出错' : '#85 错误的图片', name);
    errors.report(error);
    return null;
  }
}
