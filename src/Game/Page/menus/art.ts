/*
 * Draws the on and off pictures of a switch from one template, differing only in colours and the
 * knob's place.
 */
import { type Drawing, drawing } from '../../../../art/pictures/svg';

/**
 * x is the knob's centre: 112 and 38 both lie 37 from the middle of the 150 width.
 */
const slide = (colour: string, rim: string, x: number) =>
  drawing(
    150,
    80,
    `<rect x="2" y="6" width="146" height="72" rx="36" fill="${rim}"/>
    <rect x="2" y="2" width="146" height="70" rx="35" fill="${colour}"/>
    <circle cx="${x}" cy="40" r="29" fill="#b98a4e" opacity=".35"/>
    <circle cx="${x}" cy="37" r="29" fill="#fffaf0"/>
    <circle cx="${x - 8}" cy="28" r="9" fill="#fff"/>`,
  );

export const drawings: Record<string, Drawing> = {
  'switch-on': slide('#7ccf4e', '#4a8f30', 112),
  'switch-off': slide('#d8cbb5', '#a9987c', 38),
};
