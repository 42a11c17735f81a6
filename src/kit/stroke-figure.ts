// A character whose own strokes are its limbs.
import { type Clip, type Pose, poseOf } from '../stage/clip';
import type { Puppet } from '../stage/figure';
import type { Rect } from '../stage/geometry';
import type { Node } from '../stage/node';
import type { Limb, LivingCharacter, Role } from './living';
import { atHead, besideOf, Dye, group, Piece, put, rest, Signs } from './puppet';

/** The middle of a character is this high above the ground it stands on. */
const standing = 96;
/** Motions are written for animals of 128 units; a character has 256. */
const twice = 2;

/** What a hand or foot of a person does, as a turn of a stroke about its joint. */
function turnOf(role: Role, clip: Clip, time: number): Pose {
  // Only legs use the side. Arms read both hands, and other roles have none.
  const side = role.endsWith('L') ? 'L' : 'R';
  const pose = poseOf(clip, 'none', time);
  if (role.startsWith('leg')) {
    const foot = poseOf(clip, `foot${side}`, time);
    pose.angle = foot.x * 0.45;
    pose.y = foot.y * 0.35;
  } else if (role.startsWith('arm')) {
    // Both arms get the same pose, as they may be one stroke: a right hand 50 higher than the left
    // turns it by 8 degrees, and two raised hands lift it by 24 at most.
    const [left, right] = [poseOf(clip, 'handL', time), poseOf(clip, 'handR', time)];
    pose.angle = (right.y - left.y) * 0.16;
    pose.y = Math.min(24, (left.y + right.y) * 0.09);
  } else if (role === 'ear') {
    // Ears and sparks follow the time alone, whatever the clip does: two full swings, or two hops,
    // in each unit of time.
    pose.angle = Math.sin(time * 4 * Math.PI) * 20;
  } else if (role === 'spark') {
    pose.y = Math.abs(Math.sin(time * 2 * Math.PI)) * 12;
  }
  return pose;
}

/**
 * Nested nodes share the work: `root` holds size and mirroring, `all` the motion of the whole,
 * `ink` undoes the mirroring for the strokes, and each limb turns about its own joint.
 */
export class StrokeFigure implements Puppet {
  private readonly root: Node;
  private readonly all: Node;
  /** Its strokes, which read the same whichever way it looks. */
  private readonly ink: Node;
  private readonly limbs: { node: Node; limb: Limb }[];
  private readonly face: Piece;
  private readonly signs: Signs;
  private readonly dye: Dye;

  constructor(
    private readonly parent: Node,
    character: string,
    private readonly data: LivingCharacter,
    private readonly size: number,
    private readonly mood: string,
  ) {
    this.root = group(parent, 'letter');
    this.root.scale = size / 256;
    this.all = group(this.root, 'all');
    this.ink = group(this.all, 'ink');
    const { colour, weight } = data;
    this.limbs = data.limbs.map((limb) => {
      // The joint becomes the anchor, so `pose` must place the node at that same joint to leave
      // the stroke where it was drawn. Both use [0, 0] when none is given.
      const piece = new Piece(this.ink, limb.role, { joint: limb.joint ?? [0, 0] });
      piece.show(`part:${character}/${limb.strokes}${colour}*${weight}`);
      return { node: piece.node, limb };
    });
    this.face = new Piece(this.ink, 'face');
    const [faceX, faceY] = data.face;
    // Called anew for each sign while posing, so it reads where `all` is at that moment.
    this.signs = new Signs(this.root, twice, (place) => {
      if (place === 'mouth') return besideOf(this.all, { x: faceX + 14, y: faceY - 26 + standing });
      if (place === 'front') return { x: faceX + 70, y: faceY - 40 };
      const middle = besideOf(this.all, { x: 0, y: standing });
      return place === 'bit' ? middle : atHead(this.all, middle, 74, 106);
    });
    this.dye = new Dye(this.all);
    // Comes last, because posing uses the limbs, face, signs and dye made above.
    this.pose(rest, 0);
  }

  /** It is all head. */
  head(): Rect {
    return this.all.worldBox;
  }

  pose(clip: Clip, time: number): void {
    this.root.scaleX = (clip.mirrored ? -this.size : this.size) / 256;
    // Cancels a mirroring by the clip or by the parent; when both mirror, they cancel each other
    // and this stays 1. A parent scale of 0 would give 0, hence the fallback.
    this.ink.scaleX = Math.sign(this.root.scaleX * this.parent.scaleX) || 1;
    const icon = poseOf(clip, 'icon', time);
    // What breaks falls into its strokes.
    const broken = 'shard0' in clip.parts;
    // The icon's fading must not hide the strokes while they fall as shards with poses of their
    // own.
    const opacity = broken ? 1 : icon.opacity;
    const whole = clip.parts.letter ? poseOf(clip, 'letter', time) : icon;
    // The strokes are set `standing` higher inside `all`, and this takes it off again. The
    // character keeps its middle on its place, yet turns and shrinks about its feet.
    put(this.all, { ...whole, x: whole.x * twice, y: whole.y * twice, opacity }, 0, -standing);
    for (const [i, { node, limb }] of this.limbs.entries()) {
      const [x, y] = limb.joint ?? [0, 0];
      // The first seven limbs take shards 1, 3, 5, 0, 2, 4 and 6; after that they repeat.
      const pose = broken
        ? poseOf(clip, `shard${(i * 2 + 1) % 7}`, time)
        : turnOf(limb.role, clip, time);
      const far = broken ? twice : 1;
      put(node, { ...pose, x: pose.x * far, y: pose.y * far }, x, y + standing);
    }
    const face = poseOf(clip, broken ? 'shard3' : 'face', time);
    const [x, y] = this.data.face;
    // Even when the face falls as a shard, its picture comes from the clip's face, or else from
    // the mood.
    const { picture } = poseOf(clip, 'face', time);
    this.face.show(`look:${picture || this.mood}`);
    put(this.face.node, face, x, y + standing);
    // Must follow the placing of `all`, from which the signs take their places.
    this.signs.pose(clip, time);
    this.dye.show(icon.colour);
  }
}
