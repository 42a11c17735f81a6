// A dragon that still lacks mouth, horn and eye. All four are drawn around one zero point.
import { iconShapes } from '../icons';
import { placed } from '../svg';
import { disc, type Table } from './shapes';

/** What the paths of the icon show, counted from the back. */
const [horn, tongue, teeth, socket, pupil] = [6, 8, 9, 11, 12];
const missing = [horn, tongue, teeth, socket, pupil];

const side = 400;

function dragonWith(wanted: (path: number) => boolean, more = '') {
  let count = 0;
  const shapes = iconShapes('dragon').replace(/<(path|ellipse)[^>]*>/g, (path) =>
    wanted(count++) ? path : '',
  );
  const scaled = `<g transform="scale(${side / 128})">${shapes}${more}</g>`;
  return placed(
    side,
    side,
    `<g transform="translate(${-side / 2} ${-side / 2})">${scaled}</g>`,
    -side / 2,
    -side / 2,
  );
}

export const dragon: Table = {
  'wall-dragon': () => dragonWith((path) => !missing.includes(path)),
  'dragon-mouth': () => dragonWith((path) => path === tongue || path === teeth),
  'dragon-horn': () => dragonWith((path) => path === horn),
  'dragon-eye': () =>
    dragonWith((path) => path === socket || path === pupil, disc(40.8, 25.4, 0.8, '#fff')),
};
