// What all who read surnames have in common: cloths full of surnames, two buttons, and a show.
import { effect, figure } from '../../kit/figures';
import type { SizedFigure } from '../../kit/puppet';
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { button, click, InputBlocker } from '../../stage/button';
import { Label, type Paint } from '../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  ref,
  size,
  turn,
  use,
} from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { levelGuessBase } from './levelGuessBase';
import { answers, bubble, marker, pages, spelled } from './parts';

/**
 * What sets one reader of surnames apart from another; surnameScene supplies the rest.
 */
export interface Stall {
  backdrop: string;
  /** Its clips: rest, sees, ponders, hides, chants, bows. */
  teller: SizedFigure;
  /** Where it sits at its table, and on the stage of the show. */
  sits: [x: number, y: number, size: number];
  performs: [x: number, y: number, size: number];
  /** In it the surname shows; how wide it is, and where its middle lies above that of the picture. */
  glass: { picture: string; table: [x: number, y: number, width: number]; middle: number };
  cloth: Paint;
  hem: Paint;
  /**
   * The two colours of the cells, which alternate like a chessboard.
   */
  cells: [string, string];
  /** The letters on the cloth. */
  ink: string;
  /** Around the letters of the show. */
  shade: string;
  /** Where the show is: a place, and the table before the teller, 1000 wide and 660 high. */
  stage: { backdrop: string; table: string };
  marker: string;
  /** What its sheets or cloths are counted in. */
  piece: string;
  /**
   * Keys that begin with "show" or "sorry" also become the lines of the two result pages.
   * levelGuessBase reveals seven of the first and nine of the second, so that many are needed.
   */
  words: Record<string, string>;
}

/**
 * Eight of these make 688 by 568, which just fits on the cloth of 708 by 580.
 */
const pitch = { x: 86, y: 71 };
/**
 * Shared by the hem, the cloth, the cells and the rules sheet, so that the sheet lies exactly over
 * what it hides.
 */
const middle = -92;
const across = 8;
/** The middle of the glass during the show. */
const glassY = -70;

const bursts: [x: number, y: number, letter: number, angle: number][] = [
  [-235, 330, 62, 10],
  [235, 330, 62, -10],
  [0, -360, 64, 0],
  [0, -432, 60, 0],
  [0, -500, 56, 0],
];

/**
 * Builds one hidden result page. levelGuessBase finds the teller, the glass, the applause and the
 * wordNode lines by these names, so they have to stay the same on both sides.
 */
function theatre(name: string, stall: Stall, lines: string[], ...more: NodeData[]): NodeData {
  const { teller, performs, glass } = stall;
  const [x, y, tall] = performs;
  return node(
    name,
    hidden,
    layer(5),
    size(1000, 1800),
    InputBlocker,
    node('place', backdrop(stall.stage.backdrop)),
    node(
      'applause',
      hidden,
      ...[-240, 240].map((x) =>
        node('confetti', at(x, 230), figure(effect('confetti'), 'animation', 300)),
      ),
    ),
    node('teller', at(x, y), figure(teller, 'rest', tall)),
    node('table', at(0, -570), picture(stall.stage.table, 1000)),
    node('glass', at(0, glassY), picture(glass.picture, 400)),
    ...more,
    ...lines.map((line, i) => {
      const place = i < 4 ? [0, -340 - i * 56, 46, 0] : bursts[i - 4];
      const glitter = node(
        'nodeAnim',
        at(0, glassY + 40 - place[1]),
        figure(effect('glitter'), 'animation', 420),
      );
      const words = spelled(
        `wordNode${i}`,
        line,
        place[2],
        stall.shade,
        ...(i < 4 ? [glitter] : []),
      );
      // The place is added afterwards because spelled accepts only nodes as extras.
      return { ...words, words: [...words.words, at(place[0], place[1]), turn(place[3])] };
    }),
  );
}

/**
 * The order in which the keys are written decides which line becomes wordNode0, while the sounds
 * go by the number in the key. Both have to run the same way.
 */
const linesOf = (words: Record<string, string>, kind: string) =>
  Object.keys(words)
    .filter((clip) => clip.startsWith(kind))
    .map((clip) => words[clip]);

/**
 * The level with 64 cells for the surnames of one page, the rules sheet above them, and a theatre
 * for each of the two endings. Only the first gets a glow, a label and a verdict, since the other
 * has no surname to show.
 */
export function surnameScene(name: string, stall: Stall): NodeData {
  const { sits, glass, cloth, cells, ink, piece, words } = stall;
  const [ballX, ballY, ballWidth] = glass.table;
  return prefab(
    name,
    size(750, 1334),
    use(levelGuessBase, {
      md,
      pageNum: 7,
      pItem: marker(stall.marker),
      bubble: ref('bubble/words', Label),
      words,
    }),
    node('backdrop', backdrop(stall.backdrop)),
    node(
      'teller',
      at(sits[0], sits[1]),
      figure(stall.teller, 'rest', sits[2]),
      button(click(levelGuessBase, 'poke')),
    ),
    node(
      'ball',
      at(ballX, ballY),
      picture(glass.picture, ballWidth),
      button(click(levelGuessBase, 'touchBall')),
    ),
    bubble(words.greets),
    pages,
    node('hem', at(0, middle), plate(726, 596, stall.hem, { radius: 30, depth: 12 })),
    node('cloth', at(0, middle), plate(708, 580, cloth, { radius: 24, depth: 0, shadow: false })),
    node(
      'wordLayer',
      at(0, middle),
      size(pitch.x * across, pitch.y * across),
      ...Array.from({ length: across * across }, (_, i) => {
        // Cells fill row by row from the top left. Cell 0 lies at -301, 248.5, and cell 9 is the
        // second of the second row. Taking off 3.5 centres eight columns and rows on the layer.
        const [column, row] = [i % across, Math.floor(i / across)];
        return node(
          'cell',
          at((column - 3.5) * pitch.x, (3.5 - row) * pitch.y),
          area(pitch.x - 6, pitch.y - 6, cells[(column + row) % 2], 12),
          node('Label', text('', 44, { ink })),
        );
      }),
    ),
    ...answers,
    node(
      'prePage',
      layer(4),
      at(0, middle),
      node('sheet', plate(726, 596, paints.cream, { radius: 30, depth: 12 })),
      node(
        '1',
        ...[
          '心里想着你的姓，别出声',
          `每一${piece}都仔细找一找`,
          '看见了点“有”，没看见点“没有”',
        ].flatMap((line, i) => [
          node(
            'icon',
            at(-272, 214 - i * 130),
            picture(['shushing-face', 'eyes', 'ok-hand'][i], 92),
          ),
          node('line', at(60, 214 - i * 130), text(line, 42, { width: 500 })),
        ]),
      ),
      pill(
        'btn',
        '想好了',
        320,
        92,
        paints.gold,
        button(tap, click(levelGuessBase, 'jumpHidePre')),
        at(0, -206),
      ),
    ),
    theatre(
      'resultPage',
      stall,
      linesOf(words, 'show'),
      node('bg2', hidden, at(0, glassY + glass.middle), picture('ef-glow', 430)),
      node(
        'Label',
        hidden,
        at(0, glassY + glass.middle),
        text('', 190, { ink: '#ffffff', outline: stall.shade }),
      ),
      node(
        'verdict',
        hidden,
        at(0, -410),
        plate(460, 120, paints.cream, { radius: 60, depth: 10 }),
        node('words', at(0, 2), text('', 56)),
      ),
    ),
    theatre('resultPage2', stall, linesOf(words, 'sorry')),
    guangGuang,
  );
}
