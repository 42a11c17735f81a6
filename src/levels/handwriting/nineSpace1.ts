import type { Node } from '../../stage/node';
import { tween } from '../../stage/tween';
import { isCharacter, nineSpace, readingOf, type StrokeResult } from './nineSpace';

/** Judges each stroke at once, and has a place for each character that was found. */
interface FightMode {
  m_currLevelInfo: { answerEdIdList: string[] };
  ndAnswerList: Node;
  onBtnOk(): void;
}

/** The pad of the modes. It keeps its touches, and the battle mode hears of each stroke. */
export class nineSpace1 extends nineSpace {
  /** While it is true, the pad takes no strokes. */
  isPlaySound = false;
  fightModeSprite: FightMode | undefined;

  override onLoad(): void {
    super.onLoad();
    this.node.on('touchstart', (event) => event.stopPropagation(), this);
  }
  protected override get isLocked(): boolean {
    return this.isPlaySound;
  }

  protected override onTouchOver(): void {
    super.onTouchOver();
    this.fightModeSprite?.onBtnOk();
  }
  protected override showVerdict(result: StrokeResult): void {
    super.showVerdict(result);
    if (!isCharacter(result)) return;
    this.lbAnswerPy.node.active = false;
    this.lbAnswerPy.text = readingOf(result);
  }

  override async showOver(id: string, done: () => void): Promise<void> {
    const { node } = this.lbAnswerPy;
    const hide = () => {
      node.active = false;
      done();
    };
    node.active = true;
    if (this.fightModeSprite) await this.flyIn(id, this.fightModeSprite, hide);
    else await super.showOver(id, hide);
  }

  /** Into the next place that is still empty. */
  private async flyIn(id: string, mode: FightMode, done: () => void): Promise<void> {
    const slot = mode.ndAnswerList.children[mode.m_currLevelInfo.answerEdIdList.length];
    const { node } = this.lbAnswer;
    const mark = this.node.child('dui');
    const { x, y, scale } = node;
    this.lbAnswer.show(id);
    this.isPlaySound = true;
    mark.active = true;
    node.opacity = 255;
    const place = this.node.fromWorld(slot.worldPosition);
    await tween(node)
      .to(0.6, { ...place, opacity: 0, scale: 0.3 })
      .play();
    Object.assign(node, { x, y, scale });
    mark.active = false;
    this.isPlaySound = false;
    this.setAnswer(id);
    done();
  }
}
