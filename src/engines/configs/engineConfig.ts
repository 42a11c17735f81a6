/** Told on the event bus around a scene switch. */
export enum GameEvent {
  CHANGE_SCENE_BEFORE = 'changeSceneBefore',
  CHANGE_SCENE_AFTER = 'changeSceneAfter',
}
