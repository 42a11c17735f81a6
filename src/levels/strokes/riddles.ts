// What the readers ask for whoever finds nothing: the easiest first. "*" stands for the big character
// itself.
const table = `
  一 最懒的字，躺着不动！
  口 吃饭说话全靠它！
  大 不小，是什么？
  十 两只手，几个手指？
  木 两个它就成林！
  三 几只小猪盖房子？
  二 一双筷子，有几根？
  八 章鱼有几只脚？
  米 煮饭先淘什么？
  人 你、我、他，都是什么？
  小 不大，是什么？
  土 蚯蚓住在什么里？
  水 口渴了，喝什么？
  天 小鸟在哪儿飞？
  日 太阳的另一个名字！
  月 中秋节晚上看什么？
  田 水稻长在哪儿？
  * 每一笔都要！
  中 不左不右，在哪儿？
  上 不下，是什么？
  下 不上，是什么？
  王 老虎头上写着什么？
  山 愚公要搬走什么？
  火 碰到它，烫手！
  井 青蛙坐在哪儿看天？
  来 不去，是什么？
  出 不进，是什么？
  旧 不新，是什么？
  开 芝麻芝麻，什么门！
  关 不开，是什么？
  早 起床见面，说什么好？
  明 日和月，手拉手！
  不 小宝宝最爱说什么？
  牛 谁哞哞叫？
  羊 谁咩咩叫？
  半 西瓜对切，一人几个？
  个 一什么苹果？
  只 一什么小猫？
  七 几个小矮人陪公主？
  六 骰子有几个面？
  长 短的反面是什么？
  干 湿衣服，晒一晒！
  工 上班就是上什么？
  丁 种花的人叫园什么？
  本 作业写在什么子上？
  古 十张嘴，是什么字？
  杏 小树底下张着嘴！
  呆 嘴巴挂在树上！
  合 一人一口，是什么字？
  犬 大字加点，汪汪叫！
  光 没有头发叫什么头？
  石 悟空从什么里蹦出来？
  右 不左，是什么？
  正 不歪，是什么？
  卜 兔子爱吃萝什么？
  叶 秋天树上掉什么？
  角 牛头上长着什么？
  用 筷子有什么处？
  尺 量一量，用什么子？
  平 “苹”丢了草帽！
  尿 宝宝夜里画地图！
  灭 消防员来了，火怎样？
  灰 火烧完，剩下什么？
  吴 魏、蜀，还有谁？
  斤 一什么等于十两？
  厂 造汽车的叫工什么？
  术 变兔子的是魔什么？
  未 还没到的叫什么来？
  厌 烦死人叫讨什么？
  反 里朝外，衣服穿什么了？
  共 大家坐公什么汽车？
  才 聪明孩子是天什么？
  元 一块钱叫一什么？
  介 自我什么绍？
  谷 山和山中间是什么？
  美 大大的羊，是什么字？
  克 巧什么力最甜？
  比 跑步、跳高是什么赛？
  企 什么鹅住在南极？
  类 垃圾要分什么？
  吐 做鬼脸，什么舌头？
  夹 什么子咬住衣服？
  吉 过年说大什么大利？
  止 禁什么吸烟？
  占 抢座位叫什么座？
  并 肩挨着肩，什么排走！
  兰 什么州拉面最香？
  丫 小姑娘叫小什么头？
  士 打针的是护什么？
  丰 庄稼大什么收！
  主 请客的是什么人？
  川 熊猫老家四什么？
  巾 小学生戴红领什么？
  由 自什么自在？
  甲 乌龟背着什么？
  申 猴年也叫什么年？
  丑 牛年也叫什么年？
  示 举手表什么同意？
  旦 新年第一天叫元什么？
  胡 圣诞老人的白什么子？
  朝 “嘲”闭上了嘴！
  咕 肚子饿了怎么叫？
  此 什么路不通？
  夫 练武叫练功什么？
  吞 不嚼，一口什么下去？
  村 乡下人住在什么里？
  对 不错，就是什么？
  树 小鸟在哪儿做窝？
  寸 “村”边没了树！
  圣 什么诞老人来了！
  怪 悟空打妖什么！
  枝 小鸟站在树什么上？
  支 一什么铅笔？
  又 “对”少了一半！
  卉 好多花叫花什么？
  权 说了算，叫有什么？
  杜 写诗的什么甫？
  乂 “父”丢了两点！
  兑 “说”丢了言字旁！
  匕 短刀叫什么首？
  尸 “户”丢了一点！
  廿 两个十，手拉手！
  丨 一根棍子站起来！
  冂 “门”丢了一点！
  凵 盒子没有盖！
  匚 盒子倒了，口朝右！
  曰 孔子一开口就是它！
  丄 “上”丢了一小横！
  廾 “开”丢了帽子！
  ⺕ “雪”的下半身！
`;

/**
 * The first space parts character from riddle, and whatever follows a second one is dropped, so a
 * riddle must hold no plain space. If a character stood there twice, the later riddle would win
 * but keep the earlier place.
 */
const riddles = new Map(
  table
    .trim()
    .split('\n')
    .map((line) => line.trim().split(' ') as [string, string]),
);
/**
 * A Map keeps the order in which keys were added, so this is the order of the table, and moving a
 * line there changes what is asked first.
 */
const order = [...riddles.keys()];

/**
 * The big character goes by "*" even if it has a line of its own: when the whole is 田, looking up
 * 田 gives the riddle of the star.
 */
const keyOf = (character: string, whole: string) => (character === whole ? '*' : character);

/** What somebody who looks for strokes in the whole is asked. */
export const riddleOf = (character: string, whole: string): string | undefined =>
  riddles.get(keyOf(character, whole));

/** The easiest first, and last those that nobody asks for. */
export function byEase<T extends { character: string }>(hidden: T[], whole: string): T[] {
  const rank = ({ character }: T) => {
    // 口 gets 1 and the big character 17, counted from 0.
    const place = order.indexOf(keyOf(character, whole));
    // A character without a riddle would be -1 and come first; the length puts it behind all that
    // have one.
    return place < 0 ? order.length : place;
  };
  // Sorts a copy, because `sort` would reorder the caller's list. Equal ranks keep their order, so
  // characters without a riddle stay as they were given.
  return [...hidden].sort((a, b) => rank(a) - rank(b));
}
