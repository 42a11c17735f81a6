// Somebody who taps wherever there is something to tap, also while levels load and videos play.
// Nothing may break, and there is always a way back to the main menu.
import { expect, test, vi } from 'vitest';
import { device, type Platform } from '../engines/device';
import { services } from '../engines/gameEngine';
import { startShell, testLevel } from '../play/start-shell';
import { Bundle, bundles } from '../stage/bundles';
import { Button } from '../stage/button';
import { errors } from '../stage/errors';
import { middleOf } from '../stage/geometry';
import type { Node } from '../stage/node';
import { makeRandom } from '../stage/random';
import { prefab, size } from '../stage/scene';
import { stage } from '../stage/stage';
import { after } from '../stage/time';
import type { TouchEvent } from '../stage/touch';
import { ClickBase } from './Base/ClickBase';
import { LevelBase } from './Base/LevelBase';
import { PAGE } from './Enum';
import { mainRoot } from './MainRoot';

/** Won on its left, lost on its right. */
class Toy extends LevelBase {
  /**
   * On a stage 750 wide, x below 250 wins and x above 500 loses, while the strip between, both
   * borders included, only passes the touch on to the base class. A swipe or a second finger can
   * ask for both ends of one level.
   */
  override touchScene(event: TouchEvent): void {
    super.touchScene(event);
    if (event.location.x < 250) this.Win(0.6);
    if (event.location.x > 500) this.Lose(0.6);
  }
}

/**
 * Taken before the spy is put on the prototype; the slow version calls it, and would call itself
 * if it looked the method up again.
 */
const { loadPrefab } = Bundle.prototype;

/**
 * Picked by `seed % 5`: seed 1 plays on oppo, 2 on bytedance, 3 on vivo, 4 and 5 on browser. The
 * two browser runs differ in their system, which is 'other' for 4 and 'android' for 5.
 */
const hosts: Platform[] = ['browser', 'oppo', 'bytedance', 'vivo', 'browser'];

/** What closes something or leads back. */
const waysOut = [
  ...['BtnExit', 'BtnClose', 'btClose', 'BtnReward', 'teshu'],
  ...['know', 'close', 'no', 'NoLook', 'read'],
];

async function pass(seconds: number): Promise<void> {
  for (let time = 0; time < seconds; time += 1 / 60) {
    // Lets pending promises go on between two frames; stepping in a tight loop would move the
    // stage's time while loads that are already settled still wait for their turn.
    await new Promise((resolve) => setImmediate(resolve));
    stage.step(1 / 60);
  }
}

const canBePressed = (node: Node) => Boolean(node.get(Button) ?? node.get(ClickBase));

/** Live nodes, those in front first. */
function found(test: (node: Node) => boolean, node: Node = stage.world): Node[] {
  // A node that is not live hides all that is below it, too.
  if (!node.live) return [];
  // What is drawn last lies in front, so the order is walked backwards, on a copy because
  // `reverse` changes its array. Children come before their parent.
  const below = [...node.drawOrder].reverse().flatMap((child) => found(test, child));
  return test(node) ? [...below, node] : below;
}

/** Whether a finger in the middle of a node is felt there; it is taken away again. */
function isFree(node: Node): boolean {
  // Finger 9 is used by no deed, so the probe does not mix with fingers 1 and 2.
  stage.touch.down(9, middleOf(node.worldBox));
  // Has to be read before the cancel. The finger may be felt by a child of the node, hence the
  // walk up the parents; if something else lies in front, the walk ends at null and the node does
  // not count as free.
  let felt = stage.touch.touches.find(({ id }) => id === 9)?.target ?? null;
  stage.touch.cancel(9);
  while (felt && felt !== node) felt = felt.parent;
  return felt === node;
}

async function touch(from: { x: number; y: number }, to = from): Promise<void> {
  stage.touch.down(1, from);
  // One frame passes between down and up. With a `to` that differs from `from`, the finger is
  // lifted elsewhere, as after a swipe.
  await pass(1 / 60);
  stage.touch.up(1, to);
}

/** Goes back as a player does who wants to leave: by what closes the thing in front. */
async function goToMenu(): Promise<void> {
  const way: string[] = [];
  // Twelve rounds of 1.5 seconds. A round that finds no way out counts as well and is noted as
  // 'nothing', so a menu that is merely slow gets time and a dead end still fails.
  while (way.length < 12) {
    await pass(1.5);
    // Being there is not enough: the start button must be within reach of a finger, with no page
    // or blocker over it.
    if (found(({ name }) => name === 'startBtnAni').some(isFree)) return;
    const out = found(({ name }) => waysOut.includes(name)).find(isFree);
    way.push(out?.name ?? 'nothing');
    if (out) await touch(middleOf(out.worldBox));
  }
  throw new Error(`no way to the menu: ${way.join(', ')}`);
}

