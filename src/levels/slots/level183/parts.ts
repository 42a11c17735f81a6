import type { Point } from '../../../stage/geometry';

/** As wide as the picture on the scene. */
export const width = 470;
const zoom = width / 128;

/** Counted on the drawing, a square of 128 that looks to the left; on the scene it looks to the right. */
const outline = (...corners: [x: number, y: number][]): Point[] =>
  corners.map(([x, y]) => ({ x: (64 - x) * zoom, y: (64 - y) * zoom }));

interface Part {
  name: string;
  /** What the rooster says of it, with a look at the hungry boy. */
  says: string;
  outline: Point[];
  /** Where its name appears. */
  label: Point;
}

const part = (
  name: string,
  says: string,
  at: [number, number],
  ...corners: [number, number][]
): Part => ({
  name,
  says,
  outline: outline(...corners),
  label: outline(at)[0],
});

/** The first one under a finger counts. */
export const parts: Part[] = [
  part(
    '鸡冠',
    '是帽子，不能摘！',
    [50, 14],
    [33, 30],
    [28, 14],
    [36, 0],
    [68, 0],
    [70, 20],
    [60, 30],
  ),
  part('鸡嘴', '叫早的，不能堵！', [13, 35], [0, 24], [31, 27], [31, 44], [0, 46]),
  part('脖子', '唱歌的，不能啃！', [50, 46], [34, 42], [60, 30], [72, 48], [54, 58], [36, 58]),
  part(
    '尾巴',
    '好看的，不能拔！',
    [97, 40],
    [72, 46],
    [76, 20],
    [98, 10],
    [118, 28],
    [124, 72],
    [104, 78],
    [90, 62],
  ),
  part(
    '翅膀',
    '要飞的，不能烤！',
    [68, 74],
    [46, 62],
    [56, 56],
    [72, 50],
    [94, 66],
    [92, 92],
    [60, 96],
    [46, 88],
  ),
  part(
    '胸脯',
    '练过的，不能煎！',
    [27, 76],
    [12, 62],
    [34, 56],
    [46, 62],
    [46, 90],
    [30, 92],
    [14, 84],
  ),
  part('鸡爪', '走路的，不能卤！', [52, 112], [16, 96], [46, 91], [76, 94], [92, 128], [16, 128]),
];

/** As they lie there. */
export const labels = ['翅膀', '鸡嘴', '胸脯', '尾巴', '鸡爪', '鸡冠', '脖子'];
