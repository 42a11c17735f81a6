import { afterAll, beforeAll, expect, test } from 'vitest';
import { draw } from '../../art/pictures/draw';
import { Sprite } from '../stage/looks';
import { pictures } from '../stage/pictures';
import { instantiate, node } from '../stage/scene';
import { brush, fit, loosen, rest, strokes } from './pieces';

let forget: () => void;
beforeAll(() => {
  forget = pictures.add(draw);
});
afterAll(() => forget());

test('strokes lie where their character has them', () => {
  const [above, below] = ['0-2', '3-6'].map((which) =>
    instantiate(node(which, strokes('花', which, 200, 10, 20))),
  );
  expect(above.y).toBeGreaterThan(40);
  expect(below.y).toBeLessThan(0);
});

test('a part that leaves gets a rim, with all the parts it holds, and loses it when it is back', () => {
  const part = instantiate(
    node('sun', strokes('明', '0-3'), node('moon', rest('明', '4-7')), node('whole', brush('花'))),
  );
  const shown = () => [part, ...part.children].map((one) => one.get(Sprite)?.picture);
  loosen(part);
  expect(shown()).toEqual(['loose:明/0-3', 'loose:明/4-7', 'loose:花']);
  fit(part);
  expect(shown()).toEqual(['part:明/0-3', 'part:明/4-7', 'loose:花']);
});
