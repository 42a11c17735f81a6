/*
 * Names what is heard in the lane. 'sound/0' to 'sound/9' go by the tags in scene.ts, and old0 to
 * old2 are the names that lv00074 lists in ofProps.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * The level's say finds 'sound/on', though it is a noise; cicada and crow are played through
 * sound, without the prefix.
 */
export const sounds: Record<string, Sound> = {
  'sound/begin': say('咦？我的象跑哪儿去了？', 'hero'),
  'sound/0': say('外卖？家里还没电话呢！', 'boy'),
  'sound/1': say('扫码？我只收粮票！', 'man'),
  'sound/2': say('喵！这车不用蹬！', 'cat'),
  'sound/3': say('好大一只蜻蜓！', 'girl'),
  'sound/4': say('茄子！胶卷装哪儿？', 'girl'),
  'sound/5': say('啥？大点声，我降噪呢！', 'grandpa'),
  'sound/6': say('啾！我家先通网了！', 'tiny'),
  'sound/7': say('茶里怎么有弹珠？', 'hero'),
  'sound/8': say('朕先回个消息！', 'robot'),
  'sound/9': say('我的象！快回棋盘！', 'hero'),
  'sound/left9': say('象在巷口跑来跑去，按住它！', 'hero'),
  'sound/old0': say('这个早就有了！', 'grandpa'),
  'sound/old1': say('老物件，没毛病！', 'grandpa'),
  'sound/old2': say('它比我还老呢！', 'grandpa'),
  stomp: noise('stomp'),
  cicada: noise('cricket'),
  crow: noise('rooster'),
  'sound/on': noise('switch-on'),
};
