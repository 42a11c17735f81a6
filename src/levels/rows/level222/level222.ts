// A parrot that always says the opposite. Each board turns over once; who hands in too early has
// believed the parrot.
import { wiggle } from '../../../kit/wiggle';
import { Label, Plate, Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { paints } from '../../../XqModuleRes/frame/paints';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { opposites } from './opposites';

export class level222 extends StoryLevel {
  /** The boards. */
  daanNode: Node | null = null;
  currentYesNum = 0;
  /** Handed in: nothing turns any more. */
  isPlaySound = false;
  protected override readonly rippleBelow = 0;
  private readonly turned = new Set<number>();

  protected override opens(): void {
    if (this.currentYesNum === 0) this.interrupt('begin');
  }

  clickDaanEffect(_event: TouchEvent, index: string): void {
    const i = Number(index);
    const board = this.daanNode?.children[i];
    if (this.isPlaySound || !board) return;
    if (this.turned.has(i)) {
      wiggle(board);
      return;
    }
    this.turned.add(i);
    // Counted at once: who hands in while the last board still turns has turned them all.
    this.currentYesNum++;
    this.interrupt(`back${i}`);
    this.sound('mainSound/click');
    void this.turn(board, ...opposites[i][1]);
    void this.parrot('talks');
  }

  /** What stands on the board gives way to what stands on its back. */
  private async turn(board: Node, words: string, icon: string): Promise<void> {
    const front = [board.child('daanLabel'), board.child('icon')];
    const become = (scale: number) =>
      this.together(...front.map((part) => this.move(part, 0.3, { scale })));
    await become(0);
    const [face, label] = [board.get(Plate), board.child('daanLabel').get(Label)];
    if (face) face.paint = paints.sky;
    if (label) label.text = words;
    const look = board.child('icon').get(Sprite);
    if (look) look.picture = icon;
    this.sound('mainSound/pvb1');
    await become(1);
  }

  private async parrot(clip: string): Promise<void> {
    await this.play('parrot', clip);
    if (this.actor('parrot').animation === clip) this.loop('parrot', 'rests');
  }

  poke(_event: TouchEvent, who: string): void {
    if (this.isPlaySound) return;
    this.interrupt(who);
    if (who === 'parrot') void this.parrot('talks');
    else void this.react('boy', { clip: 'points', idle: 'rests' });
  }

  async submitBtnEvent(): Promise<void> {
    if (this.isPlaySound) return;
    this.isPlaySound = true;
    const isAll = this.currentYesNum === opposites.length;
    this.interrupt(isAll ? 'won' : 'lost');
    this.sound('mainSound/click');
    this.loop('parrot', 'laughs');
    this.loop('boy', isAll ? 'cheers' : 'cries');
    if (isAll) {
      this.Win(2);
      return;
    }
    await this.wait(1);
    this.directLose();
  }
}
