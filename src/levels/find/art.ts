// What only the pictures have that are tables: each has a file in `art/`.
import type { Drawing } from '../../../art/pictures/svg';

const files = import.meta.glob<{ drawings: Record<string, Drawing> }>('./art/*.ts', {
  eager: true,
});

export const drawings: Record<string, Drawing> = {};
for (const [file, { drawings: own }] of Object.entries(files)) {
  for (const [name, drawing] of Object.entries(own)) {
    if (name in drawings) throw new Error(`${file}: another picture has a "${name}", too`);
    drawings[name] = drawing;
  }
}
