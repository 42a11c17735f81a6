// The teacher has crossed out everything that sounds like nonsense. All of it is true.
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { HeldRows } from '../HeldRows';

export class level192 extends HeldRows {
  protected readonly holdSeconds = 0.4;
  /** How many are right, and of how many. */
  tipsLabelNode!: Node;
  tipsLabel2Node!: Node;

  override start(): void {
    super.start();
    this.write(this.tipsLabelNode, '0');
    // Counted from the boards themselves, so nine of them give "/9".
    this.write(this.tipsLabel2Node, `/${this.content.children.length}`);
  }

  protected override opens(): void {
    if (this.currentYesNum === 0) this.interrupt('begin');
  }

  private write(node: Node, words: string): void {
    const label = node.get(Label);
    if (label) label.text = words;
  }

  /**
   * HeldRows has already raised the count and shown "quan" when this is called, so the first board
   * writes "1".
   */
  protected marked(board: Node, index: number): void {
    this.write(this.tipsLabelNode, `${this.currentYesNum}`);
    this.interrupt(`more${index}`);
    void this.react('pupil', { clip: 'hops', idle: 'rests' });
    void this.corrects(board);
  }

  private async corrects(board: Node): Promise<void> {
    const tick = board.child('quan/dui');
    // "quan" is already visible here; without this the tick would stand over the cross while that
    // is still shrinking.
    tick.scale = 0;
    await this.move(board.child('cuo'), 0.2, { scale: 0 });
    // Waits for the cross to go, so the exchange takes 0.4 s in all.
    await this.move(tick, 0.2, { scale: 1 }, 'backOut');
  }

  protected override allMarked(): void {
    this.sound('mainSound/zaojuwin');
    this.loop('teacher', 'gapes');
    this.loop('pupil', 'cheers');
  }
}
