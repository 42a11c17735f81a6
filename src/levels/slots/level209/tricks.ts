// Mother says homework, and a boy knows four of the thirty-six stratagems.
export const tricks = [
  { plan: '先夸妈妈漂亮：', answer: [...'美人计'] },
  { plan: '再装没人在家：', answer: [...'空城计'] },
  { plan: '假装还嫌太少：', answer: [...'欲擒故纵'] },
  { plan: '实在不行就溜：', answer: [...'走为上计'] },
];

/** Two of them belong to a fifth one, which hurts. */
export const tiles = [...'空苦上欲人纵走故计美肉为城擒'];
