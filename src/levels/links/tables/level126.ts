/*
 * Builds a listening round in which the left side speaks a phrase and the right side shows the
 * same phrase in characters. The helper order takes what spoken returns and sets caption after the
 * spread, so the pinyin replaces any caption already there.
 */
import type { Voice } from '../../../kit/sounds';
import { spoken } from '../sides';
import type { LinkData } from '../types';

/** Who hears nothing reads how it sounds. */
const order = (line: string, voice: Voice, caption: string) => ({
  ...spoken(line, voice),
  caption,
});

/**
 * Left and right hold identical words, so the caption must stay in pinyin: '再一杯' is captioned 'zài
 * yì bēi', and showing characters there would turn listening into comparing shapes. The remarks
 * count cups from '第一杯' to '第七杯' down the list, so a moved or added row needs its number adjusted.
 */
export const table: LinkData = {
  places: { fklyl: 32, normal: 23 },
  record: { tips: '特殊处理#label126', loseText: '连线成功，主线任务完成！' },
  differs: { normal: { levelType: 1 } },
  look: 'noodles',
  kind: 'speakers',
  rules: { praise: 'inTurn' },
  title: '听语音连线',
  levelTitle: '咖啡你连不连',
  task: '连对一句，\n我喝一杯咖啡！',
  refusals: ['嘴瓢啦，没这杯！', '那是隔壁桌的！', '慢点，咖啡洒了！'],
  tip: '听到哪句连哪句，没声音就念拼音',
  winText: '满脑子都是冲冲冲',
  pairs: [
    [
      order('一口下去天亮啦', 'demon', 'yì kǒu xià qù tiān liàng la'),
      '一口下去天亮啦',
      '第一杯咖啡，真香！',
      'hot-beverage',
    ],
    [
      order('哈欠打得比脸大', 'girl', 'hā qian dǎ de bǐ liǎn dà'),
      '哈欠打得比脸大',
      '第二杯，眼睛亮了！',
      'hot-beverage',
    ],
    [order('再一杯', 'man', 'zài yì bēi'), '再一杯', '第三杯，手有点抖！', 'hot-beverage'],
    [order('不加糖', 'grandpa', 'bù jiā táng'), '不加糖', '第四杯，脚也抖了！', 'hot-beverage'],
    [
      order('咕嘟咕嘟咕嘟', 'tiny', 'gū dū gū dū gū dū'),
      '咕嘟咕嘟咕嘟',
      '第五杯，锅在跳舞！',
      'hot-beverage',
    ],
    [order('续一杯', 'woman', 'xù yì bēi'), '续一杯', '第六杯，停不下来！', 'hot-beverage'],
    [
      order('今晚谁也别睡啦', 'grandma', 'jīn wǎn shéi yě bié shuì la'),
      '今晚谁也别睡啦',
      '第七杯，月亮都醒了！',
      'hot-beverage',
    ],
  ],
};
