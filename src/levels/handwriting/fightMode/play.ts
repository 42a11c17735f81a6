/*
 * Scripts that play this mode: most win a topic with one stroke and a short wait for each
 * character, and one goes through the wrong turns.
 */
import { goesOn, type Step, sees, tap, wait, wins, withTopic } from '../../../play/script';
import { strokeOf, write } from '../play';

/**
 * Must match the width given to the pad in the scene.
 */
const side = 496;
/** The pad takes the next stroke when the last character is in its place. */
const strokes = (topic: string, made: string): Step[] =>
  [...made].flatMap((one) => [strokeOf(topic, one, side), wait(0.7)]);

/**
 * Topics count from 0, so 7 is 王; 30 is held at 20, the last.
 */
export const plays = [
  wins('five others of one line', ...strokes('一', '二十厂七丁')),
  goesOn(
    'one twice, what is no character, the button, a poke at each, and a hint',
    ...strokes('一', '十十'),
    write('write upwards', [
      { x: -180, y: -180 },
      { x: 150, y: 160 },
    ]),
    sees('cuo', 0.5),
    strokeOf('一', '二', side),
    wait(1.2),
    tap('btOk'),
    wait(1.2),
    tap('giant'),
    tap('teacher'),
    tap('btTool'),
    wait(2),
  ),
  withTopic(1, wins('all eleven that 二 makes', ...strokes('二', '子于三土干工匚亐亍亏与'))),
  withTopic(7, wins('王 makes only six, and they are enough', ...strokes('王', '玉主五丑玍玌'))),
  withTopic(30, wins('after the last topic it stays', ...strokes('戈', '戊戋'))),
];
