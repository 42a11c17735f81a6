// Characters that become others when one stroke moves.

export interface Change {
  from: string;
  /** The numbers by which its strokes are known, in writing order. */
  numbers: number[];
  to: {
    stroke: number;
    character: string;
    /** The nodes that mark where it belongs and show what it makes. */
    target: string;
    shows: string;
    /** How far it has to go, in the units of the outlines, and how near to that is right on the scene. */
    x: number;
    y: number;
    near: [x: number, y: number];
    prize: string;
  }[];
  /** What the teacher says about it. */
  riddle: string;
}

export const changes: Change[] = [
  {
    from: '太',
    numbers: [2, 3, 4, 1],
    to: [
      {
        stroke: 1,
        character: '犬',
        target: 'daanNode',
        shows: 'daan_1',
        x: 283,
        y: 560,
        near: [50, 30],
        prize: 'dog',
      },
    ],
    riddle: '太字想变成狗！',
  },
  {
    from: '玉',
    numbers: [2, 3, 4, 5, 1],
    to: [
      {
        stroke: 1,
        character: '主',
        target: 'daanNode',
        shows: 'daan_2',
        x: -274,
        y: 455,
        near: [50, 40],
        prize: 'crown',
      },
    ],
    riddle: '玉想当家做主！',
  },
  {
    from: '杠',
    numbers: [1, 2, 3, 4, 5, 7, 6],
    to: [
      {
        stroke: 6,
        character: '杆',
        target: 'daanNode1',
        shows: 'daan_3',
        x: 0,
        y: 220,
        near: [50, 40],
        prize: 'triangular-flag',
      },
      {
        stroke: 5,
        character: '杜',
        target: 'daanNode2',
        shows: 'daan_6',
        x: 0,
        y: -190,
        near: [35, 20],
        prize: 'evergreen-tree',
      },
    ],
    riddle: '杠想当旗杆！',
  },
  {
    from: '庄',
    numbers: [2, 1, 3, 4, 5, 6],
    to: [
      {
        stroke: 2,
        character: '压',
        target: 'daanNode',
        shows: 'daan_4',
        x: 262,
        y: -550,
        near: [50, 40],
        prize: 'elephant',
      },
    ],
    riddle: '庄要被压扁啦！',
  },
  {
    from: '旱',
    numbers: [1, 2, 3, 4, 5, 6, 7],
    to: [
      {
        stroke: 7,
        character: '里',
        target: 'daanNode',
        shows: 'daan_5',
        x: 0,
        y: 335,
        near: [30, 40],
        prize: 'house',
      },
    ],
    riddle: '天旱，躲进家里！',
  },
];
