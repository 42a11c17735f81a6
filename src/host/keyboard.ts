// Lends the game a text box of the page, which brings the device's keyboard and its way of typing.
import { EditBox, type Keyboard } from '../stage/edit-box';
import type { Screen } from './screen';

/** iPhones enlarge the page around a box with smaller letters. */
const leastLetter = 16;
/** They also push the page up until a box in its lower part can be seen. */
const lowest = 0.4;
/** Seconds in which a keyboard has gone. */
const gone = 0.5;

/** The lower edge of what is really seen of the page, in its pixels. */
function seenDownTo(): number {
  const seen = window.visualViewport;
  // Somebody who zooms in has no keyboard in the way.
  if (!seen || seen.scale > 1.1) return window.innerHeight;
  return Math.min(window.innerHeight, seen.offsetTop + seen.height);
}

export class PageKeyboard implements Keyboard {
  private readonly input = document.createElement('input');
  private box: EditBox | null = null;
  /** Letters are being turned into characters. */
  private isComposing = false;
  /** The game has written something else meanwhile. */
  private isOld = false;

  constructor(private readonly screen: Screen) {
    EditBox.keyboard = this;
    window.addEventListener('resize', () => this.place());
    const { input } = this;
    Object.assign(input, {
      autocomplete: 'off',
      autocapitalize: 'off',
      spellcheck: false,
      enterKeyHint: 'done',
    });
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
    // Older Safaris don't tell with the event whether letters are still on their way.
    input.addEventListener('input', () => {
      if (!this.isComposing) this.report();
    });
    input.addEventListener('compositionstart', () => {
      this.isComposing = true;
      this.isOld = false;
    });
    input.addEventListener('compositionupdate', ({ data }) => this.box?.compose(data));
    input.addEventListener('compositionend', ({ data }) => {
      this.isComposing = false;
      if (this.isOld) input.value = (this.box?.text ?? '') + data;
      this.report();
    });
    input.addEventListener('keydown', (event) => {
      // Some browsers say of the key that ends a composition only that an input method took it.
      const isTaken = event.isComposing || event.keyCode === 229;
      if (event.key === 'Enter' && !isTaken) this.box?.blur();
    });
    // What has the focus keeps it while another window is in front.
    input.addEventListener('blur', () => this.box?.blur(document.activeElement === input));
  }

  get height(): number {
    const { bottom } = this.screen.canvas.getBoundingClientRect();
    return Math.max(0, bottom - seenDownTo()) / this.screen.toPage({ x: 0, y: 0 }).unit;
  }

  open(box: EditBox): void {
    const { input } = this;
    if (this.box !== box) {
      this.box = box;
      this.isComposing = false;
      input.value = box.text;
      input.inputMode = box.digitsOnly ? 'numeric' : 'text';
      Object.assign(input.style, {
        opacity: box.isUnseen ? '0' : '1',
        pointerEvents: box.isUnseen ? 'none' : 'auto',
      });
      this.place();
      document.body.append(input);
    }
    input.focus();
    this.keepFocus();
  }

  write({ text }: EditBox): void {
    // Whoever writes into a composition breaks it off.
    if (this.isComposing) this.isOld = true;
    else if (this.input.value !== text) this.input.value = text;
  }

  close(): void {
    const { input } = this;
    // Ends a composition, which gives the last text.
    input.blur();
    this.box = null;
    input.remove();
    // An iPhone moves the page up for the keyboard, and not always down again.
    window.scrollTo(0, 0);
    // The screen has kept its size for the keyboard, and may have got another one meanwhile.
    setTimeout(() => this.screen.fit(), gone * 1000);
  }

  private report(): void {
    const { box, input } = this;
    if (!box) return;
    box.change(input.value);
    this.write(box);
  }

  /** A tap is followed by a mouse press of its own, which would take the focus from a box elsewhere. */
  private keepFocus(): void {
    const keep = (event: Event) => event.preventDefault();
    const capture = { capture: true, once: true };
    window.addEventListener('mousedown', keep, capture);
    // That of the next finger is meant.
    const forget = () => window.removeEventListener('mousedown', keep, capture);
    window.addEventListener('pointerdown', forget, capture);
  }

  /** Covers the box on the canvas. */
  private place(): void {
    const { box, input, screen } = this;
    if (!box) return;
    const { x, y, width, height } = box.node.ownBox;
    const corner = screen.toPage({ x, y: y + height });
    const top = box.isUnseen ? Math.min(corner.y, window.innerHeight * lowest) : corner.y;
    const letter = Math.max(leastLetter, (box.label?.size ?? 32) * corner.unit);
    Object.assign(input.style, {
      left: `${corner.x}px`,
      top: `${top}px`,
      width: `${width * corner.unit}px`,
      height: `${height * corner.unit}px`,
      font: `${letter}px title, sans-serif`,
    });
  }
}
