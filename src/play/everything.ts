// Makes all that scenes can show, for those who have to know it before: the build and the looks.
import { comSpSkeleton } from '../engines/components/comSpSkeleton';
import type { Pack } from '../stage/bundles';
import type { Moves } from '../stage/clip';
import { errors } from '../stage/errors';
import { Sprite } from '../stage/looks';
import type { Node } from '../stage/node';
import { instantiate, type NodeData } from '../stage/scene';

const isNodeData = (value: unknown): value is NodeData =>
  typeof value === 'object' && value !== null && Array.isArray((value as NodeData).words);

interface Shown {
  /** How large each picture is shown at the most; 1 is as large as drawn. */
  zooms: Map<string, number>;
  /** The names of all clips that its figures know. */
  clips: Set<string>;
}

/** Makes nodes in every look they can take, so that each picture is asked for once. */
export async function showEverything({ prefabs = {}, scenes = {} }: Pack): Promise<Shown> {
  const [zooms, clips] = [new Map<string, number>(), new Set<string>()];
  const measure = (top: Node) =>
    top.walk((node) => {
      const sprite = node.get(Sprite);
      if (!sprite?.picture) return;
      let [zoom, posed] = [sprite.zoom, sprite.zoom];
      for (let one: Node | null = node; one; one = one.parent) {
        const size = Math.max(Math.abs(one.scaleX), Math.abs(one.scaleY));
        // What starts small may grow to its full size; figures are measured in all their poses.
        zoom *= Math.max(1, size);
        posed *= size;
        if (one.made) zoom = posed;
      }
      zooms.set(sprite.picture, Math.max(zoom, zooms.get(sprite.picture) ?? 0));
    });
  const seen = new Set<NodeData>();
  const visit = (data: NodeData) => {
    if (seen.has(data)) return;
    seen.add(data);
    const top = instantiate(data);
    measure(top);
    top.walk((node: Node) => {
      const player = node.get(comSpSkeleton);
      if (player) poseAll(player, () => measure(node));
      for (const clip of Object.keys(player?.figure?.clips ?? {})) clips.add(clip);
      for (const component of node.components) {
        for (const value of Object.values(component).flat()) if (isNodeData(value)) visit(value);
      }
    });
  };
  const loads = [...Object.values(prefabs), ...Object.values(scenes)];
  const roots = await Promise.all(loads.map((load): Promise<NodeData | NodeData[]> => load()));
  errors.list.length = 0;
  for (const root of roots.flat()) visit(root);
  // What a component meets with is reported and stops no game, but it stops a build.
  if (errors.list.length > 0) throw errors.list[0];
  return { zooms, clips };
}

function poseAll(player: comSpSkeleton, posed: () => void): void {
  const puppet = player.dress();
  const { figure } = player;
  if (!puppet || !figure) return;
  for (const skin of ['', ...(figure.skins ?? [])]) {
    if (skin) puppet.wear?.(skin);
    for (const clip of Object.values(figure.clips)) {
      const parts: Moves[] = Object.values(clip.parts);
      const times = parts.flatMap(({ times = [], picture = [] }) =>
        times.length > 0 ? times : picture.map((_, i) => i / (picture.length - 1 || 1)),
      );
      for (const time of new Set([0, ...times, 1])) {
        puppet.pose(clip, time);
        posed();
      }
    }
  }
}
