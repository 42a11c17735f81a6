// The ads of the simulated hosts.
import type {
  NativeAd,
  PortalAd,
  RewardedVideoAd,
  TemplateAd,
} from '../../engines/services/miniGameContent/hosts';
import { adPicture } from './adPicture';
import { answer, type Theatre } from './audience';

type Closed = Parameters<RewardedVideoAd['onClose']>[0];

/**
 * Loading and showing each ask the theatre anew: a failing mood rejects both, a silent one leaves
 * both waiting. Listeners stay until offClose gets the same function.
 */
export function rewardedVideo(theatre: Theatre): RewardedVideoAd {
  const closes = new Set<Closed>();
  return {
    load: () => answer(theatre),
    async show() {
      await answer(theatre);
      theatre.audience.show({ kind: 'video' }, (isEnded) => {
        // Goes through a copy, because a listener may take itself off or add another while it is
        // called.
        for (const closed of [...closes]) closed({ isEnded });
      });
    },
    onClose: (call) => closes.add(call),
    offClose: (call) => closes.delete(call),
    onError() {},
    offError() {},
  };
}

/** Loads by itself, as the hosts' do. */
export function templateAd(theatre: Theatre, style: { left: number; top: number }): TemplateAd {
  // The calls are looked up when the answer arrives, which is after the running code has ended. A
  // listener set right after the ad was made therefore still hears of the loading.
  const calls = { load: () => {}, error: (_: unknown) => {}, hide: () => {}, close: () => {} };
  let end = () => {};
  answer(theatre).then(
    () => calls.load(),
    (error) => calls.error(error),
  );
  // Hiding by the game reports only onHide; a close by the player reports onHide and then onClose.
  const hide = () => {
    end();
    calls.hide();
  };
  return {
    async show() {
      await answer(theatre);
      end = theatre.audience.show({ kind: 'card', ...style }, () => {
        calls.hide();
        calls.close();
      });
    },
    hide,
    destroy: () => end(),
    onLoad: (call) => {
      calls.load = call;
    },
    onError: (call) => {
      calls.error = call;
    },
    onHide: (call) => {
      calls.hide = call;
    },
    onClose: (call) => {
      calls.close = call;
    },
  };
}

export function nativeAd(theatre: Theatre): NativeAd {
  let loaded: Parameters<NativeAd['onLoad']>[0] = () => {};
  let failed: Parameters<NativeAd['onError']>[0] = () => {};
  const item = {
    adId: '1',
    imgUrlList: [adPicture],
    desc: '好玩的字在这里',
    creativeType: 1,
  };
  return {
    // The listener for success is looked up when the answer comes, but the one for failure is
    // handed over at once: onError must be set before load.
    load: () => void answer(theatre).then(() => loaded({ adList: [item] }), failed),
    onLoad: (call) => {
      loaded = call;
    },
    onError: (call) => {
      failed = call;
    },
    reportAdShow: () => console.info('reportAdShow'),
    reportAdClick: () => theatre.audience.say('广告被点了一下'),
  };
}

export function portalAd(theatre: Theatre): PortalAd {
  let closed = () => {};
  let failed: (error: unknown) => void = () => {};
  let end = () => {};
  return {
    async show() {
      // A sheet that is still open goes first, without a word to onClose.
      end();
      // A failure reaches both the listener and whoever awaits show, and no sheet is opened.
      await answer(theatre).catch((error) => {
        failed(error);
        throw error;
      });
      end = theatre.audience.show({ kind: 'games' }, () => closed());
    },
    hide: () => end(),
    destroy: () => end(),
    onError: (call) => {
      failed = call;
    },
    onClose: (call) => {
      closed = call;
    },
  };
}
