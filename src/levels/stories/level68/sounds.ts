/*
 * Gives a voice or a noise to each name that level68 and its rice hand to `sound`.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * Some names serve twice: 'lajiao_fangjin_zhou' is the splash of the pepper and of the rice, and
 * 'hezhou' comes before each ending.
 */
export const sounds: Record<string, Sound> = {
  thin: say('这粥里，米呢？', 'grandpa'),
  hot: say('要我辣一下吗？', 'tiny'),
  salt: say('要我咸一下吗？', 'tiny'),
  miao: say('咪——！', 'cat'),
  tickles: say('喵！痒！', 'cat'),
  whiskers: say('我的胡子！', 'cat'),
  m_nachu: noise('pop'),
  lajiao_fangjin_zhou: noise('splash'),
  yan_shayan: noise('pour'),
  shi_za_zhou: noise('cat-scream'),
  hezhou: noise('slurp'),
  m_fang_zhou: noise('bubble'),
  he_la_keshou: say('咳咳！喷火啦！', 'grandpa'),
  he_xianzhou: say('咸！打死卖盐的了！', 'grandpa'),
  he_shizhou: say('阿嚏！哪来的毛？', 'grandpa'),
  he_rezhou: say('热粥下肚，神仙不换！', 'grandpa'),
};
