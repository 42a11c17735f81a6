// Draws for pictures of scenes, in a process of its own: it starts anew when a drawing has changed, and
// some SVGs end the process inside the drawing library.
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { drawWith } from '../../art/pictures/draw';
import type { Drawing } from '../../art/pictures/svg';
import { shellArt } from '../../src/play/shell-art';
import { keepFile } from '../keep';
import type { Drawn, Known, Order } from './drawings';

const art = import.meta.glob<{ drawings: Record<string, Drawing> }>('../../src/levels/**/art.ts');
type Draw = ReturnType<typeof drawWith>;
const pens = new Map<string, Promise<Draw>>();

/** What the level's folder draws itself comes before the rest. */
async function makePen(folder: string): Promise<Draw> {
  const own = await art[`../../${folder}/art.ts`]?.();
  return drawWith({ ...shellArt, ...own?.drawings });
}

function penOf(folder: string): Promise<Draw> {
  const pen = pens.get(folder) ?? makePen(folder);
  pens.set(folder, pen);
  return pen;
}

function describe(draw: Draw, name: string): Known {
  try {
    const { svg, ...info } = draw(name);
    return { ...info, hash: createHash('md5').update(svg).digest('hex') } satisfies Drawn;
  } catch (error) {
    return { error: (error as Error).message };
  }
}

async function follow({ folder, names, picture }: Order): Promise<Known[]> {
  const draw = await penOf(folder);
  if (picture && !existsSync(picture.file)) {
    const zoom = { mode: 'zoom', value: picture.pixels } as const;
    keepFile(picture.file, new Resvg(draw(names[0]).svg, { fitTo: zoom }).render().asPng());
  }
  return picture ? [] : names.map((name) => describe(draw, name));
}

process.on('message', (order: Order) => {
  follow(order).then(
    (known) => process.send?.({ known }),
    (error: Error) => process.send?.({ error: error.message }),
  );
});
