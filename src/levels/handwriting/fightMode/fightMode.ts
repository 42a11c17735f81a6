// A giant challenges one lonely character. Each stroke calls another to its side, until they are too
// many for him.
import { data_control } from '../../../engines/libs/data_control';
import { watchVideo } from '../../../engines/watchVideo';
import { wiggle } from '../../../kit/wiggle';
import { Plate } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import type { Character } from '../Character';
import { type FightTopic, fightConfig } from '../fightConfig';
import { handwritingMode } from '../handwritingMode';
import { hops } from '../hops';
import { isCharacter, type Reading } from '../reading';

/** The row of places is so wide, and a place at the most so large. */
const row = 704;
const largest = 100;

interface FightLevelInfo {
  problemZiId: string;
  answerZiIdList: string[];
  answerEdIdList: string[];
}

export class fightMode extends handwritingMode<FightTopic> {
  ndAnswerList!: Node;
  m_currLevelInfo!: FightLevelInfo;
  /** Some of the characters are so rare that only the pad can tell. */
  protected override readonly mostMisses = 2;
  private readonly team: Character[] = [];
  /** The character that a video has told about. */
  private hint = '';

  protected topics(): FightTopic[] {
    return fightConfig();
  }

  private get wanted(): number {
    const { answerZiIdList } = this.m_currLevelInfo;
    return Math.min(this.getCurrZi().successCount, answerZiIdList.length);
  }

  protected override onLevel(): void {
    super.onLevel();
    const { id } = this.getCurrZi();
    this.m_currLevelInfo = { problemZiId: id, answerZiIdList: this.answers, answerEdIdList: [] };
    this.ziCom.found = this.m_currLevelInfo.answerEdIdList;
    for (const one of this.team.splice(0)) one.node.destroy();
    this.setSlots();
    this.lbDesc.text = `“${id}”加一笔\n叫来${this.wanted}个字`;
  }

  /** As many places as there are characters to find. */
  private setSlots(): void {
    const { wanted } = this;
    const side = Math.min(largest, row / wanted);
    for (const [i, slot] of this.ndAnswerList.children.entries()) {
      slot.active = i < wanted;
      slot.x = (i - (wanted - 1) / 2) * side;
      slot.width = slot.height = side - 8;
      Object.assign(slot.get(Plate) ?? {}, { radius: side / 5 });
    }
  }

  protected get next(): string {
    return this.open[0];
  }

  protected judge(reading: Reading): void {
    if (this.hadEnd) return;
    const { result } = reading;
    if (reading.also) {
      this.advise(reading);
      this.ziCom.clearGdi();
    } else if (!isCharacter(result)) this.onLose(reading);
    else if (this.m_currLevelInfo.answerEdIdList.includes(result)) this.repeated(result);
    else void this.onWin(result);
  }

  private onLose(reading: Reading): void {
    this.sound('mainSound/error');
    this.advise(reading);
    this.mark('cuo');
    this.loop('giant', 'glad');
    this.unschedule(this.wipe);
    this.scheduleOnce(this.wipe, 1);
  }
  /** A wrong stroke goes by itself, unless the next one has begun. */
  private readonly wipe = () => {
    if (this.hadEnd) return;
    this.loop('giant', 'rest');
    if (!this.ziCom.isWriting) this.ziCom.clearGdi();
  };

  private repeated(id: string): void {
    this.sound('mainSound/tuoline');
    this.lbDesc.text = '已重复';
    this.m_currWriteOverZi = undefined;
    this.ziCom.clearGdi();
    this.say('again');
    const one = this.team[this.m_currLevelInfo.answerEdIdList.indexOf(id)];
    wiggle(one.node, 14);
  }

  private mark(name: 'dui' | 'cuo'): void {
    const mark = this.ziCom.node.child(name);
    Object.assign(mark, { active: true, opacity: 255, scale: 0.4 });
    tween(mark).to(0.15, { scale: 1 }, 'backOut').wait(0.6).to(0.2, { opacity: 0 }).start();
  }

  /** The pad is ready for the next stroke while the new character is on its way. */
  private async onWin(id: string): Promise<void> {
    const { answerEdIdList } = this.m_currLevelInfo;
    const slot = this.ndAnswerList.children[answerEdIdList.length];
    answerEdIdList.push(id);
    const isLast = answerEdIdList.length === this.wanted;
    this.sound('mainSound/pvb1');
    this.mark('dui');
    const { character, stands } = this.ziCom.release(id, this.colourOf(id));
    this.team.push(character);
    this.explain(id);
    this.m_currWriteOverZi = undefined;
    this.misses = 0;
    if (isLast) {
      this.ziCom.isPlaySound = true;
      this.Win(4.2);
    } else this.ziCom.setTopic(this.getCurrZi().id);
    await stands;
    this.sound(isLast ? 'last' : `more${answerEdIdList.length % 3}`);
    this.loop('giant', 'shock');
    const { node } = character;
    const { x, y } = slot.worldPosition;
    const place = this.node.fromWorld({ x, y });
    const scale = (slot.width * 0.86) / character.side;
    await tween(node)
      .to(0.6, { ...place, scale }, 'quadInOut')
      .play();
    void hops(node, 1, 20);
    if (isLast) await this.celebrate();
    else this.scheduleOnce(() => this.hadEnd || this.loop('giant', 'rest'), 0.8);
  }

  private async celebrate(): Promise<void> {
    this.sound('win1');
    this.loop('teacher', 'glad');
    for (const [i, { node }] of this.team.entries()) {
      this.scheduleOnce(() => void hops(node, 4, 40), i * 0.08);
    }
    await this.wait(0.5);
    this.loop('giant', 'flees');
    void this.move('giant', 1.2, { x: 640 }, 'quadIn');
  }

  // ---- hints

  onBtnTool(): void {
    if (this.hadEnd) return;
    this.sound('mainSound/anNiu');
    // What was paid for stays until it is found.
    if (this.open.includes(this.hint)) this.showTool();
    else void this.buyTool();
  }

  /** What is still to be found. */
  private get open(): string[] {
    const { answerZiIdList, answerEdIdList } = this.m_currLevelInfo;
    return answerZiIdList.filter((id) => !answerEdIdList.includes(id));
  }

  private async buyTool(): Promise<void> {
    if (!(await watchVideo('', 'director')) || this.hadEnd) return;
    this.hint = data_control.getRandItemOfArray(this.open);
    this.showTool();
  }

  private showTool(): void {
    this.lbDesc.text = this.riddle(this.hint);
    this.ziCom.showWay(this.hint);
  }

  pokeGiant(): void {
    void this.react('giant', { sound: 'boast', clip: 'glad', idle: 'rest' });
  }
}
