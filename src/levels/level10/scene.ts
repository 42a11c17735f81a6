/*
 * Builds the level out of single pictures and characters, with small clips in place of jointed
 * figures. The names of nodes and clips are what level10 and dragHua look things up by, so
 * renaming one here means renaming it there. Much of it starts hidden and waits for those two to
 * show it.
 */
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { type Clip, poseOf } from '../../stage/clip';
import type { Figure } from '../../stage/figure';
import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { anchor, at, hidden, node, opacity, prefab, scale, size, use } from '../../stage/scene';
import { area, box, glyph, picture } from '../../stage/words';
import { dragHua } from './dragHua';
import { level10 } from './level10';

/**
 * A figure with one part, a picture. The clips must call that part body, as clip below does.
 */
const plain = (name: string, clips: Record<string, Clip>): Figure => ({
  clips,
  make(node) {
    // The picture is a child of its own, so a pose moves it without touching the place and scale
    // of the node, such as the 1.6 of the dog.
    const body = node.addChild(new Node('body'));
    body.add(Sprite, { picture: name });
    return {
      pose(clip, time) {
        const { x, y, angle, scaleX, scaleY } = poseOf(clip, 'body', time);
        Object.assign(body, { x, y, angle, scaleX, scaleY });
      },
    };
  },
});
const clip = (seconds: number, body: Clip['parts'][string] = {}): Clip => ({
  seconds,
  parts: { body },
});

/**
 * The clips that level10 loops, Gou_Stand, Gou_Chi and Gou_Jiao, end on the value they begin with,
 * so they repeat without a jump. Gou_Beng is played once and ends 120 to the left.
 */
const dog = plain('dog', {
  Gou_Stand: clip(2, { scaleY: [1, 1.04, 1] }),
  Gou_Chi: clip(1.2, { angle: [0, 20, 0, 20, 0] }),
  Gou_Jiao: clip(0.4, { y: [0, 12, 0] }),
  Gou_Beng: clip(0.6, { x: [0, 40, -120] }),
  Gou_XianQi: clip(0.8, { x: [0, -8, 8, -8, 8, 0] }),
});
const puff = plain('dashing-away', { Guo: clip(0.4, { scaleX: [0.2, 1], scaleY: [0.2, 1] }) });
const claws = plain('collision', {
  animation: clip(0.5, { scaleX: [0.2, 1.2], scaleY: [0.2, 1.2] }),
});

/**
 * Hidden and also transparent: dragHua first makes the node active and then fades it in to 255. It
 * finds them by number, h1 to h4 and z1 to z4.
 */
const extra = (name: string, character: string, width: number, x: number, y: number) =>
  node(name, hidden, opacity(0), at(x, y), glyph(character, width));

/**
 * The pigs of the pile all start at 0, 0 and are raised to their heights by dragHua, while the
 * extra flowers appear in place around the first. The meat starts at a scale of 0.1 because
 * changeRou grows it to 0.7.
 */
export const scene = prefab(
  'Level_10',
  level10,
  size(750, 1334),
  node('sky', area(3000, 3000, '#93d8fb')),
  node('grass', at(0, -900), area(3000, 1600, '#86cb45')),
  node(
    'Gou',
    at(190, -60),
    scale(1.6),
    use(comSpSkeleton, { figure: dog, animation: 'Gou_Stand' }),
  ),
  node('dogArea', at(190, -60), size(200, 220), box(1)),
  node('potArea', at(-240, 130), size(160, 160), box(2)),
  node(
    'Hua',
    at(-210, -330),
    glyph('花'),
    box(0, 120, 120),
    dragHua,
    extra('h1', '花', 120, -120, 90),
    extra('h2', '花', 120, 120, 90),
    extra('h3', '花', 120, -120, -90),
    extra('h4', '花', 120, 120, -90),
  ),
  node(
    'Guo',
    at(-220, -60),
    glyph('锅'),
    box(0, 120, 120),
    dragHua,
    ...[1, 2, 3, 4].map((i) => node(`g${i}`, hidden, at(-90 + i * 40, 110), glyph('锅', 90))),
  ),
  node(
    'Zhu',
    at(200, -360),
    glyph('猪'),
    box(0, 120, 120),
    dragHua,
    ...[1, 2, 3, 4].map((i) => extra(`z${i}`, '猪', 120, 0, 0)),
  ),
  node(
    'meat',
    hidden,
    opacity(0),
    scale(0.1),
    at(-10, -360),
    glyph('肉'),
    box(0, 120, 120),
    dragHua,
  ),
  node('Aixin', hidden, at(200, 120), picture('red-heart', 90)),
  ...[1, 2, 3, 4].map((i) =>
    node(`GuoEf${i}`, hidden, at(-220, 60), use(comSpSkeleton, { figure: puff })),
  ),
  node('ef_GouZhua', hidden, at(0, 0), scale(3), use(comSpSkeleton, { figure: claws })),
  node('GuangGuang', area(3000, 3000, '#fffbe0'), opacity(120), anchor(0.5, 0.5)),
);
