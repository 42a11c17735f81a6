// He comes alone, dresses up and sticks a feather in his hair. They went to school with him.
import type { Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import { PoemLevel } from '../../baseScript/PoemLevel';

/**
 * Node names, and with Trigger added also the places where they are called.
 */
const classmates = ['chun', 'yang', 'yuan'];
/** What is missing after each stage of the evening. */
const reminders = ['shenHou', 'yanHou', 'jimaozhuangHou', 'doushitongxueHou'];

/**
 * The evening runs as one chain of awaited stages. A stage raises begun when its character has
 * been dropped rightly and calls isThrough when its show is over. In between the two numbers
 * differ, and the reminder keeps silent.
 */
export class level131 extends PoemLevel {
  protected readonly fonts = ['shen', 'yan', 'zhuang', 'tong', 'ji'];
  protected override readonly early = { yan: 'earlyYan', zhuang: 'earlyZhuang', tong: 'earlyTong' };
  /** The stage that has begun, and the last one that has been shown to its end. */
  private begun = 0;
  private shown = 0;
  /** Classmates who are there. */
  private tongState = 0;

  override start(): void {
    super.start();
    // The rooster stays on the table, whoever pulls at it.
    this.placed.add(this.child('ji'));
  }

  /**
   * A stage waits for the player's deed but not for the whole show that follows, so the next
   * character can be used while the last scene is still playing.
   */
  protected async tell(): Promise<void> {
    await this.comes();
    await this.feast();
    await this.dress();
    await this.tong();
    await this.feather();
    await this.winAni();
  }

  // ---- reminders

  private readonly waitSound = () => {
    // With stage 2 begun and 1 shown nothing is said. Once both are 2, the entry at index 1 is
    // played. The first schedule is made by isThrough(1), so begun is at least 1 here.
    if (this.shown === this.begun) this.playSound(reminders[this.begun - 1]);
  };

  /**
   * The old schedule is removed first, so two never run side by side. The reminder comes after the
   * first delay and then at intervals of 10 seconds.
   */
  private restartReminder(first = 5): void {
    this.unschedule(this.waitSound);
    this.schedule(this.waitSound, 10, undefined, first);
  }

  /**
   * Shows can end out of order. If 赴宴 is dropped at once, stage 2 is through after about a second,
   * while looksAround reports stage 1 only after 5. The maximum keeps that late report from
   * turning shown back.
   */
  private isThrough(stage: number): void {
    this.shown = Math.max(this.shown, stage);
    this.restartReminder();
  }

  // ---- 只身赴宴换新装

  /** A character turns into what it means. */
  private async becomes(name: string, seconds = 0.2): Promise<void> {
    this.release(name);
    await this.move(name, seconds, { scale: 0 });
    this.hide(name);
  }

  /**
   * Whoever appears stretches, squashes and settles; the promise ends with the last of the three,
   * after 0.4 seconds.
   */
  private async renShowAni(name: string): Promise<void> {
    this.show(name);
    await tween(this.child(name))
      .to(0.2, { scaleY: 1.1 })
      .to(0.1, { scaleY: 0.9 })
      .to(0.1, { scaleY: 1 })
      .play();
  }

  private async comes(): Promise<void> {
    await this.bring('shen', 'luoTrigger');
    this.begun = 1;
    this.playSound('zishen');
    this.ink('只身');
    void this.becomes('shen');
    void this.renShowAni('luo');
    void this.looksAround();
  }

  private async looksAround(): Promise<void> {
    await this.wait(1.5);
    this.playSound('zhujueshow');
    tween(this.child('luo')).to(0.2, { scale: 0.9 }).to(0.2, { scale: 1 }).repeat(9).start();
    await this.wait(3.5);
    this.isThrough(1);
  }

  private async feast(): Promise<void> {
    await this.bring('yan', 'zhuoTrigger');
    this.begun = 2;
    this.playSound('fuyan');
    this.ink('赴宴');
    // Fading and shrinking run side by side, both for half a second.
    void this.move('yan', 0.5, { opacity: 0 });
    void this.becomes('yan', 0.5);
    void this.dishesCome();
  }

  private async dishesCome(): Promise<void> {
    // Widening the mask uncovers the dishes from nothing to full width. The stage counts as
    // through before the rooster has popped up.
    await this.move('caiMask', 1, { width: 750 });
    this.isThrough(2);
    this.playSound('yanShow');
    await this.renShowAni('ji');
  }

  private async dress(): Promise<void> {
    await this.bring('zhuang', 'zhuangTrigger');
    this.begun = 3;
    this.playSound('jimao');
    this.ink('换新装');
    void this.becomes('zhuang');
    this.actor('luo').skin = 'liuBei';
    this.show('mao', 'stars');
    // Hidden after one run, to be used again at the end.
    void this.play('stars', 'animation').then(() => this.hide('stars'));
    void this.showsOff();
  }

  private async showsOff(): Promise<void> {
    await this.wait(1);
    this.playSound('jimaozhuang');
    await this.wait(2);
    this.isThrough(3);
  }

  // ---- 同窗笑认假凤凰

  /** It calls whoever belongs where it is let go, and comes back until all are there. */
  private async tong(): Promise<void> {
    const tong = this.child('tong');
    // Read before the first drag, as the character has to come back here after each call but the
    // last.
    const home = tong.position;
    while (this.tongState < classmates.length) {
      const called = await this.want<string[]>({
        fonts: ['tong'],
        // One drop can call several at once if their places overlap where it falls. Undefined
        // means that nobody was met, and the waiting goes on. The reminder is put off either way.
        drops: () => {
          this.restartReminder(5.25);
          const missing = classmates.filter((name) => !this.child(name).active);
          const here = missing.filter((name) => this.areTogether('tong', `${name}Trigger`));
          return here.length > 0 ? here : undefined;
        },
      });
      for (const name of called) {
        void this.renShowAni(name);
        // Counted up before use, so the sounds are numbered from 1 in order of arrival, whoever
        // comes.
        this.playSound(`chuxian${++this.tongState}`);
      }
      // The verse grows with the guests: 同 for one, 同窗 for two, 同窗笑 for all three.
      this.ink('同窗笑'.slice(0, this.tongState));
      if (this.tongState === classmates.length) break;
      await this.comesBack(tong, home);
    }
    this.begun = 4;
    void this.becomes('tong');
    void this.allAreThere();
  }

  /**
   * The character stays in flying until it is back at full size. The wait is a little longer than
   * the move, or the move would still be pulling the scale to 0 when it is set to 1.
   */
  private async comesBack(tong: Node, home: Point): Promise<void> {
    this.flying.add(tong);
    void this.move(tong, 0.2, { ...home, scale: 0 });
    await this.wait(0.25);
    tong.scale = 1;
    this.flying.delete(tong);
  }

  private async allAreThere(): Promise<void> {
    await this.wait(0.5);
    this.isThrough(4);
    this.playSound('doushitongxue');
  }

  /** Whoever pulls at the rooster has its feather. */
  private async feather(): Promise<void> {
    const feather = this.child('jimao');
    const home = feather.position;
    // Puts the loose feather away and back to its first place, so the next pull starts from the
    // rooster and not from where the last one ended.
    const returns = () => {
      this.hide(feather);
      this.show('mao');
      feather.position = home;
    };
    await this.want<true>({
      fonts: ['ji'],
      // The finger holds the rooster, which stays where it is, so the feather is moved by hand
      // with each step of the finger. Returning undefined keeps the wait open.
      moves: (_, { delta }) => {
        this.hide('mao');
        this.show(feather);
        feather.x += delta.x;
        feather.y += delta.y;
        return undefined;
      },
      // The feather's place counts here, not the rooster's. Over the hat the wait ends with true;
      // elsewhere the feather goes back and the player may pull again.
      drops: () => {
        this.unschedule(this.waitSound);
        if (this.areTogether(feather, 'zhuangTrigger')) return true;
        returns();
        return undefined;
      },
      gone: returns,
    });
    this.release('ji');
  }

  /**
   * The finale is timed by waits: the moves and single animations run beside them, so a changed
   * wait shifts everything after it.
   */
  private async winAni(): Promise<void> {
    void this.becomes('jimao');
    this.playSound('bianjimao');
    // It sits in his hair, and goes wherever his head goes.
    const feather = this.child('luo/luoJimao');
    this.child('luo/figure/all/body/head').addChild(feather);
    this.show(feather, 'kaiping', 'stars');
    this.loop('stars', 'animation');
    this.loop('luo', 'Luo_Xiao');
    void this.move('kaiping', 0.6, { scale: 1 }, 'backOut');
    await this.wait(1);
    this.playSound('jijiao');
    void this.play('ji', 'Ji_Jiao');
    await this.wait(1);
    this.playSound('zhuangjimao');
    void this.play('yuan', 'Yuan_ShuoHua_01');
    this.ink('认假凤凰');
    // They were started as a loop this time and would not end by themselves.
    this.hide('stars');
    this.loop('luo', 'Luo_Xiu');
    void this.move('kaiping', 0.4, { scaleX: 0.05, opacity: 0 });
    await this.wait(1.2);
    this.sound('laughs');
    // All three classmates laugh with the same clip, so each figure must have one of that name.
    for (const name of classmates) this.loop(name, 'Yuan_ShuoHua_02');
    await this.wait(1.8);
    // A feather dropped within half a second of the last guest lets isThrough(4) start the
    // reminder anew after feather had ended it.
    this.unschedule(this.waitSound);
    this.loop('luo', 'Luo_Xiao');
    this.Win(2);
  }
}
