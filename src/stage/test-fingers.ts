// For tests with fingers: a scene, its nodes, and a log of what they hear.
import type { Node } from './node';
import type { NodeData } from './scene';
import { stage } from './stage';
import { type TouchEvent, touchKinds } from './touch';

export const log: string[] = [];

/** Places count from the middle of the screen, as in a scene. */
export const from = (x: number, y: number) => ({ x: x + 375, y: y + 667 });
export const find = (path: string) => stage.world.child(path);

export function run(...scene: NodeData[]): void {
  log.length = 0;
  stage.reset();
  stage.run(scene);
  stage.step(0.01);
}

export function listen(target: Node, ...kinds: string[]): void {
  for (const kind of kinds.length > 0 ? kinds : touchKinds) {
    target.on(kind, (event: TouchEvent) => {
      log.push(`${target.name} ${kind.replace('touch', '')} ${event.id}`);
    });
  }
}

/** Puts a finger on a place of the screen and lifts it there. */
export function tap(x: number, y: number, id = 1): void {
  stage.touch.down(id, from(x, y));
  stage.step(0.1);
  stage.touch.up(id, from(x, y));
}
