// Runs in the page of view.test.ts.
import { autoDetectRenderer } from 'pixi.js';
import { drawStillsBy } from '../../src/view/still';
import { View } from '../../src/view/view';
import { drawn, drawnWorld, square } from './viewScenes';

/**
 * Draws all scenes, changes them and draws again, so that a change has to show on shapes already
 * drawn. The title is set last, because the test takes its picture as soon as it reads `drawn`.
 */
const renderer = await autoDetectRenderer({
  preference: location.hash === '#canvas' ? 'canvas' : 'webgl',
  background: '#ffffff',
  width: square * Object.keys(drawn).length,
  height: square,
});
if (renderer.name === 'canvas') drawStillsBy(renderer);
document.body.style.margin = '0';
document.body.append(renderer.canvas as HTMLCanvasElement);
const { world, change } = drawnWorld();
const view = new View();
/** Long enough for shapes to come to rest. */
const show = () => {
  for (let frame = 0; frame < 5; frame++) renderer.render(view.update(world));
};
show();
change();
show();
document.title = 'drawn';
