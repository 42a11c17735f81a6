// A cook learns the parts of a rooster, who is here as a model and not as a dish.
import { wiggle } from '../../../kit/wiggle';
import { Component } from '../../../stage/component';
import { PolygonCollider } from '../../../stage/contacts';
import { awayFrom, boxContains, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import { thumb } from '../../baseScript/catching';
import type { SlotTile } from '../SlotTile';
import { TileLevel } from '../TileLevel';
import { labels } from './parts';

/** On each part of the rooster. */
export class suanShuKuang_183 extends Component {
  /** What it is called. */
  tag = '';
}

export class level183 extends TileLevel {
  jiImage!: Node;
  /**
   * Names that have landed; the seventh wins.
   */
  private bingoNum = 0;
  private misses = 0;

  protected override opens(): void {
    // Asked only while no name is on the rooster yet.
    if (this.bingoNum === 0) this.sound('ask');
  }

  /**
   * There are no slots to fill here, so a tile that is not dropped on its own part goes to `null`,
   * and a tap alone places nothing.
   */
  override settle(tile: SlotTile): Promise<void> {
    return tile.goTo(null);
  }
  override tapTile(tile: SlotTile): void {
    void this.settle(tile);
  }

  override dropTile(tile: SlotTile, place: Point): void {
    const part = this.partAt(place);
    // With no part near the finger the tag is undefined and matches no face, so the drop falls
    // through to the other branch.
    if (part?.get(suanShuKuang_183)?.tag === tile.face) void this.label(tile, part);
    else {
      void this.settle(tile);
      if (part) this.refuse(place);
      else this.labelsSomebody(place);
    }
  }

  /** The part under the finger, or the nearest one a thumb beside it. */
  private partAt(place: Point): Node | undefined {
    const parts = this.jiImage.children.flatMap((part) => {
      const away = awayFrom(place, part.get(PolygonCollider)?.worldPoints ?? []);
      return away <= thumb ? [{ part, away }] : [];
    });
    // The sort is stable: of two parts equally near, the one that comes first among the children
    // wins.
    return parts.sort((a, b) => a.away - b.away)[0]?.part;
  }

  /** Whoever is no rooster says so. */
  private labelsSomebody(place: Point): void {
    const name = ['boy', 'cook'].find((one) => boxContains(this.child(one).worldBox, place));
    if (name) this.sound(`label-${name}`);
  }

  private refuse(place: Point): void {
    this.sound('mainSound/error');
    // Counted before it is tested, so the first miss plays `wrong1`, the second `wrong2`, and so
    // on in turn.
    this.sound(++this.misses % 2 ? 'wrong1' : 'wrong2');
    wiggle(this.jiImage, 4);
    const mark = this.child('cuo');
    // The drop comes in world coordinates, while the cross is placed in those of the level's node.
    mark.position = this.node.fromWorld(place);
    mark.active = true;
    this.scheduleOnce(() => this.hide(mark), 0.3);
  }

  private async label(tile: SlotTile, part: Node): Promise<void> {
    // Switched off before the first await, so the name can't be moved again while it flies.
    tile.canMove = false;
    this.sound('mainSound/pvb1');
    await this.locked(async () => {
      const sign = part.child('Label');
      // Sign and tile have different parents, so the sign's world position is turned into the
      // coordinates the tile moves in.
      const goal = tile.node.parent?.fromWorld(sign.worldPosition) ?? sign.position;
      await this.move(tile.node, 0.3, { ...goal, scale: 0 }, 'quadIn');
      this.sound('shiver');
      await this.move(sign, 0.3, { opacity: 255 });
    });
    this.hide(tile.node);
    // Counted only after the landing, so with several names in the air the win waits for the last
    // one down.
    if (++this.bingoNum < labels.length) {
      wiggle(this.jiImage, 3);
      // The child's index picks the line, since scene and sounds both go through `parts` in the
      // same order: the neck is third and says `part2`.
      this.sound(`part${this.jiImage.children.indexOf(part)}`);
      return;
    }
    this.sound('sound/jiWin');
    this.Win(1.5);
    this.loop('cook', 'glad');
    this.loop('boy', 'glad');
    // Up 50 and down 50 cancel out, so every hop ends at the height it began.
    tween(this.jiImage)
      .by(0.2, { y: 50 }, 'quadOut')
      .by(0.2, { y: -50 }, 'quadIn')
      .repeat(4)
      .start();
  }
}
