// An octopus has no ink left, so the class writes with bubbles. Nothing is judged, and it never ends.
import { Drag } from '../../../Game/Base/Drag';
import { Pen } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** So many bubbles make a sheet of their own, so that the view need not draw the old ones again. */
const sheetSize = 200;
/** So many lines there are for homework. */
const praises = 3;

export class level146 extends StoryLevel {
  protected override readonly rippleBelow = 0;
  DrawingBoard!: Node;
  tianZiGe!: Node;
  private pen: Pen | null = null;
  private praised = 0;

  protected override opens(): void {
    this.sound('opens');
  }

  blow(location: { x: number; y: number }): void {
    if (!this.pen || this.pen.steps.length >= sheetSize) {
      const sheet = this.DrawingBoard.addChild(new Node('sheet'));
      this.pen = sheet.add(Pen, { lineWidth: 5, strokeColour: '#e6fbff' });
    }
    const { x, y } = this.node.fromWorld(location);
    this.pen.circle(x, y, 5);
  }

  reStartBtnEvent(_event: TouchEvent): void {
    for (const sheet of [...this.DrawingBoard.children]) sheet.destroy();
    this.pen = null;
  }

  /** Nothing is judged: the class just enjoys it, each time in other words. */
  submitBtnEvent(_event: TouchEvent): void {
    for (const one of ['octopus', 'fish']) void this.react(one, { clip: 'glad', idle: 'rest' });
    this.sound(this.pen ? `praise${this.praised++ % praises}` : 'empty');
  }

  poke(_event: TouchEvent, who: string): void {
    const sound = who === 'fish' && !this.pen ? 'empty' : who;
    void this.react(who, { sound, clip: 'glad', idle: 'rest' });
  }
}

/** Each movement of the finger leaves a bubble, wherever it goes. */
export class drag_146 extends Drag {
  private get level146Scripte(): level146 {
    return this.node.getAbove(level146) as level146;
  }

  override moveComponentStart(event: TouchEvent): void {
    event.stopPropagation();
    this.level146Scripte.sound('bubble');
  }
  override moveComponent(event: TouchEvent): void {
    event.stopPropagation();
    this.level146Scripte.blow(event.location);
  }
  override moveComponentEnd(event: TouchEvent): void {
    event.stopPropagation();
  }
}
