/*
 * Builds a small box with a star and a check-mark button. A press reaches OnClickAttention, which
 * destroys the component's own node, so the box goes as a whole and nothing is stored.
 */
import { button, click } from '../../stage/button';
import { Component } from '../../stage/component';
import { at, node, prefab, size } from '../../stage/scene';
import { picture } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';

/** Asks the player to follow the game on its host. */
export class attention extends Component {
  OnClickAttention(): void {
    this.node.destroy();
  }
}

export const attentionBox = prefab(
  'attention',
  node('picture', at(0, 60), picture('glowing-star', 160)),
  node(
    'attentionBtn',
    size(120, 120),
    at(0, -80),
    picture('check-mark-button', 100),
    button(tap, click(attention, 'OnClickAttention')),
  ),
  attention,
);
