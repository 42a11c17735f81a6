// How a character that has come to life leaves the paper: by what it is, the others by turns.
import { Captions } from '../../../kit/captions';
import { type Sound, say } from '../../../kit/sounds';
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import type { StoryLevel } from '../../baseScript/StoryLevel';
import { hops } from '../hops';

interface Exit {
  /** Who leaves like this; nobody in particular for ways that suit all. */
  who: string;
  teacher: string;
  cat: string;
  /** The words of the win page. */
  words: string;
  isChased?: boolean;
  /** Seconds until the win page comes, where the cat runs too. */
  lasts?: number;
  leaves(node: Node, level: StoryLevel): Promise<unknown>;
}

const left = -660;

/** The cat speaks before it runs: a bubble that ran along would pass before the teacher's face. */
export async function heard(level: StoryLevel): Promise<void> {
  await level.wait(1.2);
  level.node.getBelow(Captions)?.hush();
}

const exits: Exit[] = [
  {
    who: '',
    teacher: '字、字活了！',
    cat: '会跑？能吃吗？',
    words: '先生，您的字跑啦！',
    isChased: true,
    lasts: 4.7,
    leaves: (node, level) =>
      level.together(level.move(node, 1.1, { x: left, angle: 24 }, 'quadIn'), hops(node, 4)),
  },
  {
    who: '',
    teacher: '下来！那是猫！',
    cat: '喵？谁骑着我？',
    words: '先生，您的字骑猫走啦！',
    lasts: 4.7,
    async leaves(node, level) {
      const { x, y } = level.child('cat');
      await level.move(node, 0.5, { x, y: y + 140, scale: 0.36 }, 'quadOut');
      await heard(level);
      level.loop('cat', 'run');
      void hops(node, 5, 16);
      await level.together(
        level.move(node, 1.4, { x: left }, 'quadIn'),
        level.move('cat', 1.4, { x: left }, 'quadIn'),
      );
    },
  },
  {
    who: '',
    teacher: '它还会翻跟头！',
    cat: '我也会，我不翻！',
    words: '先生，您的字翻着跟头走啦！',
    leaves: (node, level) =>
      level.together(level.move(node, 1.6, { x: -left, angle: -720 }), hops(node, 5, 90)),
  },
  {
    who: '鸟鸣龙',
    teacher: '飞、飞走了！',
    cat: '回来！我不饿！',
    words: '先生，您的字飞啦！',
    leaves(node, level) {
      const flaps = tween(node);
      for (let i = 0; i < 8; i++) flaps.to(0.09, { scaleY: 0.72 }).to(0.1, { scaleY: 1.12 });
      flaps.start();
      return level.move(node, 1.5, { x: 180, y: 960, angle: -14 }, 'quadIn');
    },
  },
  {
    who: '兔羊',
    teacher: '蹦得真高！',
    cat: '有我高吗？',
    words: '先生，您的字蹦走啦！',
    leaves: (node, level) =>
      level.together(level.move(node, 1.3, { x: -left }), hops(node, 4, 170)),
  },
  {
    who: '丸轧',
    teacher: '滚、滚走了！',
    cat: '毛线球！我追！',
    words: '先生，您的字滚走啦！',
    isChased: true,
    lasts: 4.7,
    leaves: (node, level) => level.move(node, 1.4, { x: left, angle: 900 }, 'quadIn'),
  },
  {
    who: '汪注淮洗活泌治酒',
    teacher: '它还会游泳！',
    cat: '水？我不去！',
    words: '先生，您的字游走啦！',
    async leaves(node, level) {
      await level.move(node, 0.3, { angle: 70, scaleX: 0.8 });
      const waves = tween(node);
      for (let i = 0; i < 3; i++)
        waves.by(0.3, { y: 50 }, 'sineInOut').by(0.3, { y: -50 }, 'sineInOut');
      waves.start();
      await level.move(node, 1.8, { x: left });
    },
  },
];

/** The number of the way out. */
export function exitOf(made: string, topic: number): number {
  const own = exits.findIndex(({ who }) => who.includes(made));
  const shared = exits.filter(({ who }) => !who).length;
  return own < 0 ? topic % shared : own;
}

export const exitAt = (i: number): Exit => exits[i];

/** What the win page says of each. */
export const endings = exits.map(({ words }) => words);

export const exitLines: Record<string, Sound> = Object.fromEntries(
  exits.flatMap(({ teacher, cat }, i) => [
    [`alive${i}`, say(teacher, 'grandpa')],
    [`cat${i}`, say(cat, 'cat')],
  ]),
);
