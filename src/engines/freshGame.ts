import { stage } from '../stage/stage';
import { gameConfig } from './configs/gameConfig';
import { device, makeDevice } from './device';

const builtIn = structuredClone(gameConfig);

/** For tests: an empty stage, a device that remembers nobody, the configuration as it is built in. */
export function freshGame(): void {
  stage.reset();
  Object.assign(device, makeDevice());
  Object.assign(gameConfig, structuredClone(builtIn));
}
