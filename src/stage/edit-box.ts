// A line that the player types. The host half opens the device's keyboard.
import { Component } from './component';
import type { Label } from './looks';
import type { Node } from './node';

export interface Keyboard {
  /** How much of the screen it covers from below, in design units. */
  readonly height: number;
  open(box: EditBox): void;
  /** The game has changed the text of the open box. */
  write(box: EditBox): void;
  /** Reports the last text first. */
  close(box: EditBox): void;
}

const blink = 0.55;

export class EditBox extends Component {
  /** Set by the host half. */
  static keyboard: Keyboard | null = null;
  /** The one that the keyboard is open for. */
  static current: EditBox | null = null;
  /** What can't be seen at the lower edge of the screen while somebody writes. */
  static get covered(): number {
    return EditBox.current ? (EditBox.keyboard?.height ?? 0) : 0;
  }

  label: Label | null = null;
  placeholder = '';
  maxLength = 20;
  digitsOnly = false;
  /** What counts of a typed text; the rest never stays in the box. */
  keeps = (text: string): string => text;
  /** Only the keyboard shows, and the label has all that is typed, also letters on the way. */
  isUnseen = false;
  /** Blinks behind the words of an unseen box. */
  caret: Node | null = null;
  private typed = '';
  private draft = '';
  private time = 0;

  override onLoad(): void {
    this.node.touchSize ||= 88;
    this.node.on('touchstart', (event) => event.stopPropagation(), this);
    // Within the browser's own event, or a phone keeps its keyboard shut.
    this.node.on('touchend', () => this.focus(), this);
    this.show();
  }
  override onDisable(): void {
    this.blur(true);
  }
  override update(dt: number): void {
    if (!this.caret) return;
    this.time += dt;
    this.caret.opacity = this.isOpen && this.time % (2 * blink) < blink ? 255 : 0;
  }

  get isOpen(): boolean {
    return EditBox.current === this;
  }
  get text(): string {
    return this.typed;
  }
  set text(text: string) {
    this.typed = [...this.keeps(text)].slice(0, this.maxLength).join('');
    if (this.isOpen) EditBox.keyboard?.write(this);
    this.show();
  }

  focus(): void {
    if (!this.isRunning) return;
    const isNew = !this.isOpen;
    if (isNew) EditBox.current?.blur();
    EditBox.current = this;
    this.time = 0;
    this.show();
    // Also when it is open: the tap would take the focus away.
    EditBox.keyboard?.open(this);
    if (isNew) this.node.emit('editing-began', this);
  }

  /** Letters that are still being turned into characters. */
  compose(letters: string): void {
    this.draft = letters;
    this.show();
  }

  /** Finished characters only, not the letters typed for them. */
  change(text: string): void {
    const before = this.typed;
    this.draft = '';
    this.text = text;
    if (this.typed !== before) this.node.emit('text-changed', this);
    if ([...this.keeps(text)].length > this.maxLength) this.node.emit('text-full', this);
  }

  /** Who is only called away goes on writing later: that is no end. */
  blur(isAway = false): void {
    if (!this.isOpen) return;
    EditBox.current = null;
    EditBox.keyboard?.close(this);
    this.compose('');
    if (!isAway) this.node.emit('editing-ended', this);
  }

  private show(): void {
    const { label, caret } = this;
    if (!label) return;
    const words = this.typed + (this.isUnseen ? this.draft : '');
    const isWaiting = this.isUnseen && this.isOpen;
    label.text = words || (isWaiting ? '' : this.placeholder);
    label.node.opacity = words ? 255 : 130;
    // Packs hold the letters of the hint, and not all that players write.
    if (this.isUnseen) label.family = words ? 'device' : 'title';
    if (!caret) return;
    if (!this.isOpen) caret.opacity = 0;
    const lines = label.lines();
    const last = lines[lines.length - 1];
    caret.x = label.node.x + (last ? label.lineWidth(last) / 2 + 8 : 0);
    caret.y = label.node.y - ((lines.length - 1) / 2) * label.fittedSize * label.lineHeight;
  }
}
