// Short words for scenes: what a node looks like and what areas it has.
import { BoxCollider, PolygonCollider } from './contacts';
import { Area, Label, type Paint, Pen, Plate, Sprite } from './looks';
import { pictures } from './pictures';
import { type Props, type Trait, use } from './scene';

/** A picture by its name, as wide as told or as large as it was drawn. */
export const picture =
  (name: string, width?: number, props: Props<Sprite> = {}): Trait =>
  (node, making) => {
    const zoom = width === undefined ? 1 : width / pictures.info(name).width;
    use(Sprite, { ...props, zoom, picture: name })(node, making);
  };

/** A whole Chinese character, drawn with the brush. */
export const glyph = (character: string, width = 220): Trait =>
  picture(`glyph:${character}`, width);

export const text = (words: string, size = 36, props: Props<Label> = {}): Trait =>
  use(Label, { ...props, size, text: words });

/** A board or a button's face. */
export const plate =
  (width: number, height: number, paint: Paint, props: Props<Plate> = {}): Trait =>
  (node, making) => {
    Object.assign(node, { width, height });
    use(Plate, { ...props, paint })(node, making);
  };

/** A plain area in one colour. */
export const area =
  (width: number, height: number, colour: string, radius = 0): Trait =>
  (node, making) => {
    Object.assign(node, { width, height, colour });
    use(Area, { radius })(node, making);
  };

export const pen = (props: Props<Pen> = {}): Trait => use(Pen, props);

/** An area that notices others, as large as the node or as told; the offset is that of its middle from
 * the node's anchor. */
export const box = (
  tag: number,
  width = 0,
  height = 0,
  offsetX?: number,
  offsetY?: number,
): Trait => use(BoxCollider, { tag, width, height, offsetX, offsetY });

export const polygon = (tag: number, ...points: [x: number, y: number][]): Trait =>
  use(PolygonCollider, { tag, points: points.map(([x, y]) => ({ x, y })) });

/** Pictures that a script shows later, so that they are packed too. */
export const alsoUses =
  (...names: string[]): Trait =>
  () => {
    for (const name of names) pictures.info(name);
  };
