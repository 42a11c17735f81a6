// An old teacher asks for one more stroke. What is handed in opens its eyes and jumps off the paper.
import { wiggle } from '../../../kit/wiggle';
import { Plate } from '../../../stage/looks';
import { paints } from '../../../XqModuleRes/frame/paints';
import { handwritingMode } from '../handwritingMode';
import { hops } from '../hops';
import { norMalConfig, type Topic } from '../norMalConfig';
import { isCharacter, type Reading } from '../reading';
import { exitAt, exitOf, heard } from './exits';

export class OneCharMode extends handwritingMode {
  protected topics(): Topic[] {
    return norMalConfig();
  }

  protected override onLevel(): void {
    super.onLevel();
    this.lbDesc.text = `${this.getCurrZi().id} + 一笔 = ？\n${this.gaps(this.next)}`;
    this.light(false);
  }

  protected get next(): string {
    return this.answers[0];
  }

  protected judge(reading: Reading): void {
    const isRight = isCharacter(reading.result);
    this.light(isRight);
    if (!isRight) {
      this.advise(reading);
      return;
    }
    this.sound('mainSound/zaojuwin');
    this.say('good');
    this.urge();
  }

  /** The button waits for whoever has written well. */
  private light(isReady: boolean): void {
    Object.assign(this.child('btOk').get(Plate) ?? {}, {
      paint: isReady ? paints.gold : paints.sky,
    });
  }
  private readonly urge = () => {
    this.unschedule(this.urge);
    if (this.hadEnd || !isCharacter(this.m_currWriteOverZi)) return;
    wiggle(this.child('btOk'), 4);
    this.scheduleOnce(this.urge, 2.5);
  };

  onBtnOk(): void {
    if (this.hadEnd) return;
    this.sound('mainSound/anNiu');
    const { m_currWriteOverZi: result } = this;
    if (isCharacter(result)) void this.onWin(result);
    else if (result) this.object('书写不规范');
    else {
      this.ziCom.clearGdi();
      this.sound('lose');
      this.object('不是这个字，再想想');
    }
  }

  /** The paper comes back with a hint: how the character is read, and where its stroke belongs. */
  private object(words: string): void {
    this.say('corrects');
    this.lbDesc.text = `${words}\n${this.riddle(this.next)}`;
    this.ziCom.showWay(this.next);
    wiggle(this.child('board'), 3);
  }

  private async onWin(id: string): Promise<void> {
    const number = exitOf(id, this.m_currSelectLevel);
    const { isChased, lasts, leaves } = exitAt(number);
    this.Win(lasts, '', number);
    this.ziCom.isPlaySound = true;
    this.sound('win1');
    void this.move('btOk', 0.3, { opacity: 0 });
    const { character, stands } = this.ziCom.release(id, this.colourOf(id));
    await stands;
    this.explain(id);
    this.sound('giggle');
    this.sound(`alive${number}`);
    this.loop('teacher', 'shock');
    await hops(character.node, 2);
    await this.wait(0.4);
    this.sound(`cat${number}`);
    if (isChased) {
      await heard(this);
      this.loop('cat', 'run');
      void this.move('cat', 1.5, { x: -640 }, 'quadIn');
    }
    await leaves(character.node, this);
  }

  pokeCat(): void {
    void this.react('cat', { sound: 'paw', clip: 'glad', idle: 'rest' });
  }
}
