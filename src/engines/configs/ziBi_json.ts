// The basic strokes that a finger can write.
import type { ZiBiInfo } from '../managers/ziManager';

const names: [id: string, name: string][] = [
  ['丶', '点'],
  ['一', '横'],
  ['丨', '竖'],
  ['丿', '撇'],
  ['㇏', '捺'],
  ['㇀', '提'],
  ['𠃍', '横折'],
  ['乚', '竖弯钩'],
  ['𠃊', '竖折'],
  ['亅', '竖钩'],
  ['㇉', '竖折折钩'],
];
/**
 * Only 一 carries its name as its explanation too, giving name 横 and explain 横; for 丶 and the
 * others explain stays empty.
 */
const strokes = names.map(
  ([id, name]): ZiBiInfo => ({ id, name, explain: id === '一' ? name : '' }),
);

export const ziBi_json = () => strokes;
