/*
 * Gives the level its sounds under the keys that level67.ts plays, the early ones through its
 * table of the same name. The woman also tells the story, while the man has only four lines.
 */
import { inSoundFolder, noise, type Sound, say } from '../../../kit/sounds';

const she = (text: string): Sound => say(text, 'woman');
const he = (text: string): Sound => say(text, 'man');

export const sounds = inSoundFolder({
  nan: she('南国可真暖和。'),
  nanbianshu: noise('grow'),
  nanbianshuzhihousanmiao: she('怎么才一颗豆？'),
  leaf: noise('rustle'),
  chunbashubianda: noise('sparkle'),
  chunbianduo: she('结红豆啦！'),
  jun: she('君来啦！'),
  juntanqi: he('唉，又想她了。'),
  junsanmiao: he('摘颗红豆给我吧！'),
  dougeijun: he('这颗最圆，给她！'),
  nv: she('说好多采，就一颗？'),
  nvsanmiao: she('傻站着？靠近点呀！'),
  junnvkaozaiyiqi: noise('love'),
  junnvyiqi: he('一颗，想你一辈子。'),
  yes: she('那……明天再采！'),
  earlyChun: she('春天还早呢！'),
  earlyJun: she('他还在路上。'),
  earlyNv: she('急什么，我在梳头。'),
});
