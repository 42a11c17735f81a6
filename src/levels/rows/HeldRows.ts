// A list whose boards are held until they are marked. All of them have to be, also those further down.
import { HoldSign } from '../../kit/holdSign';
import { boxContains, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { ScrollView } from '../../stage/scroll';
import { endKinds, type TouchEvent } from '../../stage/touch';
import { StoryLevel } from '../baseScript/StoryLevel';

export abstract class HeldRows extends StoryLevel {
  /** The boards. Each has a mark, "quan", that is hidden at first. */
  content!: Node;
  currentYesNum = 0;
  /** All are marked: the list rests. */
  isPlaySound = false;
  /** The board under the finger. */
  currentSelectNode: Node | null = null;
  protected abstract readonly holdSeconds: number;
  protected override readonly rippleBelow = 0;
  private finger: Point = { x: 0, y: 0 };
  private pressed = 0;

  override start(): void {
    super.start();
    const { content } = this;
    content.on('touchstart', (event) => this.moveComponentStart(event), this);
    // Also when the list takes the finger that scrolls it.
    for (const kind of endKinds) content.on(kind, () => this.moveComponentEnd(), this);
  }

  moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
    const { content, isPlaySound } = this;
    const { location } = event;
    if (isPlaySound || !content.parent || !boxContains(content.parent.worldBox, location)) return;
    this.finger = location;
    this.pressed = 0;
    this.currentSelectNode =
      content.children.find(({ worldBox }) => boxContains(worldBox, location)) ?? null;
  }

  moveComponentEnd(): void {
    this.currentSelectNode = null;
    this.sign?.clear();
  }

  private get sign(): HoldSign | null {
    return this.child('holdSign').get(HoldSign);
  }

  private isMarked(board: Node): boolean {
    return board.child('quan').active;
  }

  override update(dt: number): void {
    super.update(dt);
    const { currentSelectNode: board } = this;
    if (!board || this.isMarked(board)) return;
    this.pressed += dt;
    this.sign?.fill(this.finger, this.pressed / this.holdSeconds);
    if (this.pressed >= this.holdSeconds) this.mark(board);
  }

  private mark(board: Node): void {
    const { content } = this;
    this.sign?.clear();
    this.sound('mainSound/pvb1');
    board.child('quan').active = true;
    this.currentYesNum++;
    this.marked(board, content.children.indexOf(board));
    if (this.currentYesNum < content.children.length) return;
    this.isPlaySound = true;
    const list = content.parent?.get(ScrollView);
    if (list) list.enabled = false;
    this.allMarked();
    this.Win(2);
  }

  /** What a mark changes, and who says what to it. */
  protected abstract marked(board: Node, index: number): void;
  protected allMarked(): void {}

  /** Who is tapped says something. */
  poke(_event: TouchEvent, line: string): void {
    if (!this.isPlaySound) this.interrupt(line);
  }
}
