// Boxes of all kinds, and what they hide.
import { shade } from '../svg';
import { gold, plank, shadow, written } from './parts';
import {
  at,
  box,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

const mysteryBox = (lid: string, inside = '') =>
  thing(
    240,
    210,
    shadow(150),
    inside,
    box(-66, -110, 132, 100, lit('#8e6bbf'), 8) + box(-14, -110, 28, 100, '#ffcf5c'),
    lid,
    disc(0, -54, 27, '#fffaf0') +
      line('M-10-64Q-8-76 2-76T12-64Q12-56 2-50V-44M2-34v1', '#8e6bbf', 7),
  );

const safe = (open: boolean) =>
  thing(
    open ? 330 : 220,
    220,
    shadow(200),
    box(-84, -20, 26, 14, '#3b4048', 4) + box(58, -20, 26, 14, '#3b4048', 4),
    plank(-100, -212, 200, 194, '#5f7284', 14),
    open
      ? box(-80, -194, 160, 156, '#2b3440 #3f4c5a', 8) +
          times(2, (i) => standing('money-bag', -34 + i * 66, -42, 76)) +
          box(-80, -122, 160, 7, '#8fa0ae') +
          standing('coin', -30, -122, 48) +
          standing('gem-stone', 30, -122, 52) +
          shape('M-100-206L-154-186V-22L-100-30z', lit('#6f8496')) +
          disc(-128, -110, 12, '#c3ccd3')
      : box(-80, -194, 160, 156, shade('#5f7284', -0.2), 8) +
          box(-76, -190, 150, 146, lit('#74899b'), 7) +
          disc(-10, -118, 40, lit('#c3ccd3')) +
          disc(-10, -118, 26, '#5f7284') +
          times(8, (i) => at(-10, -118, box(-2, -38, 4, 8, '#3b4048', 1), 1, i * 45)) +
          line('M-10-118V-138', '#fff', 5) +
          box(50, -146, 12, 56, lit(gold), 5),
  );

export const boxes: Table = {
  'mystery-box': () =>
    mysteryBox(
      plank(-76, -134, 152, 34, '#a384d4', 8) +
        box(-14, -134, 28, 28, '#ffdf7a') +
        shape('M0-136Q-52-186-58-152T0-136Q52-186 58-152T0-136z', lit('#ffcf5c')) +
        disc(0, -140, 11, '#ffdf7a'),
    ),
  'mystery-box-open': () =>
    mysteryBox(
      at(
        0,
        -166,
        plank(-76, -22, 152, 30, '#a384d4', 8) + box(-14, -22, 28, 24, '#ffdf7a'),
        1,
        -12,
      ),
      shape('M-56-108L-78-172H78L56-108z', '#fff0a8', 'opacity=".9"') +
        glow(0, -116, 70, '#ffe27a', 0.95),
    ),
  safe: () => safe(false),
  'safe-open': () => safe(true),
  'wire-box': () =>
    thing(
      260,
      170,
      shadow(240),
      plank(-116, -126, 232, 114, '#59616d', 12) +
        box(-50, -112, 100, 42, '#1f2a22', 6) +
        times(4, (i) => (i === 2 ? disc(2, -96, 3, '#ff6b5c') + disc(2, -84, 3, '#ff6b5c') : '')) +
        line(
          'M-38-102v22M-24-102h12v10h-12v12h12M16-102h12v22h-12M28-91H16M38-102v22',
          '#ff6b5c',
          5,
        ),
      line('M-90-40Q-70-150-40-126', '#e4574c', 9) +
        line('M-60-36Q-20-60 20-36T90-42', '#3f8fd0', 9) +
        line('M90-60Q110-160 44-126', '#ffcf4a', 9),
      disc(-90, -40, 8, '#c3ccd3') + disc(90, -46, 8, '#c3ccd3') + disc(-60, -36, 8, '#c3ccd3'),
    ),
  'vending-machine': () =>
    thing(
      230,
      360,
      shadow(210),
      plank(-102, -350, 204, 338, '#d9473f', 12) +
        box(-88, -334, 130, 250, '#24414d', 6) +
        box(-84, -330, 122, 242, '#e4f6fb #bfe0ea', 5),
      times(12, (i) =>
        standing(
          ['beverage-box', 'cup-with-straw', 'canned-food', 'bubble-tea'][i % 4],
          -64 + (i % 3) * 41,
          -268 + Math.floor(i / 3) * 60,
          40,
        ),
      ),
      times(4, (i) => box(-84, -266 + i * 60, 122, 5, '#8fb4c2')),
      box(54, -310, 36, 44, '#24414d', 5) +
        times(6, (i) => disc(63 + (i % 2) * 18, -244 + Math.floor(i / 2) * 20, 6, '#fff3dc')) +
        box(56, -170, 32, 8, '#5a2020', 3) +
        box(-80, -66, 112, 38, '#5a2020', 8),
    ),
  'rice-sack': () =>
    thing(
      160,
      170,
      shadow(140),
      shape('M-52-126Q-80-60-62-10H62Q80-60 52-126z', lit('#ecdcb8')) +
        shape('M-54-124Q0-150 54-124 40-104 0-106T-54-124z', '#fffdf6') +
        times(16, (i) => oval(-34 + (i % 8) * 10, -122 + Math.floor(i / 8) * 8, 4, 2.2, '#e4dccb')),
      disc(0, -60, 31, '#d9473f') + written('米', 0, -60, 42, '#fff'),
    ),
  'pet-cage': () =>
    thing(
      200,
      210,
      shadow(180),
      faint(0.35, box(-80, -150, 160, 130, '#fff', 10)),
      line(
        `M-82-22V-100Q-82-176 0-176T82-100V-22${times(5, (i) => `M${-54 + i * 27}-22V-${162 + (2 - Math.abs(i - 2)) * 6}`)}M-82-100H82`,
        '#8fa3b2',
        6,
      ),
      disc(0, -188, 12, 'none', 'stroke="#8fa3b2" stroke-width="6"') +
        plank(-92, -36, 184, 28, '#3fa79b', 8),
    ),
};
