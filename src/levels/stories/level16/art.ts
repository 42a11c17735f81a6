import type { Drawing } from '../../../../art/pictures/draw';
import { drawing } from '../../../../art/pictures/svg';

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
};
