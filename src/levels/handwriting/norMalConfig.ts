export interface Topic {
  id: string;
  tool: string;
}

const tools = [
  '提示：上面加一点变成‘方’字',
  '提示：中间加一横变成‘间’字',
  '提示：加一撇变成‘少’字',
  '现在就靠你自己了，加油！',
];
const topics = [
  ...'万问小卜尤云了今上业目乌九和牛江止从乃司几头休皿免火斤中内囚史庆玉匹么勿非兰立心弓竞主刀灭米',
  ...'夕予帅代不又刁之乒吕句故冶车戎西刊杠折伯李间汪攻仿呢杏旬拔冼咋侍沽银佯坡仕耍准埋侯枉苟烂沁吴',
  ...'棵洒呜动响倘坤茶',
];

/** One more stroke makes exactly one other character of each. */
export const norMalConfig = (): Topic[] => topics.map((id, i) => ({ id, tool: tools[i] ?? '' }));
