// Whoever happens to pass when a sentence makes no sense; the owl knows how near it was.
import { Component } from '../../stage/component';
import { Label, Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween, tweens } from '../../stage/tween';

/** "*" is the end of the sentence, which some repeat. */
export const passers = [
  ['parrot', '*？！'],
  ['black-bird', '呱——'],
  ['alien', '*是啥？'],
  ['snail', '我都听困了'],
  ['duck', '嘎？*？'],
  ['ghost', '吓我一跳'],
] as const;
/** From the middle of the panel. */
const stop = 74;
const edge = 168;
export const owl = 'owl';

export class Strangers extends Component {
  visitor!: Node;
  words!: Node;
  private passed = 0;

  /** `hits` wheels stand right. */
  come(hits: number, end: string): void {
    const [picture, says] =
      hits > 0
        ? [owl, hits > 1 ? '就差一个词！' : '对了一个词！']
        : passers[this.passed++ % passers.length];
    const look = this.visitor.get(Sprite);
    if (look) look.picture = picture;
    const label = this.words.getBelow(Label);
    if (label) label.text = says.replace('*', end);
    this.words.width = (label?.node.width ?? 0) + 40;
    this.words.x = Math.min(0, edge - stop - this.words.width / 2);
    this.words.scale = 0;
    const { node } = this;
    tweens.stop(node);
    Object.assign(node, { active: true, x: 300 });
    tween(node).wait(0.4).to(0.7, { x: stop }, 'sineOut').start();
    tween(this.words).wait(1).to(0.2, { scale: 1 }, 'backOut').start();
  }

  go(): void {
    const { node } = this;
    if (!node.active) return;
    tween(node)
      .to(0.3, { x: -300 }, 'sineIn')
      .call(() => {
        node.active = false;
      })
      .start();
  }
}
