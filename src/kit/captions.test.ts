// Where spoken lines can be read.
import { beforeEach, expect, test } from 'vitest';
import { draw } from '../../art/pictures/draw';
import { comSpSkeleton } from '../engines/components/comSpSkeleton';
import { audio } from '../stage/audio';
import { Label, Plate } from '../stage/looks';
import { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { at, hidden, node, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { tween } from '../stage/tween';
import { overlap, showCaptions, speaks } from './captions';
import { actor, figure } from './figures';
import { adore, idle, stamp } from './motions';
import { say } from './sounds';

beforeEach(() => stage.reset());

/**
 * A single frame is pass(1 / 60), because the first step already brings the time up to the limit.
 */
const pass = (seconds: number) => {
  for (let time = 0; time < seconds; time += 1 / 60) stage.step(1 / 60);
};

/**
 * Voices go into the tree in the given order, and speakerOf() takes the first live match, so of
 * two nodes with one voice the earlier one speaks. Captions are added to the level itself, whose
 * tree they search for speakers and obstacles.
 */
function open(...voices: [voice: 'dog' | 'pig', x: number, y: number][]): Node {
  const speakers = voices.map(([voice, x, y]) =>
    node(voice, at(x, y), size(100, 100), speaks(voice)),
  );
  stage.run([node('Level', ...speakers, node('ghost', hidden, speaks('ghost')))]);
  const level = stage.world.child('Level');
  showCaptions(level);
  return level;
}
const bubbles = () => stage.world.child('Level/Captions').children;

test('a line stands over its speaker until it is said and can be read', () => {
  open(['pig', -200, 0], ['dog', 100, -100]);
  const line = say('谢谢你！', 'dog');
  void audio.play(line);
  pass(0.5);
  const [bubble] = bubbles();
  expect(bubble.worldPosition.x).toBeCloseTo(stage.world.child('Level/dog').worldPosition.x);
  expect(bubble.ownBox.y).toBeGreaterThan(stage.world.child('Level/dog').ownBox.y + 100);
  // The voice is over by now, but a bubble stays until 2.6 seconds after it opened. The next 1.5
  // seconds take it past that and through its fade of 0.12.
  pass(line.seconds);
  expect(bubbles()).toHaveLength(1);
  pass(1.5);
  expect(bubbles()).toEqual([]);
});

test('who speaks again has one bubble', () => {
  open(['dog', 0, 0]);
  void audio.play(say('汪！', 'dog'));
  pass(0.5);
  void audio.play(say('汪汪！', 'dog'));
  // One frame is enough: the old bubble starts to fade, and open() destroys the fading node of the
  // same voice in the same update.
  pass(1 / 60);
  expect(bubbles()).toHaveLength(1);
});

test('a bubble that has no room above a head stands beside it', () => {
  // On a stage 1334 high the head ends 217 below the upper edge. The bar takes 204 of that, and
  // the 13 left are less than the tail alone needs, which is 26.
  open(['dog', -250, 400]);
  void audio.play(say('上面好高呀！', 'dog'));
  pass(0.5);
  const { x } = bubbles()[0].ownBox;
  const head = stage.world.child('Level/dog').ownBox;
  expect(x).toBeGreaterThanOrEqual(head.x + head.width);
});

test('the last words of somebody who is gone stay where they were said', () => {
  open(['dog', 100, 0]);
  void audio.play(say('我这就走啦！', 'dog'));
  pass(0.5);
  const { worldPosition } = bubbles()[0];
  stage.world.child('Level/dog').active = false;
  // This makes one second since the line began, just within the 1.1 that words outlast a speaker
  // who goes.
  pass(0.5);
  expect(bubbles()[0].worldPosition).toEqual(worldPosition);
});

test('the last words of somebody who is gone do not outstay them for long', () => {
  open(['dog', 100, 0]);
  const line = say('我这就走啦，你们慢慢玩，别忘了关灯！', 'dog');
  void audio.play(line);
  pass(0.5);
  stage.world.child('Level/dog').active = false;
  pass(1.5);
  // The line must still be heard here, or its bubble would have gone for that reason alone.
  // Captions remembers it as done, so it is not opened again in the next frame.
  expect(audio.speaking).toEqual([line]);
  expect(bubbles()).toEqual([]);
});

test('a bubble lies on no face, neither the own one nor that of somebody above', () => {
  // The pig begins 30 above the dog's head, so a bubble in the usual place would cover its face.
  const level = open(['dog', 0, 0], ['pig', 0, 130]);
  void audio.play(say('你踩着我啦！', 'dog'));
  pass(0.5);
  for (const { ownBox } of level.children.slice(0, 2)) {
    expect(overlap(bubbles()[0].ownBox, ownBox)).toBe(false);
  }
});

/** Something to carry, 200 high. */
function pieceIn(level: Node, y: number): Node {
  const piece = level.addChild(new Node('piece'));
  Object.assign(piece, { y, width: 100, height: 200 });
  // Being carried is recognised by this listener, but a node counts as a piece only if something
  // is drawn in it or below it.
  piece.on('touchmove', () => {});
  return piece;
}

test('words lie on nothing that can be carried', () => {
  const piece = pieceIn(open(['dog', 0, 0]), 180);
  piece.addChild(new Node('words')).add(Label, { text: '火' });
  void audio.play(say('肚子好饿！', 'dog'));
  pass(0.5);
  expect(overlap(bubbles()[0].ownBox, piece.ownBox)).toBe(false);
});

test('words do not give way to a piece that flies past', () => {
  const level = open(['dog', 0, 0]);
  void audio.play(say('肚子好饿！', 'dog'));
  pass(0.5);
  const { x, y } = bubbles()[0].worldPosition;
  const piece = pieceIn(level, -400);
  piece.height = 100;
  piece.add(Label, { text: '火' });
  // A running tween marks the piece as passing, and the cost of the spot that a bubble already has
  // leaves such things out.
  tween(piece).to(2, { y: 400 }).start();
  pass(1.3);
  expect(overlap(bubbles()[0].ownBox, piece.ownBox)).toBe(true);
  expect(bubbles()[0].worldPosition).toEqual({ x, y });
});

// The speaker's group decides which rules hold: only one more than 600 wide and high counts as
// crowded, so 700 does and 100 does not. A crowd offers more spots, but asks for a gain of 2
// before words move, not 0.8 as for the first move elsewhere.
test.each([
  ['a group', 100],
  ['a picture to search', 700],
])('words stay when a thing flies off, and leave when a face comes: %s', (_, extent) => {
  const level = open(['dog', 0, 0], ['pig', 0, -800]);
  const place = level.addChild(new Node('place'));
  Object.assign(place, { width: extent, height: extent });
  place.addChild(level.child('dog'));
  const tile = pieceIn(level, 180);
  tile.add(Plate);
  const sign = tile.addChild(new Node('sign'));
  sign.add(Label, { text: '山水' });
  Object.assign(sign, { width: 100, height: 200 });
  void audio.play(say('我拿它糊过墙！', 'dog'));
  pass(0.5);
  const [bubble] = bubbles();
  const { worldPosition } = bubble;
  tween(tile).to(1, { y: -800 }).start();
  pass(1.1);
  expect(bubble.worldPosition).toEqual(worldPosition);
  const pig = level.child('pig');
  // A face is no passing thing. Its weight is 3 in a group and 5 in a crowd, enough to outdo the
  // gain that a move needs.
  pig.worldPosition = worldPosition;
  pass(0.7);
  expect(overlap(bubble.ownBox, pig.ownBox)).toBe(false);
});

test('neither the piece that speaks nor what only takes a finger keeps words from the head', () => {
  const level = open(['dog', 0, 0]);
  void audio.play(say('肚子好饿！', 'dog'));
  pass(0.5);
  const { y } = bubbles()[0].worldPosition;
  pieceIn(level, 180);
  const own = pieceIn(level, 60);
  own.addChild(new Node('words')).add(Label, { text: '人' });
  const dog = own.addChild(level.child('dog'));
  // This makes up for the 60 by which the new parent is raised, so the head is where it was when y
  // was taken.
  dog.y = -60;
  void audio.play(say('肚子还是好饿！', 'dog'));
  pass(0.5);
  expect(bubbles()[0].worldPosition.y).toBeCloseTo(y);
});

test('who jumps does not get behind the own words, and they do not jump along', () => {
  const dog = open(['dog', 0, 0]).child('dog');
  void audio.play(say('太好啦，太好啦，太好啦！', 'dog'));
  pass(0.5);
  // The node stays, what is drawn of it jumps.
  dog.anchorY = -0.4;
  // The box has risen by 0.9 of its height, which is 90. A rising head is followed at once, so one
  // frame has to do.
  pass(1 / 60);
  const { y } = bubbles()[0].ownBox;
  expect(y).toBeGreaterThan(dog.ownBox.y + dog.ownBox.height);
  dog.anchorY = 0.5;
  // The remembered top of the head stays up for 0.7 seconds after a jump, and this is less.
  pass(0.3);
  expect(bubbles()[0].ownBox.y).toBeCloseTo(y);
});

test('a bubble does not jump about with somebody who comes and goes', () => {
  const pig = open(['dog', 0, 0], ['pig', 0, 130]).child('pig');
  void audio.play(say('你到底来不来呀？别跑来跑去的！', 'dog'));
  const places = Array.from({ length: 8 }, (_, i) => {
    pig.active = i % 2 === 1;
    pass(0.3);
    const { x, y } = bubbles()[0].worldPosition;
    // Steps of 20 hide the small rest of a slide, so that only a real change of place counts.
    return `${Math.round(x / 20)} ${Math.round(y / 20)}`;
  });
  // The first visit drives the bubble away. Going back would then need a gain of 1.7, which the
  // free place does not offer.
  const moves = places.filter((place, i) => i > 0 && place !== places[i - 1]);
  expect(moves).toHaveLength(1);
});

test.each([
  ['adore', true],
  ['stamp', false],
])('words give way to a heart beside the head, and to no other sign: %s', (clip, gives) => {
  const forget = pictures.add(draw);
  const clips = { idle: idle(), adore: adore(), stamp: stamp() };
  const dog = figure(actor('dog', clips), 'idle', 200);
  stage.run([node('Level', node('dog', at(0, 0), dog, speaks('dog')))]);
  const level = stage.world.child('Level');
  showCaptions(level);
  void audio.play(say('今天的骨头真香，明天还有吗？', 'dog'));
  pass(0.5);
  const { x, y } = bubbles()[0].worldPosition;
  level.child('dog').get(comSpSkeleton)?.playAnimation(clip).start();
  pass(1.2);
  const now = bubbles()[0].worldPosition;
  // The drawings are taken out before the check, so a failure does not leave them to later tests.
  forget();
  // Words follow a swaying head a little; only another spot takes them further than 30.
  expect(Math.hypot(now.x - x, now.y - y) > 30).toBe(gives);
});

test('bubbles stay on the screen and apart from each other', () => {
  open(['pig', 350, 640], ['dog', 330, 640]);
  void audio.play(say('我们明明是邻居，你为什么要吃我呢？', 'pig'));
  void audio.play(say('因为我饿了！', 'dog'));
  pass(0.5);
  const [first, second] = bubbles().map((bubble) => bubble.ownBox);
  for (const { x, y, width, height } of [first, second]) {
    expect(x).toBeGreaterThanOrEqual(0);
    expect(x + width).toBeLessThanOrEqual(stage.visible.width);
    expect(y + height).toBeLessThanOrEqual(stage.visible.height);
  }
  const apart = first.y >= second.y + second.height || second.y >= first.y + first.height;
  expect(apart).toBe(true);
});

test('a line of somebody who is not there stands at the lower edge', () => {
  open(['dog', 0, 0]);
  void audio.play(say('呜呜呜', 'ghost'));
  pass(0.5);
  // Without a speaker the head is an empty box at the lower edge, and the bar lifts the bubble to
  // 124 plus half its height.
  expect(bubbles()[0].worldPosition.y).toBeLessThan(200);
});

test('who turns into somebody else speaks on from there', () => {
  open(['dog', -200, 0], ['dog', 200, 0]);
  const [first, second] = stage.world.child('Level').children;
  void audio.play(say('我是谁？', 'dog'));
  pass(0.3);
  first.active = false;
  // The remembered head is dropped for the heir, so the bubble is there at once and does not
  // slide.
  pass(0.1);
  expect(bubbles()[0].worldPosition.x).toBeCloseTo(second.worldPosition.x);
});

test('what somebody said goes with them', () => {
  open(['dog', 0, 0]);
  const line = say('汪！', 'dog');
  void audio.play(line);
  pass(line.seconds + 0.1);
  expect(bubbles()).toHaveLength(1);
  stage.world.child('Level/dog').active = false;
  // Once the voice is over there is no parting time: the bubble fades as soon as its speaker is
  // gone.
  pass(0.3);
  expect(bubbles()).toEqual([]);
});

test('a line can still be read when a video has covered the game', () => {
  open(['dog', 0, 0]);
  void audio.play(say('汪！', 'dog'));
  pass(0.5);
  stage.pause();
  // Reading time adds up only from the frames that Captions gets, so these 15 seconds do not use
  // up its 2.6.
  pass(15);
  stage.resume();
  pass(0.5);
  expect(bubbles()).toHaveLength(1);
});

test.each([
  ['in sight', 200, 0, true],
  ['beside the screen', 600, 0, false],
  ['above the screen', 0, 900, false],
  ['below the screen', 0, -800, false],
])('a bubble points to a speaker %s: %#', (_, x, y, points) => {
  open(['dog', x, y]);
  void audio.play(say('汪！', 'dog'));
  // A speaker who has never been in sight does not take the bubble along, so there is one to look
  // at in all four cases.
  pass(0.5);
  expect(bubbles()[0].child('tail').active).toBe(points);
});

test('who leaves the screen takes the bubble along', () => {
  open(['dog', 0, 0]);
  const dog = stage.world.child('Level/dog');
  void audio.play(say('我走啦，我走啦，我走啦！', 'dog'));
  pass(0.5);
  // On a stage 750 wide the edge is at 375. The box now begins at 360 and is still partly seen; at
  // 440 it begins at 390 and is out.
  dog.x = 410;
  pass(0.3);
  expect(bubbles()[0].opacity).toBe(255);
  dog.x = 440;
  pass(0.3);
  // The bubble is only made invisible. It keeps its place in the list while the line lasts, so the
  // line does not open another.
  expect(bubbles().map(({ opacity }) => opacity)).toEqual([0]);
});

test('a finger that comes down on a bubble takes it away, one that rests there does not', () => {
  const level = open(['dog', 100, -100]);
  Object.assign(level, { width: 750, height: 1334 });
  level.on('touchstart', () => {});
  stage.touch.down(1, { x: 475, y: 680 });
  // Fingers are noted in every frame, even when nobody speaks, so this one is already known when
  // the bubble opens under it.
  pass(0.1);
  void audio.play(say('你找什么呀？', 'dog'));
  pass(0.5);
  const [bubble] = bubbles();
  const { x, y } = bubble.worldPosition;
  expect(Math.hypot(x - 475, y - 680)).toBeLessThan(40);
  expect(bubble.opacity).toBe(255);
  stage.touch.up(1, { x, y });
  // A frame without the finger makes Captions forget its id; otherwise the same id coming down
  // again would not count as new.
  pass(0.1);
  stage.touch.down(1, { x, y });
  pass(0.3);
  expect(bubble.opacity).toBe(0);
});
