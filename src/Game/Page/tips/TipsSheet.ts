import { Component } from '../../../stage/component';
import type { Label, Sprite } from '../../../stage/looks';
import { showPicture } from '../showPicture';
import type { Content } from './readTips';

export const sheetWidth = 315;
const margin = 16;

/** A sheet of paper that shows a tip or an answer in whatever form it has. */
export class TipsSheet extends Component {
  columns: Label[] = [];
  words: Label | null = null;
  picture: Sprite | null = null;

  fill(content: Content): void {
    const texts = content.kind === 'columns' ? content.columns : [];
    // All begin at the same height, the first and longest one in the middle.
    const top = ((texts[0]?.length ?? 0) * (this.columns[0]?.size ?? 0)) / 2;
    this.columns.forEach((label, i) => {
      label.node.y = top;
      label.node.active = i < texts.length;
      label.text = texts[i] ?? '';
      if (content.kind === 'columns') label.node.x = content.places[i] ?? 0;
    });
    const { words, picture } = this;
    if (words) {
      words.node.active = content.kind === 'words';
      words.height = this.node.height - 2 * margin;
      words.text = content.kind === 'words' ? content.words : '';
    }
    if (!picture) return;
    picture.node.active = content.kind === 'picture';
    if (content.kind !== 'picture') return;
    showPicture(picture, content.picture, sheetWidth - margin, this.node.height - margin);
  }
}
