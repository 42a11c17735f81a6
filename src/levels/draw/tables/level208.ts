// Somebody shouts for help in knee-deep water and has to spell the word, for the lifeguard cannot swim
// and reads slowly. What is thrown to him sounds like what was written.
import type { DrawData } from '../types';

export const table: DrawData = {
  places: { normal: 61, rmhj: 11 },
  record: {
    levelTitle: '猜字5',
    winText: '站起来一看，水才到膝盖！',
    loseText: '你画的啥你自己都不知道吗？',
  },
  tip: '有人喊“救”什么？他说一笔，你写一笔',
  winLine: '站起来一看，水才到膝盖！',
  hints:
    '这个字是“人字头”,这一笔画是“横”,这一笔画是“竖”,这一笔画是“横折”,这一笔画是“横”,这一笔画是“横折钩”,最后一笔画是“竖”,请选择正确答案',
  says: [
    '救……人字头！',
    '一横！咕噜咕噜！',
    '一竖！快点写！',
    '横折！拐个弯！',
    '一横！封上口！',
    '横折钩！钩住我！',
    '一竖！没气啦！',
    '快扔给我呀！',
  ],
  verdict: '看到字，有救了！',
  enough: '别画啦，我要沉了！',
  showsProgress: true,
  backdrop: 'beach',
  counter: { light: '#58c4e4', dark: '#1c7fb4', rim: '#d8f6ff', edge: '#e9fbff' },
  waves: true,
  props: [
    ['duck', -318, 20, 92],
    ['tropical-fish', 318, -30, 84],
  ],
  reader: { who: 'man', voice: 'man', sunk: 80 },
  guest: { who: 'strongman', voice: 'hero', begs: '我也不会游泳！', noise: 'gasp' },
  taker: 'reader',
  rises: 80,
  card: 'swim-board',
  answers: {
    A: { face: '合', out: 'bento-box', says: '谁要盒饭啊！' },
    B: { face: '令', out: 'bell', says: '扔铃铛干嘛！' },
    C: { face: '命', out: 'ring-buoy', low: 176, says: '咦？水才到膝盖！' },
    D: { face: '舍', out: 'snake', says: '妈呀，是蛇！' },
  },
  right: 'C',
};
