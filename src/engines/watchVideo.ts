import { errors } from '../stage/errors';
import { stage } from '../stage/stage';
import { modules, services } from './core';

/** What stands still while the video plays. */
type Pause = 'director' | 'everything' | 'nothing';

const hold = {
  director: () => stage.pause(),
  everything: () => stage.freeze(),
  nothing: () => {},
};
const release = {
  director: () => stage.resume(),
  everything: () => stage.thaw(),
  nothing: () => {},
};

let isShowing = false;

/** Shows a rewarded video. True when the reward is earned; one video at a time. */
export function watchVideo(tag: string, pause: Pause): Promise<boolean> {
  if (isShowing) return Promise.resolve(false);
  isShowing = true;
  hold[pause]();
  return new Promise((resolve) => {
    let [isEarned, isOver] = [false, false];
    const end = () => {
      if (isOver) return;
      isOver = true;
      isShowing = false;
      release[pause]();
      resolve(isEarned);
    };
    const earn = () => {
      isEarned = true;
    };
    const fail = (reason?: string) => {
      end();
      if (reason) modules().uiControlModule.showMessageBox(reason);
    };
    try {
      services().miniGameSrv.getAppApiInstance().loadAndShowVideoAd(earn, fail, end, tag);
    } catch (error) {
      errors.report(error);
      end();
    }
  });
}
