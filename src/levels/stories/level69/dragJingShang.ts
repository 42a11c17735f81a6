import { distance } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level69 } from './level69';

/** The merchant. */
const shang = 3;
/** Seconds: a finger that is quicker strokes, a slower one carries. */
const quick = 0.4;

/** The boxes, what comes out of them, and the halves of the cake. */
export class dragJingShang extends ScenePiece<level69> {
  protected readonly rules: Record<string, Gestures> = {
    he_1: this.box(),
    he_2: this.box(),
    he_3: this.box(),
    shi: this.whole('shi', () => this.level.shiToShang()),
    jin: this.whole('jin', () => this.level.jinToShang()),
    gao: this.whole('knife', () => this.level.gaoToShang()),
    gaoCopy1: this.item('qie_gao_2dao', () => this.level.qieGaoToShang('gaoCopy1')),
    gaoCopy2: this.item('qie_gao_2dao', () => this.level.qieGaoToShang('gaoCopy2')),
  };

  private since = 0;

  private box(): Gestures {
    return {
      fixed: true,
      swipe: { to: 'any', over: 15, run: () => void this.level.opensBox(this.node) },
      tap: () => this.level.heHuangDong(this.node),
      tapTravel: 15,
    };
  }

  /** What can still be cut, or so it seems. The first time he only asks for something dearer. */
  private whole(line: string, given: () => unknown): Gestures {
    const gives = () => (this.level.asksForMore(this.node.name) ? this.goHome() : given());
    const { drop, ...rest } = this.item(line, gives);
    const isStroked = () => this.isStroked;
    return {
      ...rest,
      get drop() {
        return isStroked() ? undefined : drop;
      },
      grab: () => {
        this.since = stage.time;
      },
      tapTravel: undefined,
      tap: () => this.isLetGo(line),
    };
  }

  /** As the boxes are, and not thrown to him. */
  private get isStroked(): boolean {
    const toHim = Math.abs(this.node.x - this.level.child('shang').x);
    return stage.time - this.since < quick && toHim > 80;
  }

  /** Who strokes it means to cut it. */
  private isLetGo(line: string): void {
    const { level, node, prePos } = this;
    const way = distance(node.position, prePos ?? node.position);
    if (way < 30) level.sound(line);
    else if (this.isStroked) void level.knifeComes(node.name);
    else level.advises();
  }

  private item(line: string, given: () => unknown): Gestures {
    return {
      drop: { [shang]: () => void given() },
      answers: { knife: 'knife' },
      tap: () => this.level.sound(line),
      tapTravel: 30,
    };
  }
}
