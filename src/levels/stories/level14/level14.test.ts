import { expect, test } from 'vitest';
import { drag, type Step, tap, wait } from '../../../play/script';
import { after } from '../after';

const story = (...steps: Step[]) => after('level14', ...steps);

test('a broken screen asks for nothing more', async () => {
  const { heard } = await story(
    drag('xsq', 'xsqArea'),
    wait(1.6),
    tap('xiong_nao1', 3, 1.2),
    wait(2),
  );
  expect(heard).toContain('broke');
  expect(heard).not.toContain('noPower');
});

test('a tap on 电 makes sparks: its tail takes only what lies on it', async () => {
  const { heard } = await story(tap('diandian'), wait(0.3));
  expect(heard).toContain('clickDian');
});
