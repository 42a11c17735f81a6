/*
 * Draws one picture, a lit disc crossed by three curved bands, under the name by which the table
 * of facts asks for it.
 */
import type { Drawing } from '../../../../art/pictures/svg';
import { disc, line, lit, thing } from '../../../../art/pictures/things/shapes';

export const drawings: Record<string, Drawing> = {
  /** No ring: that is another one. */
  'venus-in-clouds': thing(
    120,
    120,
    disc(0, -60, 52, lit('#f0b64a')) +
      line('M-44-80Q-10-66 26-88', '#ffe6ae', 10) +
      line('M-38-48Q4-34 46-56', '#ffe6ae', 12) +
      line('M-26-28Q2-18 30-30', '#d98f35', 8),
  ),
};
