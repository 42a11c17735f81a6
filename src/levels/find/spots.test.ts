// Pictures that are tables: who speaks, what helps whoever searches long, and the small things that do
// something of their own.
import { beforeEach, expect, test, vi } from 'vitest';
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { heroOfLevel } from '../../Game/Page/result/hero';
import { Speaks } from '../../kit/captions';
import { Player } from '../../play/player';
import { endingOf, hold, tap } from '../../play/script';
import { audio } from '../../stage/audio';
import type { Node } from '../../stage/node';
import { HeldThing } from './HeldThing';
import type { levelFindSpriteBase } from './levelFindSpriteBase';
import { openRoom } from './open-room';
import type { SpotLevel } from './SpotLevel';

const player = new Player();
let level: levelFindSpriteBase;
/**
 * Replaces the shared `level`, so a test that needs another room simply opens it over the one from
 * `beforeEach`. It also lets 0.2 seconds pass, which counts where a clock is running.
 */
const open = async (name: string) => {
  level = await openRoom(name);
  await player.pass(0.2);
};
const thing = (path: string) => level.child(`mask/picture/bg/${path}`);

/**
 * Walks the whole level and gives names, so a failing comparison tells which nodes were meant.
 */
function all(test: (node: Node) => boolean): string[] {
  const found: string[] = [];
  level.node.walk((node) => {
    if (test(node)) found.push(node.name);
  });
  return found;
}

beforeEach(() => open('level178'));

test('a picture has its own music', async () => {
  expect(audio.musicPlaying?.file).toBe('music-calm');
});

test('of six cats with one voice, the one that was found speaks', async () => {
  // The second round matters: the voice must have left the first cat, as the list may hold nobody
  // but the one just found.
  for (const cat of ['黑猫', '橘猫']) {
    await hold(cat, 0.6).run(player);
    expect(all((node) => node.get(Speaks)?.voice === 'cat')).toEqual([cat]);
  }
});

test('what somebody holds is found with its holder, and a thing with the ground a thumb beside it', async () => {
  await open('level182');
  const girl = thing('牙刷').ownBox;
  // Boxes are measured from the corner of the 750 by 1334 stage, holds from its middle, hence 375
  // and 667. A box from 400, 100 wide, gives 400 + 100 + 22 - 375 = 147: a point 22 units beside
  // the girl.
  const brush = { x: girl.x + girl.width + 22 - 375, y: girl.y + 70 - 667 };
  await hold(brush, 0.6).run(player);
  expect(level.currentOkNum).toBe(1);
  const pear = thing('梨').ownBox;
  // Here the finger is 32 units below the lower left corner of the pear, on bare ground.
  await hold({ x: pear.x - 375, y: pear.y - 32 - 667 }, 0.6).run(player);
  expect(level.currentOkNum).toBe(2);
});

// The finger goes to the holder, but the ring and the find belong to the thing named last. The
// rings are counted over the whole level, so a second one on the holder would show.
test.each([
  ['level202', 'servant', '画蛇添足'],
  ['level182', 'strongman', '西瓜皮'],
  ['level191', 'soccer-ball', '追皮球'],
  ['level191', 'red-light', '闯红灯'],
  ['lv00072', 'nainai', 'yanjing'],
  ['lv00074', 'yeye', 'erji'],
])('in %s a finger on %s finds %s, and later hears what is said', async (name, holder, found) => {
  await open(name);
  await hold([holder, 0, 0], 0.7).run(player);
  const rings = all((node) => node.name === 'quan' && node.live).length;
  expect([level.currentOkNum, rings, thing(found).get(HeldThing)?.isOk]).toEqual([1, 1, true]);
  // Four seconds let the words of the find end. The spy is set after that, so what it hears comes
  // from the tap on the holder.
  await player.pass(4);
  const say = vi.spyOn(level, 'say');
  await tap([holder, 0, 0]).run(player);
  expect(say).toHaveBeenCalled();
});

test('who was found falls asleep after an excuse, and then nothing wakes them', async () => {
  await open('level168');
  await hold('猫头鹰', 0.6).run(player);
  const asleep = thing('猫头鹰/after');
  // Right after the find the sleep must not have begun: the excuse comes first.
  expect(asleep.active).toBe(false);
  await player.pass(4);
  expect(asleep.active).toBe(true);
  const say = vi.spyOn(level, 'say');
  await hold('猫头鹰', 0.6).run(player);
  // The second hold neither makes anybody speak nor counts as another find.
  expect([say.mock.calls, level.currentOkNum]).toEqual([[], 1]);
});

