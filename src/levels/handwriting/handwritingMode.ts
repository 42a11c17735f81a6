// What both modes of writing share: a topic on the pad, somebody who says what was right about a
// stroke and what was not, and words about the character that came of it.
import { managers, modules } from '../../engines/gameEngine';
import type { LevelInfo } from '../../Game/Base/LevelBase';
import type { Label } from '../../stage/looks';
import { Patience } from '../baseScript/Patience';
import { StoryLevel } from '../baseScript/StoryLevel';
import { taught } from './characters';
import type { nineSpace1 } from './nineSpace1';
import type { Topic } from './norMalConfig';
import { isCharacter, type Reading } from './reading';

/** The colours of characters that have come to life. */
const colours = ['#e2553d', '#2f8fd0', '#3f9a5c', '#d98a1f', '#8a5fc0', '#d9457a'];

/** Strokes that the tables know only by how a finger writes them. */
const properly: Record<string, string> = { 头买: '横钩', 乒兵: '点', 丘乓: '点', 尸尺: '捺' };

export abstract class handwritingMode<T extends Topic = Topic> extends StoryLevel {
  ziCom!: nineSpace1;
  lbDesc!: Label;
  m_levelDataList: T[] = [];
  m_currSelectLevel = 0;
  m_currLockLevel = 0;
  m_currWriteOverZi: string | undefined;
  private hasBegun = false;
  protected misses = 0;
  /** After so many misses the pad shows where a stroke belongs. */
  protected readonly mostMisses: number = 3;
  private readonly patience = new Patience(20);

  protected abstract topics(): T[];
  /** The stroke is over. */
  protected abstract judge(reading: Reading): void;
  /** A character that is still to be written. */
  protected abstract get next(): string;

  override async Init(info: LevelInfo): Promise<void> {
    taught(managers().ziMgr);
    this.ziCom.onTouchStarted = () => {
      this.hasBegun = true;
      this.sound('brush');
      this.patience.renew();
    };
    this.ziCom.setWriteOverFunction((result, reading) => {
      this.m_currWriteOverZi = result;
      this.judge(reading);
    });
    this.loadCurrLevel(info.sourceLevel);
    const opened = super.Init({ ...info, tips: this.tipsOf() });
    this.startLevel();
    await opened;
  }

  private loadCurrLevel(source: unknown): void {
    this.m_levelDataList = this.topics();
    const wanted = Number.isInteger(source) ? Number(source) : 0;
    this.m_currLockLevel = Math.min(Math.max(0, wanted), this.m_levelDataList.length - 1);
  }
  private startLevel(): void {
    this.m_currSelectLevel = this.m_currLockLevel;
    this.onLevel();
  }
  selectLevel(index: number): void {
    if (index > this.m_currLockLevel) {
      modules().uiControlModule.showMessageBox('未解锁关卡');
      return;
    }
    this.m_currSelectLevel = index;
    this.onLevel();
  }

  protected onLevel(): void {
    this.ziCom.setTopic(this.getCurrZi().id);
    this.m_currWriteOverZi = undefined;
    this.misses = 0;
  }

  getCurrZi(): T {
    return this.m_levelDataList[this.m_currSelectLevel];
  }
  /** What one more stroke makes of the topic. */
  protected get answers(): string[] {
    return managers().ziMgr.getCanMakeDoZiIds(this.getCurrZi().id);
  }

  /** The tip tells how each character is read, the answer which stroke makes it. */
  private tipsOf(): string {
    const zi = managers().ziMgr;
    const { id, tool } = this.m_levelDataList[this.m_currLockLevel];
    const made = zi.getCanMakeDoZiIds(id).flatMap((one) => zi.getZiDiInfo(one) ?? []);
    const ways = made.map(({ name, makeList = [] }, i) => {
      const strokes = makeList.filter(({ z }) => z === id).map(({ b }) => b);
      // Hands write dots and short strokes in many ways; this is what they are called.
      const called = ['丶', '丿'].find((one) => strokes.includes(one)) ?? strokes[0];
      return `${made.length > 1 ? `${i + 1}.` : ''}${name}，加${properly[id + name] ?? zi.getZiBiInfo(called)?.name}`;
    });
    const [, answer = ways.join('')] = tool.split('提示：');
    return `“${id}”加一笔，能变成：${made.map(({ py }) => py).join('、')}#${answer}`;
  }

  protected override opens(): void {
    if (!this.hasBegun) this.pokeTeacher();
  }
  private get isOpen(): boolean {
    return !this.hadEnd && !isCharacter(this.m_currWriteOverZi);
  }
  pokeTeacher(): void {
    if (this.isOpen) this.say('ask');
  }

  /** Who hesitates hears which character is wanted, and then sees the way of its stroke. */
  override update(dt: number): void {
    super.update(dt);
    if (!this.isOpen || this.ziCom.isWriting || !this.patience.ends(dt)) return;
    this.say('ask');
    this.miss(this.next);
  }

  /** Says what was right and what was not. */
  protected advise({ advice, meant = this.next, also }: Reading): void {
    this.say(also ? 'also' : (advice ?? 'wrong'));
    this.miss(meant);
  }
  private miss(wanted: string): void {
    const [words] = this.lbDesc.text.split('\n');
    this.misses++;
    if (this.misses >= this.mostMisses - 1) this.lbDesc.text = `${words}\n${this.riddle(wanted)}`;
    if (this.misses % this.mostMisses === 0) this.ziCom.showWay(wanted);
  }

  /** How a character is read, and a word in which it is missing. */
  protected riddle(id: string): string {
    const { py = '' } = managers().ziMgr.getZiDiInfo(id) ?? {};
    return `[ ${py} ] ${this.gaps(id).split('、')[0]}`;
  }
  /** Words in which a character is missing. */
  protected gaps(id: string): string {
    return managers().ziMgr.getZiDiInfo(id)?.explain.replaceAll(id, '□') ?? '';
  }

  protected say(line: string): void {
    this.sound(line);
    void this.react('teacher', { clip: 'talk', idle: 'rest' });
  }

  protected colourOf(id: string): string {
    return colours[(id.codePointAt(0) ?? 0) % colours.length];
  }

  /** How it is read, and words with it. */
  protected explain(id: string): void {
    const { py = '', explain = '' } = managers().ziMgr.getZiDiInfo(id) ?? {};
    this.lbDesc.text = `[ ${py} ]\n${explain || id}`;
  }
}
