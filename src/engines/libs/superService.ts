/** What every service of the facade has; the steps run in this order. */
export abstract class superService {
  abstract className: string;
  async loadService(): Promise<void> {}
  async onLoadedService(): Promise<void> {}
}
