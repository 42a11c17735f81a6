import { drag, goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';

const stab = (who: string) => [drag('Zhen', who), wait(3)];
const down = (who: string) => [swipe(who, 0, -260), wait(0.6)];

export const plays = [
  wins(
    'three strokes from one and two from the other',
    stab('Da'),
    stab('Da'),
    down('Da'),
    down('Fu'),
  ),
  wins(
    'who has stabbed the wrong one takes the strokes from there',
    stab('Fu'),
    stab('Da'),
    down('Fu'),
    down('Da'),
  ),
  wins(
    'a stroke too many is no dead end',
    stab('Fu'),
    stab('Da'),
    stab('Da'),
    drag('Zhen', 'flag'),
    wait(1),
    down('Fu'),
    down('Da'),
  ),
  loses(
    'the fourth stroke is one too many, as he says',
    stab('Da'),
    stab('Da'),
    stab('Da'),
    stab('Da'),
  ),
  goesOn(
    'not the patient, and not with too few strokes',
    drag('Zhen', 'Patient'),
    wait(1),
    drag('Zhen', 'flag'),
    wait(1),
    down('Da'),
    down('Fu'),
    tap('Da'),
    tap('Patient'),
    stab('Da'),
    swipe('Da', 0, 260),
  ),
];
