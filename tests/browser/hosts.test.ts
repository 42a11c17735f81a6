// The browser as another host: a player watches a video for power.
import { expect, test } from 'vitest';
import { see, touch } from '../../tools/visitor';
import { visitGame } from './visit';

const game = visitGame();

test('only a video that was watched to its end brings power', async () => {
  const page = await game.browser.newPage({ viewport: { width: 390, height: 844 } });
  const power = () => page.evaluate(() => localStorage.getItem('user-power'));
  // No offer of unlimited power lies over the one that is tested.
  await page.route('**/oss/**', (route) =>
    route.fulfill({ json: { CLICK_POWER_INFINITY_PROBABILITY: 0 } }),
  );
  await page.addInitScript(() => {
    localStorage.setItem('personalInfo', '1');
    localStorage.setItem('user-logintime', '1');
    // This script runs at each load of the page, so power that is already saved is kept; only the
    // first start gets 3.
    localStorage.setItem('user-power', localStorage.getItem('user-power') ?? '3');
  });
  await page.goto(`${game.address}?renderer=canvas&host=ks`);
  await see(page, 'startBtnAni');
  await touch(page, 'AddpowerBtn');
  await see(page, 'addUserProp');
  await page.waitForTimeout(600);
  // The skipped video comes first, while the power is still below 8; the offer must stay open for
  // the second round.
  for (const isWatched of [false, true]) {
    await touch(page, 'addUserProp/detail/look');
    // The button to close is awaited for up to ten seconds, while the video runs.
    if (isWatched) await page.getByText('关闭', { exact: true }).click({ timeout: 10_000 });
    else await page.getByText('跳过').click();
    await page.waitForTimeout(500);
    // Starting from 3, reaching 8 takes at least five more, which the skipped round must not
    // bring.
    expect(Number(await power()) >= 8).toBe(isWatched);
  }
  await page.close();
});
