// A man is ill with poverty, and 葫 is a gourd with three kinds of pills. But it also holds 月: who saves
// three months has gold.
import { StoryLevel } from '../../baseScript/StoryLevel';
import { moonHome } from './place';

/** Where each pill falls. */
const spots = [
  { x: -120, y: -305 },
  { x: -255, y: -305 },
  { x: -180, y: -190 },
];

/**
 * What handing one thing to the patient sets off: the node that shrinks into him, two sounds
 * started together, and the clip he plays.
 */
interface Cure {
  item: string;
  sounds: [noise: string, line: string];
  clip: string;
}
/**
 * The keys are the numbers that scene.ts gives to box for the three pills and the bar. A tag
 * without an entry here would make objectInRen throw when it unpacks the cure.
 */
const cures: Record<number, Cure> = {
  1: { item: 'Yao1', sounds: ['renShou', 'thin'], clip: 'Ren_Shou' },
  2: { item: 'Yao2', sounds: ['renDie', 'down'], clip: 'Ren_Dao' },
  3: { item: 'Yao3', sounds: ['renDou', 'cold'], clip: 'Ren_Dou' },
  4: { item: 'jinTiao', sounds: ['goldToMan', 'forMe'], clip: 'Ren_Dou' },
};
const gold = 4;

export class level63 extends StoryLevel {
  canClickHulu = true;
  canClickRen = true;
  protected override readonly clipFolder = 'sound/';
  /** Saved so far. */
  private months = 0;
  /**
   * Set by the first thing he is given and not cleared in this class, so a second one has no
   * effect.
   */
  private isTreated = false;

  protected override opens(): void {
    this.sound('weak');
  }

  // ---- taps

  async clickHulu(): Promise<void> {
    if (!this.canMove || !this.canClickHulu) return;
    // Closed before the first await, so a second tap within the second ends at the guard above.
    // The timer opens it again, not the end of the clip.
    this.canClickHulu = false;
    this.scheduleOnce(() => {
      this.canClickHulu = true;
    }, 1);
    this.sound('clickHu');
    // The jug has its own cao and yue parts that shake with it, so the separate nodes for the lid
    // and the moon step aside until the clip is over.
    this.hide('HuCao', 'HuYue');
    await this.play('HuGu', 'Hu_YaoHuang');
    this.loop('HuGu', 'Gu_Stand');
    this.show('HuCao', 'HuYue');
  }

  async clickRen(): Promise<void> {
    if (!this.canMove || !this.canClickRen) return;
    this.canClickRen = false;
    this.scheduleOnce(() => {
      this.canClickRen = true;
    }, 2);
    this.sound('clickRen');
    this.sound('shadow');
    await this.play('Ren', 'Ren_WanYao');
    // Something may have been given to him while the clip ran, and then the standing loop must not
    // replace its outcome.
    if (!this.isTreated) this.loop('Ren', 'Ren_Stand');
  }

  // ---- the lid

  /** It can be pushed once, to one side only. */
  private async slides(x: number): Promise<void> {
    this.hide('HuClick');
    this.sound('huaCao');
    await this.move('HuCao', 0.5, { x });
    // With the lid fixed after its first slide, the other side stays closed: either the pills or
    // the moon can be had, not both.
    this.piece('HuCao').canMove = false;
  }

  /** To the right, the gourd pours out what it has. */
  async dragToRight(): Promise<void> {
    await this.locked(async () => {
      await this.slides(180);
      this.hide('HuYue');
      this.loop('HuGu', 'Gu_Dao_01');
      await this.wait(0.3);
      // For i = 0 this is Yao1 with Gu_Dao_01, and so on up to Yao3. The pill flies for 0.5
      // seconds without being awaited, so the pause at the end of each round covers its flight and
      // the gourd's swing back of 0.4.
      for (const [i, spot] of spots.entries()) {
        const pill = this.child(`Yao${i + 1}`);
        this.sound('yao1');
        void this.play('HuGu', `Gu_Dao_0${i + 1}`);
        await this.move('HuGu', 0.3, { angle: 64 });
        this.sound('yao2');
        this.show(pill);
        void this.move(pill, 0.5, { ...spot, opacity: 255, scale: 1 });
        void this.move('HuGu', 0.4, { angle: 0 }, 'backOut');
        await this.wait(i < spots.length - 1 ? 0.8 : 0.5);
      }
      this.loop('HuGu', 'Gu_Stand');
      this.show('HuYue');
    });
    this.sound('pills');
  }

  /** To the left, the moon is free. */
  async dragToLeft(): Promise<void> {
    await this.locked(async () => {
      await this.slides(-180);
      // Yue is the hidden handle inside the moon, so there is nothing to drag until the lid has
      // gone left.
      this.show('HuYue/Yue');
    });
  }

  async dragYue(): Promise<void> {
    // The number is kept in n so that sound, clip and the check below agree: the first drag gives
    // month1 and Yue_Hua_01, the third goes on to the gold.
    const n = ++this.months;
    await this.locked(async () => {
      this.sound('yue');
      this.sound(`month${n}`);
      void this.move('HuYue', 0.1, moonHome);
      await this.play('HuYue', `Yue_Hua_0${n}`);
    });
    if (n === 3) await this.isSaved();
  }

  private async isSaved(): Promise<void> {
    // Without its handle the moon cannot be dragged a fourth time, for which there is no clip.
    this.hide('HuYue/Yue');
    void this.play('HuYue', 'Yue_Jin');
    await this.wait(0.3);
    this.show('jinTiao', 'ef_Jin');
    this.hide('HuYue');
    this.sound('goldShow');
    this.scheduleOnce(() => this.hide('ef_Jin'), 1);
  }

  // ---- the patient

  async objectInRen(tag: number): Promise<void> {
    if (this.isTreated) return;
    // Set together with canMove before the first await, so the shrinking item cannot be joined by
    // another one.
    this.isTreated = true;
    this.canMove = false;
    const { item, sounds, clip } = cures[tag];
    await this.move(item, 0.3, { x: 201, y: -300, scale: 0 });
    this.hide(item);
    for (const sound of sounds) this.sound(sound);
    if (tag === 3) this.show('Dou1', 'Dou2');
    await this.play('Ren', clip);
    // The gold shares the shivering clip with the third pill. What parts them is this check: tags
    // 1 to 3 lose, and 4 goes on to the win and the cheerful loop.
    if (tag !== gold) {
      this.Lose();
      return;
    }
    this.Win(2);
    this.loop('Ren', 'Ren_Hao');
    this.sound('cured');
  }
}
