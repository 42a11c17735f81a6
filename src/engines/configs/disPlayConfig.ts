// The entries of a debug panel that no screen opens.
interface DisplayGroup {
  id: string;
  name: string;
  disItemIdList: string[];
}
interface DisplayItem {
  id: string;
}

const items: DisplayItem[] = [];
/**
 * Turns "01 02" into "item001" and "item002"; the numbers must be parted by single spaces, or an
 * empty one yields "item0".
 */
const numbered = (numbers: string) => numbers.split(' ').map((number) => `item0${number}`);
const groups: DisplayGroup[] = [
  ['display001', 'UI操作', '01 02 03 04 05 13 20 21 22 28'],
  [
    'display002',
    '平台相关',
    '05 06 07 08 05 11 14 15 16 17 18 19 23 25 26 29 30 31 32 33 34 35 36 37 38',
  ],
  ['display003', '框架内容', '39'],
  ['display004', '内置模式', '12 24 27'],
].map(([id, name, numbers]) => ({ id, name, disItemIdList: numbered(numbers) }));

export const Desk = {
  getDeskDisplayListInfo: () => groups,
  // Without an id, or with an empty one, the whole list is returned; with an id, a single item or
  // undefined. Callers have to tell the two shapes apart.
  getDisPlayItemList: (id?: string) => (id ? items.find((item) => item.id === id) : items),
};
