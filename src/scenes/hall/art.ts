// The town in which the game begins.
import { type Drawing, drawing } from '../../../art/pictures/svg';

/**
 * Runs from top to bottom of the shape it fills, with 0 at its upper edge and 1 at its lower. The
 * sky rectangle starts at -850 and is 900 high, so its stop at 0.42 lies at -472. Shapes take the
 * colours up by the id, as url(#sky).
 */
const gradient = (id: string, ...colours: [at: number, colour: string][]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${colours
    .map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

/**
 * A house is drawn upwards from its foot. SVG counts y downwards, so all that stands above the
 * foot has a negative y within the house.
 */
interface House {
  /** The middle of its foot. */
  x: number;
  y: number;
  width: number;
  height: number;
  wall: string;
  /**
   * The shade: a strip down the right edge and another along the foot.
   */
  side: string;
  roof: string;
  ridge: string;
  door?: boolean;
  /**
   * Rows of windows, which share the height evenly.
   */
  floors: number;
}

/**
 * Takes the middle of the window. The frame is 40 by 48, the glass 28 by 36, and the cross is
 * drawn last so that it lies over the glass.
 */
const windowAt = (x: number, y: number) => `
  <rect x="${x - 20}" y="${y - 24}" width="40" height="48" rx="8" fill="#a8643a"/>
  <rect x="${x - 14}" y="${y - 18}" width="28" height="36" rx="4" fill="#ffe9a3"/>
  <path d="M${x} ${y - 18}v36M${x - 14} ${y}h28" stroke="#a8643a" stroke-width="4"/>`;

/**
 * Has no x of its own: it stands around 0, which is the middle of the house once the group is
 * moved. The frame is 56 wide and 88 high.
 */
const doorAt = (y: number) => `
  <path d="M-28 ${y}v-62q0-26 28-26t28 26v62z" fill="#8a4b28"/>
  <path d="M-20 ${y}v-60q0-20 20-20t20 20v60z" fill="#c0673a"/>
  <circle cx="11" cy="${y - 32}" r="4" fill="#ffd76a"/>`;

/** A roof whose eaves turn up at the ends. */
const roofOver = (width: number, y: number, roof: string, ridge: string) => {
  // Here y is the top of the wall. The eaves reach 34 beyond it on both sides and hang a little
  // below its edge, while the ridge is 22 shorter at each end: a wall 142 wide gets eaves from
  // -105 to 105 and a ridge from -49 to 49.
  const half = width / 2;
  return `<path d="M${-half - 34} ${y - 12}Q${-half + 6} ${y - 14} ${-half + 22} ${y - 62}H${half - 22}Q${half - 6} ${y - 14} ${half + 34} ${y - 12}Q${half + 10} ${y + 14} ${half - 20} ${y + 12}H${-half + 20}Q${-half - 10} ${y + 14} ${-half - 34} ${y - 12}z" fill="${roof}"/>
    <path d="M${-half + 14} ${y - 64}H${half - 14}" stroke="${ridge}" stroke-width="13" stroke-linecap="round"/>
    <path d="M${-half - 20} ${y - 6}Q0 ${y + 12} ${half + 20} ${y - 6}" fill="none" stroke="#fff" stroke-width="5" opacity=".28"/>`;
};

const house = ({ x, y, width, height, wall, side, roof, ridge, door, floors }: House) => {
  const half = width / 2;
  // The top 30 of the wall stay free for the roof. With a height of 290 and 3 floors a step is
  // about 86.7, and the windows have their middles near -217, -130 and -43.
  const step = (height - 30) / floors;
  const rows = Array.from({ length: floors }, (_, i) => -height + 30 + step * (i + 0.5));
  // Two columns need a wall wider than 110; a narrower one gets a single column in the middle. The
  // limits are exclusive: a width of 150 still takes the second case and puts its windows at -41
  // and 41.
  const columns =
    width > 150 ? [-half + 42, half - 42] : width > 110 ? [-half + 34, half - 34] : [0];
  const panes = rows.flatMap((row) => columns.map((column) => windowAt(column, row)));
  // Later shapes cover earlier ones, so the door lies over the windows where they meet, and the
  // roof comes last to hide the upper edge of the wall.
  return `<g transform="translate(${x} ${y})">
    <ellipse cx="10" cy="2" rx="${half + 26}" ry="12" fill="#3f7d2c" opacity=".35"/>
    <rect x="${-half}" y="${-height}" width="${width}" height="${height}" fill="${wall}"/>
    <rect x="${half - 16}" y="${-height}" width="16" height="${height}" fill="${side}"/>
    <rect x="${-half}" y="-16" width="${width}" height="16" fill="${side}"/>
    ${panes.join('')}${door ? doorAt(0) : ''}
    ${roofOver(width, -height, roof, ridge)}
  </g>`;
};

/**
 * Grows from its foot: the scale applies inside the shift, so a smaller tree still stands at x, y.
 * The crown ends 162 above the foot before scaling.
 */
const tree = (x: number, y: number, scale: number) => `
  <g transform="translate(${x} ${y}) scale(${scale})">
    <path d="M-9 0Q-4-40-8-70H8Q4-40 9 0z" fill="#8b5a3c"/>
    <circle cx="-26" cy="-86" r="34" fill="#5fb548"/><circle cx="26" cy="-90" r="36" fill="#52a63e"/>
    <circle cx="0" cy="-122" r="40" fill="#6cc24f"/><circle cx="-12" cy="-134" r="15" fill="#9be06f" opacity=".7"/>
  </g>`;

/**
 * Flags hang on the cord itself. Its control point lies in the middle, so at a share t the curve
 * has sunk by 2 * sag * t * (1 - t), which is what hang adds. With a sag of 74 the middle flag
 * hangs 37 lower than the ends, half of the sag.
 */
const bunting = (x1: number, x2: number, y: number, sag: number) => {
  const colours = ['#ff6b5e', '#ffc93c', '#4fb9ea', '#7ccf4e', '#f58fc0'];
  const count = 9;
  const flags = Array.from({ length: count }, (_, i) => {
    const share = (i + 0.5) / count;
    const x = x1 + (x2 - x1) * share;
    const hang = y + 4 * sag * share * (1 - share) * 0.5;
    return `<path d="M${x - 15} ${hang}H${x + 15}L${x} ${hang + 32}z" fill="${colours[i % colours.length]}"/>`;
  });
  return `<path d="M${x1} ${y}Q${(x1 + x2) / 2} ${y + sag} ${x2} ${y}" fill="none" stroke="#8a5a3a" stroke-width="5"/>${flags.join('')}`;
};

/**
 * Five petals, each the same circle turned by another 72 degrees around the middle, with the heart
 * painted over their inner ends.
 */
const flower = (x: number, y: number, colour: string) =>
  `<g transform="translate(${x} ${y})" fill="${colour}">${[0, 72, 144, 216, 288]
    .map((turn) => `<circle cy="-7" r="5.5" transform="rotate(${turn})"/>`)
    .join('')}<circle r="4.4" fill="#ffe06b"/></g>`;

/** Hopscotch in chalk on the street; its squares are counted in characters. */
const hopscotch = `
  <g fill="none" stroke="#fffdf2" stroke-width="8" stroke-linecap="round" stroke-linejoin="round" opacity=".85">
    <path d="M-60 520H60L66 604H-66zM-136 604H136L148 700H-148zM0 604V700M-78 700H78L86 808H-86z"/>
    <path d="M-26 562H26M-100 634H-46M-108 668H-42M48 630H96M52 652H94M46 676H104M0 726V784M-34 754H34"/>
  </g>
  <g transform="translate(250 640)"><ellipse cx="2" cy="12" rx="30" ry="10" fill="#b98a4e" opacity=".4"/><path d="M-26 8Q-28-14-4-16 24-18 27 2 26 14 0 14T-26 8z" fill="#9fb0bd"/><path d="M-16-4Q-10-12 4-11" fill="none" stroke="#dfe8ee" stroke-width="5" stroke-linecap="round"/></g>`;

/**
 * The order counts: town paints the first two behind the others by their index. A new house in the
 * back row has to go before the front ones, and both slices must then move.
 */
const houses: House[] = [
  {
    x: -374,
    y: -150,
    width: 142,
    height: 290,
    wall: '#ffe3c2',
    side: '#efc596',
    roof: '#4f8fc9',
    ridge: '#3a73a8',
    floors: 3,
  },
  {
    x: 374,
    y: -150,
    width: 142,
    height: 260,
    wall: '#fff0d2',
    side: '#ecd0a0',
    roof: '#58a86a',
    ridge: '#418a52',
    floors: 3,
  },
  {
    x: -252,
    y: -140,
    width: 150,
    height: 196,
    wall: '#fff3dc',
    side: '#efd5ab',
    roof: '#ef6a4a',
    ridge: '#c84a2e',
    floors: 1,
    door: true,
  },
  {
    x: 254,
    y: -140,
    width: 156,
    height: 206,
    wall: '#ffdfe0',
    side: '#f0bcb8',
    roof: '#8a6cc4',
    ridge: '#6d50a6',
    floors: 1,
    door: true,
  },
];

/**
 * Painted from back to front. The grass comes after trees and houses and covers their feet where
 * it reaches them; the street lies on the grass, and the chalk on the street. All of it is laid
 * out around the origin, from -500 to 500 and from -850 to 850.
 */
const town = `
  <defs>
    ${gradient('sky', [0, '#3fadf3'], [0.42, '#93d8fb'], [0.72, '#fff0c8'])}
    ${gradient('far', [0, '#bfe9c4'], [1, '#93d6a2'])}
    ${gradient('grass', [0, '#a9e05a'], [0.3, '#86cb45'], [1, '#5aa93a'])}
    ${gradient('street', [0, '#fff0c4'], [1, '#f2d090'])}
    <radialGradient id="glow"><stop offset="0" stop-color="#fffbe0" stop-opacity=".95"/><stop offset="1" stop-color="#fff6c4" stop-opacity="0"/></radialGradient>
  </defs>
  <rect x="-500" y="-850" width="1000" height="900" fill="url(#sky)"/>
  <circle cx="0" cy="-330" r="380" fill="url(#glow)"/>
  <path d="M-500-270C-430-270-390-345-290-335S-90-300 20-330 190-370 280-335 420-290 500-290V0H-500z" fill="url(#far)"/>
  ${tree(-150, -150, 0.9)}${tree(146, -150, 0.8)}
  ${houses.slice(0, 2).map(house).join('')}
  ${houses.slice(2).map(house).join('')}
  ${bunting(-206, 200, -372, 74)}
  <path d="M-500-156Q-250-178 0-158T500-160V850H-500z" fill="url(#grass)"/>
  <path d="M-500-156Q-250-178 0-158T500-160" fill="none" stroke="#d6f58c" stroke-width="8" opacity=".8"/>
  <path d="M-96-158Q-130-60-270 60-420 240-440 850H440Q420 240 270 60 130-60 96-158z" fill="url(#street)"/>
  <path d="M-96-158Q-130-60-270 60-420 240-440 850M440 850Q420 240 270 60 130-60 96-158" fill="none" stroke="#d9b26c" stroke-width="8" opacity=".6"/>
  ${hopscotch}
  ${flower(-330, -90, '#fff')}${flower(-390, -40, '#ff8fb0')}${flower(340, -80, '#fff')}${flower(396, -30, '#b78cf2')}
  ${flower(-300, -30, '#b78cf2')}${flower(300, -40, '#ff8fb0')}${flower(-456, 90, '#fff')}${flower(462, 110, '#ff8fb0')}`;

const cloud = `
  <path d="M22 70a26 26 0 0 1 4-51 38 38 0 0 1 70-6 30 30 0 0 1 44 20 20 20 0 0 1-2 37z" fill="#fff"/>
  <path d="M22 70a26 26 0 0 1-20-20c14 10 34 6 44 2 12 8 32 8 44-2 16 8 40 8 60-6a20 20 0 0 1-12 26z" fill="#d7edfb"/>`;

/**
 * Nine squares of 12 with gaps of 6. They reach from -24 to 24, which leaves a margin of 4 in the
 * sign's box of 56.
 */
const dots = [-18, 0, 18].flatMap((x) =>
  [-18, 0, 18].map((y) => `<rect x="${x - 6}" y="${y - 6}" width="12" height="12" rx="3"/>`),
);

/**
 * A tooth reaches from 12 to 26 out of the middle. The ring of the gear covers 8 to 18, so the two
 * overlap and no gap shows between them.
 */
const teeth = [0, 45, 90, 135, 180, 225, 270, 315].map(
  (turn) => `<rect x="-5" y="-26" width="10" height="14" rx="3" transform="rotate(${turn})"/>`,
);

/**
 * The keys are the names by which picture asks for them, as modeCard does with sign-levels. The
 * last two numbers of a drawing are its left and upper edge: -28 for a size of 56 puts the origin
 * in the middle.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-town': { ...drawing(1000, 1700, town, -500, -850), pixels: 1 },
  'white-cloud': drawing(156, 84, cloud, 0, -10),
  'sign-levels': drawing(56, 56, `<g fill="#fff">${dots.join('')}</g>`, -28, -28),
  'sign-gear': drawing(
    56,
    56,
    `<g fill="#fff">${teeth.join('')}</g><circle r="13" fill="none" stroke="#fff" stroke-width="10"/>`,
    -28,
    -28,
  ),
  'sign-endless': drawing(
    56,
    56,
    '<path d="M0 0C8-12 22-12 22 0S8 12 0 0-22-12-22 0-8 12 0 0z" fill="none" stroke="#fff" stroke-width="8"/>',
    -28,
    -28,
  ),
};
