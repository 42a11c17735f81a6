/*
 * Draws the level's beanstalk and river as SVG. The bends of the stalk and its leaves are worked
 * out once, when the module loads, and pasted into the beanstalk's markup, while the river is
 * written out whole. Both drawings bring along the gradient that their fills refer to by id.
 */
import type { Drawing } from '../../../art/pictures/draw';
import { drawing } from '../../../art/pictures/svg';

/**
 * The fill is looked up as #leaf, so a leaf needs a drawing that defines that gradient.
 */
const leaf = (x: number, y: number, turn: number, size = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">
    <path d="M0 0Q26-44 84-30 66 14 0 0z" fill="url(#leaf)"/>
    <path d="M4-2Q36-20 70-24" fill="none" stroke="#c9ec83" stroke-width="4" stroke-linecap="round"/></g>`;

/** Twice around itself and up to the sky. */
const stalk = Array.from({ length: 11 }, (_, i) => {
  // Eleven bends, 60 apart, lean left and right by turns: the first ends at 560, the last at -40.
  const [y, side] = [620 - i * 60, i % 2 ? 1 : -1];
  return `Q${side * 44} ${y - 30} 0 ${y - 60}`;
}).join('');
/**
 * Leaves shrink on the way up, from 1.05 at 560 to 0.6 at 38, and change sides.
 */
const leaves = Array.from({ length: 10 }, (_, i) =>
  leaf(i % 2 ? 14 : -14, 560 - i * 58, i % 2 ? -10 : 190, 1.05 - i * 0.05),
).join('');

export const drawings: Record<string, Drawing> = {
  beanstalk: drawing(
    240,
    700,
    `<defs><linearGradient id="leaf"><stop offset="0" stop-color="#5aa82e"/><stop offset="1" stop-color="#93d04a"/></linearGradient></defs>
     <path d="M0 640${stalk}" fill="none" stroke="#3f8a2a" stroke-width="30" stroke-linecap="round"/>
     <path d="M-4 640${stalk}" fill="none" stroke="#7cc440" stroke-width="14" stroke-linecap="round"/>${leaves}`,
    -120,
    -50,
  ),
  river: drawing(
    900,
    380,
    `<defs><linearGradient id="water" x1="0" x2="0" y1="0" y2="1"><stop offset="0" stop-color="#7fd4ff"/><stop offset="1" stop-color="#2f9be8"/></linearGradient></defs>
     <path d="M0 26Q110 2 230 20T470 18 700 22 900 14V380H0z" fill="url(#water)"/>
     <path d="M0 26Q110 2 230 20T470 18 700 22 900 14" fill="none" stroke="#e9f9ff" stroke-width="7"/>
     <g fill="none" stroke="#d8f3ff" stroke-width="6" stroke-linecap="round" opacity=".8">
     <path d="M90 70q26-14 52 0t52 0M330 96q26-14 52 0t52 0M560 62q26-14 52 0t52 0M720 112q26-14 52 0t52 0M190 132q26-14 52 0t52 0"/></g>`,
  ),
};
