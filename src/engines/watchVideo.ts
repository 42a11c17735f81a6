import { errors, guard } from '../stage/errors';
import { stage } from '../stage/stage';
import { after } from '../stage/time';
import { modules, services } from './core';
import { longestVideo, noVideo } from './services/miniGameContent/rewardedVideo';

/** What stands still while the video plays. */
type Pause = 'director' | 'everything' | 'nothing';

interface Answers {
  /** Pays, while the game still stands still: the player may leave before the video is over. */
  earned?: () => void;
  /** Hears why there is no reward. */
  failed?: (reason?: string) => void;
  /** Runs when it is over; once more when it was earned only after that. */
  over?: () => void;
}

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

/** Whoever skips a video knows why there is no reward; a button that brings none has to say so. */
function sayIfNone(reason?: string): void {
  if (reason === noVideo.now || reason === noVideo.here) {
    modules().uiControlModule.showMessageBox(reason);
  }
}

/** Lets go of the game, as long as a video holds it. */
let goOn: (() => void) | undefined;

/** Shows a rewarded video, one at a time. Done when it is over. */
export function watchVideo(
  tag: string,
  pause: Pause,
  { earned = () => {}, failed = sayIfNone, over = () => {} }: Answers,
): Promise<void> {
  if (goOn) return Promise.resolve();
  hold[pause]();
  const letGo = () => {
    if (goOn !== letGo) return;
    goOn = undefined;
    release[pause]();
  };
  goOn = letGo;
  const limit = after(longestVideo, letGo);
  return new Promise((resolve) => {
    let isOver = false;
    const earn = () => {
      guard(earned);
      if (isOver) guard(over);
    };
    const fail = (reason?: string) => {
      console.info(tag, reason);
      letGo();
      failed(reason);
    };
    const end = () => {
      limit.cancel();
      letGo();
      isOver = true;
      guard(over);
      resolve();
    };
    try {
      services().miniGameSrv.getAppApiInstance().loadAndShowVideoAd(earn, fail, end, tag);
    } catch (error) {
      errors.report(error);
      end();
    }
  });
}
