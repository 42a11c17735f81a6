import { noise, type Sound, say, type Voice } from '../../../kit/sounds';

/** What both skies sound like. */
export const noises: Record<string, Sound> = {
  showSun: noise('boing', { volume: 0.7 }),
  shootTarget: noise('explosion', { volume: 0.7 }),
  bow: noise('bow'),
  shoot: noise('arrow'),
  drop: noise('pop'),
  take: noise('whoosh'),
  houyi: say('我的弓呢？', 'hero'),
  houyiXiao: say('哈哈，百发百中！', 'hero'),
  swing: say('手热了，连着射！', 'hero'),
  over1: noise('switch-off'),
};

/** What somebody beside the archer says, under names that no other level has. */
export const told = (
  friend: string,
  voice: Voice,
  lines: Record<Told, string> & Record<string, string>,
): Record<string, Sound> =>
  Object.fromEntries(
    Object.entries({ ...counted, ...lines }).map(([name, text]) => [
      `${friend}_${name}`,
      say(text, voice),
    ]),
  );

/** How many suns are missing: "left1" and so on. */
const counted = Object.fromEntries(
  [...'一两三四五六七八九'].map((number, i) => [`left${i + 1}`, `还差${number}个，再点！`]),
);

type Told = 'few' | 'enough' | 'bow' | 'pull' | 'shootNow' | 'even' | 'dark' | 'cool' | 'over2';
