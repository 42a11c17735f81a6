// The tiles of the word grids: one at rest for each colour, one under the finger, one for a miss.
import type { Drawing } from '../../../art/pictures/draw';
import { drawing } from '../../../art/pictures/svg';
import { colours } from './colours';

function tile(light: string, dark: string, rim: string, edge: string): Drawing {
  const face = `<linearGradient id="face" x1="0" y1="0" x2="0" y2="1">
    <stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`;
  return drawing(
    70,
    76,
    `<defs>${face}</defs>
    <rect x="0" y="8" width="70" height="68" rx="17" fill="${rim}"/>
    <rect x="1.25" y="1.25" width="67.500" height="67.500" rx="16" fill="url(#face)" stroke="${edge}" stroke-width="2.500"/>
    <rect x="12" y="6" width="46" height="6" rx="3" fill="#fff" opacity=".6"/>`,
  );
}

const resting = Object.entries(colours).map(([name, { rim }]) => [
  `tile-${name}`,
  tile('#fffef8', '#fff1d2', rim, '#ffffff'),
]);

export const drawings: Record<string, Drawing> = {
  ...Object.fromEntries(resting),
  'tile-lit': tile('#ffe873', '#ffc02e', '#d1820c', '#fff6c4'),
  'tile-miss': tile('#ffd3cb', '#ff9d90', '#cf5a4c', '#ffe9e4'),
};
