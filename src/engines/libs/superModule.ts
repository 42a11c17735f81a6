/** What every module of the facade has; the steps run in this order. */
export abstract class superModule {
  abstract m_className: string;
  async preLoadModules(): Promise<void> {}
  async loadModule(): Promise<void> {}
  async onLoadedModule(): Promise<void> {}
}
