// A giant challenges one lonely character. Each stroke calls another to its side, until they are too
// many for him.
import { managers, modules } from '../../../engines/gameEngine';
import { data_control } from '../../../engines/libs/data_control';
import { watchVideo } from '../../../engines/watchVideo';
import type { LevelInfo } from '../../../Game/Base/LevelBase';
import { wiggle } from '../../../kit/wiggle';
import { Plate } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { Character } from '../Character';
import { type FightTopic, fightConfig } from '../fightConfig';
import { handwritingMode } from '../handwritingMode';
import { isCharacter, readingOf } from '../nineSpace';

/** The row of places is so wide, and a place at the most so large. */
const row = 704;
const largest = 100;

interface FightLevelInfo {
  problemZiId: string;
  answerZiIdList: string[];
  answerEdIdList: string[];
}

/**
 * A new character goes from onBtnOk through onWin to pushAnswer, which fills the next slot and
 * puts the topic back on the pad; a wrong or repeated one leaves the list of answers as it is.
 */
export class fightMode extends handwritingMode<FightTopic> {
  protected override readonly rippleBelow = 0;
  ndAnswerList!: Node;
  m_currLevelInfo!: FightLevelInfo;
  /** A character is on its way to its place. */
  m_waitResult = false;
  /** The character that a video has told about. */
  private hint = '';

  protected topics(): FightTopic[] {
    return fightConfig();
  }

  override async Init(info: LevelInfo): Promise<void> {
    // Set before the base class runs, because its Init already opens the first topic on the pad.
    this.ziCom.fightModeSprite = this;
    await super.Init(info);
  }

  private get wanted(): number {
    const { answerZiIdList } = this.m_currLevelInfo;
    // The table can hold fewer than the config asks for: 王 asks for 10 and makes six, so six win.
    // Without the smaller number that topic could not end.
    return Math.min(this.getCurrZi().successCount, answerZiIdList.length);
  }

  protected override onLevel(): void {
    const { id } = this.getCurrZi();
    const answerZiIdList = managers().ziMgr.getCanMakeDoZiIds(id);
    // Comes first, since setSlots and the text below read wanted, which reads this. The empty list
    // also starts a topic afresh.
    this.m_currLevelInfo = { problemZiId: id, answerZiIdList, answerEdIdList: [] };
    this.setSlots();
    super.onLevel();
    this.lbDesc.text = `“${id}”加一笔\n叫来${this.wanted}个字`;
  }

  /** As many empty places as there are characters to find. */
  private setSlots(): void {
    const { wanted } = this;
    // Five places would get 704 / 5 = 140.8, held at 100; eleven get 64, so their centres run from
    // -320 to 320.
    const side = Math.min(largest, row / wanted);
    for (const [i, slot] of this.ndAnswerList.children.entries()) {
      slot.active = i < wanted;
      slot.x = (i - (wanted - 1) / 2) * side;
      slot.width = slot.height = side - 8;
      Object.assign(slot.get(Plate) ?? {}, { radius: side / 5 });
      slot.child('lbAnswer').scale = side / largest;
      slot.getBelow(Character)?.clear();
    }
  }

  // ---- each stroke

  /** Judges the last stroke, once more if the button asks for it. */
  onBtnOk(): void {
    // While the written character fades in, its result is still set; a second call would store it
    // twice.
    if (this.hadEnd || this.m_waitResult) return;
    this.sound('mainSound/anNiu');
    const { m_currWriteOverZi: result } = this;
    if (!isCharacter(result)) this.onLose();
    else if (this.m_currLevelInfo.answerEdIdList.includes(result)) this.repeated(result);
    else this.onWin(result);
  }

