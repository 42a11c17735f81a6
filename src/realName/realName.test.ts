/*
 * Tests the check of resident numbers on its own, then the table behind it, and last the whole box
 * on a canvas. Console output is caught in one shared list, emptied before each test, so that the
 * last test can search it for what was typed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { device } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { modules } from '../engines/gameEngine';
import { Player } from '../play/player';
import { tap } from '../play/script';
import { instantiate, node, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { $RealCode } from './codeHead';
import { realNameATT } from './realNameATT';
import { realNameBox } from './scene';

const lines: string[] = [];
beforeEach(() => {
  freshGame();
  lines.length = 0;
  for (const kind of ['log', 'info', 'warn', 'error', 'debug'] as const) {
    vi.spyOn(console, kind).mockImplementation((...words) => void lines.push(words.join(' ')));
  }
});

// The place that is missing from the table has a right sign all the same: its sum is 194, which
// leaves 7 when divided by 11, and that asks for 5. So only the table can refuse it.
test.each([
  ['a number whose sign is a digit', '110101199003070011', true],
  ['one whose sign is X', '11010119900307109X', true],
  ['the same with a small x', '11010119900307109x', false],
  ['a wrong sign', '110101199003070012', false],
  ['an impossible birthday, which is not looked at', '110101199013070015', true],
  ['a place that is not in the table', '810000199003070015', false],
  ['a sign too many', '1101011990030700110', false],
  ['one too few', '11010119900307001', false],
  ['a letter among the digits', '11010119900307O011', false],
  ['nothing', '', false],
])('%s', (_, id, isRight) => {
  expect(new realNameATT().signed(id)).toBe(isRight);
});

test('the table has all places of its edition', () => {
  const codes = Object.keys($RealCode.PRE_SIX);
  expect([codes.length, codes.filter((code) => code.endsWith('0000')).length]).toEqual([3465, 31]);
});

test('asks until the number is right, and keeps nothing of what was typed', async () => {
  const said: string[] = [];
  const say = vi.spyOn(modules().uiControlModule, 'showMessageBox').mockImplementation((words) => {
    said.push(words);
  });
  const store = vi.spyOn(device.storage, 'setItem');
  stage.run([node('Canvas', size(750, 1334))]);
  const box = instantiate(realNameBox);
  stage.canvas?.addChild(box);
  const check = box.get(realNameATT) as realNameATT;
  const player = new Player();
  let isDone = false;
  // The promise must stay open through both refusals. The flag shows that without awaiting it,
  // which would hang the test at that point.
  const asked = check.onRealName().then(() => {
    isDone = true;
  });
  const type = async (name: string, id: string) => {
    check.editName?.change(name);
    check.editCode?.change(id);
    await tap('commit').run(player);
  };
  await type('', '11010119900307109X');
  await type('王小明', '990101199003070011');
  expect(said).toEqual(['请填写姓名', '身份证号码不对，请检查']);
  expect(isDone).toBe(false);
  // The small x passes here although signed refuses it, because onBtnCommit makes letters large
  // first.
  await type('王小明', '11010119900307109x');
  await asked;
  expect([box.active, check.isRealNameEd(), check.editCode?.text]).toEqual([false, true, '']);
  expect(store.mock.calls).toEqual([['real-name-code', '1']]);
  // Neither the name nor six digits in a row may reach the console, so a number printed in part
  // would fail too.
  expect(lines.join()).not.toMatch(/王小明|\d{6}/);
  say.mockRestore();
});
