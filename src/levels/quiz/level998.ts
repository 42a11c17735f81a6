import { device } from '../../engines/device';
import { managers, modules } from '../../engines/gameEngine';
import { LevelBase } from '../../Game/Base/LevelBase';
import type { Label } from '../../stage/looks';

/** Tries out a message and a clip on a new host. It has no scene: whoever needs one puts it on theirs. */
export class level998 extends LevelBase {
  label: Label | null = null;
  text = 'hello';

  override start(): void {
    this.scheduleOnce(() => {
      if (device.alert) device.alert('998');
      else modules().uiControlModule.showMessageBox('998');
      void managers().soundMgr.playSound('level998/sound/normal_by');
    }, 3);
  }
}
