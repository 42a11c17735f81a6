import type { Drawing } from '../../../art/pictures/draw';
import { drawing } from '../../../art/pictures/svg';

/** White signs for round buttons. */
const sign = (shapes: string) =>
  drawing(
    64,
    64,
    `<g fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`,
    -32,
    -32,
  );

const rays = Array.from({ length: 16 }, (_, i) => {
  const turn = `rotate(${i * 22.5})`;
  return `<path d="M0 0L-42-500H42Z" fill="url(#ray)" transform="${turn}"/>`;
}).join('');

const roomShapes = `
  <defs>
    <linearGradient id="wall" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="#272a5c"/><stop offset="1" stop-color="#3b3a78"/>
    </linearGradient>
    <radialGradient id="moonlight" gradientUnits="userSpaceOnUse" cx="60" cy="-330" r="430">
      <stop offset="0" stop-color="#aebcff" stop-opacity=".5"/>
      <stop offset="1" stop-color="#aebcff" stop-opacity="0"/>
    </radialGradient>
  </defs>
  <rect x="-500" y="-850" width="1000" height="1260" fill="url(#wall)"/>
  <rect x="-500" y="-850" width="1000" height="1260" fill="url(#moonlight)"/>
  <g fill="#ffffff" opacity=".045">
    ${[-420, -300, -180, -60, 60, 180, 300, 420].map((x) => `<rect x="${x - 26}" y="-850" width="52" height="1260"/>`).join('')}
  </g>
  <g transform="translate(160 -330)">
    <rect x="-140" y="-180" width="280" height="330" rx="22" fill="#1a1c44"/>
    <rect x="-122" y="-162" width="244" height="294" rx="10" fill="#4a5fb5"/>
    <circle cx="46" cy="-78" r="46" fill="#fff3c4"/><circle cx="66" cy="-92" r="40" fill="#4a5fb5"/>
    <g fill="#fff"><circle cx="-78" cy="-110" r="5"/><circle cx="-40" cy="-40" r="4"/><circle cx="84" cy="20" r="4"/><circle cx="-90" cy="40" r="5"/></g>
    <path d="M0-162V132M-122-20H122" stroke="#1a1c44" stroke-width="12"/>
    <rect x="-160" y="142" width="320" height="26" rx="10" fill="#5c4f86"/>
    <path d="M-176-196q58 24 62 130t-40 218q-34 8-46-8zM176-196q-58 24-62 130t40 218q34 8 46-8z" fill="#6a4f94"/>
    <path d="M-196-200H196" stroke="#8b6fb8" stroke-width="14" stroke-linecap="round"/>
  </g>
  <g transform="translate(-190 -850)">
    <path d="M0 0V250" stroke="#15173a" stroke-width="7"/>
    <path d="M-84 330Q-76 250 0 250T84 330Z" fill="#55498a"/>
    <path d="M-34 330q34 46 68 0z" fill="#2b2c5e"/>
  </g>
  <rect x="-500" y="350" width="1000" height="500" fill="#2a2350"/>
  <path d="M-500 350H500" stroke="#55498a" stroke-width="16"/>
  <path d="M90 358L320 358 470 850H-90Z" fill="#8f9de8" opacity=".16"/>
  <g transform="translate(-150 300)">
    <ellipse cx="0" cy="96" rx="250" ry="26" fill="#1a1638" opacity=".7"/>
    <path d="M-200 70V-60q0-70 70-70H130q70 0 70 70V70z" fill="#5b3f7f"/>
    <rect x="-226" y="-30" width="60" height="124" rx="28" fill="#6f4f97"/>
    <rect x="166" y="-30" width="60" height="124" rx="28" fill="#6f4f97"/>
    <rect x="-166" y="6" width="332" height="80" rx="20" fill="#7a58a4"/>
    <path d="M-56 4q-60-4-60-48 0-30 24-40l4-34 26 20q18-4 34 0l26-20 4 34q16 12 16 34 70 2 70 54z" fill="#191433"/>
    <path d="M84 4q50-6 40-60" fill="none" stroke="#191433" stroke-width="16" stroke-linecap="round"/>
  </g>`;

export const drawings: Record<string, Drawing> = {
  'sign-again': sign('<path d="M19-8A21 21 0 1 0 21 6"/><path d="M22-24V-7H5"/>'),
  'sign-skip': sign('<path d="M-20-18L-2 0-20 18M4-18L22 0 4 18"/>'),
  'sign-pause': sign('<path d="M-10-16V16M10-16V16"/>'),
  'win-light': {
    ...drawing(
      1000,
      1000,
      `<defs><radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="480">
        <stop offset=".2" stop-color="#fff0a8" stop-opacity=".8"/>
        <stop offset="1" stop-color="#ffd94a" stop-opacity="0"/>
      </radialGradient></defs>${rays}`,
      -500,
      -500,
    ),
    pixels: 0.6,
  },
  'lamp-string': drawing(
    24,
    100,
    '<path d="M12 0V80" stroke="#15173a" stroke-width="4"/><circle cx="12" cy="86" r="10" fill="#c8b6ea"/>',
  ),
  'lamp-light': {
    ...drawing(
      700,
      1400,
      `<g fill="#ffe9a0">
        <path d="M-84 0H84L350 1400H-350Z" opacity=".14"/>
        <path d="M-74 0H74L250 1400H-250Z" opacity=".16"/>
        <path d="M-60 0H60L150 1400H-150Z" opacity=".16"/>
      </g>
      <path d="M-36 0q36 50 72 0z" fill="#fff6cf"/>`,
      -350,
      0,
    ),
    pixels: 0.5,
  },
  'backdrop-dark-room': { ...drawing(1000, 1700, roomShapes, -500, -850), pixels: 1 },
};
