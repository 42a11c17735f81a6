// What twenty points can make of a life, a line a year.

export type Gift = 'YanZhi' | 'ZhiLi' | 'TiZhi' | 'CaiFu';
export const gifts: Gift[] = ['YanZhi', 'ZhiLi', 'TiZhi', 'CaiFu'];

interface Life {
  /** How it looks: the clips "…_Stand" and "…_Die". */
  look: string;
  one: string;
  /** The last line breaks off at a comma; the end comes a second later. */
  two: string;
  end: string;
}

/** By the number of the route. */
export const lives: Record<number, Life> = {
  1: {
    look: 'Ying',
    one: '1岁  你是普通人家的普通孩子，\n可妈妈说，你是第一名。',
    two: '2岁  你得了一场最普通不过的普通感冒，',
    end: '你死了。',
  },
  2: {
    look: 'YanZhi',
    one: '1岁  你太美了，提亲的排到城外，\n可你还没长牙。',
    two: '2岁  你美得连天上的陨石都动了心，掉了下来，',
    end: '你死了。',
  },
  3: {
    look: 'ZhiLi',
    one: '1岁  出生十天，你学通了四书和微积分，还没学会上厕所。',
    two: '2岁  你日夜不停地想，先有鸡还是先有蛋，',
    end: '你猝死了。',
  },
  4: {
    look: 'TiZhi',
    one: '1岁  你天生神力，一身腱子肉，\n背着奶奶去买菜。',
    two: '2岁  你吃西瓜太急，不听奶奶的话，噎住了，',
    end: '你死了。',
  },
  5: {
    look: 'CaiFu',
    one: '1岁  你家有多有钱？\n你的尿布都锁在保险柜里。',
    two: '2岁  你家的大钻石从柜顶上掉下来，砸中了你，',
    end: '你死了。',
  },
  6: {
    look: 'Sheng',
    one: '1岁  靠氪金神力，你主宰了世界，\n第一道命令：全家睡午觉！',
    two: '',
    end: '',
  },
};
