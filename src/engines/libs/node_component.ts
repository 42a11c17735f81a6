import { type Bundle, bundles } from '../../stage/bundles';
import type { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import { data_control } from './data_control';
import { sceneNamed } from './sceneNamed';

/** Frames, pictures and places of nodes. */
export const node_component = {
  nextTickRun(component: Component, run: () => void): void {
    component.scheduleOnce(run, 0);
  },
  numFpsAfterRun(component: Component, run: () => void, frames: number): void {
    if (frames <= 1) node_component.nextTickRun(component, run);
    else {
      node_component.nextTickRun(component, () =>
        node_component.numFpsAfterRun(component, run, frames - 1),
      );
    }
  },
  getTimeOfFps(frames: number): number {
    return frames / 60;
  },

  /** A picture by its name; the bundle it came with is already there. */
  async loadSpriteFrame(name: string, _bundle?: Bundle): Promise<string | undefined> {
    try {
      pictures.info(name);
      return name;
    } catch (error) {
      console.error('图片不存在', name, error);
      return undefined;
    }
  },
  /** Shows the picture on a node or sprite; fails when there is no such picture. */
  async loadResourcesPicture(
    name: string,
    target: Node | Sprite,
    bundle?: Bundle,
  ): Promise<string> {
    const found = await node_component.loadSpriteFrame(name, bundle);
    if (!found) throw new Error(`no picture "${name}"`);
    const sprite = target instanceof Node ? (target.get(Sprite) ?? target.add(Sprite)) : target;
    if (!(sprite instanceof Sprite)) throw new Error('加载非图片不能使用此方法');
    sprite.picture = found;
    return found;
  },

  /** The sum of the positions up to an ancestor, which does not count itself. */
  getPosOfParentNode(node: Node, ancestor: Node): Point {
    const sum = { x: 0, y: 0 };
    for (let one: Node | null = node; one && one !== ancestor; one = one.parent) {
      sum.x += one.x;
      sum.y += one.y;
    }
    return sum;
  },

  /** Makes several scenes ready as one job; `done` runs once, also when one of them fails. */
  async mergePreLoadScenes(
    names: string[],
    progress: (loaded: number, total: number, name: string) => void,
    done: () => void,
  ): Promise<void> {
    const loaded = new Map<string, number>();
    const preload = async (name: string) =>
      bundles.item('scene', sceneNamed(name), (share) => {
        loaded.set(name, Math.round(share * 100));
        const sum = data_control.sum([...loaded.values()]);
        if (loaded.size === names.length) progress(sum, names.length * 100, name);
      });
    await Promise.allSettled(names.map(preload));
    done();
  },
};
