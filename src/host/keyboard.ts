// Lends the game a text box of the page, which brings the device's keyboard and its way of typing.
import { EditBox, type Keyboard } from '../stage/edit-box';
import type { Screen } from './screen';

export class PageKeyboard implements Keyboard {
  private input: HTMLInputElement | null = null;

  constructor(private readonly screen: Screen) {
    EditBox.keyboard = this;
  }

  open(box: EditBox): void {
    this.input?.remove();
    const input = document.createElement('input');
    this.input = input;
    const { x, y, width, height } = box.node.ownBox;
    const corner = this.screen.toPage({ x, y: y + height });
    Object.assign(input.style, {
      position: 'fixed',
      left: `${corner.x}px`,
      top: `${corner.y}px`,
      width: `${width * corner.unit}px`,
      height: `${height * corner.unit}px`,
      font: `${(box.label?.size ?? 32) * corner.unit}px title, sans-serif`,
      textAlign: 'center',
      border: 'none',
      borderRadius: '12px',
      outline: 'none',
      background: '#fffdf4',
      color: '#6b3a16',
    });
    input.value = box.text;
    input.inputMode = box.digitsOnly ? 'numeric' : 'text';
    input.autocomplete = 'off';
    const report = (event: Event) => {
      // While letters are still being turned into characters there is nothing to report.
      if (!(event as InputEvent).isComposing) box.change(input.value);
    };
    input.addEventListener('input', report);
    input.addEventListener('compositionend', () => box.change(input.value));
    input.addEventListener('keydown', (event) => {
      event.stopPropagation();
      if (event.key === 'Enter' && !event.isComposing) box.blur();
    });
    input.addEventListener('blur', () => box.blur());
    document.body.append(input);
    input.focus();
  }

  close(): void {
    const { input } = this;
    this.input = null;
    input?.remove();
  }
}
