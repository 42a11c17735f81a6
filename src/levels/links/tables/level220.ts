/*
 * Sets up a telephone exchange where voices on the left say something typical of a job, and the
 * right side shows who does it as a labelled picture.
 */
import { labelled, voiced } from '../sides';
import type { LinkData } from '../types';

/**
 * No pair has a fourth entry, because the picture on its right side hops by itself. The second
 * argument of `voiced` picks the voice pair by pair.
 */
export const table: LinkData = {
  places: { normal: 70, rmhj: 22 },
  record: { levelType: 1 },
  look: 'switchboard',
  kind: 'answers',
  rules: {
    timer: 'everywhere',
    leftClips: 'sound/left/*',
    length: 'counts',
    pairClips: 'sound/right/*',
    timeOut: 'page',
  },
  title: '听口头禅，猜是谁',
  levelTitle: '听话音认人',
  task: '喂？电话那头\n是干哪一行的？',
  refusals: ['嘟——打错啦！', '喂喂？信号不好！', '您拨的人在笑！'],
  winText: '一听就懂，你来当总机！',
  loseText: '总机下班，灯也关了',
  flies: ['telephone', 'telephone-receiver'],
  pairs: [
    [voiced('同学们，上课！', 'woman'), labelled('woman-teacher', '老师'), '老师好！'],
    [voiced('张大嘴，啊！', 'man'), labelled('tooth', '牙医'), '牙齿发抖啦！'],
    [voiced('下一站，动物园！', 'woman'), labelled('bus', '司机'), '猴子先下车！'],
    [voiced('要不要放香菜？', 'man'), labelled('cook', '厨师'), '多放！不，别放！'],
    [voiced('站住，别跑！', 'hero'), labelled('police-officer', '警察'), '我没跑，我散步！'],
    [voiced('看镜头，茄子！', 'girl'), labelled('camera', '摄影师'), '我又闭眼了！'],
    [voiced('放心，就剪一点点！', 'man'), labelled('scissors', '理发师'), '只剩一点点啦！'],
  ],
};
