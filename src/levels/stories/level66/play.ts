/*
 * Scripts the finger work that plays level 66 through. A beat of the poem is a small array: a
 * character is dragged to a goal by node name, a wait lets the level react, and in most beats a
 * swipe follows. The beats are then strung into whole plays, three that must win and one that only
 * has to go on. The quoted names have to match the nodes in scene.ts.
 */
import {
  drag,
  goesOn,
  hold,
  type Step,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  wins,
} from '../../../play/script';

const mountains = [drag('shan', 'painterMountain'), wait(1), swipe('shan', 300, 0, 0.6)];
const birds = [drag('jue', 'painterBriedTrigger'), wait(1), swipe('jue', -260, 0)];
const path = [drag('jing', 'jingTrigger'), wait(1), swipe('jing', 0, -10)];
const people = [drag('mie', 'peopleTrigger'), wait(1), swipe('mie', 0, 200)];
const boat = [drag('zhou', 'sinkTrigger'), wait(2)];
const fisher = [drag('weng', 'sinkShipTrigger'), wait(1), swipe('weng', -80, 0)];
const cold = [drag('han', 'skyTrigger'), wait(1)];
/**
 * yu is dropped on han itself and not on a goal, so this beat belongs after cold, which has
 * brought han to the sky.
 */
const snow = [drag('yu', 'han'), wait(3), wait(4)];

/** A second finger waits there with the rain. */
const rainWaits: Step = {
  words: 'hold yu where the cold will be',
  async run(player) {
    // Looked up when the step runs, so the start is where yu lies at that moment. The other point
    // shares its height, 366, with skyTrigger.
    const [from, to] = [await player.place('yu'), await player.place({ x: 30, y: 366 })];
    await player.press(from, 2);
    // The first entry stays at the start while the second glides to the sky. No lift follows, so
    // yu is still held there when cold begins.
    await player.move(0.4, [from, from], [from, to]);
  },
};

export const plays = [
  wins('the poem in its order', mountains, birds, path, people, boat, fisher, cold, snow),
  wins(
    'all find their places from the other side',
    drag('shan', { x: 250, y: 200 }),
    wait(2),
    swipe('shan', 300, 0, 0.6),
    birds,
    drag('jing', { x: -250, y: -60 }),
    wait(2),
    swipe('jing', 0, -60),
    drag('mie', { x: 10, y: -60 }),
    wait(1.5),
    swipe('mie', 0, 200),
    drag('zhou', { x: 250, y: -180 }),
    wait(3),
    fisher,
    cold,
    snow,
  ),
  wins(
    'rain that waits in the sky joins the cold as it comes',
    mountains,
    birds,
    path,
    people,
    boat,
    fisher,
    rainWaits,
    cold,
  ),
  goesOn(
    'nothing comes before its time',
    drag('yu', 'skyTrigger'),
    drag('zhou', 'sinkTrigger'),
    wait(1),
    seesNo('boat'),
    drag('shan', 'painterMountain'),
    wait(1),
    // Pushed the wrong way, and not far enough.
    swipe('shan', -100, 60),
    swipe('shan', 60, 0),
    tap('shan', 2),
    hold('shan', 1),
    wait(0.5),
    swipe('shan', 300, 80, 0.6),
    sees('briedMask'),
    drag('jue', 'sinkTrigger'),
    birds,
    path,
    people,
    boat,
    fisher,
    drag('yu', 'skyTrigger'),
    wait(1),
    cold,
    drag('yu', 'sinkTrigger'),
  ),
];
