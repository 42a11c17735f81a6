// What both modes of writing share: a topic on the pad, and a stroke that is to make another character
// of it.
import { managers, modules, services } from '../../engines/gameEngine';
import type { LevelInfo } from '../../Game/Base/LevelBase';
import type { Label } from '../../stage/looks';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { StrokeResult } from './nineSpace';
import type { nineSpace1 } from './nineSpace1';
import type { Topic } from './norMalConfig';

/** Seconds of a topic that can be shared as a video. */
const recorded = 300;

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
  /** What the last stroke has made. */
  m_currWriteOverZi: StrokeResult;
  private hasBegun = false;

  protected abstract topics(): T[];

  override async Init(info: LevelInfo): Promise<void> {
    this.ziCom.onTouchStarted = () => {
      this.hasBegun = true;
      this.sound('brush');
    };
    this.ziCom.setWriteOverFunction((result) => this.writeOver(result));
    this.loadCurrLevel(info.sourceLevel);
    const opened = super.Init({ ...info, tips: this.tipsOf() });
    this.startLevel();
    await opened;
  }

  writeOver(result: StrokeResult): void {
    this.m_currWriteOverZi = result;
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
    const host = services().miniGameSrv.getAppApiInstance();
    if (host.isHaveShareVideo()) host.gameRecordStart({ duration: recorded });
    this.ziCom.setTopic(this.getCurrZi().id);
    this.m_currWriteOverZi = undefined;
  }

  getCurrZi(): T {
    return this.m_levelDataList[this.m_currSelectLevel];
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
  pokeTeacher(): void {
    void this.react('teacher', { sound: 'ask', clip: 'talk', idle: 'rest' });
  }

  protected colourOf(id: string): string {
    return colours[(id.codePointAt(0) ?? 0) % colours.length];
  }
}
