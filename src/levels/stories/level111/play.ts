/*
 * Plays the level through from the outside with scripted fingers, as lists of steps with the
 * ending each should have. The winning plays reach the fish by lifting the lid, or do without it
 * by sheer knocking; the others end with the level still open. Names such as 'muyu' and 'river'
 * are the node names of scene.ts, so renaming a node there breaks the steps here.
 */
import {
  drag,
  goesOn,
  type Step,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

/**
 * The grip is 60 above the middle of muyu, on the lid, and goes 120 straight up. A grip 50 below
 * the middle, as in 'only the lid comes off', must bring out no fish.
 */
const open = [swipe(['muyu', 0, 60], 0, 120), waitFor('yu'), wait(1)];

/** Two thumbs in turn: the next one is down before the last one is lifted. */
const drum = (times: number): Step => ({
  words: `drum ${times} times`,
  async run(player) {
    const place = await player.place('muyu');
    // One turn more than there are knocks, because each lift comes a turn late. For 2 knocks:
    // finger 0 down; finger 1 down, 0 up; finger 1 up.
    for (let i = 0; i <= times; i++) {
      if (i < times) await player.press(place, i % 2);
      // This is the finger of the turn before: (i + 1) % 2 equals (i - 1) % 2.
      if (i > 0) await player.up(place, (i + 1) % 2);
    }
  },
});

/**
 * The knocking play adds 499 taps and 500 drummed knocks, which makes 999.
 */
export const plays = [
  wins('who lets the fish go needs no knocking', tap('muyu', 3), open, drag('yu', 'river')),
  wins(
    'a lid may be pushed aside',
    swipe(['muyu', 0, 60], 120, -20),
    waitFor('yu'),
    wait(1),
    drag('yu', 'river'),
  ),
  wins('nine hundred and ninety-nine knocks', tap('muyu', 499, 0.02), drum(500)),
  goesOn(
    'only the lid comes off',
    swipe(['muyu', 0, -50], 0, 200),
    drag(['muyu', 0, -50], 'river'),
    seesNo('yu'),
  ),
  goesOn(
    'neither the cat nor the monk gets the fish',
    tap('cat'),
    tap('muyu'),
    open,
    tap('muyu'),
    tap('yu'),
    drag('yu', 'cat'),
    wait(0.5),
    drag('yu', 'monk'),
    sees('yu'),
  ),
];
