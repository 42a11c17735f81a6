// Lends the game a text box of the page, which brings the device's keyboard and its way of typing.
import { EditBox, type Keyboard } from '../stage/edit-box';
import type { Screen } from './screen';

export class PageKeyboard implements Keyboard {
  private input: HTMLInputElement | null = null;
  private box: EditBox | null = null;

  constructor(private readonly screen: Screen) {
    EditBox.keyboard = this;
    // The keyboard itself can make the window smaller.
    window.addEventListener('resize', () => this.place());
  }

  open(box: EditBox): void {
    this.box?.blur();
    const input = document.createElement('input');
    [this.box, this.input] = [box, input];
    Object.assign(input.style, {
      position: 'fixed',
      boxSizing: 'border-box',
      textAlign: 'center',
      border: 'none',
      borderRadius: '12px',
      outline: 'none',
      background: '#fffdf4',
      color: '#6b3a16',
    });
    this.place();
    input.value = box.text;
    input.inputMode = box.digitsOnly ? 'numeric' : 'text';
    input.autocomplete = 'off';
    const report = () => {
      box.change(input.value);
      if (input.value !== box.text) input.value = box.text;
    };
    input.addEventListener('input', (event) => {
      // While letters are still being turned into characters there is nothing to report.
      if (!(event as InputEvent).isComposing) report();
    });
    input.addEventListener('compositionend', report);
    input.addEventListener('keydown', (event) => {
      if (event.key === 'Enter' && !event.isComposing) box.blur();
    });
    input.addEventListener('blur', () => box.blur());
    document.body.append(input);
    input.focus();
    this.keepFocus();
  }

  /** A tap is followed by a mouse press of its own, which would take the focus from a box elsewhere. */
  private keepFocus(): void {
    const keep = (event: Event) => event.preventDefault();
    window.addEventListener('mousedown', keep, { capture: true, once: true });
    setTimeout(() => window.removeEventListener('mousedown', keep, { capture: true }), 400);
  }

  /** Covers the box on the canvas. */
  private place(): void {
    const { box, input, screen } = this;
    if (!box || !input) return;
    const { x, y, width, height } = box.node.ownBox;
    const corner = screen.toPage({ x, y: y + height });
    Object.assign(input.style, {
      left: `${corner.x}px`,
      top: `${corner.y}px`,
      width: `${width * corner.unit}px`,
      height: `${height * corner.unit}px`,
      font: `${(box.label?.size ?? 32) * corner.unit}px title, sans-serif`,
    });
  }

  close(): void {
    const { input } = this;
    [this.box, this.input] = [null, null];
    input?.remove();
  }
}
