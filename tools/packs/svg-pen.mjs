// Draws SVGs in a process of its own, because some of them end the process inside the drawing
// library. Plain JavaScript, so that every runner can start it.
import { Resvg } from '@resvg/resvg-js';

process.on('message', ({ svg, zoom }) => {
  try {
    const { width, height, pixels } = new Resvg(svg, {
      fitTo: { mode: 'zoom', value: zoom },
    }).render();
    process.send({ width, height, pixels });
  } catch (error) {
    process.send({ error: String(error.message ?? error) });
  }
});
