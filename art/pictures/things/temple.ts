// What stands in a temple.
import { gold, plank, shadow } from './parts';
import { at, box, disc, glow, line, lit, oval, shape, standing, type Table, thing } from './shapes';

/**
 * Draws temple furnishings, with light laid down before the solid parts so that it shines from
 * behind them. Colours and the flame are fixed when the module loads; the drawings are made when a
 * table entry is called.
 */
const bronze = '#a9803f';

/**
 * Placed already at its height above the candle: it spans about -196 to -142, around the centre of
 * the glow at -150.
 */
const flame = at(
  0,
  -150,
  shape('M0-46Q24-14 15 2 0 14-15 2-24-14 0-46z', '#ffb13c #f2683c') +
    shape('M0-24Q12-6 7 2 0 7-7 2-12-6 0-24z', '#fff3c4'),
);

/**
 * The wick comes last and ends at -146, a little inside the flame; a change in the candle's height
 * must move wick, flame and glow together.
 */
const candle = () =>
  thing(
    170,
    220,
    glow(0, -150, 70, '#ffd977', 0.85) + flame,
    shadow(90),
    oval(0, -14, 44, 9, lit(bronze)) +
      box(-8, -44, 16, 30, lit(bronze)) +
      oval(0, -46, 32, 8, lit(gold)),
    box(-19, -132, 38, 88, lit('#e4574c'), 7),
    shape('M-19-128Q-10-142 0-138T19-128V-112Q14-102 10-114T0-106-8-116-19-108z', '#f58a7c'),
    line('M0-134V-146', '#4a3026', 4),
  );

/**
 * The lamp's window bars follow the bright pane, or it would cover them.
 */
export const temple: Table = {
  // The gold line repeats the cloth's lower points, so both paths must match. Neighbouring fruits
  // overlap by 12, the later one in front.
  altar: () =>
    thing(
      352,
      190,
      shadow(320),
      plank(-150, -118, 300, 106, '#8f3a2c', 6),
      shape('M-128-116H128V-40L96-24 64-40 32-24 0-40-32-24-64-40-96-24-128-40z', lit('#d9473f')),
      line('M-128-40L-96-24-64-40-32-24 0-40 32-24 64-40 96-24 128-40', '#ffcf5c', 6) +
        disc(0, -78, 20, '#ffcf5c') +
        disc(0, -78, 13, '#d9473f'),
      plank(-164, -134, 328, 22, '#a94a35', 8) +
        shape('M-164-130q-10-16-4-24l16 22zM164-130q10-16 4-24l-16 22z', '#a94a35'),
      standing('peach', -106, -130, 46) +
        standing('tangerine', 104, -130, 42) +
        standing('tangerine', 74, -130, 42) +
        standing('peach', -72, -130, 46),
    ),
  'candle-lit': candle,
  'stone-lamp': () =>
    thing(
      180,
      250,
      glow(0, -140, 88, '#ffd977', 0.7),
      shadow(120),
      box(-46, -26, 92, 18, lit('#9aa3a8'), 5) +
        box(-16, -96, 32, 72, lit('#8a949a')) +
        box(-40, -110, 80, 16, lit('#a9b3b8'), 5),
      box(-32, -164, 64, 56, lit('#8a949a'), 4) +
        box(-21, -156, 42, 42, '#fff1c0 #ffc05c', 4) +
        line('M0-156v42M-21-135h42', '#8a949a', 5),
      shape('M-64-160Q-40-176-22-196H22Q40-176 64-160z', lit('#7d888f')) +
        disc(0, -204, 11, lit('#a9b3b8')),
    ),
};
