import type { Paint } from '../../stage/looks';

/** The colours of boards and buttons. */
export const paints = {
  orange: { light: '#ffb84d', dark: '#ff8a2b', rim: '#c2560f', edge: '#ffd58a' },
  cream: { light: '#fffdf4', dark: '#fff0cd', rim: '#d9a860', edge: '#f0c987' },
  wood: { light: '#c98648', dark: '#a9642c', rim: '#6f3a14', edge: '#e5ac6c' },
  blue: { light: '#7fd4ff', dark: '#2f9be8', rim: '#1b6cb0', edge: '#ffffff' },
  yellow: { light: '#ffe27a', dark: '#ffb51f', rim: '#c97f0a', edge: '#ffffff' },
  white: { light: '#ffffff', dark: '#fff7e2', rim: '#d9a860', edge: '#c98648' },
  /** The three faces of buttons with words. */
  sky: { light: '#b5e2ff', dark: '#63bdfa', rim: '#2b7fc0', edge: '#ffffff' },
  gold: { light: '#ffe36e', dark: '#ffc300', rim: '#c97f0a', edge: '#ffffff' },
  red: { light: '#f58a6d', dark: '#d73f2c', rim: '#9c2415', edge: '#ffffff' },
  /** Behind short messages. */
  dusk: { light: '#5b4334', dark: '#46301f', rim: '#2b1a0e', edge: '#7a5c48' },
} satisfies Record<string, Paint>;

/** Letters on bright boards. */
export const ink = '#6b3a16';
/** Letters and discs on whatever has a colour, and the line around such letters on orange. */
export const bright = '#fffaf0';
export const titleOutline = '#9c4a12';
