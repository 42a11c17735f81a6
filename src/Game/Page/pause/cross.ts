import { at, node, prefab, turn } from '../../../stage/scene';
import { area } from '../../../stage/words';

const bar = (name: string, angle: number) => node(name, turn(angle), area(130, 16, '#e04a35', 8));

/** Lies over what is switched off. */
export const cross = prefab('cross', at(0, 0), bar('a', 45), bar('b', -45));
