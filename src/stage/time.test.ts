/*
 * Steps a small scene by hand, mostly a tenth of a second at a time, and reads from a log what was
 * called back and in which order. Before each test the stage is reset and gets one node with an
 * empty component, and the log starts anew; some tests then put a scene of their own in its place.
 * Callbacks mostly just push a word, so a missing word tells as much as one that is there.
 * Expected values follow from the sum of the steps taken.
 */
import { beforeEach, expect, test } from 'vitest';
import { audio } from './audio';
import { Component } from './component';
import { errors } from './errors';
import { Node } from './node';
import { node, size } from './scene';
import { stage } from './stage';
import { after } from './time';
import { tween, tweens } from './tween';
import { box } from './words';

class Plain extends Component {}
let it: Node;
let part: Plain;
let log: string[];
/**
 * Looks up `log` when called, so a test may put a new array there in between. Two calls with the
 * same word give two different functions, which matters where one is to be unscheduled.
 */
const say = (word: string) => () => {
  log.push(word);
};
const steps = (count: number, dt = 0.1) => {
  for (let i = 0; i < count; i++) stage.step(dt);
};
beforeEach(() => {
  stage.reset();
  stage.run([node('it', Plain)]);
  it = stage.world.child('it');
  part = it.get(Plain) as Plain;
  log = [];
});

test('a frame has its order', () => {
  class Witness extends Component {
    override update = say('update');
    override animate = say('clip');
    override onCollisionStay = say('contact');
    override lateUpdate = say('late update');
  }
  stage.run([node('a', size(50, 50), box(0), Witness), node('b', size(9, 9), box(1))]);
  const a = stage.world.child('a');
  a.on('touchmove', say('finger'));
  stage.touch.down(1, a.worldPosition);
  steps(1);
  a.get(Witness)?.scheduleOnce(say('schedule'));
  tween(a).call(say('tween')).start();
  stage.touch.move(1, { x: 0, y: 0 });
  // The move above is only remembered until the next step, so this drops what the first frame
  // logged and loses nothing of the second.
  log = [];
  steps(1);
  expect(log.join()).toBe('finger,update,schedule,tween,clip,contact,late update');
});

test('a chain ends exactly on its targets and carries what is left of a frame into the next step', () => {
  tween(it).to(0.25, { x: 10 }).by(0.25, { x: 10, angle: 90 }).call(say('end')).start();
  steps(3);
  // After 0.3 seconds the first step has used 0.25, and the 0.05 left over is a fifth of the
  // second: 10 + 10 / 5 = 12.
  expect(it.x).toBeCloseTo(12);
  steps(2);
  expect([it.x, it.angle, log]).toEqual([20, 90, ['end']]);
  // Eight tenths add up to a hair less than 0.8.
  tween(it).wait(0.8).call(say('on time')).start();
  steps(8);
  expect(log.at(-1)).toBe('on time');
});

test('steps begin from the values they find; the later of two tweens wins', () => {
  tween(it).wait(0.1).to(0.2, { x: 100 }).start();
  // Set after the start but before the wait is over. Halfway through its 0.2 seconds the tween is
  // at 60 + 40 / 2 = 80; had it noted its beginning at the start, this line would have no effect.
  it.x = 60;
  steps(2);
  expect(it.x).toBeCloseTo(80);
  tween(it).to(0.1, { x: -5 }).start();
  steps(1);
  // The older tween reaches its 100 in this same frame, but the later one has the last word.
  expect(it.x).toBe(-5);
  tween(it).to(0.2, { x: 95 }, 'quadIn').start();
  steps(1);
  // Half the time is a quarter of the way with "quadIn": -5 + 100 * 0.25 = 20.
  expect(it.x).toBeCloseTo(20);
});

test('parallel chains go on with the longest; repeats count; colours change', () => {
  const both = tween(it).parallel(tween(it).to(0.1, { x: 1 }), tween(it).to(0.3, { y: 3 }));
  both.call(say('both')).start();
  steps(2);
  // The shorter chain is done after 0.1 seconds, but the step behind both has to wait for the
  // longer one.
  expect(log).toEqual([]);
  steps(1);
  expect([it.x, it.y, log]).toEqual([1, 3, ['both']]);
  tween(it).by(0.1, { angle: 10 }).repeat(3).start();
  tween(it).to(0.2, { colour: '#000000' }).start();
  steps(1);
  expect(it.colour).toBe('#808080');
  steps(5);
  // Three rounds of 10 take 0.3 seconds; the other three of these six frames add nothing.
  expect(it.angle).toBeCloseTo(30);
});

