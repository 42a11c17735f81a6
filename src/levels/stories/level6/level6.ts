// Three brothers eat peaches and swear an oath before Lord Guan. Only, the second one is Guan himself.
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** What their clips are called, by the name of the node. */
const brothers: Record<string, string> = { btnLiu: 'Liu', btnGuan: 'Guan', btnZhang: 'Zhang' };

export class level6 extends StoryLevel {
  clickGuanNum = 0;
  clickZfNum = 0;
  private readonly speaking = new Set<string>();
  /** Who has had his peach. */
  private readonly fed = new Set<string>();

  private get isAllEat(): boolean {
    return this.fed.size === 3;
  }

  protected override opens(): void {
    this.sound(this.isAllEat ? 'lordGuan' : 'peaches');
  }

  /** Whether he had time to listen. */
  private speakWord(who: string, line: string): boolean {
    if (!this.canMove || this.hadEnd || this.speaking.has(who)) return false;
    this.speaking.add(who);
    const said = this.react(who, { sound: line, clip: 'talk', idle: 'stand', rearm: 2.4 });
    void said.then(() => this.speaking.delete(who));
    return true;
  }

  clickLiu(): void {
    this.speakWord('btnLiu', this.isAllEat ? 'lordGuan' : 'clickLiu');
  }

  /** He asks for wine; asked again and again, he gets it. */
  clickGuan(): void {
    // Once all have eaten, nobody thinks of wine.
    if (this.isAllEat || !this.speakWord('btnGuan', 'clickGuan')) return;
    if (++this.clickGuanNum === 1) this.scheduleOnce(() => this.sound('later'), 1);
    else if (!this.warnsFirst('noWine')) void this.getDrunk();
  }

  private async getDrunk(): Promise<void> {
    this.canMove = false;
    await this.wait(0.9);
    this.sound('drunk');
    await this.play('btnGuan', 'Guan_Drunk');
    this.sound('drunkOver');
    await this.wait(0.5);
    this.Lose(3.2, '酒还没倒，二弟先倒了！');
    void this.play('btnGuan', 'Guang_Fall');
    await this.wait(0.4);
    this.sound('guanDie');
    this.sound('second');
    this.sound('brother');
  }

  clickZhang(): void {
    const lines = this.isAllEat ? ['whom'] : ['clickZhang1', 'clickZhang2', 'leaving'];
    const line = lines[Math.min(this.clickZfNum, lines.length - 1)];
    if (!this.speakWord('btnZhang', line) || this.isAllEat) return;
    if (++this.clickZfNum === lines.length) void this.runAway();
  }

  private async runAway(): Promise<void> {
    this.canMove = false;
    this.Lose(4, '点来点去，把三弟气跑了！');
    await this.wait(1);
    this.sound('run');
    this.sound('third');
    this.loop('btnZhang', 'Zhang_Walk');
    await this.move('btnZhang', 1.4, { x: 620 });
  }

  /** He says so before he bursts. */
  hasHadEnough({ name }: Node): boolean {
    return this.fed.has(name) && this.warnsFirst('onlyOne');
  }

  /** A peach for the brother whose area it is. */
  async eatPitch({ name }: Node): Promise<void> {
    await this.locked(async () => {
      this.sound('eatPitch');
      await this.play(name, `${brothers[name]}_Eat`);
      this.loop(name, 'stand');
      if (this.fed.has(name)) await this.burst(name);
      this.fed.add(name);
    });
    if (this.isAllEat && !this.hadEnd) await this.askWhom();
  }

  private async burst(name: string): Promise<void> {
    this.sound(`full${brothers[name]}`);
    await this.wait(1.2);
    this.Lose(3.4, '一人一个桃，多吃变气球！');
    this.sound('boom');
    void this.swell(name);
    await this.play(name, `${brothers[name]}_Broke`);
  }

  /** Rounder and rounder. A clip would ask for larger pictures. */
  private async swell(name: string): Promise<void> {
    for (const scaleX of [1.35, 1.25, 1.65, 1.9])
      await this.move(name, 0.25, { scaleX }, 'quadInOut');
  }

  private async askWhom(): Promise<void> {
    this.sound('whom');
    this.loop('btnZhang', 'talk');
    await this.wait(1.5);
    this.loop('btnZhang', 'stand');
    this.sound('lordGuan');
    await this.wait(1.7);
    this.hide('btnGuan');
    this.show('guan_6', 'poof');
    void this.play('poof', 'animation');
    this.sound('me');
  }

  async playerWin(piece: Node): Promise<void> {
    this.piece(piece).canMove = false;
    await this.move(piece, 0.2, this.child('Gong').position);
    this.hide(piece, 'Gong');
    this.show('LGZ3', 'light');
    this.Win(5);
    this.sound('guanXiao');
    for (const brother of ['btnLiu', 'btnZhang']) this.loop(brother, 'bow');
    await this.wait(1);
    this.sound('myself');
  }
}
