// An evening of play: what a level brings to the page goes with it.
import type { CDPSession } from 'playwright-core';
import { expect, test } from 'vitest';
import type { PAGE } from '../../src/Game/Enum';
import type { MainRoot } from '../../src/Game/MainRoot';
import { visitGame } from './visit';

const game = visitGame();

/** How many objects of a class the page still holds. */
async function countOf(wire: CDPSession, name: string): Promise<number> {
  const objectGroup = 'counted';
  const expression = `${name}.prototype`;
  const { result } = await wire.send('Runtime.evaluate', { expression, objectGroup });
  const prototypeObjectId = result.objectId as string;
  const { objects } = await wire.send('Runtime.queryObjects', { prototypeObjectId, objectGroup });
  const { result: count } = await wire.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: 'function () { return this.length; }',
  });
  // The list itself would keep them.
  await wire.send('Runtime.releaseObjectGroup', { objectGroup });
  return count.value;
}

test('levels take their pictures, letters and shapes with them', async () => {
  const page = await game.browser.newPage({ viewport: { width: 188, height: 334 } });
  await page.addInitScript(() => localStorage.setItem('personalInfo', '1'));
  await page.goto(`${game.address}?stepped&renderer=webgl`);
  await page.waitForFunction(() => window.tessarin);
  await page.evaluate(async () => {
    for (let i = 0; !window.tessarin.where('startBtnAni') && i < 300; i++) {
      await window.tessarin.pass(0.1);
    }
  });
  const wire = await page.context().newCDPSession(page);
  /** Opens a level of each kind, more than the page keeps ready, and counts what it holds then. */
  const evening = async () => {
    await page.evaluate(async () => {
      const { levelSystem } = Reflect.get(globalThis, 'mainRoot') as MainRoot;
      const first = [0, 1, 2, 3, 4].map((mode) => [mode, 1]);
      // A character to take apart, wheels to turn, pairs to connect: tables that share a class.
      for (const [mode, level] of [...first, [0, 19], [0, 80], [3, 3], [3, 14]]) {
        await levelSystem.open(mode, level);
        await window.tessarin.pass(0.5);
      }
    });
    const held: Record<string, number> = {};
    for (const name of ['FontFace', 'ImageBitmap', 'WebGLBuffer', 'WebGLTexture']) {
      held[name] = await countOf(wire, name);
    }
    return held;
  };
  await evening();
  const first = await evening();
  expect(await evening()).toEqual(first);

  const textures = async (step: (system: MainRoot['uiSystem']) => void) => {
    await page.evaluate(`(${step})(mainRoot.uiSystem)`);
    await page.evaluate(() => window.tessarin.pass(2));
    return countOf(wire, 'WebGLTexture');
  };
  const open = await textures((system) => void system.OpenPage('LevelMenu' as PAGE, { mode: 0 }));
  // A caption and a large character for each of nine levels.
  expect(await textures((system) => system.ClosePage('LevelMenu' as PAGE))).toBeLessThan(open - 18);
  await page.close();
});
