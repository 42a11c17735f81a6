import { type Drawing, drawing, later } from '../../../art/pictures/svg';

/** White signs for round buttons. */
const sign = (shapes: string) =>
  drawing(
    64,
    64,
    `<g fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`,
    -32,
    -32,
  );

const rays = Array.from(
  { length: 14 },
  (_, i) => `<path d="M0 0L-56-500H56Z" transform="rotate(${(i * 360) / 14})"/>`,
).join('');

export const drawings: Record<string, Drawing> = {
  'sign-again': sign('<path d="M19-8A21 21 0 1 0 21 6"/><path d="M22-24V-7H5"/>'),
  'sign-skip': sign('<path d="M-20-18L-2 0-20 18M4-18L22 0 4 18"/>'),
  'sign-pause': sign('<path d="M-10-16V16M10-16V16"/>'),
  'win-light': later({
    // They end before the picture does, so that no window shows where.
    ...drawing(
      1000,
      1000,
      `<radialGradient id="w" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="490">
        <stop offset=".2" stop-color="#ffe27a" stop-opacity=".36"/>
        <stop offset="1" stop-color="#ffe27a" stop-opacity="0"/>
      </radialGradient><g fill="url(#w)">${rays}</g>`,
      -500,
      -500,
    ),
    pixels: 0.3,
  }),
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
};
