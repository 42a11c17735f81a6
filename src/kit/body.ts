// A body made of parts. A clip moves hands, feet, body and head; arms and legs follow by
// themselves, so a foot stays on the ground however the body moves, and legs never cross.
import { type Clip, type Pose, poseOf } from '../stage/clip';
import type { Puppet } from '../stage/figure';
import { boxOf, corners, type Point, type Rect } from '../stage/geometry';
import type { Node } from '../stage/node';
import { Limb } from './limb';
import { besideOf, Dye, group, Piece, put, rest, type SignPlace, Signs } from './puppet';

/** Resting places for the right side; feet count from the ground, the others from the hips. */
export interface Joints {
  hips: Point;
  hip: Point;
  foot: Point;
  shoulder: Point;
  hand: Point;
  neck: Point;
  legLength: number;
  armLength: number;
}

export interface Build {
  joints: Joints;
  /** The middle of the face above the neck, and half the width of the head. */
  face: { height: number; wide: number };
  /** The head with its hair, seen from the neck. */
  headBox: Rect;
  /** Below this come all its pictures: "<pictures>thigh", "<pictures>hand" and so on. */
  pictures(skin: string): string;
  /** Where there is no such skin, a clip's colour has to do. */
  hasSkin(skin: string): boolean;
  /** `mirror` keeps what is written on it readable when the figure looks to the left. */
  torso(node: Node): { wear(pictures: string): void; mirror?(isMirrored: boolean): void };
  head(node: Node): { wear(skin: string): void; pose(face: Pose, aside: number): void };
}

// The clips are written for arms and legs of this length; other bodies move in proportion.
const usual = { arm: 74, leg: 72 };
const mix = (from: number, to: number, share: number) => from + (to - from) * share;

export class Body implements Puppet {
  private readonly root: Node;
  private readonly all: Node;
  private readonly body: Node;
  private readonly headNode: Node;
  private readonly torsoNode: Node;
  private readonly legs: [Limb, Limb];
  private readonly arms: [Limb, Limb];
  private readonly held: Piece;
  private readonly torso: ReturnType<Build['torso']>;
  private readonly face: ReturnType<Build['head']>;
  private readonly signs: Signs;
  private readonly dye: Dye;
  private stones: Piece[] = [];
  private skin = '';
  /** What it has on now; a clip can change that while it plays. */
  private worn = 'nothing yet';

  constructor(
    parent: Node,
    private readonly build: Build,
    private readonly scale: number,
  ) {
    const { joints } = build;
    this.root = group(parent, 'figure');
    this.root.scale = scale;
    this.all = group(this.root, 'all');
    const leg = (side: string) =>
      new Limb(this.all, `leg${side}`, ['thigh', 'shin', 'shoe'], joints.legLength);
    this.legs = [leg('L'), leg('R')];
    this.body = group(this.all, 'body');
    this.body.zIndex = 2;
    this.torsoNode = group(this.body, 'torso');
    this.torso = build.torso(this.torsoNode);
    this.headNode = group(this.body, 'head');
    this.headNode.zIndex = 1;
    this.face = build.head(this.headNode);
    const arm = (side: string) =>
      new Limb(this.body, `arm${side}`, ['upperArm', 'forearm', 'hand'], joints.armLength);
    this.arms = [arm('L'), arm('R')];
    this.held = new Piece(this.arms[1].node, 'held', { width: 52 });
    this.held.node.siblingIndex = 2;
    this.signs = new Signs(this.root, 1.4, (place) => this.signPlace(place));
    this.dye = new Dye(this.all);
    this.wear('default');
    this.pose(rest, 0);
  }

  wear(skin: string): void {
    this.skin = skin === 'default' ? '' : skin;
    this.dress(this.skin);
  }

  private dress(skin: string): void {
    if (skin === this.worn) return;
    this.worn = skin;
    const pictures = this.build.pictures(skin);
    for (const limb of [...this.legs, ...this.arms]) limb.wear(pictures);
    this.torso.wear(pictures);
    this.face.wear(skin);
  }

  head(): Rect {
    const { headNode, build } = this;
    return boxOf(corners(build.headBox).map((corner) => headNode.toWorld(corner)));
  }

