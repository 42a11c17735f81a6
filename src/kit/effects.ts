// Small things that happen in the air: splashes, hearts, smoke. All play the clip "animation".
import { type Clip, poseOf } from '../stage/clip';
import type { Puppet } from '../stage/figure';
import type { Node } from '../stage/node';
import type { Recipe } from './effects/make';
import { recipes } from './effects/recipes';
import { Dye, group, Piece, put, rest, type SizedFigure } from './puppet';

type EffectName = keyof typeof recipes;
export const effectNames = Object.keys(recipes) as EffectName[];

class Effect implements Puppet {
  private readonly pieces: Piece[];
  private readonly dye: Dye;

  constructor(node: Node, { parts }: Recipe, size: number, colour?: string) {
    const root = group(node, 'effect');
    // Recipes are laid out in a space 240 wide, so a size of 120 gives a scale of 0.5, and widths
    // and distances shrink together.
    root.scale = size / 240;
    this.pieces = parts.map(([picture, width], i) => {
      const piece = new Piece(root, `p${i}`, { width });
      piece.show(picture);
      return piece;
    });
    this.dye = new Dye(root);
    this.dye.show(colour);
    this.pose(rest, 0);
  }

  pose(clip: Clip, time: number): void {
    for (const { node } of this.pieces) {
      // A piece shows only while the clip names it. Under a clip without its name it is switched
      // off, rather than left standing in its last pose.
      const playing = node.name in clip.parts;
      node.active = playing;
      if (playing) put(node, poseOf(clip, node.name, time));
    }
  }
}

/** An effect around its place: effect('hearts'), effect('smoke', '#555555'). */
export function effect(name: EffectName, colour?: string, clip = 'animation'): SizedFigure {
  const recipe: Recipe = recipes[name];
  // These keys must match the names the constructor gives its pieces, because the index alone ties
  // a picture to its moves. For 'hearts', six ways give p0 to p5 in both places.
  const parts = Object.fromEntries(recipe.parts.map(([, , moves], i) => [`p${i}`, moves]));
  return {
    clips: { [clip]: { name, seconds: recipe.seconds, parts } },
    size: 240,
    shape: [1, 1],
    stands: false,
    make: (node, size = 240) => new Effect(node, recipe, size, colour),
  };
}
