// Two restless fingers on every level: whatever they do, it goes on or is over.
import { expect, test, vi } from 'vitest';
import { dice } from '../../../art/pictures/things/shapes';
import { managers } from '../../engines/gameEngine';
import { openForTest } from '../../play/open-for-test';
import { levelsIn } from '../../play/play-all';
import { Player, type Target } from '../../play/player';
import { drag, type Step, tap } from '../../play/script';
import { errors } from '../../stage/errors';
import type { Point } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import { words } from './level217/colours';
import { SlotsLevel } from './SlotsLevel';
import { SlotTile } from './SlotTile';
import { ready } from './solve';
import { TileLevel } from './TileLevel';

test.each([...levelsIn('slots'), ...levelsIn('words')])('%s is never stuck', async (name) => {
  const node = await openForTest(name);
  const level = node.get(TileLevel) as TileLevel;
  const player = new Player();
  const roll = dice(7);
  // With rolls from 0 to 1 this gives x from 20 to 730 and y from 150 to 1130.
  const anywhere = () => ({ x: 20 + roll() * 710, y: 150 + roll() * 980 });
  await player.pass(1);
  for (let i = 0; i < 60 && !level.hadEnd; i++) {
    // Both fingers are down at once. In about half of the rounds finger 1 moves from a to b while
    // finger 2 goes from b to somewhere else.
    const [a, b] = [anywhere(), anywhere()];
    await player.press(a, 1);
    await player.press(b, 2);
    if (roll() < 0.5) await player.move(0.1, [a, b], [b, anywhere()]);
    // Finger 1 is lifted at b and finger 2 at a, wherever they were last. So a finger may also
    // come up far from where it was, with no move between.
    await player.up(b, 1);
    await player.pass(roll() * 0.4);
    await player.up(a, 2);
  }
  // The loop can stop in the middle of praise or a refusal. That is fine as long as the level
  // takes tiles again or ends.
  await player.until(
    () => level.canMove || level.hadEnd,
    () => 'it still takes no tiles',
  );
  await player.pass(1);
  expect(errors.list).toEqual([]);
  // Every tile lies at home or in a slot.
  const lost: string[] = [];
  node.walk((one) => {
    const tile = one.get(SlotTile);
    // Left out are tiles that can't move, those that are not live, and those in a slot.
    if (!tile?.canMove || !one.live || tile.slot >= 0) return;
    // A tile without prePos is compared with its own place, so it counts as being at home.
    const { x, y } = tile.prePos ?? one;
    if (Math.hypot(one.x - x, one.y - y) > 1) lost.push(one.name);
  });
  expect(lost).toEqual([]);
});

/** Taps where these lie before the first tap. */
const tapQuickly = (...targets: Target[]): Step => ({
  words: `quickly tap ${targets.join(' and ')}`,
  async run(player) {
    // All places are read before the first press. Looking a tile up again would follow it to where
    // it has gone, and the second tap has to hit the old spot.
    const places = await Promise.all(targets.map((target) => player.place(target)));
    for (const place of places) {
      await player.press(place);
      await player.up(place);
      // Two taps 0.08 seconds apart are well within doubleTap, which is 0.3.
      await player.pass(0.08);
    }
  },
});

/** What lies in the slots of a level after some taps and drags. */
async function rowAfter(name: string, ...steps: Step[]): Promise<string> {
  const node = await openForTest(name);
  const player = new Player();
  await player.pass(1);
  for (const step of steps) await step.run(player);
  // Tiles get half a second to settle before the row is read.
  await player.pass(0.5);
  // An empty slot is written as "-", so the length of the text is the number of slots.
  return (node.get(SlotsLevel) as SlotsLevel).row.slots.map((tile) => tile?.face ?? '-').join('');
}

