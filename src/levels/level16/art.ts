/*
 * Draws one picture, a gold disc with a square outline on it. The pale shine comes last because
 * later shapes cover earlier ones, and the disc's gradient is defined in the same markup.
 */
import type { Drawing } from '../../../art/pictures/draw';
import { drawing } from '../../../art/pictures/svg';

export const drawings: Record<string, Drawing> = {
  'golden-mouth': drawing(
    84,
    84,
    `<defs><radialGradient id="gold" cx=".35" cy=".3" r=".8"><stop offset="0" stop-color="#fff6b8"/><stop offset=".5" stop-color="#ffcf3d"/><stop offset="1" stop-color="#e08a12"/></radialGradient></defs>
     <circle cx="42" cy="42" r="40" fill="url(#gold)"/>
     <path d="M27 28H57V56H27z" fill="none" stroke="#b4620c" stroke-width="8" stroke-linejoin="round"/>
     <ellipse cx="30" cy="18" rx="12" ry="6" fill="#fff" opacity=".7" transform="rotate(-24 30 18)"/>`,
  ),
};
