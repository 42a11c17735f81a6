// A short screen shows a room a little smaller at first, so that nothing to be found lies behind the
// title or the strip.
import { bars } from '../../kit/captions';
import { Component } from '../../stage/component';
import { use } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import { levelFindSpriteItemBase } from './levelFindSpriteItemBase';

/** So much of a thing may be covered before the picture gets smaller. */
const most = 0.2;

/** On a picture that can be panned and zoomed. */
class ShowsAll extends Component {
  /** Where the picture was put: a window that changes later must not move it under a finger. */
  private placed = '';

  override onLoad(): void {
    stage.events.on('resize', () => this.fit(), this);
  }
  override onDestroy(): void {
    stage.events.off('resize', undefined, this);
  }
  override start(): void {
    this.fit();
  }

  private get place(): string {
    const { x, y, scaleX } = this.node;
    return `${x} ${y} ${scaleX}`;
  }

  private fit(): void {
    if (this.placed && this.placed !== this.place) return;
    this.showAll();
    this.placed = this.place;
  }

  private showAll(): void {
    const { node } = this;
    const zoom = node.get(levelFindSpriteItemBase);
    const window = node.parent?.ownBox;
    if (!zoom || !window) return;
    Object.assign(node, { scale: 1, x: 0, y: 0 });
    const things = this.things;
    const boxes = things.flatMap((one) => (one.node.live ? one.node.ownBox : []));
    /** The lowest and the highest edge, but for a share of each thing. */
    const reach = (share: number) => [
      Math.min(...boxes.map(({ y, height }) => y + height * share)),
      Math.max(...boxes.map(({ y, height }) => y + height * (1 - share))),
    ];
    const [floor, ceiling] = [window.y, stage.visible.height - stage.safe.top - bars.top];
    const [lowest, highest] = reach(most);
    if (lowest >= floor && highest <= ceiling) return;
    const [low, high] = reach(0);
    const scale = Math.min(1, (ceiling - floor) / (high - low));
    const middle = node.worldPosition.y;
    const now = (y: number) => middle + (y - middle) * scale;
    node.scale = scale;
    zoom.minScale = Math.min(zoom.minScale, scale);
    zoom.fixPos({ x: 0, y: Math.min(0, ceiling - now(high)) || Math.max(0, floor - now(low)) });
    for (const one of things) one.minMultiple = Math.min(one.minMultiple, scale);
  }

  private get things(): levelFindSpriteAnswerNode[] {
    return this.node.allBelow(levelFindSpriteAnswerNode).filter(({ isAnswer }) => isAnswer);
  }
}

export const showsAll = use(ShowsAll);
