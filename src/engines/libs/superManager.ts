/** What every manager of the facade has; the steps run in this order. */
export abstract class superManager {
  abstract className: string;
  async loadManager(): Promise<void> {}
  async onLoadedManager(): Promise<void> {}
}
