/*
 * OneCharMode plays these by key: win1, lose, giggle and alive from its outcomes, paw from the
 * cat.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  win1: noise('ta-da'),
  lose: noise('paper'),
  brush: noise('brush', { volume: 0.35 }),
  ask: say('就差一笔！', 'grandpa'),
  giggle: noise('giggle', { speed: 1.5 }),
  alive: say('字、字活了！', 'grandpa'),
  paw: say('我只会按爪印！', 'cat'),
};
