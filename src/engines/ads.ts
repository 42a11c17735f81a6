/** Ads that pages offer when they open. The part for a host that has them fills them in. */
export const ads = {
  /** OPPO's pop-up, with a probability. */
  showNative(_probability: number): void {},
  /** The native app's video over the whole screen. */
  showAdVideo(): void {},
};
