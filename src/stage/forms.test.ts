/*
 * Builds two columns of items from a table of word pairs, instantiates the prefab and reads the
 * tags back by node name. An item's tagNum is its pair's place in the table plus one, so partners
 * match whatever row they stand in.
 */
import { expect, test } from 'vitest';
import { Component } from './component';
import { at, instantiate, node, prefab, size, use } from './scene';
import { text } from './words';

class Item extends Component {
  tagNum = 0;
  maxTagNum = 0;
}

/** Pairs to link: the left column in order, the right one as told. */
const pairs = [
  ['小葱拌豆腐', '一清二白'],
  ['芝麻开花', '节节高'],
  ['竹篮打水', '一场空'],
];
/**
 * Row 0 on the right shows pairs[2] and so carries tag 3.
 */
const rightOrder = [2, 0, 1];

const item = (side: string, row: number, words: string, tagNum: number) =>
  node(
    `Sprite${side}${row + 1}`,
    at(side === 'Left' ? -190 : 190, 200 - row * 130),
    size(300, 100),
    use(Item, { tagNum, maxTagNum: pairs.length }),
    node('words', text(words, 36)),
  );

const columns = prefab(
  'Columns',
  ...pairs.map(([question], i) => item('Left', i, question, i + 1)),
  ...rightOrder.map((pair, i) => item('Right', i, pairs[pair][1], pair + 1)),
);

test('a scene can be made from a table: two columns whose partners share a number', () => {
  const root = instantiate(columns);
  const tags = (side: string) =>
    pairs.map((_, i) => root.child(`Sprite${side}${i + 1}`).get(Item)?.tagNum);
  expect([tags('Left'), tags('Right')]).toEqual([
    [1, 2, 3],
    [3, 1, 2],
  ]);
  // y goes up, so row 2 at -60 lies below row 0 at 200.
  expect(root.child('SpriteLeft3').y).toBeLessThan(root.child('SpriteLeft1').y);
});
