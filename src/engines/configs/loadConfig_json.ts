/** What can be loaded ahead of its use. */
export enum RESOURCES_TYPE {
  BUNDLE,
  /** A folder of a loaded bundle. */
  ASSETS,
  SCENE,
}
