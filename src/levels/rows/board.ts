// Boards that hang in rows. More of them than the view holds: they scroll, and a strip of the next
// row says so.
import { at, type NodeData, node, ref, size, use } from '../../stage/scene';
import { ScrollView } from '../../stage/scroll';
import { plate } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';

export const view = { width: 690, height: 560, y: -96 };
/** Somebody can stand here. */
export const top = view.y + view.height / 2 + 18;
const pitch = 170;
export const item = { width: 324, height: 146 };

/** Two in a row; a last one without a neighbour hangs in the middle. */
export const rowBoard = (items: ((place: { x: number; y: number }) => NodeData)[]): NodeData[] => {
  const rows = Math.ceil(items.length / 2);
  const height = rows * pitch + 20;
  const placeOf = (i: number) => ({
    x: i === items.length - 1 && i % 2 === 0 ? 0 : i % 2 ? 168 : -168,
    y: (height - pitch) / 2 - 10 - Math.floor(i / 2) * pitch,
  });
  return [
    node(
      'board',
      at(0, view.y),
      plate(view.width + 36, view.height + 36, paints.wood, { radius: 32, depth: 12 }),
    ),
    node(
      'ScrollView',
      at(0, view.y),
      size(view.width, view.height),
      use(ScrollView, { content: ref('ScrollView/content') }),
      node(
        'content',
        at(0, (view.height - height) / 2),
        size(view.width, height),
        ...items.map((make, i) => make(placeOf(i))),
      ),
    ),
  ];
};
