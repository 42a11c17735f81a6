// Suns to shoot, and what shoots them.
import type { Drawing } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  shape,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Every picture stands on y = 0 and rises into negative values. The sun is drawn round its own
 * middle, so at(0, -75) lifts it by half its height of 150. Its 12 rays at 30 degrees each close
 * the full circle.
 */
export const drawings: Record<string, Drawing> = {
  'sun-disc': thing(
    150,
    150,
    at(
      0,
      -75,
      glow(0, 0, 75, '#ffe27a', 0.7) +
        times(12, (i) => at(0, 0, shape('M-9-50L0-72 9-50z', '#ff9a2e'), 1, i * 30)) +
        disc(0, 0, 52, '#ffb02e') +
        disc(0, 0, 45, '#ffe25a #ffc233'),
    ),
  ),
  'bow-string': thing(210, 90, line('M-98-84L0-6 98-84', '#fff6dc', 5)),
  'arrow-head': thing(46, 50, shape('M0-48L20-6 0-16-20-6z', lit('#dfe8f0'))),
  'flying-arrow': thing(
    50,
    190,
    box(-5, -160, 10, 150, lit('#c9473a'), 4),
    shape('M0-188L20-146 0-156-20-146z', lit('#dfe8f0')),
    shape('M0-44L18-24V-2L0-18-18-2V-24z', '#fff0c4'),
  ),
};
