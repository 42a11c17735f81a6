/*
 * Draws the light behind a reward as SVG: twelve fading rays with a round glow over their middle.
 */
import { type Drawing, drawing } from '../../art/pictures/svg';

/** Rays of light that turn behind a reward. */
const rays = Array.from({ length: 12 }, (_, i) => {
  // Steps of 30 degrees from 0 to 330 close the circle evenly.
  const turn = `rotate(${i * 30})`;
  // The `ray` gradient is defined in the drawing below. It is fully transparent from radius 300,
  // so the tip at 305 shows no hard end.
  return `<path d="M0 0Q-40-200 0-305Q40-200 0 0Z" fill="url(#ray)" transform="${turn}"/>`;
}).join('');

export const drawings: Record<string, Drawing> = {
  'reward-light': {
    ...drawing(
      620,
      620,
      `<defs>
        <radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="300">
          <stop offset=".2" stop-color="#fff3b0" stop-opacity=".95"/>
          <stop offset="1" stop-color="#ffd94a" stop-opacity="0"/>
        </radialGradient>
        <radialGradient id="glow" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="190">
          <stop offset="0" stop-color="#fffbe0"/>
          <stop offset="1" stop-color="#ffe06b" stop-opacity="0"/>
        </radialGradient>
      </defs>
      ${rays}<circle r="190" fill="url(#glow)"/>`,
      -310,
      -310,
    ),
    pixels: 0.45,
  },
};
