// A tile that a finger taps or carries. Where it belongs is known by the row; it only goes there.
import { Drag } from '../../Game/Base/Drag';
import { distance, type Point } from '../../stage/geometry';
import { type TouchEvent, touchKinds } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { doubleTap, TileLevel, tapTravel } from './TileLevel';

/** Beyond it a tile follows the finger. */
const firmTravel = 20;
const lifted = 1.14;

export class SlotTile extends Drag {
  /** What is on it. Tiles that look alike are alike. */
  face = '';
  /** Its size in a slot, as a share of that at home. */
  slotScale = 1;
  /** How far above the finger it is carried. */
  lift = 0;
  /** Seconds on its way into a slot, or home. */
  flight = 0.18;
  /** The slot it was last sent to. */
  slot = -1;
  /** The tile in the tray that it is a copy of. */
  private original: SlotTile | null = null;
  private pressedAt: Point = { x: 0, y: 0 };
  /** How far the finger went. */
  private travel = 0;
  /** A finger carries it about, so that it lies nowhere. */
  isCarried = false;
  /** Tapped a moment ago; a quick second tap means the same. */
  private isJustTapped = false;
  /** The finger came down while the level took no taps. */
  private isEarly = false;
  protected override readonly lateTravel = tapTravel;

  /** It came out of a tile that stays in the tray, and ends where that lies. */
  get isCopy(): boolean {
    return this.original !== null;
  }
  private get level(): TileLevel {
    return this.node.getAbove(TileLevel) as TileLevel;
  }

  override onLoad(): void {
    this.setPrePos(this.node.position);
  }
  override start(): void {
    super.start();
    // A finger on a tile makes no ripple, also on one that is locked.
    for (const kind of touchKinds) this.node.on(kind, (event) => event.stopPropagation());
    this.node.on('touchstart', () => {
      this.isEarly = !this.level.canMove;
    });
    this.node.on('touchend', ({ location, startLocation }) => {
      const isTap = distance(location, startLocation) <= tapTravel;
      if (this.isEarly && isTap && this.canMove && !this.level.hadEnd) this.level.tapEarly(this);
    });
  }
  protected override takesTouch(): boolean {
    return this.canMove && this.level.canMove && !this.level.hadEnd;
  }

  override moveComponentStart({ location }: TouchEvent): void {
    this.isEarly = false;
    this.pressedAt = location;
    this.travel = 0;
    this.node.zIndex = 10;
    if (!this.isJustTapped) this.level.pressTile(this);
    // Caught on its way, it doesn't shrink back in the hand.
    tweens.stop(this.node);
    tween(this.node).to(0.08, { scale: lifted }).start();
  }
  /** The place it is held over. */
  private over({ x, y }: Point): Point {
    return { x, y: y + this.lift };
  }
  override moveComponent({ location }: TouchEvent): void {
    if (!this.canMove) return;
    this.travel = Math.max(this.travel, distance(location, this.pressedAt));
    const { parent } = this.node;
    if (this.travel <= firmTravel || !parent) return;
    this.isCarried = true;
    const place = this.over(location);
    this.node.position = parent.fromWorld(place);
    if (this.takesTouch()) this.level.carryTile(this, place);
  }
  override moveComponentEnd({ location }: TouchEvent): void {
    const { level } = this;
    this.isCarried = false;
    // Another finger has sent it on its last way.
    if (!this.canMove) return;
    // The row was judged, or the level ended, while the finger was down.
    if (!this.takesTouch()) level.loseTile(this);
    else if (this.travel > tapTravel) level.dropTile(this, this.over(location));
    else if (this.isJustTapped) this.tappedTwice();
    else if (level.hasTakenOut(location)) void level.settle(this);
    else {
      this.rest();
      if (this.slot >= 0) level.takesOut(location);
      level.tapTile(this);
    }
  }

  override moveComponentGone(): void {
    this.isCarried = false;
    if (this.canMove) this.level.loseTile(this);
  }

  private rest(): void {
    this.isJustTapped = true;
    this.scheduleOnce(() => {
      this.isJustTapped = false;
    }, doubleTap);
  }

  /** It goes on its way; where the tray never gets empty, the second tap is for another copy. */
  private tappedTwice(): void {
    void this.level.settle(this);
    if (this.original) this.level.tapTile(this.original);
  }

  copy(): SlotTile {
    const node = this.node.clone();
    node.name = `copy of ${node.name}`;
    this.node.parent?.addChild(node);
    const copy = node.get(SlotTile) as SlotTile;
    copy.original = this;
    copy.rest();
    this.isJustTapped = false;
    copy.prePos = this.prePos;
    return copy;
  }

  /** Snaps into a slot, or comes home. */
  async goTo(place: Point | null): Promise<void> {
    const { node } = this;
    tweens.stop(node);
    const goal = place ?? this.prePos ?? node.position;
    const isOver = this.isCopy && !place;
    this.canMove = !isOver;
    node.zIndex = 8;
    const isFar = distance(node.position, goal) > 250;
    await tween(node)
      .to(
        this.flight,
        { ...goal, scale: place ? this.slotScale : 1, angle: 0 },
        // A long way would carry it far beyond.
        isFar ? 'quadOut' : 'backOut',
      )
      .set({ zIndex: place ? 5 : 1 })
      .play();
    if (isOver) node.destroy();
  }

  /** A wrong one shakes its head. */
  refuse(): void {
    const shake = tween(this.node);
    for (const angle of [-14, 14, -10, 10, 0]) shake.to(0.08, { angle });
    shake.start();
  }
  /** The one that came last has to land first. */
  hop(after: number): void {
    tween(this.node)
      .wait(this.flight + after)
      .by(0.12, { y: 26 }, 'quadOut')
      .by(0.12, { y: -26 }, 'quadIn')
      .start();
  }
}
