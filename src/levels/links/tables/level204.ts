/*
 * Describes a round that matches traffic noises with what is passing by, pairing heard captions
 * with icon pictures.
 */
import { heard, icon } from '../sides';
import type { LinkData } from '../types';

/**
 * Not all answers are vehicles: hoofbeats lead to '骑马' and footsteps to '走路'. The captions keep
 * close noises apart, '嘀嘀！' for the car and '突突突！' for the motorcycle, so a new row needs one that
 * can't be mistaken.
 */
export const table: LinkData = {
  places: {},
  look: 'pipes',
  place: 'old-lane',
  host: ['policeman', 'hero'],
  kind: 'riddles',
  rules: { leftClips: 'sound/left/*', highlight: 'shift' },
  title: '听，什么开过来了',
  levelTitle: '听声音认车',
  task: '闭上眼睛听，\n什么车来了？',
  refusals: ['红灯！不是它！', '靠边停，扣三分！', '罚你扫大街！'],
  winText: '绿灯亮了，全部通行！',
  loseText: '路灯关了，慢点走',
  flies: ['vertical-traffic-light', 'automobile'],
  pairs: [
    [heard('car-horn', '嘀嘀！'), icon('automobile', '汽车'), '堵车啦！'],
    [heard('train', '哐当哐当'), icon('locomotive', '火车'), '瓜子花生矿泉水！'],
    [heard('siren', '呜哇，呜哇'), icon('ambulance', '救护车'), '快让一让！'],
    [heard('ding', '叮！'), icon('bicycle', '自行车'), '铃比车还响！'],
    [heard('engine', '突突突！'), icon('motorcycle', '摩托车'), '戴好头盔！'],
    [heard('gallop', '嘚嘚嘚！'), icon('horse-racing', '骑马'), '它吃草，不加油！'],
    [heard('footsteps', '嗒，嗒，嗒'), icon('running-shoe', '走路'), '十一路，到站！'],
  ],
};