test('who was found running into danger stands still', async () => {
  await open('level191');
  await hold('闯红灯', 0.6).run(player);
  await player.pass(2);
  // A time scale of 0 stops the clip where it is, so the figure stays in view without moving.
  expect(thing('闯红灯').get(comSpSkeleton)?.timeScale).toBe(0);
});

test.each(['178', '179', '182', '191', '202', '205', '215'])(
  'who says the last line of level %s stands on the win page',
  async (number) => {
    await open(`level${number}`);
    const { hero = '' } = (level as SpotLevel).table;
    const { figure } = thing(hero).get(comSpSkeleton) ?? {};
    expect(heroOfLevel(hero)?.get(comSpSkeleton)?.figure).toBe(figure);
    // Needed beside the comparison above, which would also hold if both figures were undefined.
    expect(figure).toBeTruthy();
  },
);

test('a balloon drifts off once, however often it is tapped', async () => {
  await open('level191');
  const { x } = thing('balloon/balloon');
  await tap('balloon', 2, 0.1).run(player);
  await player.pass(3);
  // Two taps in quick succession must give one drift of 500 in all. A second drift on top of it
  // would carry the balloon further.
  expect(thing('balloon/balloon').x - x).toBeCloseTo(500);
});

test('a dog that pulls too hard comes back without its leash', async () => {
  await open('level191');
  const seen = (part: string) => thing(`woman-with-dog/${part}`).active;
  await tap('woman-with-dog').run(player);
  // Read before any more time passes: the leash is gone at once, while the amazed face has yet to
  // come.
  expect([seen('leash'), seen('amazed')]).toEqual([false, false]);
  await player.pass(2.5);
  expect([seen('leash'), seen('amazed'), seen('calm')]).toEqual([true, true, false]);
  // The dog is back at its place beside the woman and upright, not just visible again.
  expect(thing('woman-with-dog/dog')).toMatchObject({ x: 150, angle: 0 });
});

test.each([89.7, 90.5])('what is held from second %d on is found too late', async (seconds) => {
  // `open` is not used here, because the 0.2 seconds that it passes would shift the moment of the
  // hold.
  level = await openRoom('level215', 'tt');
  // With one find enough to win, a late find that still counted would end in a win and not in
  // 'lost'.
  level.needCount = 1;
  // A hold of 0.6 begun at 89.7 lasts until 90.3, so it starts in time and ends too late. The one
  // from 90.5 starts too late already.
  await player.pass(seconds);
  await hold('小熊', 0.6).run(player);
  await player.pass(2);
  expect([level.currentOkNum, endingOf(player)]).toEqual([0, 'lost']);
});

test('a clock is opened and its ghost comes out before it is found, also while that still swings', async () => {
  await open('level179');
  const seen = () => ['clock-case', 'swinging-ghost'].map((part) => thing(`小摆/${part}`).active);
  // A row for each press: how many are found after it, then whether the case and the ghost are to
  // be seen. The first two presses open, and the third finds.
  for (const [found, ...parts] of [
    [0, true, false],
    [0, true, true],
    [1, true, true],
  ]) {
    // However long a finger stays, it opens one thing.
    await hold('小摆', 1.4).run(player);
    // So short a pause that the next press comes while the last thing opened is still moving.
    await player.pass(0.1);
    expect([level.currentOkNum, ...seen()]).toEqual([found, ...parts]);
  }
});

test('while somebody knocks and a ghost comes out of the door, nobody else is found', async () => {
  await open('level179');
  await hold('小敲', 0.6).run(player);
  await hold('小白', 0.7).run(player);
  expect(level.currentOkNum).toBe(0);
  // Knocking takes a second and sliding out a second and a half. The hold of 0.7 and these 1.8
  // seconds cover those 2.5, so the same thing can now be found.
  await player.pass(1.8);
  await hold('小白', 0.6).run(player);
  expect(level.currentOkNum).toBe(1);
});

test('what is found fills its own place in the strip, and who fears it gets smaller where he stands', async () => {
  await open('level134');
  const beast = thing('new-year-beast');
  // Its y is that of its middle, so half its scaled height lies below. At y 100, 200 high and at
  // half size, the foot is at 100 - 50 = 50. Shrinking alone would lift it.
  const foot = () => beast.y - (beast.height * beast.scaleY) / 2;
  const [before, stood] = [beast.scaleX, foot()];
  await hold('灯笼', 0.6).run(player);
  await player.pass(1);
  const [answer] = level.child('strip/answers').children;
  // Although it is the first find, its picture goes to the slot kept for it, not to the front of
  // the strip.
  expect(answer.position).toEqual(level.slotOf(7));
  expect(beast.scaleX).toBeLessThan(before);
  expect(foot()).toBeCloseTo(stood);
});