  pose(clip: Clip, time: number): void {
    const { joints } = this.build;
    const at = (part: string) => poseOf(clip, part, time);
    const all = at('all');
    this.dress(all.picture || this.skin);
    /** From 0, seen from the front, to 1, walking to the right. */
    const turn = clip.parts.turn ? Math.min(1, Math.max(0, at('turn').x)) : 0;
    this.root.scaleX = clip.mirrored ? -this.scale : this.scale;
    this.torso.mirror?.(clip.mirrored ?? false);
    put(this.all, all);
    put(this.body, at('body'), joints.hips.x, joints.hips.y);
    this.torsoNode.scaleX = 1 - 0.16 * turn;
    put(this.headNode, at('head'), joints.neck.x + 5 * turn, joints.neck.y);
    this.face.pose(at('face'), turn);
    this.poseLeg(-1, at('footL'), turn);
    this.poseLeg(1, at('footR'), turn);
    const held = at('held');
    this.held.show(held.picture);
    this.poseArm(-1, at('handL'), turn);
    const hand = this.poseArm(1, at('handR'), turn);
    if (this.held.node.active) put(this.held.node, held, hand.x, hand.y);
    this.signs.pose(clip, time);
    this.breakUp(clip, time, all.opacity === 0);
    this.dye.show(all.picture && this.build.hasSkin(all.picture) ? undefined : all.colour);
  }

  /** What breaks falls into stones. */
  private breakUp(clip: Clip, time: number, broken: boolean): void {
    const count = broken && 'shard0' in clip.parts ? 7 : 0;
    while (this.stones.length < count) {
      this.stones.push(new Piece(this.root, 'stone', { width: 54 }));
    }
    for (const [i, stone] of this.stones.entries()) {
      stone.show(i < count ? 'rock' : 'none');
      const pose = poseOf(clip, `shard${i}`, time);
      put(stone.node, { ...pose, x: pose.x * 1.5, y: pose.y * 1.9 }, 0, 110);
    }
  }

  private signPlace(place: SignPlace): Point | null {
    if (place === 'front') return null;
    const { height, wide } = this.build.face;
    const inBody = (point: Point) => besideOf(this.all, besideOf(this.body, point));
    if (place === 'bit') return inBody({ x: 0, y: 40 });
    const inHead = (x: number, y: number) => inBody(besideOf(this.headNode, { x, y }));
    if (place === 'mouth') return inHead(wide * 0.3, height - 26);
    const head = inHead(0, height);
    return { x: head.x + wide + 14, y: head.y + wide * 0.9 };
  }

  private poseLeg(side: -1 | 1, pose: Pose, turn: number): void {
    const { hip, foot, legLength } = this.build.joints;
    const share = legLength / usual.leg;
    const leg = this.legs[side < 0 ? 0 : 1];
    const from = besideOf(this.body, { x: side * mix(hip.x, hip.x * 0.4, turn), y: hip.y });
    const rest = side * mix(foot.x, foot.x * 0.25, turn);
    const to = { x: rest + pose.x * share, y: foot.y + pose.y * share };
    // Seen from the front a knee points at the viewer, so it moves out only a little.
    leg.place(from, to, mix(side * 0.35, 0.9, turn), pose.angle, side < 0 && turn < 0.5);
    order(leg.node, side < 0 && turn >= 0.5 ? 1 : 0);
    leg.node.opacity = Math.round(pose.opacity * 255);
  }

  private poseArm(side: -1 | 1, pose: Pose, turn: number): Point {
    const { shoulder, hand, neck, armLength } = this.build.joints;
    const share = armLength / usual.arm;
    const from = { x: side * mix(shoulder.x, shoulder.x * 0.55, turn), y: shoulder.y };
    const rest = side * mix(hand.x, hand.x * 0.3, turn);
    const to = { x: rest + pose.x * share, y: hand.y + pose.y * share };
    const arm = this.arms[side < 0 ? 0 : 1];
    const out = side * elbow((to.x - from.x) * side, to.y - from.y);
    arm.place(from, to, mix(out, -0.9, turn), pose.angle, side < 0 && turn < 0.5);
    // A hand at the face is in front of the head, any other arm is behind it.
    const atFace = to.y > neck.y - 20 && to.x * side < hand.x - 5;
    // From the side the body hides the right arm, but never what it holds.
    const isHidden = turn >= 0.5 && side > 0 && !this.held.node.active;
    order(arm.node, atFace ? 2 : isHidden ? -1 : 0);
    arm.node.opacity = Math.round(pose.opacity * 255);
    return to;
  }
}

/** Setting it anew would sort the children again in every frame. */
function order(node: Node, zIndex: number): void {
  if (node.zIndex !== zIndex) node.zIndex = zIndex;
}

/** An elbow points out under a hanging or crossed arm, and hangs down under a raised one. */
function elbow(outward: number, up: number): number {
  const reach = Math.hypot(outward, up) || 1;
  const raisedOutside = Math.min(1, Math.max(0, outward / reach + 0.3) * 2);
  return raisedOutside * (-up / reach) + (1 - raisedOutside);
}
