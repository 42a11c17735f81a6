// What only this story has: a pearl in flames, a rock that scares, and a staff that hit it.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { glow, line, shape, standing, thing } from '../../../../art/pictures/things/shapes';

/**
 * Later shapes cover earlier ones, so order matters: outer flame, inner flame, pearl, gleam. The
 * pearl counts from its top left corner in an 88 by 100 field; its circle at (44, 64) with radius
 * 25 reaches from y 39 to 89, inside the inner flame, which ends at 92. The gradient's id has to
 * match the url in the circle's fill. Staff and rock instead count from the middle of their foot,
 * with negative y going up, so the rock's peak lies at -204. Each stroke of the staff is laid
 * twice, wide and dark, then narrower and light, which leaves a rim.
 */
export const drawings: Record<string, Drawing> = {
  // A pearl in flames, as dragons chase it.
  'dragon-pearl': drawing(
    88,
    100,
    `<defs><radialGradient id="pearl" cx=".38" cy=".32" r=".75"><stop offset="0" stop-color="#ffffff"/><stop offset=".55" stop-color="#ffe6ef"/><stop offset="1" stop-color="#e58fb0"/></radialGradient></defs>
     <path d="M44 2C47 14 58 17 62 28C66 25 68 20 67 14C78 25 86 42 84 60C82 84 66 98 44 98C22 98 6 84 4 60C2 42 10 25 21 14C20 20 22 25 26 28C30 17 41 14 44 2z" fill="#f4511e"/>
     <path d="M44 20C47 30 56 32 60 40C70 44 76 52 75 64C73 82 60 92 44 92C28 92 15 82 13 64C12 52 18 44 28 40C32 32 41 30 44 20z" fill="#ffc53d"/>
     <circle cx="44" cy="64" r="25" fill="url(#pearl)"/>
     <ellipse cx="35" cy="54" rx="8" ry="5" fill="#fff" transform="rotate(-28 35 54)"/>`,
  ),
  'golden-staff-bent': thing(
    200,
    340,
    line('M-40-40Q-60-180 10-240T70-300', '#a83430', 26) +
      line('M-42-42Q-62-180 8-242T68-302', '#e4574c', 18),
    line('M-38-30Q-44-60-46-92M36-262Q56-276 74-310', '#c98a2c', 38) +
      line('M-40-30Q-46-60-48-92M34-264Q54-278 72-312', '#ffcf4a', 28),
  ),
  'demon-rock': {
    ...thing(
      400,
      240,
      glow(0, -90, 118, '#b98ae0', 0.5),
      shape(
        'M-190-8Q-186-70-150-84L-128-168-84-192-50-150-10-204 46-184 78-128 128-148 164-82Q190-60 190-8z',
        '#8f86a8 #5c5478',
      ),
      shape(
        'M-10-204L46-184 78-128 128-148 164-82Q190-60 190-8H60Q30-60 50-110z',
        '#4a3f66',
        'opacity=".45"',
      ),
      shape('M-128-168L-84-192-50-150-76-140z', '#b9b0cf') +
        shape('M-50-150L-10-204 20-192-14-138z', '#b9b0cf'),
      standing('bone', -112, -14, 62) +
        standing('bone', 118, -22, 54) +
        standing('mushroom', 30, -8, 46),
    ),
    pixels: 1.1,
  },
};
