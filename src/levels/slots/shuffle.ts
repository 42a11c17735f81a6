/*
 * Deals the children of a tray out over the places they already hold, swapping positions from the
 * last child down. Each SlotTile then learns its new place.
 */
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { SlotTile } from './SlotTile';

/** The tray lies in another order every time. */
export function shuffle({ children }: Node): void {
  for (let i = children.length - 1; i > 0; i--) {
    const other = children[Math.floor(stage.random() * (i + 1))];
    const { position } = children[i];
    children[i].position = other.position;
    other.position = position;
  }
  for (const node of children) node.get(SlotTile)?.setPrePos(node.position);
}
