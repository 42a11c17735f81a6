/*
 * Takes the game from its first scene to the loading scene in one async chain. UIRoot is kept and
 * handed to mainRoot first; then the log service is awaited if it is switched on, collision is
 * switched off, and the loading scene is asked for last.
 */
import { gameConfig } from '../../engines/configs/gameConfig';
import { device } from '../../engines/device';
import { gameEngine, services } from '../../engines/gameEngine';
import { physics_tool } from '../../engines/libs/physics_tool';
import { mainRoot } from '../../Game/MainRoot';
import { Component } from '../../stage/component';
import { stage } from '../../stage/stage';

/** Prepares what all later scenes stand on, and goes on to the loading scene. */
export class start extends Component {
  override onLoad(): void {
    const root = stage.world.child('UIRoot');
    stage.keep(root);
    mainRoot.SetUIRoot(root);
  }
  override start(): void {
    void this.prepare();
  }

  private async prepare(): Promise<void> {
    // With the flag off the chain goes straight on to onReady. With it on, a rejection from either
    // call ends the chain here, before the loading scene is asked for.
    if (gameConfig.LOG_SERVICE_OPEN) {
      await services().logSrv.loadService();
      await services().logSrv.onLoadedService();
    }
    await this.onReady();
  }

  private async onReady(): Promise<void> {
    console.info('<start> 场景', device.platform === 'native' ? 'native' : 'web');
    this.initEngineConfig();
    this.printEngineConfig();
    await this.goLoading();
  }

  private initEngineConfig(): void {
    console.info('引擎配置初始化');
    physics_tool.openCollision(false);
  }
  private printEngineConfig(): void {
    const { platform, system, isMobile } = device;
    const { visible, resolution } = stage;
    console.info({ platform, system, isMobile, visible, resolution });
  }

  private async goLoading(): Promise<void> {
    await gameEngine.loadScene('loading');
  }
}
