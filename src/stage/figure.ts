// What a clip player plays: a figure that makes its own parts and knows its clips.
import type { Clip } from './clip';
import type { Rect } from './geometry';
import type { Node } from './node';

export interface Figure {
  clips: Record<string, Clip>;
  /** Other looks of the same figure, by name. */
  skins?: string[];
  /** Makes the parts below the node. */
  make(node: Node): Puppet;
}

export interface Puppet {
  /** Puts the parts where the clip has them at a time from 0 to 1. */
  pose(clip: Clip, time: number): void;
  /** Another look of the same figure. */
  wear?(skin: string): void;
  /** Where its head is seen in the world. What has no face has none. */
  head?(): Rect | null;
}
