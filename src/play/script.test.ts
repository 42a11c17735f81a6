/*
 * Runs small plays against a made-up stage and checks how each one ends. Every test starts from
 * the same five nodes, whose clicks stand in for a level's rules. One play has to pass; the others
 * have to fail for the reason given beside them.
 */
import { beforeEach, expect, test } from 'vitest';
import { Button, button } from '../stage/button';
import { Node } from '../stage/node';
import { at, node, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { after } from '../stage/time';
import { drag, goesOn, loses, type Play, run, sees, seesNo, tap, wait, wins } from './script';

/** A level that is won by a press on "win", and by one on "high" much later. */
beforeEach(() => {
  stage.reset();
  // Without a place of their own, `low` and `high` share the middle, and the later one lies in
  // front, so a finger on `low` is felt by `high`. `dull` has no button to feel anything.
  stage.run([
    node('low', size(90, 90), button()),
    node('high', size(90, 90), button()),
    node('dull', at(200, 0), size(90, 90)),
    node('far', at(0, 900), size(90, 90), button()),
    node('win', at(-200, 0), size(90, 90), button()),
  ]);
  const end = () => void stage.world.addChild(new Node('WinPage'));
  const press = (name: string, run: () => void) =>
    stage.world.child(name).get(Button)?.clicks.push({ run });
  press('win', end);
  // The win comes 7 seconds after the press, so a play that should go on must be watched beyond
  // its last step.
  press('high', () => after(7, end));
});

test('a play that goes as told passes', async () => {
  await run(wins('x', sees('high'), seesNo('ghost'), tap('win')));
});

test.each<[string, Play, string]>([
  ['does not end', wins('x', wait(0.1)), 'after step 1: after 30 s the level is still open'],
  ['ends in another way', loses('x', tap('win')), 'the level is won, not lost'],
  ['should go on', goesOn('x', tap('win')), 'the level is won, not open'],
  ['ends late', goesOn('x', tap('high')), 'the level is won, not open'],
  ['lacks what should stay', goesOn('x', sees('ghost')), '"ghost" is not to be seen'],
  ['shows what should not come', goesOn('x', seesNo('high')), '"high" is to be seen'],
  ['hides a thing', wins('x', tap('low')), '"x", step 1, tap low: high lies over low'],
  ['has a thing off the screen', wins('x', tap('far')), 'far is off the screen'],
  ['has a thing without feeling', wins('x', tap('dull')), 'nothing feels a finger on dull'],
  ['lacks a thing', wins('x', drag('high', 'ghost')), 'after 10 s there is no "ghost"'],
])('a play fails when the level %s', async (_, play, reason) => {
  // A string given to `toThrow` need only be part of the message, so most rows leave out the play
  // and step before it.
  await expect(run(play)).rejects.toThrow(reason);
});
