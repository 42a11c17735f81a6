/**
 * The ids under which each host knows the game and its ads. Everybody who plays can read them, so
 * secrets do not belong here: they stay on the servers that need them.
 */
export const hostSettings = {
  ks: { appId: '', videoAd: '' },
  tt: { appId: '', videoAd: '' },
  oppo: { appId: '', videoAd: '', templateAds: ['', '', ''], iconAd: '', portalAd: '' },
  vivo: { appId: '', videoAd: '', templateAds: [''], boxAd: '' },
  wx: { appId: '', videoAd: '' },
  /** The app's main activity, as in "com/example/Main". */
  native: { appId: '', videoAd: '', activity: '' },
};