test.each([1, 2, 3, 4, 5])(
  'monkey %i',
  async (seed) => {
    const random = makeRandom(seed);
    // An empty list gives undefined in spite of the type, as `things[0]` does not exist. Callers
    // must expect it, by a check or by `??`.
    const oneOf = <T>(things: T[]): T => things[Math.floor(random() * things.length)];
    const anywhere = () => ({ x: random() * 750, y: random() * 1334 });
    const later = (run: () => void) => after(random() * 1.5, run);
    const load = async () => {
      // `later` receives the promise's resolve as its `run`, so this waits up to 1.5 seconds.
      await new Promise<void>(later);
      // About one load in five fails. The words matter: the check after each step overlooks errors
      // that contain them.
      if (random() < 0.2) throw new Error('no connection');
      return prefab('toy', size(750, 1334), Toy);
    };
    await startShell([
      testLevel('one', { normal: 1, ruvi: 1 }, load),
      testLevel('two', { normal: 2, rmhj: 1 }, load),
      testLevel('three', { normal: 3, wgxxl: 1 }, load),
    ]);
    for (const name of bundles.names('prefab')) {
      if (/^(GameFrameBundle|xqModuleRes|policy)/.test(name)) await bundles.item('prefab', name);
    }
    // What the pages and pop-ups need comes over a slow line.
    vi.spyOn(Bundle.prototype, 'loadPrefab').mockImplementation(async function (
      this: Bundle,
      path,
    ) {
      if (random() < 0.5) await new Promise<void>(later);
      // The original needs its bundle as `this`, which is why the mock is a plain function and not
      // an arrow.
      return loadPrefab.call(this, path);
    });
    const host = services().miniGameSrv.getAppApiInstance();
    let isShowing = false;
    // Seven videos in ten are watched to the end, the others fail, and `done` follows in both
    // cases. Until then `isShowing` excuses a paused stage.
    vi.spyOn(host, 'loadAndShowVideoAd').mockImplementation((earn, fail, done) => {
      isShowing = true;
      later(() => {
        isShowing = false;
        if (random() < 0.7) earn?.();
        else fail?.('没看完');
        done?.();
      });
    });
    device.platform = hosts[seed % hosts.length];
    device.system = seed % 2 ? 'android' : 'other';

    const done: string[] = [];
    const tap = async (times: number) => {
      const target = oneOf(found(canBePressed).filter(isFree));
      // Nothing may be within reach while a level loads; the deed then does nothing.
      if (!target) return;
      done.push(target.name);
      for (let i = 0; i < times; i++) await touch(middleOf(target.worldBox));
    };
    // Six deeds with equal chances, of which `again` repeats `tap`, so a single tap comes up two
    // times in six.
    const deeds = {
      tap: () => tap(1),
      again: () => tap(1),
      'tap twice': () => tap(2),
      touch: () => touch(anywhere(), anywhere()),
      'two fingers': async () => {
        const places = found(canBePressed)
          .filter(isFree)
          .map(({ worldBox }) => middleOf(worldBox));
        // Both fingers may get the same button. Where nothing can be pressed they land anywhere.
        const two = [oneOf(places) ?? anywhere(), oneOf(places) ?? anywhere()];
        // Both go down before either is lifted, so whatever the first one starts happens with the
        // second still on the screen.
        for (const [i, place] of two.entries()) stage.touch.down(i + 1, place);
        for (const [i, place] of two.entries()) {
          await pass(random() * 0.4);
          stage.touch.up(i + 1, place);
        }
      },
      // The browser takes the finger away and comes back with one long step.
      hide: async () => {
        stage.touch.down(1, anywhere());
        stage.touch.cancel(1);
        stage.step(0.1);
      },
    };
    try {
      for (let step = 1; step <= 150; step++) {
        const [name, deed] = oneOf(Object.entries(deeds));
        done.push(`[${name}]`);
        await deed();
        // Every 25th step, six times in a run, the way back must be found from wherever the deeds
        // have led.
        if (step % 25 === 0) await goToMenu();
        await pass(random() * 0.8);
        expect(errors.list.filter((error) => !String(error).includes('no connection'))).toEqual([]);
        if (!isShowing) expect([stage.paused, stage.isFrozen]).toEqual([false, false]);
        const levels = found(({ name }) => name === 'LevelNode');
        expect(levels.length).toBeLessThan(2);
        // False as well when no level is there, since `undefined === false` does not hold; the
        // checks below then have nothing to say.
        const isOpen = levels[0]?.get(LevelBase)?.hadEnd === false;
        const { pageMap } = mainRoot.uiSystem;
        if (isOpen) expect(pageMap.has(PAGE.WINPAGE)).toBe(false);
        const isBelow = pageMap.has(PAGE.TIPSPAGE) || pageMap.has(PAGE.PAUSEPAGE);
        // Checked in both directions: a level that runs on under a page fails, and so does one
        // that still sleeps after its last page has gone.
        if (isOpen) expect(levels[0].isAsleep).toBe(isBelow);
      }
    } catch (error) {
      // Keeps the last 40 entries, deeds in brackets and the names of tapped nodes without, so the
      // message shows what led to the failure.
      throw new Error(`${error}\nafter ${done.slice(-40).join(' ')}`, { cause: error });
    }
  },
  60_000,
);
