// Things of today that play a part.
import { gold, knob, plank, shadow, written } from './parts';
import {
  at,
  box,
  disc,
  faint,
  line,
  lit,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

const cabinFrame = (inner: string): string =>
  shadow(180) +
  plank(-90, -336, 180, 326, '#e9eef2', 8) +
  box(-74, -318, 148, 306, '#7d8a94 #a3b0ba', 4) +
  inner;

export const everyday: Table = {
  'washroom-cabin': () =>
    thing(
      200,
      345,
      cabinFrame(
        box(-68, -300, 136, 286, lit('#5fb4d0'), 5) +
          knob(50, -160, 9) +
          box(-22, -270, 44, 28, '#fff', 5) +
          disc(0, -256, 8, '#57b36a'),
      ),
    ),
  'washroom-cabin-open': () =>
    thing(
      300,
      345,
      cabinFrame(
        standing('toilet', 6, -22, 128) +
          standing('roll-of-paper', 46, -170, 44) +
          shape('M-74-300L-136-280V-4L-74-14z', lit('#5fb4d0')),
      ),
    ),
  'exam-paper': () =>
    thing(
      190,
      250,
      at(
        0,
        -122,
        box(-78, -112, 160, 226, '#c9bda8', 3) +
          box(-82, -116, 160, 226, '#fffdf6', 3) +
          times(7, (i) => box(-64, -58 + i * 22, i % 3 ? 120 : 90, 7, '#c9d3da', 3)) +
          written('试卷', -24, -88, 34, '#3b2a24') +
          line(
            'M22-98l8-6v30M42-90a7 14 0 1 0 14 0 7 14 0 1 0-14 0M63-90a7 14 0 1 0 14 0 7 14 0 1 0-14 0M24-66l48-6',
            '#e4473f',
            5,
          ),
        1,
        -4,
      ),
    ),
  'wall-calendar': () =>
    thing(
      150,
      180,
      box(-64, -160, 128, 152, '#c9bda8', 6) +
        box(-66, -164, 128, 152, '#fffdf6', 6) +
        box(-66, -164, 128, 42, lit('#e4574c'), 6) +
        times(4, (i) => line(`M${-44 + i * 28}-174v18`, '#8a949a', 6)),
      written('初一', 0, -66, 52, '#e4473f') + box(-40, -30, 80, 6, '#d9cfba', 3),
    ),
  'mouse-hole': () =>
    thing(
      130,
      110,
      shape('M-52-8V-54Q-52-100 0-100T52-54V-8z', '#8a5a3c') +
        shape('M-42-8V-52Q-42-88 0-88T42-52V-8z', '#2f1c1a') +
        disc(-12, -40, 5, '#ffe27a') +
        disc(12, -40, 5, '#ffe27a'),
    ),
  'red-cape': () =>
    thing(
      210,
      200,
      line('M-92-180H92', '#8a5a3c', 12),
      shape(
        'M-86-180H86Q70-100 96-20 60-40 34-14 6-40-22-12-54-40-92-16-70-100-86-180z',
        lit('#e4392f'),
      ) +
        faint(0.4, line('M-44-174Q-34-90-56-36M0-174V-32M44-174Q34-90 58-40', '#8a1f1c', 7)) +
        disc(-94, -180, 8, gold) +
        disc(94, -180, 8, gold),
    ),
  'spicy-strips': () =>
    thing(
      170,
      190,
      times(
        6,
        (i) =>
          line(
            `M${-34 + i * 14}-110Q${-44 + i * 16}-140 ${-36 + i * 15}-${164 + (i % 3) * 8}`,
            '#b5301c',
            13,
          ) +
          line(
            `M${-36 + i * 14}-112Q${-46 + i * 16}-140 ${-38 + i * 15}-${164 + (i % 3) * 8}`,
            '#e8583a',
            6,
          ),
      ),
      shape(
        'M-62-122L-50-114-36-124-22-114-8-124 6-114 20-124 34-114 48-124 62-116V-8H-62z',
        lit('#ffcf4a'),
      ) +
        disc(0, -58, 38, '#e4392f') +
        written('辣', 0, -58, 52, '#fff'),
    ),
};
