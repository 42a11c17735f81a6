// Ten parts, and the characters that two of them make.

/** As they lie on the board, five in a row. */
export const parts = ['艹', '土', '刂', '辶', '亻', '田', '方', '也', '大', '文'];
export const columns = 5;

/** Each part with its partners further on. */
const WordConfigMap: Record<string, string> = {
  艹: '土芏 田苗 方芳 大芖 文芠',
  土: '辶迌 田里 方坊 也地 文坟',
  刂: '文刘',
  辶: '方䢍 也迆 大达 文这',
  亻: '田佃 方仿 也他 大㐲 文伩',
  田: '大奋',
};

const made = new Map(
  Object.entries(WordConfigMap).flatMap(([first, list]) =>
    list.split(' ').map((pair): [string, string] => {
      const [second, character] = pair;
      return [first + second, character];
    }),
  ),
);

export const getMapWord = (a: string, b: string): string | undefined =>
  made.get(a + b) ?? made.get(b + a);

/** Every way to use up all of these parts. */
export function waysToClear(left: string[]): string[][] {
  const [first, ...others] = left;
  if (!first) return [[]];
  return others.flatMap((partner) => {
    const character = getMapWord(first, partner);
    if (!character) return [];
    const ways = waysToClear(others.filter((one) => one !== partner));
    return ways.map((way) => [character, ...way]);
  });
}

/** The two parts of a character. */
export const partsOf = (character: string): string[] => {
  const [pair] = [...made].find(([, one]) => one === character) ?? [''];
  return [...pair];
};

/** The way that everybody can read. */
export const everyday = ['苗', '坊', '刘', '达', '他'];
