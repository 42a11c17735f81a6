/*
 * Holds the scripted plays of the level: one full win and three shorter runs. hides() turns the
 * answers in waves.ts into steps, so it follows when a shadow is moved there, and skip presses the
 * button and waits until the next wave can be played.
 */
import { drag, goesOn, type Step, sees, seesNo, tap, wait, wins } from '../../../play/script';
import { waves } from './waves';

/** The middle of a hero above the feet, where a finger takes him. */
const grip = 134;

/** Turns everybody into the right pose and drags them into their shadows. */
function hides(name: string): Step[] {
  const { forms, spots, answer } = waves[name];
  return answer.flatMap(([place, pose], i) => {
    const { x, y } = spots.find((one) => one.name === place) ?? { x: 0, y: 0 };
    const form = forms[i].indexOf(pose);
    // A pose that is second in its list takes one tap in wave3: person0_1/click is tapped, then
    // person0_2 is dragged. In wave2 the press does the turning, so no taps are made.
    const turns = name === 'wave3' ? form : 0;
    const changes = Array.from({ length: turns }, (_, k) =>
      tap(`person${i}_${k + 1}/click`, 1, 0.5),
    );
    // Lets go 8 to the right of the exact place and 10 below it: a spot at (100, -200) gives (108,
    // -76).
    return [...changes, drag(`person${i}_${form + 1}`, { x: x + 8, y: y + grip - 10 }), wait(0.3)];
  });
}
const skip = [tap('btn_kuaijin'), wait(8.8)];

/**
 * In wave2 the 2.6 s after the drag onto person2_1 outlast the cloud of 2 s; before that both
 * heroes are inactive and cannot be dragged.
 */
export const plays = [
  wins(
    'everybody hides in all four waves',
    wait(1),
    ...hides('wave1'),
    ...skip,
    drag('person0_1', 'person2_1'),
    wait(2.6),
    ...hides('wave2'),
    ...skip,
    ...hides('wave3'),
    ...skip,
    ...hides('wave4'),
    tap('btn_kuaijin'),
  ),
  goesOn(
    'in the wrong shadow he is found, and the wave begins again',
    ...hides('wave1').slice(0, 2),
    drag('person1_1', { x: 0, y: 60 }),
    tap('btn_kuaijin'),
    wait(9),
    seesNo('caught0', 0.2),
    sees('caught1', 0.2),
    wait(1),
    sees('person1_1'),
  ),
  goesOn(
    'a tap moves nobody, nobody stands in another, and the clock does not hurry',
    tap('person0_1'),
    drag('person1_1', 'person2_1'),
    wait(0.5),
    tap('person1_1'),
    tap('cat'),
    ...hides('wave1'),
    wait(8),
    sees('countdown'),
  ),
  goesOn(
    'only the sign beside his foot turns him',
    ...hides('wave1'),
    ...skip,
    drag('person0_1', 'person2_1'),
    wait(2.6),
    ...hides('wave2'),
    ...skip,
    tap('person0_1'),
    sees('person0_1'),
    tap('person0_1/click'),
    sees('person0_2'),
  ),
];
