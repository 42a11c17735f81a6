// What is searched for in a picture from a table.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { Sprite } from '../../stage/looks';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { type Becomes, whatBecomes } from './becomes';
import { Fades } from './Fades';
import { HeldThing } from './HeldThing';
import { hasSlipped } from './rests';
import type { SpotLevel } from './SpotLevel';
import type { More, Opening } from './spots';

/** How long those who were found talk. */
const excuse = 1.4;

export class Spot extends HeldThing<SpotLevel> {
  opens: Opening[] = [];
  ring: More['ring'];
  private opened = 0;

  protected override takesTouch(): boolean {
    const { isPlaySound, canMove } = this.levelScript;
    return this.isAnswer && !this.isOk && !isPlaySound && canMove;
  }

  // ---- the finger. The picture and the level feel it, too.

  override moveComponentStart(event: TouchEvent): void {
    this.press(event);
  }
  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (this.levelScript.isStill && hasSlipped(event)) this.levelScript.letGo();
  }
  override moveComponentEnd(_event: TouchEvent): void {
    this.levelScript.letGo();
  }
  override moveComponentGone(): void {
    this.levelScript.letGo();
  }

  // ---- the find

  protected override find(): void {
    const next = this.opens[this.opened];
    if (!next) {
      super.find();
      return;
    }
    // Whoever holds on does not open everything at once.
    this.letGo();
    this.opened++;
    void this.levelScript.open(this.node, next);
  }

  protected override playOwnClip(): void {
    this.levelScript.answer(this.node);
  }

  /** Where ten rings stay, none covers its neighbour. */
  protected override get radius(): number {
    return this.ring?.[2] ?? Math.min(86, super.radius);
  }

  protected override mark(): void {
    // Ring and name belong to the ghost, not to its hiding place.
    const last = this.opens.at(-1);
    if (last) {
      const { at, slides = [0, 0] } = last;
      this.node.child('answer').position = { x: at[0] + slides[0], y: at[1] + slides[1] };
    } else if (this.ring) {
      const [x, y] = this.ring;
      this.node.child('answer').position = { x, y };
      // Below the lower part of a thing there may be no room for the name.
      if (y < 0 && this.nameNode) this.nameNode.y *= -1;
    }
    super.mark();
    this.node.get(Fades)?.stays();
    const after = whatBecomes(this.levelScript.table.becomes);
    if (after) this.scheduleOnce(() => this.become(after), excuse);
  }

  /** It draws itself, in front of everything. */
  protected override async showRing(): Promise<void> {
    const { node, radius } = this;
    const place = node.child('answer').worldPosition;
    const ring = await this.levelScript.OnlyShowObj('quan');
    if (!ring || !node.parent) return;
    ring.scale = (2 * radius) / ring.width;
    node.parent.addChild(ring).worldPosition = place;
    tween(ring.get(Sprite) as Sprite)
      .to(0.2, { fillRange: 1 })
      .start();
  }

  private become({ colour, drifts, freezes }: Becomes): void {
    const { node } = this;
    if (colour) node.colour = colour;
    const sign = node.child('after');
    const y = sign.y || node.height / 2 - 8;
    const player = node.get(comSpSkeleton);
    if (player && freezes) player.timeScale = 0;
    Object.assign(sign, { active: true, y });
    if (!drifts) {
      sign.scale = 0;
      tween(sign).to(0.4, { scale: 1 }, 'backOut').start();
      return;
    }
    tween(sign)
      .set({ y: y - 10, opacity: 0 })
      .to(0.6, { opacity: 255, y })
      .wait(0.4)
      .to(0.8, { opacity: 0, y: y + 16 })
      .repeat()
      .start();
  }
}