// Each case has a name, a level, the row expected at the end and the steps. In "-上钓----" the first
// tap took 姜太公 out of the first of seven slots. The second came 0.08 seconds later, near the same
// spot, so hasTakenOut kept it from taking out the word that had come there.
test.each<[string, string, string, Step[]]>([
  ['a quick second tap takes nothing back', 'level160', '+--', [tap('+', 2, 0.02)]],
  [
    'nor takes out the next word, which has come there',
    'level26',
    '-上钓----',
    [...['姜太公', '上', '钓'].map((word) => tap(word)), tapQuickly('姜太公', '姜太公')],
  ],
  [
    'nor sends the next word to the second place, which has come there',
    'level32',
    '看------',
    [tap('观园'), tapQuickly(['观园', 15, 0], ['观园', 15, 0]), tap('看')],
  ],
  [
    'while another thumb takes out a word beside it',
    'level26',
    '-上-----',
    [...['姜太公', '上', '钓'].map((word) => tap(word)), tapQuickly('姜太公'), tap('钓')],
  ],
  ['but takes a second copy', 'level229', '爷爷', [tap('爷', 2, 0.02)]],
  ['nor does it write a thing twice', 'level209', '人-------------', [tap('人', 2, 0.2)]],
  [
    'what is tapped during the praise comes into the next row',
    'level209',
    '美人计空城---------',
    [...[...'美人计空城'].map((face) => tap(face, 1, 0.25)), ready],
  ],
  [
    'a sign for which there is no room stays where it is',
    'level160',
    '×÷+',
    ['×', '÷', '+', '−'].map((sign) => tap(sign)),
  ],
  [
    'a thumb beside a sign takes it out',
    'level160',
    '×-+',
    [...['×', '÷', '+'].map((sign) => tap(sign)), tap(['slot2', 0, 78])],
  ],
  ['beside a slot counts', 'level160', '-+-', [drag('+', ['slot2', 10, -90])]],
  ['far from all slots does not', 'level160', '---', [drag('+', ['slot2', 0, -160])]],
  [
    'a wrong saying goes home as a whole',
    'level209',
    '--------------',
    [...[...'美人为'].map((face) => tap(face, 1, 0.25)), ready],
  ],
  [
    'what is tapped while it is refused counts for nothing',
    'level209',
    '--------------',
    [...[...'美人为空'].map((face) => tap(face, 1, 0.1)), ready],
  ],
  [
    'a solved saying is not pulled apart',
    'level209',
    '美人计-----------',
    [
      ...[...'美人计'].map((face) => tap(face, 1, 0.25)),
      ready,
      drag('copy of 人', { x: 0, y: -400 }),
      drag('copy of 美', 'slot5'),
      tap('copy of 计'),
    ],
  ],
])('%s', async (_, level, row, steps) => {
  expect(await rowAfter(level, ...steps)).toBe(row);
});

/** Puts a finger on a thing and carries it to another, without letting go. */
async function carry(player: Player, thing: string, to: Target): Promise<Point> {
  const [from, goal] = [await player.place(thing), await player.place(to)];
  // This is finger 1, and it stays down. The caller has to lift it at the returned place or cancel
  // it.
  await player.press(from);
  await player.move(0.2, [from, goal]);
  return goal;
}
/** Another finger taps meanwhile. */
async function tapWithThumb(player: Player, thing: string): Promise<void> {
  const place = await player.place(thing);
  // Finger 2, as finger 1 may still be holding a tile.
  await player.press(place, 2);
  await player.up(place, 2);
}

test('a word that is carried to its tub right after a tap is washed once', async () => {
  const level = (await openForTest('level217')).get(TileLevel) as TileLevel;
  const player = new Player();
  await player.pass(1);
  const [{ word }] = words;
  await tap(word, 1, 0.05).run(player);
  // The word is carried off 0.05 seconds after the tap, while what the tap began may still be
  // going on.
  await player.up(await carry(player, word, `datiKuang/${word}`));
  await player.pass(1);
  await tap(`datiKuang/${word}`, 1, 1).run(player);
  // The tap, the drop and the last tap on the tub could each have sent the word there. One active
  // child says that it was taken once.
  const washed = level.child(`datiKuang/${word}/words`).children.filter(({ active }) => active);
  expect([washed.length, level.canMove]).toEqual([1, true]);
});

test('a finger on a word that another one sends to its tub does not stop it', async () => {
  const level = (await openForTest('level217')).get(TileLevel) as TileLevel;
  const player = new Player();
  await player.pass(1);
  const [{ word }] = words;
  const place = await player.place(word);
  await tap(word, 1, 0.05).run(player);
  // Finger 1 rests on the word while finger 2 taps the tub, and is lifted only after that. The
  // level has to take tiles again all the same.
  await player.press(place);
  await tapWithThumb(player, `datiKuang/${word}`);
  await player.up(place);
  await player.pass(1);
  expect(level.canMove).toBe(true);
});

test.each([
  ['let go in the row it does', 'slot1', true],
  ['let go beside it does not', 'host', false],
  ['taken away by a call it does not', '', false],
])('a word that is carried about does not fill the row; %s', async (_, to, isFull) => {
  const level = (await openForTest('level31')).get(TileLevel) as TileLevel;
  const player = new Player();
  await player.pass(1);
  for (const word of '落多早知') await tap(word, 1, 0.3).run(player);
  const place = await carry(player, '落', 'host');
  // With 饭 every other place is filled, but 落 is still in the air, so nothing may be judged yet.
  await tapWithThumb(player, '饭');
  await player.pass(0.5);
  expect(level.hadEnd).toBe(false);
  // Where there is no place to let go, the touch is cancelled instead of lifted, and the row must
  // not be judged then either.
  if (to) {
    const goal = await player.place(to);
    await player.move(0.2, [place, goal]);
    await player.up(goal);
  } else stage.touch.cancel(1);
  await player.pass(0.5);
  expect(level.hadEnd).toBe(isFull);
});

