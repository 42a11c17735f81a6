import { goesOn, tap, wait, wins, withTopic } from '../../../play/script';
import { strokeOf, write } from '../play';

const side = 496;
const strokes = (topic: string, made: string) => [...made].map((one) => strokeOf(topic, one, side));
const one = (made: string, dx = 0, dy = 0) => strokeOf('一', made, side, dx, dy);

export const notFor = { stepsTwice: 'a stroke in doubt counts for one that is still missing' };

export const plays = [
  wins('five others of one line', ...strokes('一', '二十厂七丁')),
  wins(
    'a thumb beside each place, and one of them twice',
    ...[one('二', 30, 20), one('十', -50, 10), one('十'), wait(1), one('厂', 40, 20)],
    ...[one('七', -30, -20), one('乙', 20, 30), one('丁', 30, 0)],
  ),
  goesOn(
    'what is no character, a poke at each, and a hint',
    write('write upwards', [
      { x: -180, y: -180 },
      { x: 150, y: 160 },
    ]),
    wait(1.5),
    tap('giant'),
    tap('teacher'),
    tap('btTool'),
    wait(2),
  ),
  withTopic(1, wins('all eleven that 二 makes', ...strokes('二', '子于三土干工匚亐亍亏与'))),
  withTopic(7, wins('王 makes only six, and they are enough', ...strokes('王', '玉主五丑玍玌'))),
  withTopic(30, wins('after the last topic it stays', ...strokes('戈', '戊戋'))),
];