test('an endless chain of steps without time does not hold the frame', () => {
  tween(it).call(say('x')).repeat().start();
  steps(3);
  // A round that takes no time could go on forever within one frame, so there is one round for
  // each frame.
  expect(log).toHaveLength(3);
});

test('stopped tweens never call back; hidden nodes wait; plain objects go on', () => {
  tween(it).to(0.1, { x: 1 }).call(say('never')).start();
  tweens.stop(it);
  tween(it).wait(0.1).call(say('late')).start();
  const volume = { loud: 1 };
  tween(volume).to(0.2, { loud: 0 }).start();
  it.active = false;
  steps(3);
  // The plain object has no node that could be hidden, so its tween ran out in these 0.3 seconds
  // while the node's wait of 0.1 did not pass at all.
  expect([log, volume.loud]).toEqual([[], 0]);
  it.active = true;
  steps(1);
  expect(log).toEqual(['late']);
});

test('music fades on while the scene goes, and the scene takes its own tweens with it', () => {
  const volume = { loud: 1 };
  tween(volume).to(0.2, { loud: 0 }).start();
  tween(it).wait(0.1).call(say('gone')).start();
  stage.run([]);
  steps(1);
  // The one left is that of the plain object; the tween of the node went with the old scene,
  // before its call was due.
  expect(tweens.running).toHaveLength(1);
  steps(1);
  expect([volume.loud, log]).toEqual([0, []]);
});

test('the tweens of a node can stand still for a while; its schedules go on', () => {
  tween(it).wait(0.2).call(say('tween')).start();
  steps(1);
  // Half of the wait of 0.2 is over by now. That half is kept: after resuming, a single step of
  // 0.1 brings the call.
  tweens.pause(it);
  part.scheduleOnce(say('schedule'), 0.2);
  steps(3);
  expect(log).toEqual(['schedule']);
  tweens.resume(it);
  steps(1);
  expect(log).toEqual(['schedule', 'tween']);
});

test('a tween gives way to a finger, and whoever waits for its end goes on', async () => {
  void tween(it).to(1, { x: 100 }).play().then(say('on'));
  void tween(it).to(1, { y: 100 }).play().then(say('never'));
  steps(5);
  // Stopped from outside, the second tween leaves its promise open, so "never" stays out of the
  // log. Giving way, in the next line, ends the first one where it stands, at 50, and does settle
  // its promise.
  tweens.of(it)[1].stop();
  tweens.giveWay(it);
  steps(9);
  // Callbacks of a promise run only once the current code lets go, so the log can be read no
  // earlier than after this.
  await Promise.resolve();
  expect([log, Math.round(it.x)]).toEqual([['on'], 50]);
});

test('what grows or fades under a finger does so to the end; only its place is left to the finger', async () => {
  void tween(it).to(0.4, { opacity: 100 }).play().then(say('faded'));
  void tween(it).to(0.4, { x: 100, scale: 2 }).play().then(say('there'));
  steps(2);
  tweens.giveWay(it);
  await Promise.resolve();
  expect(log).toEqual(['there']);
  // Were the second tween still in charge of the place, the next step would overwrite this; its
  // scale does go on to 2.
  it.x = -70;
  steps(3);
  await Promise.resolve();
  expect([it.opacity, it.scaleX, it.x, log]).toEqual([100, 2, -70, ['there', 'faded']]);
});

test('chance repeats itself with the same seed only', () => {
  const [first, again, other] = [5, 5, 6].map((seed) => {
    stage.reset(seed);
    return [stage.random(), stage.random()];
  });
  expect(again).toEqual(first);
  expect(other).not.toEqual(first);
});

