// The ripple under a finger on the background.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import type { Figure } from '../../stage/figure';
import { Area } from '../../stage/looks';
import { Node } from '../../stage/node';
import { prefab, use } from '../../stage/scene';

const drops = 6;
const colours = ['#fff6c4', '#ffd23f', '#ffffff'];

const disc = (size: number, colour: string): Node => {
  const node = new Node('drop');
  Object.assign(node, { width: size, height: size, colour });
  node.add(Area, { radius: size / 2 });
  return node;
};

const ripple: Figure = {
  clips: { animation: { seconds: 0.45, parts: {} } },
  make(node) {
    const ring = node.addChild(disc(90, '#ffffff'));
    const around = Array.from({ length: drops }, (_, i) =>
      node.addChild(disc(16, colours[i % colours.length])),
    );
    return {
      pose(_clip, time) {
        ring.scale = 0.3 + 0.9 * time;
        ring.opacity = 130 * (1 - time);
        for (const [i, drop] of around.entries()) {
          const turn = (i / drops) * 2 * Math.PI;
          const distance = 20 + 50 * Math.sqrt(time);
          drop.position = { x: Math.cos(turn) * distance, y: Math.sin(turn) * distance };
          drop.scale = 1 - 0.7 * time;
          drop.opacity = 255 * (1 - time * time);
        }
      },
    };
  },
};

export const tapEffect = prefab('tapEffect', use(comSpSkeleton, { figure: ripple }));
