// Every room to search: its answers lie in the picture, can be pressed once they are uncovered, and
// are as many as the level says.
import { expect, test } from 'vitest';
import { levelsIn } from '../../play/play-all';
import { Player } from '../../play/player';
import { playsOf } from '../../play/plays-of';
import { run } from '../../play/script';
import { boxContains, clamp, corners, middleOf, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import type { levelFindSpriteBase } from './levelFindSpriteBase';
import { MoneyLevel } from './MoneyLevel';
import { openRoom } from './open-room';

/** How far from its middle a thumb may land; 88 units are enough for it. */
const thumb = 43;
const spots: Point[] = [
  { x: 0, y: 0 },
  { x: thumb, y: 0 },
  { x: -thumb, y: 0 },
  { x: 0, y: thumb },
  { x: 0, y: -thumb },
];

function answersOf(level: levelFindSpriteBase): levelFindSpriteAnswerNode[] {
  return level.node.allBelow(levelFindSpriteAnswerNode).filter(({ isAnswer }) => isAnswer);
}

const zoom = 4 / 3;

/** Zooms and pans as a player would, so that the thing comes as near to the middle as it can. */
function bringToMiddle(picture: Node, thing: Node): void {
  const window = picture.parent as Node;
  picture.scale = zoom;
  picture.position = { x: 0, y: 0 };
  const [from, to] = [middleOf(thing.ownBox), middleOf(window.ownBox)];
  const aside = (picture.width * zoom - window.width) / 2;
  const up = (picture.height * zoom - window.height) / 2;
  picture.position = {
    x: clamp(to.x - from.x, -aside, aside),
    y: clamp(to.y - from.y, -up, up),
  };
}

/** What lies over it, or beside it too near. */
function inTheWay({ node }: levelFindSpriteAnswerNode): string[] {
  const { x, y } = middleOf(node.ownBox);
  const felt = spots.map((spot) => {
    stage.touch.down(9, { x: x + spot.x, y: y + spot.y });
    const target = stage.touch.touches.find(({ id }) => id === 9)?.target;
    stage.touch.cancel(9);
    return target;
  });
  return felt.filter((target) => target !== node).map((target) => target?.name ?? 'nothing');
}

test.each(levelsIn('find'))('%s', async (folder) => {
  const level = await openRoom(folder);
  const picture = level.AMPNode as Node;
  const answers = answersOf(level);

  // Where things are sold, one of them can be had in two states.
  const states = level instanceof MoneyLevel ? 1 : 0;
  expect(level.answerSprites).toHaveLength(level.needCount + states);
  expect(new Set(answers.map(({ tagNum }) => tagNum)).size).toBe(answers.length);
  expect(answers.length).toBeGreaterThanOrEqual(level.needCount);
  const slots = level.node.child('strip').children.filter(({ name }) => name === 'slot');
  expect(slots).toHaveLength(level.needCount);

  const whole = picture.ownBox;
  const outside = answers.filter(
    ({ node }) => !corners(node.ownBox).every((c) => boxContains(whole, c)),
  );
  expect(outside.map(({ node }) => node.name)).toEqual([]);

  const covered = new Map(answers.map((answer) => [answer, ['never uncovered']]));
  const [won] = (await playsOf(folder)).filter(({ ends }) => ends === 'won');
  const look = async () => {
    const { position, scale } = picture;
    for (const [answer, by] of covered) {
      if (by.length === 0 || answer.isOk || !answer.node.live || answer.node.opacity === 0)
        continue;
      bringToMiddle(picture, answer.node);
      covered.set(answer, inTheWay(answer));
    }
    Object.assign(picture, { position, scale });
  };
  await new Player().pass(0.1);
  await look();
  await run(won, look);
  const hidden = [...covered].filter(([, by]) => by.length > 0);
  expect(hidden.map(([{ node }, by]) => `${node.name}: ${by}`)).toEqual([]);
});
