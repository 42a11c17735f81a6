// The paper of the old school.
import type { Drawing } from '../../../../art/pictures/draw';
import { drawing } from '../../../../art/pictures/svg';
import { box, faint, line } from '../../../../art/pictures/things/shapes';

const red = '#d9694a';
const dashes = 'stroke-dasharray="13 12"';

/**
 * Later shapes cover earlier ones, so the shadow comes first: it reaches down to 564 and the paper
 * to 558, which leaves six units in sight. The dashed lines cross at 282, 281, the middle of the
 * red frame.
 */
const sheet = (): Drawing =>
  drawing(
    568,
    568,
    box(12, 16, 548, 548, '#3a1c08', 10, 'opacity=".2"') +
      box(4, 4, 556, 554, '#fffdf3 #f8ecd6', 8) +
      faint(
        0.4,
        line('M282 34V528M34 281H530', red, 4, dashes) +
          line('M36 36L528 526M528 36L36 526', red, 2.5, dashes),
      ) +
      box(24, 24, 516, 514, 'none', 4, `stroke="${red}" stroke-width="5" opacity=".75"`),
  );

export const drawings: Record<string, Drawing> = { 'exam-sheet': sheet() };
