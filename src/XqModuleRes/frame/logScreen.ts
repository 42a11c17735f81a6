import { edge } from '../../stage/layout';
import { anchor, layer, prefab } from '../../stage/scene';
import { text } from '../../stage/words';

/** The log on the screen, for a phone without a console. */
export const logScreen = prefab(
  'logScreen',
  anchor(0, 1),
  edge({ left: 12, top: 120 }),
  layer(20),
  text('', 20, { ink: '#0a3d0a', outline: '#ffffff', align: 'left', width: 720 }),
);
