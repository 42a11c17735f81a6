// The icons of the noto set; they fill a square of 128 units.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type Drawing, drawing } from './svg';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}

const iconFile = createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json');
const noto = JSON.parse(readFileSync(iconFile, 'utf8')) as IconSet;

const shapesOf = (name: string): string | undefined =>
  (noto.icons[name] ?? noto.icons[noto.aliases[name]?.parent])?.body;

export const hasIcon = (name: string): boolean => shapesOf(name) !== undefined;

const path = /<path\b[^>]*?\sd="m\s*(-?[\d.]+)[\s,]*(-?[\d.]+)[^>]*\/>/gi;
const isOutside = (place: string) => Number(place) < -10 || Number(place) > 138;

export function iconShapes(name: string): string {
  const shapes = shapesOf(name);
  if (!shapes) throw new Error(`no icon "${name}"`);
  // Some icons have leftovers beside the picture; half clear ones end the renderer with the process.
  return shapes
    .replace(path, (all, x: string, y: string) => (isOutside(x) || isOutside(y) ? '' : all))
    .replaceAll('xlink:href', 'href');
}

export const icon = (name: string): Drawing => drawing(128, 128, iconShapes(name));
