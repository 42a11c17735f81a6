import type { Collider } from '../../../stage/contacts';
import { distance, type Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { pictures } from '../../../stage/pictures';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level57 } from './level57';

export const knife = 'sticker:kitchen-knife';
const knifeWidth = 150;
/** A shorter way through a melon only scratches it. */
const cutTravel = 29;

/** Melons and their pieces, the knife in 华, and the 禾 in 秤. */
export class dragGua extends ScenePiece<level57> {
  /** 匕 has become a knife. */
  isChangeBi = false;
  /** The melons that the knife is in, and where it went in. */
  /** A knife that nobody holds cuts nothing. */
  private isLaidAside = false;
  private readonly entries = new Map<Node, Point>();

  protected readonly rules: Record<string, Gestures> = {
    He: {
      fixed: true,
      swipe: [
        { to: 'left', over: 50, run: () => void this.level.changeCheng() },
        { to: 'any', over: 90, run: () => this.level.sound('aside') },
      ],
      tap: () => this.level.clickCheng(),
    },
    qi: {
      stays: true,
      contact: { 0: ({ node }: Collider) => this.entries.set(node, this.node.position) },
      leave: { 0: ({ node }: Collider) => this.cuts(node) },
      tap: () => this.restsIn(),
    },
    '*': {
      stays: true,
      drop: {
        1: () => this.level.laysOnScale(this.node),
        2: () => this.level.laysOnBoard(this.node),
      },
      tap: () => this.level.laysAside(this.node),
      answers: { MaiJia: 'wen' },
    },
  };

  /** A melon can be cut where it lies on the board. */
  get canCut(): boolean {
    return this.isInArea && this.otherTag === 2;
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (this.node.name === 'qi' && !this.isChangeBi && this.takesTouch()) {
      this.changeBi();
      this.level.takesKnife();
    }
  }

  changeBi(): void {
    this.isChangeBi = true;
    const look = this.node.get(Sprite);
    if (!look) return;
    look.zoom = knifeWidth / pictures.info(knife).width;
    look.picture = knife;
  }

  override moveComponentStart(event: TouchEvent): void {
    this.isLaidAside = false;
    super.moveComponentStart(event);
  }

  private cuts(melon: Node): void {
    if (this.isLaidAside) return;
    const from = this.entries.get(melon);
    this.entries.delete(melon);
    const { position } = this.node;
    if (!from || !melon.live || distance(from, position) <= cutTravel) return;
    const isAcross = Math.abs(position.x - from.x) > Math.abs(position.y - from.y);
    this.level.killGua(isAcross ? 'across' : 'down', melon);
  }

  /** Let go in the middle of a melon it has cut it too. */
  private restsIn(): void {
    for (const melon of [...this.entries.keys()]) this.cuts(melon);
    this.isLaidAside = true;
    this.level.laysKnife(this.node);
  }
}
