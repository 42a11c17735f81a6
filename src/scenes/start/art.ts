// The lake on which the game begins.
import { type Drawing, drawing } from '../../../art/pictures/svg';

/**
 * Each pair is a place between 0 and 1 and the colour there; the pairs have to come in rising
 * order.
 */
const stops = (...colours: [at: number, colour: string][]) =>
  colours.map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`).join('');
/**
 * Runs from the top to the bottom of whatever shape it fills, so the same colours stretch with a
 * taller shape. The id is what fill="url(#…)" refers to.
 */
const downwards = (id: string, ...colours: [at: number, colour: string][]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops(...colours)}</linearGradient>`;

/**
 * x and y name roughly the upper left of the cloud, not its middle. The second path lays a bluish
 * shade along the underside of the white one.
 */
const cloud = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">
    <path d="M22 70a26 26 0 0 1 4-51 38 38 0 0 1 70-6 30 30 0 0 1 44 20 20 20 0 0 1-2 37z" fill="#fff"/>
    <path d="M22 70a26 26 0 0 1-20-20c14 10 34 6 44 2 12 8 32 8 44-2 16 8 40 8 60-6a20 20 0 0 1-12 26z" fill="#d7edfb"/>
  </g>`;
/**
 * The origin is the foot of the tree, so y can be read off the hill it stands on; at scale 1 the
 * tip is 74 higher. The last path darkens the right half.
 */
const fir = (x: number, y: number, scale: number) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">
    <rect x="-4" y="-4" width="8" height="16" fill="#8b5a3c"/>
    <path d="M0-74L22-30H12L28 0H-28L-12-30H-22z" fill="#4fa94a"/>
    <path d="M0-74L22-30H12L28 0H0z" fill="#3c9040"/>
  </g>`;
/**
 * The second half mirrors the first: at a width of 120 the line rises over 60 and dips over the
 * next 60.
 */
const wave = (x: number, y: number, width: number) =>
  `<path d="M${x} ${y}q${width / 4}-12 ${width / 2} 0t${width / 2} 0" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".4"/>`;
/**
 * Three stalks grow upwards from y. The short, thick strokes at the tips of two of them are the
 * brown heads.
 */
const reed = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})" stroke="#3f8c34" stroke-width="7" stroke-linecap="round" fill="none">
    <path d="M0 0Q-4-70-18-120M10 0Q12-90 22-150M22 0Q34-60 52-96"/>
    <path d="M-18-120v-30M22-150v-34" stroke="#8b5a3c" stroke-width="15"/>
  </g>`;

// Level at both ends: beside the stage of a wide window they go on as straight lines.
const far =
  'M-500 110C-440 110-410 46-330 46S-210 104-130 104 10 30 110 30 270 96 350 96 450 72 500 72';
/**
 * Left open because it serves twice: closed down to 400 it is the filled hill, and by itself the
 * light line along its crest.
 */
const near = 'M-500 200C-440 200-420 165-340 165S-150 215-30 215 190 160 290 160 440 178 500 178';
/**
 * Used in the same two ways, but closed at 850, the lower edge of the picture.
 */
const shore = 'M-500 286C-420 286-330 272-240 272S-60 290 40 290 240 276 320 276 440 284 500 284';

/**
 * Later shapes cover earlier ones. The hills are filled down to 400 and the sky to 350, both below
 * the shore at about 286, so that the water hides their lower edges and no gap shows. The firs
 * come after the near hill and before the water, and the reeds come last, in front of the banks.
 */
const shapes = `
  <defs>
    ${downwards('sky', [0, '#4fb6f5'], [0.55, '#a8e0fb'], [1, '#fdf3cf'])}
    ${downwards('far', [0, '#b9e6c0'], [1, '#8fd3a0'])}
    ${downwards('near', [0, '#a9e05a'], [1, '#6fbd48'])}
    ${downwards('water', [0, '#8fe0f5'], [0.35, '#4fb9ea'], [1, '#2483c9'])}
    <radialGradient id="glow">
      <stop offset="0" stop-color="#fffbe0" stop-opacity=".9"/>
      <stop offset="1" stop-color="#fff6c4" stop-opacity="0"/>
    </radialGradient>
  </defs>
  <rect x="-500" y="-850" width="1000" height="1200" fill="url(#sky)"/>
  <circle cx="0" cy="-40" r="420" fill="url(#glow)"/>
  ${cloud(-350, -640, 1.3)}${cloud(150, -730, 1)}${cloud(230, -250, 1.05)}${cloud(-430, -200, 0.9)}
  <path d="${far}V400H-500z" fill="url(#far)"/>
  <path d="${near}V400H-500z" fill="url(#near)"/>
  <path d="${near}" fill="none" stroke="#d6f58c" stroke-width="7" opacity=".8"/>
  ${fir(-300, 196, 1.1)}${fir(-250, 204, 0.8)}${fir(290, 184, 1)}${fir(340, 184, 1.25)}${fir(-430, 176, 0.9)}
  <path d="${shore}V850H-500z" fill="url(#water)"/>
  <path d="${shore}" fill="none" stroke="#e8fbff" stroke-width="9" opacity=".8"/>
  ${wave(-330, 330, 120)}${wave(180, 340, 150)}${wave(-90, 480, 130)}${wave(-420, 540, 150)}
  ${wave(240, 560, 130)}${wave(-200, 640, 170)}${wave(90, 700, 140)}${wave(-380, 760, 120)}
  <path d="M-500 700Q-390 680-330 760T-250 850H-500z" fill="#6fbd48"/>
  <path d="M500 660Q400 660 350 750T270 850H500z" fill="#6fbd48"/>
  ${reed(-330, 770)}${reed(318, 776)}`;

/**
 * The origin lies in the middle of the picture: 1000 by 1700, starting at -500 and -850, so x ends
 * at 500 and y at 850. The shapes above are drawn to these limits.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-lake': { ...drawing(1000, 1700, shapes, -500, -850), pixels: 1 },
};
