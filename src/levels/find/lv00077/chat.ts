// Her phone: she writes and writes, and he …
import { click, InputBlocker } from '../../../stage/button';
import { at, hidden, layer, type NodeData, node, opacity } from '../../../stage/scene';
import { area, picture, plate, text } from '../../../stage/words';
import { closeButton } from '../../../XqModuleRes/frame/words';
import { ChatNode } from './ChatNode';

/**
 * Heights are set by hand to fit the wrapped text: 74 holds two lines, 48 one. A longer text needs
 * a new height, or it outgrows its bubble.
 */
const talk: [she: string, height: number][] = [
  ['走了一万步，鞋都磨破了！', 74],
  ['楼下新开了火锅店！', 74],
  ['我生气了！！！', 48],
];
const his = 48;

const bubble = (
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
  said: string,
) =>
  node(
    'bubble',
    at(x, y),
    plate(
      width,
      height,
      { light: colour, dark: colour, rim: colour, edge: colour },
      {
        radius: 18,
        depth: 0,
        shadow: false,
      },
    ),
    node('words', text(said, 26, { width: width - 24, lineHeight: 1.2 })),
  );

/**
 * The upper edge of the next bubble, carried from one pair to the next, so the order of talk
 * matters.
 */
let top = 204;
const lines: NodeData[] = talk.flatMap(([words, height]) => {
  // Bubbles are placed by their middles. The first pair gives 204 - 37 = 167 and 204 - 74 - 6 - 24
  // = 100, and the next one starts at 70.
  const [hers, answer] = [top - height / 2, top - height - 6 - his / 2];
  top = answer - his / 2 - 6;
  return [
    bubble(-22, hers, 226, height, '#ffffff', words),
    bubble(96, answer, 70, his, '#a9e58a', '哦'),
  ];
});

/**
 * Starts hidden; the veil comes first, so it lies behind the phone.
 */
export const chat = node(
  'chatNode',
  hidden,
  layer(5),
  ChatNode,
  node('veil', area(6000, 6000, '#2a1c3a'), opacity(150), InputBlocker),
  node('phone', at(0, -90), picture('chat-phone'), ...lines),
  closeButton('closeBtn', [click(ChatNode, 'onCloseChat')], at(156, 190)),
);
