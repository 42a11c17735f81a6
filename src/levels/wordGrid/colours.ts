// The colours of a theme: a board under the tiles, and the rims of the tiles.
import type { Paint } from '../../stage/looks';

export type Colour = 'red' | 'orange' | 'green' | 'blue' | 'purple' | 'pink';

interface Theme {
  board: Paint;
  /** The lower side of a tile. */
  rim: string;
}

const theme = (light: string, dark: string, deep: string, rim: string): Theme => ({
  board: { light, dark, rim: deep, edge: light },
  rim,
});

export const colours: Record<Colour, Theme> = {
  red: theme('#f0806a', '#dd5a48', '#a93a2d', '#e0a184'),
  orange: theme('#ffb257', '#f38f2e', '#bd631a', '#e3ae6b'),
  green: theme('#8ccb5e', '#62ad43', '#3f7d2b', '#b7c583'),
  blue: theme('#7cc5f3', '#4aa0df', '#2b72ab', '#a3c1d4'),
  purple: theme('#b296ea', '#8d70d2', '#6249a0', '#beb0da'),
  pink: theme('#fb9db8', '#ec7398', '#b74a6e', '#e6aebd'),
};
