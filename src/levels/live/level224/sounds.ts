/*
 * Names the spoken lines and noises of the level. The numbers after wants follow the list in
 * chase.ts, since boasts builds the key from a tag.
 */
import { inSoundFolder, noise, say } from '../../../kit/sounds';

export const sounds = inSoundFolder({
  opens: say('作业追来啦！', 'boy'),
  safe: say('今天自由啦！', 'boy'),
  baozha: noise('explosion', { speed: 1.3 }),
  bell: noise('bell'),
  wants0: say('抄十遍！', 'demon'),
  wants1: say('背全文！', 'demon'),
  wants2: say('算到天亮！', 'demon'),
  wants3: say('写八百字！', 'demon'),
  wants4: say('默写三遍！', 'demon'),
  wants5: say('大声朗读！', 'demon'),
  wants6: say('错题重做！', 'demon'),
  wants7: say('明天考试！', 'demon'),
});
