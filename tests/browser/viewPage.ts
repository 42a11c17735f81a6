// Runs in the page of view.test.ts.
import { autoDetectRenderer } from 'pixi.js';
import { View } from '../../src/view/view';
import { drawn, drawnWorld, square } from './viewScenes';

const renderer = await autoDetectRenderer({
  preference: location.hash === '#canvas' ? 'canvas' : 'webgl',
  background: '#ffffff',
  width: square * Object.keys(drawn).length,
  height: square,
});
document.body.style.margin = '0';
document.body.append(renderer.canvas as HTMLCanvasElement);
const { world, change } = drawnWorld();
const view = new View();
renderer.render(view.update(world));
change();
renderer.render(view.update(world));
document.title = 'drawn';
