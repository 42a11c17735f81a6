/*
 * Spoken lines and noises for the tricks, the refusals and the ending.
 */
import { noise, say } from '../../../kit/sounds';

/**
 * `trick1` to `trick4` and `reply1` to `reply4` are put together from a plan's number, so they
 * must follow the order of `tricks`.
 */
export const sounds = {
  order: say('写作业！', 'woman'),
  'poke-boy': say('三十六计，帮我挑！', 'boy'),
  'poke-mother': say('还不快写！', 'woman'),
  'sound/Red': noise('ta-da'),
  trick1: say('妈妈今天真漂亮！', 'boy'),
  reply1: say('哎呀，真的吗？', 'woman'),
  trick2: say('（家里没人！）', 'boy'),
  reply2: say('咦，人呢？', 'woman'),
  trick3: say('才十页？来一百页！', 'boy'),
  reply3: say('你……发烧了？', 'woman'),
  trick4: say('妈，我去倒垃圾！', 'boy'),
  reply4: say('站住！', 'woman'),
  lost: say('这招没用！', 'woman'),
  hurts: say('苦肉计？真疼呀！', 'boy'),
  'sound/OHOHOH': say('作业在你书包里！', 'woman'),
  run: noise('run'),
  hide: noise('vanish'),
};
