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
/** From the middle of a melon to where a knife may be let go. */
const reach = 200;

/** Melons and their pieces, the knife in 华, and the 禾 in 秤. */
export class dragGua extends ScenePiece<level57> {
  /** 匕 has become a knife. */
  isChangeBi = false;
  /** A knife that nobody holds cuts nothing. */
  private isLaidAside = false;
  /** The melons that the knife is in, and where it went in. */
  private readonly entries = new Map<Node, Point>();
  /** Not on the board, and cut when the knife is let go beside it. */
  private passed: { melon: Node; from: Point } | undefined;

  protected readonly rules: Record<string, Gestures> = {
    He: {
      fixed: true,
      swipe: { to: 'any', over: 50, run: () => void this.level.changeCheng() },
      tap: () => this.level.clickCheng(),
    },
    qi: {
      stays: true,
      contact: { 0: ({ node }: Collider) => this.entries.set(node, this.node.position) },
      leave: { 0: ({ node }: Collider) => this.passes(node) },
      tap: () => (this.isChangeBi ? this.restsIn() : this.level.sound('mine')),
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

  /** A melon that lies ready to be cut. */
  private get isOnBoard(): boolean {
    return this.isInArea && this.otherTag === 2;
  }

  override moveComponentStart(event: TouchEvent): void {
    this.isLaidAside = false;
    this.passed = undefined;
    super.moveComponentStart(event);
  }

  private passes(melon: Node): void {
    const from = this.entries.get(melon);
    this.entries.delete(melon);
    if (this.isLaidAside || !from || !melon.live) return;
    if (distance(from, this.node.position) <= cutTravel) return;
    if (melon.get(dragGua)?.isOnBoard) this.cuts(melon, from);
    else this.passed = { melon, from };
  }

  private cuts(melon: Node, from: Point): void {
    const { x, y } = this.node.position;
    const isAcross = Math.abs(x - from.x) > Math.abs(y - from.y);
    this.level.killGua(isAcross ? 'across' : 'down', melon);
  }

  /** Let go on a melon or just behind it, it has cut this one too. */
  private restsIn(): void {
    const { worldPosition } = this.node;
    const touched = [...this.entries].map(([melon, from]) => ({ melon, from }));
    const [nearest] = [...touched, ...(this.passed ? [this.passed] : [])]
      .map((one) => ({ ...one, away: distance(one.melon.worldPosition, worldPosition) }))
      .filter(({ melon, away }) => melon.live && away < reach)
      .sort((a, b) => a.away - b.away);
    if (nearest) this.cuts(nearest.melon, nearest.from);
    this.entries.clear();
    this.isLaidAside = true;
    this.level.laysKnife(this.node, nearest !== undefined);
  }
}
