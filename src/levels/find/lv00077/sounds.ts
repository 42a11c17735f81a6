/*
 * Gives the words or noise for each clip that the level and its items name, and the voice that
 * speaks them.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * A number is a tag: finding tag 3 says '3'. Tag 7 has two clips, his 'apologize' first and her
 * '7' 2.8 s later. 'not0' to 'not2' are the names in `ofProps`.
 */
export const sounds: Record<string, Sound> = {
  'sound/ask': say('亲爱的，你怎么啦？', 'man'),
  'sound/begin': say('哼！你自己想！', 'woman'),
  'sound/0': say('又买卡？不是说没钱吗？', 'woman'),
  'sound/1': say('看球！球比我好看？', 'woman'),
  'sound/2': say('游戏机藏得比存折还好！', 'woman'),
  'sound/3': say('私房钱？没收！', 'woman'),
  'sound/4': say('衣服会自己走进洗衣机吗？', 'woman'),
  'sound/5': say('碗泡三天，都养出苍蝇了！', 'woman'),
  'sound/6': say('纪念日画了红圈，你去钓鱼！', 'woman'),
  'sound/apologize': say('我错了，别生气了！', 'man'),
  'sound/7': say('那你说，错哪儿了？', 'woman'),
  'sound/8': say('我写一百个字，你回一个“哦”？', 'woman'),
  'sound/9': say('我的奶茶！就剩冰块了！', 'woman'),
  'sound/not0': say('它可没惹我！', 'woman'),
  'sound/not1': say('它比你听话！', 'woman'),
  'sound/not2': say('不是这个，再想！', 'woman'),
  'sound/open': noise('drawer'),
  'sound/creak': noise('door-open'),
  'sound/on': noise('switch-on'),
  'sound/board': noise('slide-up'),
};
