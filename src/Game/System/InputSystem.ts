/*
 * Hands single steps to the one controlled thing and emits an event once its move has finished; it
 * also remembers which hand the player chose. A level change lets go of the thing and enables
 * input again, so steps do nothing until `AddCtrlObj` is called anew.
 */
import { gameEngine, services } from '../../engines/gameEngine';
import type { Point } from '../../stage/geometry';
import { GAME_EVENT, INPUT_TYPE } from '../Enum';
import { mainRoot } from '../MainRoot';
import { SystemBase } from './SystemBase';

interface Controlled {
  TryMove(direction: Point): Promise<unknown>;
}

/**
 * Keys must match exactly: a direction of 0.5,0 moves but yields an empty code.
 */
const stepCodes: Record<string, string> = { '0,1': '2,', '1,0': '1,', '0,-1': '0,', '-1,0': '3,' };

/** Moves one thing step by step and tells of every step. */
export class InputSystem extends SystemBase {
  systemName = '输入系统';
  CtrlObjs: Controlled | null = null;
  enableInput = true;
  readonly inputTypeSave = 'input_inputTypeSave';
  private m_inputType = INPUT_TYPE.RIGHT;

  get InputType(): INPUT_TYPE {
    return this.m_inputType;
  }
  set InputType(type: INPUT_TYPE) {
    this.m_inputType = type;
    this.Log(type);
    services().localStorageSrv.setStorage(this.inputTypeSave, type);
  }

  override SystemInit(): void {
    super.SystemInit();
    const stored = Number(services().localStorageSrv.getStorage(this.inputTypeSave));
    // Anything other than a stored LEFT counts as RIGHT. Setting the field directly avoids writing
    // the value back.
    this.m_inputType = stored === INPUT_TYPE.LEFT ? INPUT_TYPE.LEFT : INPUT_TYPE.RIGHT;
  }

  OnLevelChange(): void {
    this.ClearObj();
    this.enableInput = true;
  }
  AddCtrlObj(object: Controlled): void {
    this.CtrlObjs = object;
  }
  ClearObj(): void {
    this.CtrlObjs = null;
  }

  async OnOnceDown(direction: Point): Promise<void> {
    if (mainRoot.gameEnd || !this.enableInput) return;
    if (Math.hypot(direction.x, direction.y) < 0.01 || !this.CtrlObjs) return;
    // The result is ignored, so the event follows whatever it is; a rejected move emits nothing.
    await this.CtrlObjs.TryMove(direction);
    const code = stepCodes[`${direction.x},${direction.y}`] ?? '';
    gameEngine.emit(GAME_EVENT.ON_STEP_RUN, code);
  }
  async OnDirLongDown(): Promise<void> {}
}