test('a chain that stops itself goes no further, and one that starts itself goes on', () => {
  // Here the chain is stopped by its own first call; in the next one a branch destroys the node on
  // which the outer chain runs. Neither may reach its second call.
  tween(it)
    .call(() => tweens.stop(it))
    .call(say('never'))
    .start();
  tween(it)
    .parallel(tween(it).call(() => it.destroy()))
    .call(say('gone'))
    .start();
  const again = tween({}).wait(0.1).call(say('round'));
  // Runs after "round" has been logged, so it sees 1, 2 and then 3, and does not start again the
  // third time. The last two of the five steps add nothing.
  again.call(() => void (log.length < 3 && again.start())).start();
  steps(5);
  expect(log).toEqual(['round', 'round', 'round']);
});

test('schedules: order, first delay, count, catching up, waiting and cancelling', () => {
  part.scheduleOnce(say('b'), 0.2);
  part.scheduleOnce(say('a'), 0.1);
  part.scheduleOnce(say('c'), 0.2);
  // One long frame makes all three due at once. "a" is overdue by 0.2 and goes first; "b" and "c"
  // are both overdue by 0.1 and keep the order in which they were made.
  steps(1, 0.3);
  expect(log).toEqual(['a', 'b', 'c']);
  log = [];
  const tick = say('tick');
  // First due after 0.05 and then every 0.1, three times in all. The frame of 0.2 catches up on
  // the calls at 0.05 and 0.15 and leaves the third due in 0.05.
  part.schedule(tick, 0.1, 3, 0.05);
  steps(1, 0.2);
  expect(log).toHaveLength(2);
  part.enabled = false;
  steps(5);
  part.enabled = true;
  expect(log).toHaveLength(2);
  steps(5);
  expect(log).toHaveLength(3);
  part.schedule(tick, 0.1);
  // Has to be given the very function that was scheduled, hence the constant.
  part.unschedule(tick);
  steps(5);
  expect(log).toHaveLength(3);
});

test('while the scene is paused fingers are felt and sounds end', () => {
  it.on('touchmove', say('finger'));
  it.width = it.height = 99;
  stage.pause();
  stage.touch.down(1, it.worldPosition);
  stage.touch.move(1, { x: 0, y: 0 });
  void audio.play({ file: '', seconds: 0 }, 0, say('sound'));
  steps(2);
  expect(log).toEqual(['finger', 'sound']);
});

test('for whoever lies below a sleeping node no time passes, for all others it does', () => {
  const bed = stage.world.addChild(new Node('bed'));
  it.moveInto(bed);
  part.scheduleOnce(say('schedule'), 0.1);
  tween(it).wait(0.1).call(say('tween')).start();
  tween(bed.addChild(new Node())).wait(0.1).call(say('neighbour')).start();
  tween(stage.world.addChild(new Node('guard')))
    .wait(0.1)
    .call(say('guard'))
    .start();
  bed.isAsleep = true;
  steps(5);
  expect(log).toEqual(['guard']);
  bed.isAsleep = false;
  steps(1);
  // The half second asleep is not caught up: each of the three still had its whole 0.1 to go, and
  // got it in this step.
  expect(log).toEqual(['guard', 'schedule', 'tween', 'neighbour']);
});

test('pausing stops the scene but not plain timers; freezing stops all but those', () => {
  part.scheduleOnce(say('schedule'), 0.1);
  tween(it).wait(0.1).call(say('tween')).start();
  stage.pause();
  after(0.1, say('timer'));
  steps(3);
  expect(log).toEqual(['timer']);
  stage.freeze();
  // The pause ends here, but the freeze still holds the scene, so the schedule and the tween wait
  // until the thaw with their full 0.1 ahead.
  stage.resume();
  const timer = after(0.2, say('cancelled'));
  after(0.1, say('host'));
  steps(1);
  timer.cancel();
  steps(3);
  expect(log).toEqual(['timer', 'host']);
  stage.thaw();
  steps(1);
  expect(log).toEqual(['timer', 'host', 'schedule', 'tween']);
});

test('a faulty handler is reported and stops nothing else', () => {
  const quiet = console.error;
  console.error = () => {};
  part.scheduleOnce(() => {
    throw new Error('oops');
  });
  // Due in the same frame as the faulty one and made after it, so its word shows that the frame
  // went on past the error.
  part.scheduleOnce(say('next'));
  steps(1);
  console.error = quiet;
  expect([log, errors.list.length]).toEqual([['next'], 1]);
});
