// Three brothers eat peaches and swear an oath before Lord Guan. Only, the second one is Guan himself.

import { Button } from '../../../stage/button';
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** By the name of the node: what the clips are called, and who can listen and has eaten. */
const brothers = {
  btnLiu: { clips: 'Liu', canSpeak: 'canSpeak1', eaten: 'liuEat' },
  btnGuan: { clips: 'Guan', canSpeak: 'canSpeak2', eaten: 'guanEat' },
  btnZhang: { clips: 'Zhang', canSpeak: 'canSpeak3', eaten: 'zhangEat' },
} as const;
type Brother = keyof typeof brothers;

export class level6 extends StoryLevel {
  canSpeak1 = true;
  canSpeak2 = true;
  canSpeak3 = true;
  clickZfNum = 0;
  liuEat = false;
  guanEat = false;
  zhangEat = false;

  private get isAllEat(): boolean {
    return this.liuEat && this.guanEat && this.zhangEat;
  }

  protected override opens(): void {
    if (!this.isAllEat) this.sound('peaches');
  }

  /** Who speaks has no ear for another finger. The second one never again. */
  private async speakWord(line: string, who: Brother): Promise<void> {
    const { canSpeak } = brothers[who];
    this[canSpeak] = false;
    void this.react(who, { sound: line, clip: 'talk', idle: 'stand' });
    await this.wait(2.4);
    this[canSpeak] = who !== 'btnGuan';
  }

  clickLiu(): void {
    if (this.canSpeak1) void this.speakWord('clickLiu', 'btnLiu');
  }

  /** He asks for wine, and gets it. */
  async clickGuan(): Promise<void> {
    if (!this.canSpeak2) return;
    this.canMove = false;
    void this.speakWord('clickGuan', 'btnGuan');
    await this.wait(0.7);
    this.sound('drunk');
    await this.play('btnGuan', 'Guan_Drunk');
    this.sound('drunkOver');
    await this.wait(1);
    this.sound('guanDie');
    void this.speakWord('second', 'btnLiu');
    void this.speakWord('brother', 'btnZhang');
    await this.play('btnGuan', 'Guang_Fall');
    await this.wait(0.2);
    this.Lose();
  }

  clickZhang(): void {
    if (!this.canSpeak3) return;
    this.clickZfNum++;
    if (this.clickZfNum < 3) void this.speakWord(`clickZhang${this.clickZfNum}`, 'btnZhang');
    else if (this.clickZfNum === 3) void this.runAway();
  }

  private async runAway(): Promise<void> {
    this.canMove = false;
    this.sound('run');
    void this.speakWord('third', 'btnLiu');
    void this.speakWord('third2', 'btnGuan');
    this.loop('btnZhang', 'Zhang_Walk');
    await this.move('btnZhang', 1, { x: 620 });
    this.Lose();
  }

  /** Something to eat for the brother whose area it is. One peach each, or he bursts. */
  async eatPitch({ name }: Node): Promise<void> {
    const { clips, eaten } = brothers[name as Brother];
    this.show('bg');
    this.sound('eatPitch');
    await this.play(name, `${clips}_Eat`);
    this.loop(name, 'stand');
    if (this[eaten]) {
      this.sound(`full${clips}`);
      await this.wait(2);
      this.sound('boom');
      void this.swell(name);
      await this.play(name, `${clips}_Broke`);
      await this.wait(0.2);
      this.Lose();
      return;
    }
    this[eaten] = true;
    this.hide('bg');
    this.checkIsAllEat();
  }

  /** Rounder and rounder. A clip would ask for larger pictures. */
  private async swell(name: string): Promise<void> {
    for (const scaleX of [1.35, 1.25, 1.65, 1.9])
      await this.move(name, 0.25, { scaleX }, 'quadInOut');
  }

  private checkIsAllEat(): void {
    if (!this.isAllEat) return;
    for (const name of Object.keys(brothers)) {
      const button = this.child(name).get(Button);
      if (button) button.enabled = false;
    }
    this.hide('btnGuan');
    this.show('guan_6', 'poof');
    void this.play('poof', 'animation');
  }

  async playerWin(piece: Node): Promise<void> {
    this.piece(piece).canMove = false;
    await this.move(piece, 0.2, this.child('Gong').position);
    this.hide(piece, 'Gong');
    this.show('LGZ3', 'light');
    this.sound('guanXiao');
    this.Win();
    for (const brother of ['btnLiu', 'btnZhang']) this.loop(brother, 'bow');
    await this.wait(1);
    this.sound('myself');
  }
}
