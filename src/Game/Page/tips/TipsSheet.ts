import { Component } from '../../../stage/component';
import type { Label, Sprite } from '../../../stage/looks';
import { evenLines } from '../../../stage/text';
import { showPicture } from '../showPicture';
import { type Content, calmest } from './readTips';

export const sheetWidth = 315;
const margin = 16;
const line = sheetWidth - 36;
/** How much longer a line may be where that keeps an item of a list whole. */
const reach = 8;
const usual = 34;
const largest = 56;
/** Smaller letters are hard to read on a small phone. */
const readable = 31;

/** Items of a list stay on one line, or break where a reader breathes, also when that takes more lines. */
function calm(label: Label, text: string): string {
  const measure = (words: string) => label.lineWidth(words, label.size);
  const linesOf = (item: string) => {
    if (measure(item) <= line + reach) return [item];
    const widths = [line, line + reach];
    return calmest(
      [0, 1, 2].flatMap((more) => widths.map((width) => evenLines(item, width, measure, more))),
    );
  };
  return text.split('\n').flatMap(linesOf).join('\n');
}

/** Items of a long list share a line where two of them fit. */
function closer(label: Label): string {
  const lines: string[] = [];
  for (const item of label.text.split('\n')) {
    const both = `${lines.at(-1)}  ${item}`;
    if (lines.length && label.lineWidth(both, readable) <= label.width)
      lines[lines.length - 1] = both;
    else lines.push(item);
  }
  return lines.join('\n');
}

/** A sheet of paper that shows a tip or an answer in whatever form it has. */
export class TipsSheet extends Component {
  columns: Label[] = [];
  words: Label | null = null;
  picture: Sprite | null = null;

  fill(content: Content): void {
    const texts = content.kind === 'columns' ? content.columns : [];
    const length = Math.max(...texts.map((text) => text.length));
    // One column alone has room for larger letters.
    const size = texts.length === 1 ? Math.min(64, (this.node.height - 90) / length) : 42;
    this.columns.forEach((label, i) => {
      label.size = size;
      // All begin at the same height, the longest one in the middle.
      label.node.y = (length * size) / 2;
      label.node.active = i < texts.length;
      label.text = texts[i] ?? '';
      if (content.kind === 'columns') label.node.x = content.places[i] ?? 0;
    });
    this.write(content.kind === 'words' ? content.words : '');
    const { picture } = this;
    if (!picture) return;
    picture.node.active = content.kind === 'picture';
    if (content.kind !== 'picture') return;
    showPicture(picture, content.picture, sheetWidth - margin, this.node.height - margin);
  }

  private write(text: string): void {
    const { words } = this;
    if (!words) return;
    words.node.active = text !== '';
    words.height = this.node.height - 2 * margin;
    const isList = text.includes('\n');
    words.width = isList ? line + reach : line;
    // A single line fills the sheet.
    const room = (usual * words.width) / words.lineWidth(text, usual);
    words.size = Math.min(largest, Math.max(usual, Math.floor(room)));
    words.text = isList ? calm(words, text) : text;
    if (words.fittedSize < words.size) words.text = text;
    if (words.fittedSize >= readable) return;
    words.size = readable;
    words.text = closer(words);
  }
}
