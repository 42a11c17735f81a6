// A banner to write on.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { box, faint, line, times } from '../../../../art/pictures/things/shapes';

/**
 * The dashed cross meets at (262, 260), the middle of the cream sheet: 32 + 460 / 2 and 32 + 456 /
 * 2. The thin lines lie 72 to either side of it.
 */
const banner = (): Drawing =>
  drawing(
    528,
    528,
    box(12, 16, 508, 508, '#3a1c08', 12, 'opacity=".22"') +
      box(4, 4, 516, 514, '#d8452f #b32f22', 12) +
      box(22, 22, 480, 476, 'none', 8, 'stroke="#ffd36a" stroke-width="5"') +
      box(32, 32, 460, 456, '#fff8e2 #fbe7bd', 6) +
      faint(
        0.35,
        line('M262 44V476M44 260H480', '#b0642c', 4, 'stroke-dasharray="13 12"') +
          times(2, (i) => line(`M44 ${188 + i * 144}H480M${190 + i * 144} 44V476`, '#b0642c', 1.5)),
      ),
  );

/**
 * The pad in the scene asks for the picture by this key.
 */
export const drawings: Record<string, Drawing> = { 'battle-banner': banner() };
