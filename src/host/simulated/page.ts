// Simulated adverts on the page, above the canvas.
import './page.css';
import { design, stage } from '../../stage/stage';
import type { Advert, Audience } from './audience';

/** Seconds until a video is over. */
const length = 5;

const products = [
  ['枕', '字典牌枕头', '越睡越有文化'],
  ['伞', '人人牌雨伞', '一把伞，能装下好几个人'],
  ['汤', '半半牌热汤', '喝一半，还剩一半'],
];
const games = [
  ['猫', '猫抓猫'],
  ['瓜', '切切瓜'],
  ['鱼', '鱼上树'],
  ['云', '数云朵'],
];

function element(kind: string, className: string, ...inside: (HTMLElement | string)[]) {
  const made = document.createElement(kind);
  made.className = className;
  made.append(...inside);
  return made;
}

let turn = 0;
/**
 * Each call moves on by one and the remainder starts over: the fourth advert, with turn at 3,
 * shows the pillow again.
 */
function product(): HTMLElement[] {
  const [sign, name, words] = products[turn++ % products.length];
  return [
    element('div', 'tile', sign),
    element('div', 'words', element('h2', '', name), element('p', '', words)),
  ];
}

const contents: Record<Advert['kind'], () => HTMLElement[]> = {
  video: product,
  card: product,
  games: () => [
    element('h2', '', '更多好玩的'),
    element(
      'ul',
      '',
      ...games.map(([sign, name]) => element('li', '', element('div', 'tile', sign), name)),
    ),
  ],
};

function show({ kind, left = 0, top = 0 }: Advert, closed: (isWatched: boolean) => void) {
  const button = element('button', 'close', '关闭');
  const box = element(
    'div',
    `advert ${kind}`,
    element('div', 'mark', '模拟广告'),
    ...contents[kind](),
    button,
  );
  // A host's video stops the game; what the game has stopped itself, it starts itself.
  const isOurs = kind === 'video' && !stage.isFrozen;
  if (isOurs) stage.freeze();
  let seconds = kind === 'video' ? length : 0;
  // Run once by hand below as well, since the clock first ticks after a whole second and the
  // button would say the wrong thing until then.
  const count = () => {
    button.textContent = seconds > 0 ? `${seconds} 秒 · 跳过` : '关闭';
  };
  const clock = setInterval(() => {
    // The clock runs on until the advert is gone, so the count is held at zero.
    seconds = Math.max(0, seconds - 1);
    count();
  }, 1000);
  count();
  // Serves both the button and the game that hides the advert, and does not call closed itself.
  // Cards and sheets have frozen nothing, so ending them again changes nothing.
  const end = () => {
    clearInterval(clock);
    box.remove();
    if (isOurs) stage.thaw();
  };
  button.onclick = () => {
    // The stage runs again before the game hears of the close.
    end();
    // A video closed after three seconds has 2 left and counts as not watched. Cards and sheets
    // begin at 0 and so always count as watched.
    closed(seconds === 0);
  };
  if (kind === 'card') {
    // The card is a square as wide as the design, in pixels. If twice the design's width is
    // visible, it takes half the screen.
    const side = (design.width * page.screenWidth) / stage.visible.width;
    const px = (value: number) => `${value}px`;
    // The card's place counts from the phone's screen, which lies in the middle of the window: 400
    // pixels in a window of 1000 add 300.
    const beside = (window.innerWidth - page.screenWidth) / 2;
    Object.assign(box.style, {
      left: px(left + beside),
      top: px(top),
      width: px(side),
      height: px(side),
    });
  }
  document.body.append(box);
  return end;
}

export const page: Audience = {
  /** A phone's: what lies beside the stage in a wide window is no part of it. */
  get screenWidth() {
    // Pixels for each design unit, times the visible width: 600 by 1200 units in a window 800 high
    // make 400.
    return (stage.visible.width * window.innerHeight) / stage.visible.height;
  },
  get screenHeight() {
    return window.innerHeight;
  },
  show,
  say(words) {
    if (!words) return;
    const line = element('div', 'advert line', words);
    document.body.append(line);
    setTimeout(() => line.remove(), 2000);
  },
};
