// Boxes to push over a grid. No level does so yet.

export enum GridPutType {
  Player,
  Box,
  Wall,
  Final,
}

export enum PushBoxFoward {
  UP,
  Down,
  Left,
  Right,
}
