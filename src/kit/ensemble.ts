// Several pictures that make one figure: a character whose parts break off, a plant in a field.
import { type Clip, poseOf } from '../stage/clip';
import { boxOf, corners, type Rect } from '../stage/geometry';
import { group, Piece, put, rest, type SizedFigure } from './puppet';

interface Part {
  picture: string;
  /** Where it rests, and how wide it is; a part of a character knows both itself. */
  at?: [x: number, y: number];
  width?: number;
  /** The height of the point about which it turns and grows, from 0 (its foot) to 1. */
  foot?: number;
  /** Only clips that name it show it. */
  hidden?: boolean;
}

/** Sizes and moves are for a figure 256 units wide; `width` makes it larger or smaller. */
export const ensemble = (
  parts: Record<string, string | Part>,
  clips: Record<string, Clip>,
  width = 256,
): SizedFigure => ({
  clips,
  size: width,
  shape: [1, 1],
  stands: false,
  make(node, size = width) {
    const root = group(node, 'ensemble');
    root.scale = size / 256;
    const all = Object.entries(parts).map(([name, given]) => {
      const part: Part = typeof given === 'string' ? { picture: given } : given;
      const [x, y] = part.at ?? [0, 0];
      const piece = new Piece(root, name, part.width ? { width: part.width } : {});
      piece.show(part.picture);
      if (part.foot !== undefined) piece.node.anchorY = part.foot;
      return { name, part, piece, x, y };
    });
    const pose = (clip: Clip, time: number) => {
      for (const { name, part, piece, x, y } of all) {
        const now = poseOf(clip, name, time);
        piece.show(now.picture || part.picture);
        put(piece.node, now, x, y);
        if (part.hidden && !(name in clip.parts)) piece.node.opacity = 0;
        piece.node.colour = now.colour ?? '#ffffff';
      }
    };
    pose(rest, 0);
    const eyes = all.filter(({ name }) => name.startsWith('eyes')).map(({ piece }) => piece.node);
    /** Around the eyes of a character: they sit in its upper part. */
    const head = (): Rect | null => {
      const seen = eyes.filter(({ active }) => active);
      if (seen.length === 0) return null;
      const { x, y, width, height } = boxOf(seen.flatMap((eye) => corners(eye.ownBox)));
      return {
        x: x - width * 0.3,
        y: y - width * 0.7,
        width: width * 1.6,
        height: width * 1.1 + height,
      };
    };
    return { pose, head };
  },
});
