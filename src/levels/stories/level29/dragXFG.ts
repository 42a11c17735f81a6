import { BoxCollider } from '../../../stage/contacts';
import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level29 } from './level29';

/** The trap, or what will be one. */
export const trapTag = 5;
const tapTravel = 50;

/** 套 with its 大, the stroke that is bent up, the rice and the poison. */
export class dragXFG extends ScenePiece<level29> {
  /** The finger has travelled too far for a tap. */
  private isCarried = false;

  private readonly parts: Record<string, Gestures> = {
    Tao: { stays: true, tap: () => this.level.sound('pull'), tapTravel },
    DaZi: {
      swipe: { to: 'any', over: 80, atRelease: true, run: () => void this.level.changeDa() },
      tap: () => this.level.sound('pull'),
    },
    JiaShang: {
      fixed: true,
      swipe: { to: 'up', over: 40, run: () => void this.level.changeJiazi() },
      tap: () => this.level.sound('bend'),
    },
    Tao_Da: {
      stuck: () => !this.level.isShowJiaZi,
      drop: { 2: () => void this.fetchesRice() },
      tap: () => this.level.sound(this.level.next),
      tapTravel,
    },
    Mi: {
      stays: true,
      drop: { [trapTag]: () => this.level.baits(this) },
      answers: { Mao: 'fish', 'Tao/DaZi': 'pull' },
      tap: () => this.level.playXfg(),
      tapTravel,
    },
    Yao: {
      stays: true,
      drop: { [trapTag]: () => this.stinks() },
      answers: { Mao: 'stinks', 'Tao/DaZi': 'pull' },
      tap: () => this.stinks(),
      tapTravel,
    },
  };

  /** What is merely laid down somewhere is spoken of at once, not only when the mouse gets there. */
  protected get rules(): Record<string, Gestures> {
    const { name } = this.node;
    const part = this.parts[name];
    if (!this.isCarried || !part.stays) return this.parts;
    const elsewhere = name === 'Yao' ? 'stinks' : this.level.next;
    return { [name]: { ...part, answers: { ...part.answers, backdrop: elsewhere } } };
  }

  /** The trap goes home, and the rice that it was put on follows. */
  private async fetchesRice(): Promise<void> {
    const { level } = this;
    this.goHome();
    if (!level.isShowJiaZi) return level.sound(level.next);
    await level.locked(() => level.wait(0.25));
    await level.changeMiToJia();
  }

  private stinks(): void {
    this.goHome();
    this.level.sound('stinks');
  }

  /** What is carried is out of the mouse's reach. */
  private set isWithinReach(value: boolean) {
    const area = this.node.get(BoxCollider);
    if (area) area.enabled = value;
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.isWithinReach = false;
    this.isCarried = false;
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { level, node } = this;
    if (!this.takesTouch()) return;
    this.isCarried ||= distance(event.location, this.startPos) > tapTravel;
    if (node.name === 'Mi' || node.name === 'Yao') void level.checkCanMiChange();
  }

  override moveComponentEnd(event: TouchEvent): void {
    this.isWithinReach = true;
    super.moveComponentEnd(event);
  }
}
