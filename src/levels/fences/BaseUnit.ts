// Somebody or something that stands on a cell of a board.
import type { Node } from '../../stage/node';
import type { Cell } from './search';
import type { Walker } from './walkers';

export enum PowerType {
  /** An empty cell. */
  KONG = 1,
  /** Who hunts: a wolf, the police. */
  LANG,
  /** Who is hunted: a sheep, a thief. */
  YANG,
  WOOD,
  BRIDGE,
  RIVER,
  SHIP,
  BAICAI,
  LIEREN,
  XIANJING = 12,
}

export class BaseUnit {
  /** Aboard a boat. */
  m_isShip = false;
  /** What is seen of it, and how it is seen to walk. Where nobody looks on there is none. */
  m_item: Node | null = null;
  view: Walker | null = null;

  constructor(
    public Power: PowerType,
    public m_MapPos: Cell,
  ) {}
}
