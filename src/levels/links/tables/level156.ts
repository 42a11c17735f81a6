/*
 * Describes a round that matches a noise with the object making it, joining heard on the left with
 * labelled on the right under the shared sound rules.
 */
import { ownSounds } from '../rules';
import { heard, labelled } from '../sides';
import type { LinkData } from '../types';

/**
 * Three entries make a row, since labelled already carries the picture name next to its text. The
 * left caption spells the noise and must not name the object: '嘀嘀！' is matched with '汽车'.
 */
export const table: LinkData = {
  places: { fklyl: 18 },
  record: { tips: '特殊处理#label156' },
  look: 'pipes',
  place: 'repair-shop',
  kind: 'riddles',
  rules: ownSounds,
  title: '听声音，找东西',
  levelTitle: '什么东西在响',
  task: '店里好吵！\n是什么在响？',
  refusals: ['修了十年，没听过！', '耳朵也送来修修？', '它没响，你听错啦！'],
  winText: '全修好了！就剩你肚子在叫！',
  loseText: '修理铺打烊，关灯啦',
  flies: ['wrench', 'hamburger'],
  pairs: [
    [heard('phone', '叮铃铃！'), labelled('telephone', '电话'), '喂？打错了！'],
    [heard('train', '呜——哐当'), labelled('locomotive', '火车'), '等等，我没上车！'],
    [heard('car-horn', '嘀嘀！'), labelled('automobile', '汽车'), '前面堵车啦！'],
    [heard('camera', '咔嚓！'), labelled('camera', '相机'), '茄子！'],
    [heard('saw', '吱嘎，吱嘎'), labelled('carpentry-saw', '锯子'), '桌子短了一截！'],
    [heard('big-bell', '当——'), labelled('bell', '大钟'), '和尚开饭啦！'],
    [heard('clock-tick', '滴答，滴答'), labelled('mantelpiece-clock', '时钟'), '你快迟到了！'],
    [heard('burp', '嗝！'), labelled('cup-with-straw', '汽水'), '喝得太快啦！'],
  ],
};
