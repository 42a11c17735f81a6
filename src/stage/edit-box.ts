// A line that the player types. The host half opens the device's keyboard.
import { Component } from './component';
import type { Label } from './looks';

export interface Keyboard {
  open(box: EditBox): void;
  close(box: EditBox): void;
}

export class EditBox extends Component {
  /** Set by the host half. */
  static keyboard: Keyboard | null = null;

  label: Label | null = null;
  placeholder = '';
  maxLength = 20;
  digitsOnly = false;
  private typed = '';
  #editing = false;

  override onLoad(): void {
    this.node.touchSize ||= 88;
    this.node.on('touchstart', (event) => event.stopPropagation(), this);
    // Within the browser's own event, or a phone keeps its keyboard shut.
    this.node.on('touchend', () => this.focus(), this);
    this.show();
  }
  override onDisable(): void {
    this.blur();
  }

  get text(): string {
    return this.typed;
  }
  set text(text: string) {
    this.typed = [...text].slice(0, this.maxLength).join('');
    this.show();
  }

  focus(): void {
    if (!this.isRunning || this.#editing) return;
    this.#editing = true;
    EditBox.keyboard?.open(this);
    this.node.emit('editing-began', this);
  }

  /** Finished characters only, not the letters typed for them. */
  change(text: string): void {
    const before = this.typed;
    this.text = text;
    if (this.typed !== before) this.node.emit('text-changed', this);
  }

  blur(): void {
    if (!this.#editing) return;
    this.#editing = false;
    EditBox.keyboard?.close(this);
    this.node.emit('editing-ended', this);
  }

  private show(): void {
    const { label } = this;
    if (!label) return;
    label.text = this.typed || this.placeholder;
    label.node.opacity = this.typed ? 255 : 130;
  }
}
