// What is to be found lies neither behind the signs of the page nor below the window, on any screen.
import { expect, test } from 'vitest';
import { bars } from '../../kit/captions';
import { levelsIn } from '../../play/play-all';
import { Player } from '../../play/player';
import type { Rect } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import { openRoom } from './open-room';

/**
 * Width and height of the window, from narrow phones to a wide screen.
 */
const screens = [
  [390, 844],
  [390, 780],
  [360, 640],
  [820, 1180],
  [1280, 800],
];
/** So much of a thing may be covered. */
const most = 0.22;

/**
 * The area two boxes have in common: the overlap along x times the overlap along y.
 */
function shared(a: Rect, b: Rect): number {
  // From 0 to 100 against 80 to 130 gives 100 - 80 = 20. Without the 0 as a floor, two boxes apart
  // on both axes would multiply two negatives into an area.
  const along = (from: number, long: number, other: number, otherLong: number) =>
    Math.max(0, Math.min(from + long, other + otherLong) - Math.max(from, other));
  return along(a.x, a.width, b.x, b.width) * along(a.y, a.height, b.y, b.height);
}

/** The title with its buttons, what hangs below it, and all that lies under the window. */
function signsOver(picture: Node): Rect[] {
  // Here y grows upwards, so the title bar starts at the height less its own, and the strip below
  // the window starts at 0.
  const { width, height } = stage.visible;
  const window = picture.parent as Node;
  const hung = window.children.filter((one) => ['clock', 'kuang'].includes(one.name));
  return [
    { x: width / 2 - 360, y: height - bars.top, width: 720, height: bars.top },
    { x: 0, y: 0, width, height: window.ownBox.y },
    ...hung.map((one) => one.ownBox),
  ];
}

// One room is resized through all screens, with a moment after each for the layout to follow; the
// signs are measured anew each time.
test.each(levelsIn('find'))('%s', async (folder) => {
  const level = await openRoom(folder);
  const covered: string[] = [];
  for (const [width, height] of screens) {
    stage.resize(width, height);
    await new Player().pass(0.1);
    const signs = signsOver(level.AMPNode as Node);
    level.node.walk((node) => {
      if (!node.live || !node.get(levelFindSpriteAnswerNode)?.isAnswer) return;
      const box = node.ownBox;
      // The worst single sign counts, not their sum: a thing of 100 by 100 with 30 of its height
      // under the title has a share of 0.30 and is reported.
      const share = Math.max(...signs.map((sign) => shared(box, sign))) / (box.width * box.height);
      if (share > most) covered.push(`${node.name} ${width}x${height} ${share.toFixed(2)}`);
    });
  }
  // Comparing the whole list names every covered thing and its screen in one run.
  expect(covered).toEqual([]);
});

test.each(levelsIn('find'))(
  '%s: the first words come from somebody who is seen',
  async (folder) => {
    const level = await openRoom(folder);
    const player = new Player();
    await player.until(
      () => player.find('Caption') !== null,
      () => 'nobody says anything',
    );
    await player.pass(0.1);
    // The tail of the caption is what shows that the speaker is in sight.
    expect(level.node.find('Captions/Caption/tail')?.active).toBe(true);
  },
);
