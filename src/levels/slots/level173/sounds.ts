/*
 * Gives the couple's lines: what is said with a new message, the reply to a solved one, and the
 * puzzled answer to a wrong one.
 */
import { noise, say } from '../../../kit/sounds';

/**
 * There is no 'ask1', since the first message opens with 'poke-grandma'. The numbered replies
 * belong to the reader, so grandpa has the odd ones.
 */
export const sounds = {
  ask2: say('她做的菜嘛……', 'grandpa'),
  ask3: say('嫁给你，就像……', 'grandma'),
  ask4: say('那我就是……', 'grandpa'),
  ask5: say('我这个人呀……', 'grandma'),
  ask6: say('老太婆，你看天上！', 'grandpa'),
  'sound/1': say('哼，你才是牛！', 'grandpa'),
  'sound/2': say('那今晚你洗碗！', 'grandma'),
  'sound/3': say('没牛粪，花能开？', 'grandpa'),
  'sound/4': say('噗！算你会说话。', 'grandma'),
  'sound/5': say('我知道，我知道。', 'grandpa'),
  'sound/6': say('走，回家吃饭！', 'grandma'),
  send: noise('whoosh'),
  'lost-grandma': say('啥？看不懂！', 'grandma'),
  'lost-grandpa': say('啥？看不懂！', 'grandpa'),
  'poke-grandma': say('帮我发表情！', 'grandma'),
  'poke-grandpa': say('是她先不理我的！', 'grandpa'),
};
