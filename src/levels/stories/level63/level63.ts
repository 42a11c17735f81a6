// A man is ill with poverty, and 葫 is a gourd with three kinds of pills. But it also holds 月: who saves
// three months has gold.
import { wiggle } from '../../../kit/wiggle';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { moonHome } from './place';

/** Where each pill falls. */
const spots = [
  { x: -120, y: -305 },
  { x: -255, y: -305 },
  { x: -180, y: -190 },
];

interface Cure {
  item: string;
  sounds: [noise: string, line: string];
  clip: string;
  why?: string;
}
const cures: Record<number, Cure> = {
  1: {
    item: 'Yao1',
    sounds: ['renShou', 'thin'],
    clip: 'Ren_Shou',
    why: '钱包瘦，人更瘦！',
  },
  2: {
    item: 'Yao2',
    sounds: ['renDie', 'down'],
    clip: 'Ren_Dao',
    why: '药不对症，人先躺平！',
  },
  3: {
    item: 'Yao3',
    sounds: ['renDou', 'cold'],
    clip: 'Ren_Dou',
    why: '是药三分毒！',
  },
  4: { item: 'jinTiao', sounds: ['goldToMan', 'forMe'], clip: 'Ren_Dou' },
};

export class level63 extends StoryLevel {
  canClickHulu = true;
  canClickRen = true;
  /** Saved so far. */
  months = 0;
  private isOpen = false;
  /** The pills are out, and the gold is still inside. */
  private isSpilled = false;
  private hasTold = false;
  private isTreated = false;
  private asked = 0;

  override start(): void {
    super.start();
    // Who pulls at what is inside learns of the lid.
    this.alsoByDragging((event) => this.clickHulu(event), 'HuClick');
  }

  protected override opens(): void {
    if (this.isOpen) {
      this.clickDoctor();
      return;
    }
    const [first, then] = this.hasTold ? ['pocket', 'lid'] : ['weak', 'pulse'];
    this.hasTold = true;
    this.sound(first);
    this.scheduleOnce(() => this.canMove && !this.isOpen && this.sound(then), 2);
  }

  // ---- taps

  /** Whatever is tried once the gourd is open, the doctor knows the next step. */
  override touchScene(event: TouchEvent): void {
    super.touchScene(event);
    if (this.isOpen) this.clickDoctor();
  }

  /** What he says next, and what he speaks of. */
  private get advice(): [line: string, thing: string] {
    // The whole recipe is for who asks again.
    if (!this.isOpen) return [this.asked++ === 0 ? 'shut' : 'lid', 'HuCao'];
    if (this.isSpilled) return ['wrongSide', 'HuCao'];
    return this.months < 3 ? ['loose', 'HuYue'] : ['pulse', 'jinTiao'];
  }

  clickDoctor(): void {
    if (!this.canMove) return;
    const [sound, thing] = this.advice;
    void this.react('doctor', { sound, rearm: 2 });
    wiggle(this.child(thing), 9);
  }

  async clickHulu({ startLocation, location }: TouchEvent): Promise<void> {
    if (!this.canMove) return;
    if (this.isOpen) {
      // "To the left", he said: the lid goes along with whatever part of 葫 is pushed.
      if (this.isSpilled && startLocation.x - location.x > 50) void this.dragToLeft();
      else this.clickDoctor();
      return;
    }
    if (!this.canClickHulu) return;
    this.canClickHulu = false;
    this.scheduleOnce(() => {
      this.canClickHulu = true;
    }, 1);
    this.sound('clickHu');
    this.hide('HuCao', 'HuYue');
    await this.play('HuGu', 'Hu_YaoHuang');
    this.loop('HuGu', 'Gu_Stand');
    this.show('HuCao', 'HuYue');
    this.clickDoctor();
  }

