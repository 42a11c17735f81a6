/*
 * Sets up a round that matches sound words with the things that make them, and lets a row carry a
 * noise where other tables have a remark.
 */
import { noise } from '../../../kit/sounds';
import { ownSounds } from '../rules';
import { labelled } from '../sides';
import type { LinkData } from '../types';

/**
 * With noises in third place, the texts live in cheers: seven lines for seven pairs, telling of
 * one restless night that ends with '谁打呼？是我呀！', so their order matters. The undefined winDelay
 * follows the spread on purpose of order: it replaces any winDelay that ownSounds holds, which
 * merely deleting the line would not do.
 */
export const table: LinkData = {
  places: {},
  record: { tips: '特殊处理#label149' },
  look: 'embroidery',
  place: 'bedchamber',
  kind: 'words',
  rules: {
    ...ownSounds,
    seconds: 60,
    timer: 'miniGames',
    pairHushes: ['last', 'all'],
    pairClips: 'sound/left/*_left',
    length: 'stands',
    waits: 'line',
    timeOut: 'hushes',
    winDelay: undefined,
    highlight: 'bounce',
  },
  title: '这是什么声音',
  levelTitle: '象声词连线',
  task: '奶奶要睡觉，\n谁这么响？',
  cheers: [
    '刚躺下，又响了！',
    '被子蒙住头！',
    '数羊，一只两只！',
    '羊也吵醒了！',
    '耳朵塞棉花！',
    '快睡着了……',
    '谁打呼？是我呀！',
  ],
  refusals: ['不是它在响！', '奶奶耳朵可灵了！'],
  winText: '连完啦，耳朵也放假！',
  loseText: '咔嗒，灯关了',
  flies: ['zzz', 'ear', 'crescent-moon'],
  pairs: [
    ['轰隆隆', labelled('cloud-with-lightning', '打雷'), noise('thunder')],
    ['哗啦啦', labelled('cloud-with-rain', '下雨'), noise('rain')],
    ['滴答滴答', labelled('mantelpiece-clock', '时钟'), noise('clock-tick')],
    ['咚咚咚', labelled('door', '敲门'), noise('knock')],
    ['咔嚓', labelled('camera', '拍照'), noise('camera')],
    ['叮铃铃', labelled('telephone', '电话'), noise('phone')],
    ['呼噜噜', labelled('sleeping-face', '睡觉'), noise('snore')],
  ],
};
