// Draws a contact sheet for art/sheets/motions.ts: one row a clip, its moments side by side.
import { autoDetectRenderer, Container, Text } from 'pixi.js';
import { columns, moments, type SheetOrder } from '../../art/sheets/moments';
import { type Row, sheets } from '../../art/sheets/rows';
import { Area, Mask } from '../stage/looks';
import { Node } from '../stage/node';
import { addAtlas, type Frame } from '../view/textures';
import { View } from '../view/view';

/**
 * The order comes as percent-encoded JSON after the question mark, which slice(1) drops. Without a
 * query JSON.parse gets an empty string and throws, and nothing is drawn.
 */
const order = JSON.parse(decodeURIComponent(location.search.slice(1))) as SheetOrder;
const frames: Record<string, Frame>[] = await (await fetch('atlas/frames')).json();
// The index in the list is also the picture's address, so frames and pictures must be numbered
// alike.
for (const [i, frame] of frames.entries()) {
  const picture = await (await fetch(`atlas/${i}`)).blob();
  addAtlas(await createImageBitmap(picture), frame);
}

// A machine may have no font for Chinese.
document.fonts.add(await new FontFace('labels', 'url(atlas/font)').load());

const small = order.sheet === 'actors';
const cell = small ? { width: 260, height: 250 } : { width: 280, height: 330 };
const labelWidth = 250;
const width = labelWidth + columns * cell.width;
/**
 * Three rows of actors are 750 units high, which the resolution of 0.4 below turns into 300
 * pixels.
 */
const height = cell.height * order.rows.length;

const page = new Container();
const world = new Node('sheet');
const labels = new Container();

function area(parent: Node, x: number, y: number, colour: string): Node {
  const node = parent.addChild(new Node('row'));
  // With these anchors the node hangs from its upper left corner, and y counts upwards: row i
  // reaches from -i to -(i + 1) cell heights.
  Object.assign(node, { x, y, width, height: cell.height, anchorX: 0, anchorY: 1, colour });
  return node;
}

function drawRow({ label, figure, clip }: Row, i: number): void {
  const top = -i * cell.height;
  area(world, 0, top, i % 2 ? '#d9f1fd' : '#c6eafc').add(Area);
  // Who flies off must not land in another row.
  const frame = area(world, 0, top, '#ffffff');
  frame.add(Mask);
  moments(clip).forEach((time, column) => {
    const node = frame.addChild(new Node(label));
    // The middle of the column: the first one of an actor lies at 250 + 0.5 * 260 = 380.
    node.x = labelWidth + (column + 0.5) * cell.width;
    // Measured from the top of the row: who stands gets 24 units of ground below, an actor at
    // -226, and others hang in the middle, at -125.
    node.y = figure.stands ? 24 - cell.height : -cell.height / 2;
    figure.make(node).pose(clip, time);
  });
  const words = `${label.replace(' ', '\n')}\n${clip.seconds} s${clip.loop ? ' loop' : ''}`;
  const style = { fontFamily: 'labels', fontSize: 32, fill: '#6b3a16' };
  // Pixi's own y counts downwards, hence the turned sign: the third row of actors has its top at
  // -500 and its label at 560.
  labels.addChild(new Text({ text: words, style, x: 12, y: -top + 60 }));
}

const rows = sheets[order.sheet]();
order.rows.forEach((row, i) => {
  drawRow(rows[row], i);
});
// No stage steps this tree, so its nodes are refreshed by hand once before the view takes it.
world.live = true;
world.walk((node) => {
  node.refresh();
});

const renderer = await autoDetectRenderer({
  preference: 'canvas',
  width,
  height,
  resolution: 0.4,
  antialias: true,
});
document.body.append(renderer.canvas as HTMLCanvasElement);
page.addChild(new View().update(world), labels);
renderer.render(page);
// Set last, so that the title changes only after the render call has returned.
document.title = 'drawn';
