/*
 * Builds the node tree of the level and hangs dragZu on the four nodes that can be dragged. The
 * first number of each box is a group that the drop rules in dragZu refer to: 0 for the soldiers,
 * 1 for the stone and the gap beside it, 2 for Sui, 3 for the bottle. The node and clip names are
 * looked up as strings by level7, so renaming one here means renaming it there too.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure, letter } from '../../../kit/figures';
import type { LivingCharacter } from '../../../kit/living';
import { cheer, idle, shatter, talk } from '../../../kit/motions';
import { brush, strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Voice } from '../../../kit/sounds';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, opacity, prefab, size, thumb, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragZu } from './dragZu';
import { level7 } from './level7';

/** 碎 will stand here; until then the right half is free. */
const [x, y, width] = [0, -310, 390];

/** Its roof is a hat, its cross arms and a leg. */
const soldier = (colour: string): LivingCharacter => ({
  colour,
  weight: 34,
  face: [0, 26],
  limbs: [
    { role: 'armR', strokes: '6', joint: [0, -30] },
    { role: 'legR', strokes: '7', joint: [0, -20] },
    { role: 'body', strokes: '2,3' },
    { role: 'body', strokes: '4,5' },
    { role: 'body', strokes: '0,1' },
  ],
});

/**
 * The sign of place puts the spear on the outer side: for -245 it stands at -112 from the soldier,
 * for 245 at 112. The name also starts the keys of his spoken lines.
 */
const guard = (name: string, colour: string, voice: Voice, place: number) => {
  const clips = {
    stand: idle(),
    talk: talk(1.2),
    cheer: cheer(),
    Cu_Sui: shatter(1.4),
  };
  // Spear and shadow are nodes of their own, which the shattering figure does not take along;
  // suiZu fades the one and hides the other by name.
  return node(
    name,
    layer(1),
    at(place, 20),
    speaks(voice),
    node('spear', layer(-1), at(Math.sign(place) * 112, 46), picture('spear', 44)),
    shadow(150, 0, -104),
    figure(letter('卒', clips, { strokes: soldier(colour) }), 'stand', 270),
    box(0, 100, 140),
    dragZu,
  );
};

/**
 * The stone and Sui share x and y, so the whole character appears just where its left part stood.
 * The gap lies 90 to the right and is also where showSui sends the soldier. Sui needs both hidden
 * and opacity 0, because showSui first shows it and then fades it in.
 */
export const scene = prefab(
  'Level_7',
  use(level7, { md }),
  size(750, 1334),
  node('backdrop', backdrop('fort')),
  node('pedestal', at(0, -36), picture('pedestal', 320)),
  node('light', hidden, at(0, 150), figure(effect('light'), 'animation', 640)),
  node('jing2', hidden, at(0, 110), picture('gold-pile', 380)),
  node(
    'pin',
    at(0, 20),
    figure(actor('gold-bottle', { stand: idle(), Ping_Sui: shatter() }), 'stand', 230),
    box(3, 170, 280, 0, 140),
    button(click(level7, 'clickPing')),
    // With its cork.
    thumb(340),
  ),
  guard('zu1', '#e0574a', 'man', -245),
  guard('zu2', '#e8983a', 'boy', 245),
  node('ShiBig', strokes('碎', '0-4#66748a*22', width, x, y), box(1), dragZu),
  node('gap', at(x + 90, y), size(200, 330), box(1)),
  node(
    'Sui',
    hidden,
    opacity(0),
    layer(2),
    at(x, y),
    brush('碎#5b7fb8', 360),
    box(2, 120, 120),
    dragZu,
  ),
  guangGuang,
);
