/*
 * Plays the level up to two moments at which somebody has just spoken, and checks that no caption
 * covers the character the player must push next.
 */
import { expect, test } from 'vitest';
import { overlap } from '../../../kit/captions';
import { drag, swipe, wait } from '../../../play/script';
import { after } from '../after';

test('whoever speaks leaves the character in sight that is pushed on next', async () => {
  const untilBirds = [
    drag('shan', 'painterMountain'),
    wait(1),
    swipe('shan', 300, 0, 0.6),
    drag('jue', 'painterBriedTrigger'),
    wait(1),
  ];
  const untilPeople = [
    swipe('jue', -260, 0),
    drag('jing', 'jingTrigger'),
    wait(1),
    swipe('jing', 0, -10),
    drag('mie', 'peopleTrigger'),
    wait(1),
  ];
  // The second case repeats the first one's steps, because the path can only be laid once the
  // birds are gone.
  for (const [next, steps] of [
    ['jue', untilBirds],
    ['mie', [...untilBirds, ...untilPeople]],
  ] as const) {
    const { level } = await after('level66', ...steps);
    const bubbles = level.child('Captions').children;
    // Without a bubble the loop below would check nothing and still pass.
    expect(bubbles.length, next).toBeGreaterThan(0);
    for (const { ownBox } of bubbles)
      expect(overlap(ownBox, level.child(next).ownBox), next).toBe(false);
  }
});
