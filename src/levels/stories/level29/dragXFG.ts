import { BoxCollider } from '../../../stage/contacts';
import { distance } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level29 } from './level29';

/** The trap, or what will be one. */
export const trapTag = 4;
const tapTravel = 50;
/** So far 大 has to be pulled out. */
const isOut = 80;

/** 套 with its 大, the stroke that is bent up, the rice and the poison. */
export class dragXFG extends ScenePiece<level29> {
  private isPlayDa = false;
  /** The mouse does not notice it until a finger has taken it again. */
  isOverlooked = false;

  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    const tap = () => level.sound('dayOff');
    const isTrap = level.isShowJiaZi;
    return {
      Tao: { stays: true, tap, tapTravel },
      DaZi: {
        swipe: { to: 'any', over: isOut, atRelease: true, run: () => void level.changeDa() },
        tap,
      },
      JiaShang: {
        fixed: true,
        swipe: { to: 'up', over: 40, run: () => void level.changeJiazi() },
        tap,
      },
      Tao_Da: {
        stuck: () => !isTrap,
        drop: isTrap ? { 2: () => void this.fetchesRice() } : {},
        tap,
        tapTravel,
      },
      Mi: {
        stays: true,
        drop: isTrap ? { [trapTag]: () => void level.changeMiToJia() } : {},
        answers: { Mao: 'fish' },
        tap: () => level.playXfg(),
        tapTravel,
      },
      Yao: { stays: true, answers: { Mao: 'healthy' }, tap, tapTravel },
    };
  }

  /** The trap goes home, and the rice that it was put on follows. */
  private async fetchesRice(): Promise<void> {
    const { level } = this;
    this.goHome();
    await level.locked(() => level.wait(0.25));
    await level.changeMiToJia();
  }

  /** The mouse runs into what lies there, and not into what is carried. */
  private set isInTheWay(value: boolean) {
    const area = this.node.get(BoxCollider);
    if (area) area.enabled = value;
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    if (this.gestures.stays) this.isInTheWay = false;
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    if (!this.takesTouch()) return;
    const { level, node } = this;
    if (node.name === 'DaZi') this.takesOut(distance(event.location, this.startPos));
    if (node.name === 'Mi' || node.name === 'Yao') level.checkCanMiChange();
    if (node.name === 'Mi') level.checkMiInJiaZi();
  }

  /** What becomes of 大 goes along. */
  private takesOut(way: number): void {
    const { level, node } = this;
    level.child('Tao/Tao_Da').position = { x: node.x, y: node.y - 18 };
    if (this.isPlayDa || way <= isOut) return;
    this.isPlayDa = true;
    level.sound('moveDa');
  }

  override moveComponentEnd(event: TouchEvent): void {
    const isPutDown = this.takesTouch();
    this.lies(() => super.moveComponentEnd(event));
    this.isOverlooked = !isPutDown || !this.level.checkCanEnableCollider(this.node);
  }
  override moveComponentGone(): void {
    this.lies(() => super.moveComponentGone());
    this.isOverlooked = true;
  }
  /** The trap finds what lies there, whatever the mouse sees. */
  private lies(end: () => void): void {
    if (this.gestures.stays) this.isInTheWay = true;
    end();
  }
}