  private onLose(): void {
    this.ziCom.isPlaySound = true;
    this.ziCom.node.child('cuo').active = true;
    this.sound('mainSound/error');
    this.loop('giant', 'glad');
    // The button can judge the same wrong stroke again; dropping the pending wipe gives the cross
    // its full second anew.
    this.unschedule(this.wipe);
    this.scheduleOnce(this.wipe, 1);
  }
  /**
   * An arrow in a field keeps its this and stays the same function, so that unschedule gets the
   * one that was scheduled.
   */
  private readonly wipe = () => {
    this.ziCom.isPlaySound = false;
    this.ziCom.node.child('cuo').active = false;
    this.ziCom.clearGdi();
    this.loop('giant', 'rest');
  };

  private repeated(id: string): void {
    modules().uiControlModule.showMessageBox('已重复');
    this.sound('mainSound/tuoline');
    this.ziCom.clearGdi();
    // Slots fill in the order of answerEdIdList, so the index of an id is also that of its slot.
    wiggle(this.ndAnswerList.children[this.m_currLevelInfo.answerEdIdList.indexOf(id)], 14);
  }

  private onWin(id: string): void {
    // Stays up until showOver is done, 1.5 seconds later. It goes down before pushAnswer stores
    // the id, so foundOnes does not count it twice.
    this.m_waitResult = true;
    this.sound('mainSound/pvb1');
    void this.ziCom.showOver(id, () => {
      this.m_waitResult = false;
      this.pushAnswer(id);
    });
  }

  pushAnswer(id: string): void {
    const { answerEdIdList } = this.m_currLevelInfo;
    // Read before the push: with two found, the third goes to index 2.
    const found = this.ndAnswerList.children[answerEdIdList.length].getBelow(Character);
    answerEdIdList.push(id);
    found?.show(id, this.colourOf(id));
    found?.wake('laugh');
    this.m_currWriteOverZi = undefined;
    this.loop('giant', 'shock');
    // The next stroke is again added to the character of the topic, not to the one just made.
    this.ziCom.setTopic(this.getCurrZi().id);
    if (answerEdIdList.length < this.wanted) {
      this.sound(`more${answerEdIdList.length % 3}`);
      return;
    }
    this.ziCom.isPlaySound = true;
    this.Win(1.5);
    this.sound('win1');
    this.loop('teacher', 'glad');
    this.loop('giant', 'flees');
    void this.move('giant', 1.2, { x: 640 }, 'quadIn');
  }

  // ---- hints

  onBtnTool(): void {
    if (this.hadEnd || this.isFull) return;
    this.sound('mainSound/anNiu');
    // What was paid for stays until it is found.
    if (this.hint && this.getNoGetZi().includes(this.hint)) this.showTool();
    else void this.buyTool();
  }

  /** With the one that is on its way. */
  private get foundOnes(): unknown[] {
    const { answerEdIdList } = this.m_currLevelInfo;
    return this.m_waitResult ? [...answerEdIdList, this.m_currWriteOverZi] : answerEdIdList;
  }
  /** Nobody needs a hint any more. */
  private get isFull(): boolean {
    // Counting what is missing would not do: 一 makes six and needs five, so one is left over when
    // all its slots are taken.
    return this.foundOnes.length >= this.wanted;
  }
  private getNoGetZi(): string[] {
    const { foundOnes } = this;
    return this.m_currLevelInfo.answerZiIdList.filter((id) => !foundOnes.includes(id));
  }

  private async buyTool(): Promise<void> {
    const earned = () => {
      // Strokes go on while the video plays, so the state is looked at again and the hint picked
      // from what is missing now.
      if (this.hadEnd || this.isFull) return;
      this.hint = data_control.getRandItemOfArray(this.getNoGetZi());
      this.showTool();
    };
    const failed = (reason?: string) => {
      if (reason) modules().uiControlModule.showMessageBox(reason);
    };
    await watchVideo('', 'director', { earned, failed });
  }

  private showTool(): void {
    this.lbDesc.text = `还能变成：${this.hint}\n[ ${readingOf(this.hint)} ]`;
  }

  pokeGiant(): void {
    void this.react('giant', { sound: 'boast', clip: 'glad', idle: 'rest' });
  }
}
