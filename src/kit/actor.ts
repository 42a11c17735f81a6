// An actor: one picture that moves as a whole, with variants of it for other moods.
import { headOf } from '../../art/pictures/eyes';
import { type Clip, poseOf } from '../stage/clip';
import type { Puppet } from '../stage/figure';
import { boxOf, corners, type Rect } from '../stage/geometry';
import { Sprite } from '../stage/looks';
import type { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { atHead, besideOf, Dye, group, hasPicture, put, rest, Signs } from './puppet';

/** Motions are written for a picture as wide as an icon. */
const usual = 128;
/** An icon's feet are a little above its lower edge. */
const foot = 0.04;
const shards = 7;
/** Any other variant can also be a whole other picture. */
const moods = new Set(['shut', 'dizzy']);

/** The head of an animal that a node shows, around its eyes and up to where the picture ends. */
export function headIn(node: Node, picture: string): Rect | null {
  const isFlipped = picture.includes('flip:');
  const head = headOf(picture.replace(/^.*:/, ''));
  if (!head) return null;
  const { x, y, width, height } = node.rect;
  const middle = {
    x: x + (isFlipped ? 1 - head.x : head.x) * width,
    y: y + head.y * height,
  };
  const reach = head.reach * width;
  const low = { x: Math.max(x, middle.x - reach), y: Math.max(y, middle.y - reach) };
  const high = {
    x: Math.min(x + width, middle.x + reach),
    y: Math.min(y + height, middle.y + reach),
  };
  return boxOf(corners(boxOf([low, high])).map((corner) => node.toWorld(corner)));
}

export class Actor implements Puppet {
  private readonly root: Node;
  private readonly body: Node;
  private readonly look: Sprite;
  private readonly shards: { node: Node; look: Sprite }[];
  private readonly signs: Signs;
  private readonly dye: Dye;
  private skin = '';
  /** The picture for each variant that a clip asks for; the plain one where there is none. */
  private variants = new Map<string, string>();

  constructor(
    parent: Node,
    private readonly picture: string,
    clips: Record<string, Clip>,
    size: number,
  ) {
    this.root = group(parent, 'actor');
    this.root.scale = size / usual;
    this.body = group(this.root, 'body');
    this.look = this.body.add(Sprite);
    const breaks = Object.values(clips).some(({ parts }) => 'shard0' in parts);
    this.shards = Array.from({ length: breaks ? shards : 0 }, (_, i) => {
      const node = group(this.root, `shard${i}`);
      const piece = { fill: 'round' as const, fillStart: i / shards, fillRange: 1 / shards };
      return { node, look: node.add(Sprite, piece) };
    });
    this.dye = new Dye(this.body, ...this.shards.map(({ node }) => node));
    const { width, height } = pictures.info(picture);
    const high = (usual * height) / width;
    this.signs = new Signs(this.root, 1, (place) => {
      if (place === 'mouth') return besideOf(this.body, { x: 48, y: high * 0.5 });
      if (place === 'front') return { x: 62, y: high * 0.3 };
      const middle = besideOf(this.body, { x: 0, y: high * 0.48 });
      return place === 'bit' ? middle : atHead(this.body, middle, 44, high * 0.52);
    });
    this.pose(rest, 0);
  }

  wear(skin: string): void {
    this.skin = skin === 'default' ? '' : skin;
    this.variants = new Map();
  }

  head(): Rect | null {
    return headIn(this.body, this.skin || this.picture);
  }

  private variant(name = ''): string {
    let found = this.variants.get(name);
    if (found === undefined) {
      const plain = this.skin || this.picture;
      // An actor without that variant keeps its plain picture, so every motion fits everybody.
      const names = moods.has(name) ? [`${plain}-${name}`] : [`${plain}-${name}`, name];
      found = (name && names.find(hasPicture)) || plain;
      this.variants.set(name, found);
    }
    return found;
  }

  private static show(look: Sprite, picture: string): void {
    if (look.picture === picture) return;
    look.zoom = usual / pictures.info(picture).width;
    look.picture = picture;
    look.node.anchorY = foot;
  }

  pose(clip: Clip, time: number): void {
    const pose = poseOf(clip, 'icon', time);
    const picture = this.variant(pose.picture);
    this.root.scaleX = Math.abs(this.root.scaleY) * (clip.mirrored ? -1 : 1);
    Actor.show(this.look, picture);
    put(this.body, pose);
    const broken = 'shard0' in clip.parts;
    for (const [i, { node, look }] of this.shards.entries()) {
      node.active = broken;
      if (!broken) continue;
      Actor.show(look, picture);
      // A shard turns about its own middle, which is its picture's.
      node.anchorY = 0.5;
      put(node, poseOf(clip, `shard${i}`, time), 0, node.height * (0.5 - foot));
    }
    this.signs.pose(clip, time);
    this.dye.show(pose.colour);
  }
}