  clickRen(): void {
    if (!this.canMove || !this.canClickRen) return;
    this.canClickRen = false;
    this.scheduleOnce(() => {
      this.canClickRen = true;
    }, 2);
    this.sound('clickRen');
    this.sound(this.child('jinTiao').live ? 'forMe' : 'pocket');
    void this.bends();
  }
  private async bends(): Promise<void> {
    await this.play('Ren', 'Ren_WanYao');
    if (!this.isTreated) this.loop('Ren', 'Ren_Stand');
  }

  // ---- the lid

  private async slides(x: number): Promise<void> {
    this.isOpen = true;
    this.sound('huaCao');
    await this.move('HuCao', 0.5, { x });
  }

  /** To the right, the gourd pours out what it has. */
  async dragToRight(): Promise<void> {
    if (this.isOpen) {
      this.clickDoctor();
      return;
    }
    await this.locked(async () => {
      await this.slides(180);
      this.hide('HuYue');
      this.loop('HuGu', 'Gu_Dao_01');
      await this.wait(0.3);
      for (const [i, spot] of spots.entries()) {
        this.sound('yao1');
        void this.play('HuGu', `Gu_Dao_0${i + 1}`);
        await this.move('HuGu', 0.3, { angle: 64 });
        this.sound('yao2');
        void this.move(`Yao${i + 1}`, 0.5, { ...spot, opacity: 255, scale: 1 });
        void this.move('HuGu', 0.4, { angle: 0 }, 'backOut');
        await this.wait(i < spots.length - 1 ? 0.8 : 0.5);
      }
      this.loop('HuGu', 'Gu_Stand');
      this.show('HuYue');
      // There it lies on 月, and nobody gets at it.
      void this.shift('HuCao', 0.3, { x: -55, y: -26 }, 'bounceOut');
      for (const i of spots.keys()) this.piece(`Yao${i + 1}`).settle();
    });
    this.isSpilled = true;
    this.sound('pills');
  }

  /** To the left, the moon is free. */
  async dragToLeft(): Promise<void> {
    if (this.isOpen && !this.isSpilled) {
      this.clickDoctor();
      return;
    }
    await this.locked(async () => {
      await this.slides(-180);
      this.isSpilled = false;
      this.show('HuYue/Yue');
      this.loop('HuYue', 'Yue_Song');
    });
    this.sound('loose');
    wiggle(this.child('HuYue'), 10);
  }

  /** A finger that is lifted after the last shake has done its work. */
  touchesYue(): void {
    if (this.months < 3) this.sound('loose');
  }

  async dragYue(): Promise<void> {
    await this.locked(async () => {
      const n = ++this.months;
      this.sound('yue');
      this.sound(`month${n}`);
      void this.move('HuYue', 0.1, moonHome);
      await this.play('HuYue', `Yue_Hua_0${n}`);
      if (n === 3) await this.isSaved();
    });
  }

  private async isSaved(): Promise<void> {
    void this.play('HuYue', 'Yue_Jin');
    await this.wait(0.3);
    this.show('jinTiao', 'ef_Jin');
    this.hide('HuYue');
    this.sound('goldShow');
    this.sound('forMe');
    this.scheduleOnce(() => this.hide('ef_Jin'), 1);
  }

  // ---- the patient

  /** What would have helped, as far as the player has come. */
  private get remedy(): string {
    if (this.isSpilled) return '草字头往左推，才有金';
    return this.months < 3 ? '拖着月字摇三次，才有金' : '他要的是金条';
  }

  async objectInRen(tag: number): Promise<void> {
    if (this.isTreated || (tag < 4 && this.warnsFirst('bitter'))) return;
    this.isTreated = true;
    this.canMove = false;
    const { item, sounds, clip, why } = cures[tag];
    await this.move(item, 0.3, { x: 201, y: -300, scale: 0 });
    this.hide(item);
    for (const sound of sounds) this.sound(sound);
    if (tag === 3) this.show('Dou1', 'Dou2');
    await this.play('Ren', clip);
    if (why) {
      this.Lose(2, `${why}${this.remedy}`);
      return;
    }
    this.Win(2.6);
    this.loop('Ren', 'Ren_Hao');
    this.sound('cured');
    await this.wait(1);
    this.sound('doctor');
  }
}
