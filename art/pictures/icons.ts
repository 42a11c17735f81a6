// The icons of the noto set; they fill a square of 128 units.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Drawing } from './draw';
import { drawing } from './svg';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}

const iconFile = createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json');
const noto = JSON.parse(readFileSync(iconFile, 'utf8')) as IconSet;

const shapesOf = (name: string): string | undefined =>
  (noto.icons[name] ?? noto.icons[noto.aliases[name]?.parent])?.body;

export const hasIcon = (name: string): boolean => shapesOf(name) !== undefined;

export function iconShapes(name: string): string {
  const shapes = shapesOf(name);
  if (!shapes) throw new Error(`no icon "${name}"`);
  return shapes;
}

export const icon = (name: string): Drawing => drawing(128, 128, iconShapes(name));
