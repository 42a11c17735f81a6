import { gameConfig } from '../../engines/configs/gameConfig';
import { device } from '../../engines/device';
import { gameEngine, services } from '../../engines/gameEngine';
import { mainRoot } from '../../Game/MainRoot';
import { Component } from '../../stage/component';
import { stage } from '../../stage/stage';

/** Prepares what all later scenes stand on, and goes on to the loading scene. */
export class start extends Component {
  override start(): void {
    const root = stage.world.child('UIRoot');
    stage.keep(root);
    mainRoot.SetUIRoot(root);
    console.info('<start> 场景', device.platform);
    void this.goLoading();
  }

  private async goLoading(): Promise<void> {
    if (gameConfig.LOG_SERVICE_OPEN) {
      await services().logSrv.loadService();
      await services().logSrv.onLoadedService();
    }
    await gameEngine.loadScene('loading');
  }
}
