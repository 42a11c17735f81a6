// What twenty points can make of a life, in three lines each.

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
    one: '1岁  你普普通通，可妈妈说，\n你是全世界第一名。',
    two: '2岁  你得了一场普普通通的感冒，',
    end: '这辈子，剧终。',
  },
  2: {
    look: 'YanZhi',
    one: '1岁  你太美了，提亲的排到城外，\n可你还没长牙。',
    two: '2岁  连天上的石头都想来看看你，',
    end: '这辈子，剧终。',
  },
  3: {
    look: 'ZhiLi',
    one: '1岁  你十天学完了四书和微积分，\n就是还没学会上厕所。',
    two: '2岁  你日夜想先有鸡还是先有蛋，',
    end: '想太多，剧终。',
  },
  4: {
    look: 'TiZhi',
    one: '1岁  别的宝宝学走路，\n你背着奶奶去买菜。',
    two: '2岁  你吃西瓜太急，没等奶奶切，',
    end: '这辈子，剧终。',
  },
  5: {
    look: 'CaiFu',
    one: '1岁  你家有多有钱？\n你的尿布都锁在保险柜里。',
    two: '2岁  传家的大钻石从柜顶滚下来，',
    end: '这辈子，剧终。',
  },
  6: {
    look: 'Sheng',
    one: '1岁  靠氪金神力，你主宰了世界，\n第一道命令：全家睡午觉！',
    two: '999岁  你什么都有了，\n可妈妈还是喊你：宝宝。',
    end: '',
  },
};
