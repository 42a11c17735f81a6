import { noise, say } from '../../../kit/sounds';

export const sounds = {
  zjBroke: noise('explosion'),
  broke2: noise('sad-trombone'),
  change: noise('magic'),
  clickNao: noise('knock'),
  noPiece: say('我缺了一块！', 'tiny'),
  brain: say('有脑子啦！', 'tiny'),
  dark: say('没电，一片黑！', 'tiny'),
  noPower: say('我还没插电呢！', 'robot'),
  notMe: say('插我没用，插他！', 'tiny'),
  tail: say('拉我的尾巴！', 'boy'),
  noScreen: say('屏幕在哪儿？', 'robot'),
  belly: say('哎哟！我的肚子！', 'robot'),
  face: say('哎哟！我的脸！', 'tiny'),
  press: say('按我的开机键！', 'robot'),
  pressThere: say('别戳我，按开机键！', 'tiny'),
  clickDian: noise('zap'),
  broke: noise('glass'),
  kaijiYx: noise('typing'),
  kaiji: noise('computer-start'),
};
