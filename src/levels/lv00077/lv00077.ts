// Ten reasons for a girlfriend's anger. Four of them are hidden in the furniture.
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { levelFindSpriteBase } from '../find/levelFindSpriteBase';

const room = 'mask/picture/bg';
const girlfriend = `${room}/figure/nv`;

export class lv00077 extends levelFindSpriteBase {
  /**
   * Looked up by the tag of a find, so the order must match the tags in the scene: tag 3 is the
   * money under the board.
   */
  readonly answerLab = [
    '游 戏 卡',
    '看 球 赛',
    '游 戏 机',
    '私 房 钱',
    '脏 衣 服',
    '没 洗 碗',
    '纪 念 日',
    '瞎 道 歉',
    '回 个 哦',
    '喝 奶 茶',
  ];
  private readonly opened = new Set<string>();

  override init(): void {
    // The opening line is skipped if something was found within the first second.
    this.scheduleOnce(() => {
      if (this.currentOkNum > 0) return;
      this.say('begin');
      this.changeEmotion();
    }, 1);
  }

  // ---- what can be opened, each once

  onClickChouTi(): void {
    this.open('xiaokapian', 'choutiSpr', 'xkp', 'open');
  }
  onClickTV(): void {
    this.open('meinvzhibo', 'mt', 'mnzb', 'on');
  }
  onClickGuiZi(): void {
    this.open('nvxingpengyou', 'nvxingpengyou', 'nxpy', 'creak');
  }
  private open(place: string, look: string, thing: string, clip: string): void {
    // A second tap on the same place neither repeats the sound nor shows the find again.
    if (this.opened.has(place)) return;
    this.opened.add(place);
    this.say(clip);
    this.child(`${room}/${place}/${look}`).opacity = 255;
    this.show(`${room}/${place}/${thing}`);
  }

  /** The loose board comes off. */
  async onTouchFloor(): Promise<void> {
    const place = `${room}/sifangqian`;
    if (this.opened.has(place)) return;
    // Marked before the board moves, so another tap during that second does not lift it again.
    this.opened.add(place);
    this.say('board');
    this.child(`${place}/money`).opacity = 255;
    await this.shift(`${place}/floor`, 1, { y: 80, opacity: -255 });
    this.show(`${place}/sfq`);
  }

  // ---- the finds

  override addOneAnswer(tag: number): Node | null {
    const answer = super.addOneAnswer(tag);
    const label = answer?.child('lab').get(Label);
    if (label) label.text = this.answerLab[tag];
    return answer;
  }

  changeEmotion(): void {
    // A calm-down that is still pending is dropped first. After a find 1.5 seconds behind another
    // she stays angry for the full 2 seconds, not just 0.5.
    this.unschedule(this.calmDown);
    this.loop(girlfriend, 'animation');
    this.scheduleOnce(this.calmDown, 2);
  }
  /**
   * A field with an arrow function: schedule and unschedule get the same function, and it keeps
   * its this.
   */
  private calmDown = (): void => this.loop(girlfriend, 'Idle');

  protected override async lastFound(): Promise<void> {
    await this.wait(2.5);
    this.Win(2);
  }
}
