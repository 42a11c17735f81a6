import { noise, type Sound, say } from '../../../kit/sounds';

const she = (text: string): Sound => say(text, 'woman');
const he = (text: string): Sound => say(text, 'man');

export const sounds: Record<string, Sound> = {
  askNan: she('红豆生在哪儿呀？'),
  nan: she('往上，快快长！'),
  nanbianshu: noise('grow'),
  nanbianshuzhihousanmiao: she('光秃秃的……春呢？'),
  rub: she('来回蹭，挠它痒痒！'),
  itches: say('哈哈，痒！别停！', 'tiny'),
  leaf: noise('rustle'),
  chunbashubianda: noise('sparkle'),
  chunbianduo: she('结红豆啦！'),
  askJun: she('愿君多采……君呢？'),
  jun: noise('appear'),
  juntanqi: he('唉，又想她了。'),
  junsanmiao: he('摘颗红豆给我吧！'),
  dougeijun: he('这颗最圆，给她！'),
  askNv: he('她怎么还不来？'),
  nv: she('说好多采，就一颗？'),
  moreBeans: he('好，多采几颗！'),
  soMany: she('哇，采了这么多！'),
  herBean: she('嗯，这才像话！'),
  allPicked: she('树都采光啦！'),
  nvsanmiao: she('傻站着？靠近点呀！'),
  junnvkaozaiyiqi: noise('love'),
  junnvyiqi: he('一颗，想你一辈子。'),
  eachBean: he('颗颗都在想你。'),
  yes: she('那……明天再采！'),
  earlyChun: she('还没有树，春给谁？'),
  earlyJun: she('等结了豆他再来。'),
  earlyNv: she('豆没采好，我不来！'),
};
