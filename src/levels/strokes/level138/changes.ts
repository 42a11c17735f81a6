// Characters that become others when one stroke moves.

export interface Change {
  from: string;
  /** The stroke, from 0 in writing order. */
  stroke: number;
  /** How far it has to go, in the units of the outlines, and what that makes. */
  to: { character: string; x: number; y: number; prize: string; near?: number }[];
  /** What the teacher says about it. */
  riddle: string;
}

export const changes: Change[] = [
  {
    from: '太',
    stroke: 3,
    to: [{ character: '犬', x: 283, y: 560, prize: 'dog' }],
    riddle: '太字想变成狗！',
  },
  {
    from: '玉',
    stroke: 4,
    to: [{ character: '主', x: -274, y: 455, prize: 'crown' }],
    riddle: '玉想当家做主！',
  },
  {
    from: '旧',
    stroke: 0,
    to: [
      { character: '田', x: 308, y: 0, prize: 'sheaf-of-rice' },
      { character: '由', x: 308, y: 175, prize: 'sprout' },
      { character: '甲', x: 308, y: -175, prize: 'turtle' },
    ],
    riddle: '旧字想去下田！',
  },
  {
    from: '庄',
    stroke: 0,
    // Also right beside the arm of 土 it reads as a dot.
    to: [{ character: '压', x: 262, y: -550, prize: 'elephant', near: 135 }],
    riddle: '庄要被压扁啦！',
  },
  {
    from: '旱',
    stroke: 6,
    to: [{ character: '里', x: 0, y: 335, prize: 'house' }],
    riddle: '天旱，躲进家里！',
  },
];

/** How far from its place a stroke may lie, in the units of the outlines. */
const usual = 86;

export const madeBy = ({ to }: Change, x: number, y: number) =>
  to.find((goal) => Math.max(Math.abs(goal.x - x), Math.abs(goal.y - y)) < (goal.near ?? usual));
