/*
 * Drives the skeleton component with a made-up figure that draws nothing and writes down what it
 * is told: poses as shares of a clip from 0 to 1, skins and callbacks. Time moves only through
 * steps, so each expectation can be counted out in tenths of a second.
 */
import { beforeEach, expect, test } from 'vitest';
import { errors } from '../../stage/errors';
import { Node } from '../../stage/node';
import { node, use } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { comSpSkeleton } from './comSpSkeleton';

let dog: comSpSkeleton;
/** The moments of clips that the figure was put into. */
let poses: number[];
let skins: string[];
let log: string[];
const say = (word: string) => () => {
  log.push(word);
};
const steps = (count: number) => {
  for (let i = 0; i < count; i++) stage.step(0.1);
};

beforeEach(() => {
  stage.reset();
  [poses, skins, log] = [[], [], []];
  const figure = {
    clips: {
      eat: { seconds: 0.3, parts: {} },
      bark: { seconds: 0.3, parts: {}, events: { begin: 0, end: 1 } },
    },
    // Adds a real child, so that the test of the copy can tell whether parts are doubled.
    make(node: Node) {
      node.addChild(new Node('head'));
      return {
        pose: (_: unknown, time: number) => void poses.push(time),
        wear: (skin: string) => void skins.push(skin),
      };
    },
  };
  stage.run([node('dog', use(comSpSkeleton, { figure }))]);
  dog = stage.world.child('dog').get(comSpSkeleton) as comSpSkeleton;
});

// After two steps "eat" stands at 0.2 of 0.3 seconds, and five steps at timeScale 0 leave it
// there. The next step ends it, with 1 as the last pose. The loop then runs three rounds in nine
// steps but tells its end once.
test('the end is told once, not of a replaced clip; the last pose stays; time can stand still', () => {
  dog.playAnimation('eat').start(false).onComplete(1, say('replaced'));
  dog.playAnimation('eat').onComplete(1, say('eaten')).start();
  expect(dog.getCurrAnimationEndTime()).toBe(0.3);
  steps(2);
  dog.timeScale = 0;
  steps(5);
  expect(log).toEqual([]);
  dog.timeScale = 1;
  steps(5);
  expect([log, poses.at(-1)]).toEqual([['eaten'], 1]);
  dog.playAnimation('eat').start(true).onComplete(1, say('round'));
  steps(9);
  expect(log).toEqual(['eaten', 'round']);
  dog.playAnimation('eat').onComplete(1, say('stopped'));
  dog.clearTracks();
  steps(5);
  expect(log).toEqual(['eaten', 'round']);
});

test('the moments of a clip are told in every round', () => {
  const tell = (_: number, { data }: { data: { name: string } }) => void log.push(data.name);
  dog.playAnimation('bark').start(true).onEvent(1, tell);
  steps(7);
  expect(log).toEqual(['begin', 'end', 'begin', 'end', 'begin']);
  log = [];
  dog.playAnimation('bark').start().onEvent(1, tell);
  steps(9);
  expect(log).toEqual(['begin', 'end']);
});

test('a clip that the figure lacks is an error, and what waits for it goes on', () => {
  dog.playAnimation('dance').onComplete(1, say('danced'));
  steps(1);
  expect([log, errors.list.length]).toEqual([['danced'], 1]);
});

test('a copy of a figure in motion goes on by itself and tells nobody of the model', () => {
  dog.skin = 'wet';
  dog.playAnimation('eat').onComplete(1, say('eaten'));
  steps(1);
  const copy = dog.node.clone();
  dog.node.destroy();
  poses = [];
  stage.world.addChild(copy);
  steps(5);
  // The first pose of the copy lies above 0 because it takes over the time already played. "wet"
  // is put on twice, once by each puppet, and one head shows that the copy made its own.
  expect([log, poses[0] > 0, poses.at(-1)]).toEqual([[], true, 1]);
  expect([copy.get(comSpSkeleton)?.animation, skins]).toEqual(['eat', ['wet', 'wet']]);
  expect(copy.children).toHaveLength(1);
});
