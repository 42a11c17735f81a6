import type { Quiz } from '../types';

/** Grandma keeps the door against those who only live for love. */
export const table: Quiz = {
  name: 'Level_147',
  title: '奶奶把门：恋爱脑别进',
  levelTitle: '恋爱脑测试',
  tip: '想想奶奶会怎么选',
  winText: '奶奶：脑子清醒，来，吃饭！',
  loseText: '都说了恋爱脑别进，你还进',
  backdrop: 'lantern-street',
  host: { who: 'grandma', voice: 'grandma' },
  opens: '恋爱脑，别进！',
  gate: {
    asks: '你是恋爱脑吗？',
    sign: '恋爱脑别进',
    passes: 'No',
    loseText: '都说了恋爱脑别进，你还进',
  },
  way: 'tap',
  questions: [
    '星座说你今天有桃花运，去门口等吗？ | 搬板凳等 → 相信星座的都是恋爱脑，\n不接受反驳。 | *先写作业 → 作业可比桃花香！',
    '星座说你俩天生一对，然后呢？ | 写情书 | 织毛衣 → 都说了相信星座的都是恋爱脑。 | *看他洗不洗碗 → 洗碗的，才靠谱！',
    '没见过面的他说病了，要借钱…… | 全借给他 → 他如果真爱我，\n就不会生这么贵的病。 | *先问奶奶 → 骗子最怕奶奶！',
    '他三天没回你，你在干吗？ | 站着淋雨 | 给他写歌 → 月亮都听哭了，\n就他没听见。 | *吃饭睡觉 → 吃饱了，才有劲！',
    '他说“等一下”，一年了。还等吗？ | 接着等 → 织女一年还能见一回，\n你一年只等来个“一下”。 | *饭都凉了 → 来，奶奶给你热饭！',
  ],
};