test('a row that is full again while another one is praised counts after that', async () => {
  const level = (await openForTest('level209')).get(SlotsLevel) as SlotsLevel;
  const player = new Player();
  await player.pass(1);
  for (const word of '美人') await tap(word, 1, 0.5).run(player);
  // 人 is lifted out of 美人计 before 计 comes, so that saying can't be complete while finger 1 holds
  // it.
  const place = await carry(player, 'copy of 人', 'mother');
  // The first 计 goes to 美人计, and the other three fill 空城计, which is praised while 人 is still being
  // carried.
  for (const word of '计空城计') {
    await tapWithThumb(player, word);
    await player.pass(0.5);
  }
  await player.up(place);
  await player.pass(4);
  // Two sayings of three words each are closed. Had the one that was refilled during the praise
  // been forgotten, there would be 3.
  expect(level.row.closed.size).toBe(6);
});

test('a tap that came too early counts for nothing, also when it slips', async () => {
  const level = (await openForTest('level183')).get(TileLevel) as TileLevel;
  const taps = vi.spyOn(level, 'tapTile');
  const player = new Player();
  await player.pass(1);
  // The press has to find the level closed, and the rest of the gesture finds it open again.
  level.canMove = false;
  const place = await player.place('鸡冠');
  await player.press(place);
  level.canMove = true;
  // A slip of 40 is less than tapTravel, which is 44, so this would be a tap if the press had
  // counted.
  const slipped = { x: place.x + 40, y: place.y };
  await player.move(0.1, [place, slipped]);
  await player.up(slipped);
  expect(taps).not.toHaveBeenCalled();
});

test('a finger on a word of the last idiom carries none of the next one', async () => {
  const node = await openForTest('level78');
  const level = node.get(SlotsLevel) as SlotsLevel;
  const player = new Player();
  await player.pass(1);
  const { answer } = level.questions[0];
  // All words but the first are tapped, which is enough to solve this idiom.
  for (const word of answer.slice(1)) await tap(word, 1, 0.25).run(player);
  const other = node.allBelow(SlotTile).find(({ slot }) => slot < 0) as SlotTile;
  const place = await player.place(other.face);
  // The finger comes down right after the last word, before the next idiom is asked for, and stays
  // down until the level is open again. The move after that must not pick up a tile.
  await player.press(place);
  await player.until(
    () => level.canMove,
    () => 'the next idiom is not asked for',
  );
  await player.move(0.2, [place, await player.place('host')]);
  expect(node.allBelow(SlotTile).filter(({ isCarried }) => isCarried)).toEqual([]);
});

test('the phone hums once for a word that is put down, also when that fills the row', async () => {
  await openForTest('level229');
  const player = new Player();
  await player.pass(1);
  await tap('弟', 1, 0.5).run(player);
  const place = await carry(player, 'copy of 弟', 'girl');
  await tapWithThumb(player, '姑');
  await player.pass(0.5);
  // The spy comes after the word was lifted and 姑 was tapped, so only a hum for putting 弟 down is
  // counted. That drop also fills the row of two, which must not add a second one.
  const hums = vi.spyOn(managers().soundMgr, 'playVibrate');
  const slot = await player.place('slot1');
  await player.move(0.2, [place, slot]);
  await player.up(slot);
  await player.pass(0.5);
  expect(hums).toHaveBeenCalledOnce();
});

test.each<[string, string, Target, string]>([
  ['level105', 'DouHao', ['letter2', 44, 0], 'tijiao'],
  ['level142', '雪', 'slot1', 'submit'],
])(
  '%s: nothing is judged while %s is carried out of its place',
  async (name, thing, to, button) => {
    const level = (await openForTest(name)).get(TileLevel) as TileLevel;
    const player = new Player();
    await player.pass(1);
    // The thing is first put in its place and then lifted out again by finger 1, so the button is
    // tapped while that place waits for it.
    await drag(thing, to).run(player);
    await carry(player, thing, 'host');
    await tapWithThumb(player, button);
    await player.pass(2);
    expect([level.hadEnd, level.canMove]).toEqual([false, true]);
  },
);
