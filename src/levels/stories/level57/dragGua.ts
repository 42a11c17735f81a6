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
  /** A melon that lies on the board. */
  canCut = false;
  /** The melons that the knife is in, and where it went in. */
  private readonly entries = new Map<Node, Point>();

  protected readonly rules: Record<string, Gestures> = {
    He: {
      fixed: true,
      swipe: { to: 'left', over: 0, far: 50, run: () => void this.level.changeCheng() },
      tap: () => this.level.clickCheng(),
    },
    qi: {
      stays: true,
      contact: { 0: ({ node }) => this.entries.set(node, this.node.position) },
      leave: { 0: ({ node }) => this.cuts(node) },
      tap: () => this.restsIn(),
    },
    '*': {
      stays: true,
      contact: {
        2: () => {
          this.canCut = true;
        },
      },
      drop: { 1: () => this.liesOnScale(), 2: () => this.liesOnBoard() },
      tap: () => this.liesAside(),
      answers: { MaiJia: 'wen' },
    },
  };

  private liesOnScale(): void {
    this.canCut = false;
    this.level.laysOnScale(this.node);
  }
  private liesOnBoard(): void {
    this.canCut = true;
    this.level.laysOnBoard(this.node);
  }
  private liesAside(): void {
    this.canCut = false;
    this.level.chengGua(this.node, false);
    if (this.otherTag === 2) this.level.guaOutZB(this.node);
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

  private cuts(melon: Node): boolean {
    const from = this.entries.get(melon);
    this.entries.delete(melon);
    const { position } = this.node;
    if (!this.canMove || !from || !melon.get(dragGua)?.canCut) return false;
    if (distance(from, position) <= cutTravel) return false;
    const isAcross = Math.abs(position.x - from.x) > Math.abs(position.y - from.y);
    return this.level.killGua(isAcross ? 'across' : 'down', melon);
  }

  /** Let go in a melon it has cut it too. */
  private restsIn(): void {
    const cut = [...this.entries.keys()].filter((melon) => this.cuts(melon));
    if (cut.length > 0) void this.level.laysKnife(this.node);
  }
}
