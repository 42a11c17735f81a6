// Animals act out a saying each; the snake has two parts.
export const acts = ['鸡飞狗跳', '井底之蛙', '虎头蛇尾', '画蛇添足', '守株待兔'].map((words) => ({
  answer: [...words],
}));

/** All that is needed, and no more. */
export const tiles = acts.flatMap(({ answer }) => answer);
