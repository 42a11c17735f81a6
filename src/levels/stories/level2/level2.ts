// A clever lock wants to see a face, and only an old-fashioned key opens it: the dot of 门.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** So many knocks, or rattles, and the neighbours wake up. */
const patience = 4;
/** How far the lock comes down with each pull: a jerk, the way, and a bounce. */
const pulls = [
  [-9, -145, -140],
  [-135, -243, -238],
  [-233, -281, -279],
];

/** What swings away with it. */
const onTheDoor = ['men', 'suo_1', 'bg', 'suo_9', 'suo', 'lower', 'key-1', 'key-2', 'key-3'];

export class level2 extends StoryLevel {
  shakeDoorNum = 0;
  shakeSuoNum = 0;
  isLose = false;
  canShakeSuo = true;
  /** The lock looks at a face. */
  isSaomiao = false;
  pulled = 0;
  /** The lock is on its way down. */
  isPulling = false;

  protected override opens(): void {
    this.sound(this.hint);
  }

  /** What to do next. */
  private get hint(): string {
    return ['pull', 'again', 'deeper', 'where'][this.pulled];
  }

  private get isDeaf(): boolean {
    return this.isSaomiao || this.isLose || this.hadEnd;
  }

  doorShake(): void {
    if (this.isDeaf) return;
    for (const name of ['cs2', 'men_1']) wiggle(this.child(name), 2);
    if (++this.shakeDoorNum >= patience) void this.ring();
    else this.sound('clock');
    if (this.shakeDoorNum === patience - 1) this.sound('quiet');
  }

  suoShake(): void {
    if (this.isDeaf || !this.canShakeSuo) return;
    if (++this.shakeSuoNum >= patience) {
      void this.ring();
      return;
    }
    this.sound('suo');
    this.sound(this.shakeSuoNum === patience - 1 ? 'quiet' : this.hint);
    void this.rattle();
  }

  private async rattle(): Promise<void> {
    this.canShakeSuo = false;
    const parts = ['suo', 'suo_1', 'suo_9'].map(async (name) => {
      for (const x of [-5, 5, 5, -5]) await this.shift(name, 0.05, { x });
    });
    await this.together(...parts);
    this.canShakeSuo = true;
  }

  private async ring(): Promise<void> {
    this.isLose = true;
    this.sound('alarm');
    this.loop('man', 'scared');
    this.show('light');
    void this.play('light', 'animation');
    await this.wait(1);
    this.Lose();
  }

  numberShake({ target }: TouchEvent): void {
    this.sound('number');
    this.sound('code');
    wiggle(target as Node, 12);
  }

  clickMan(): void {
    void this.react('man', { sound: this.hint, clip: 'talk', idle: 'stand' });
  }

  /** One pull at the lock. */
  async pullDown(): Promise<void> {
    if (this.isPulling || this.pulled === pulls.length || this.isLose) return;
    this.isPulling = true;
    const [jerk, way, rest] = pulls[this.pulled];
    this.pulled++;
    // Who gets on is no nuisance.
    this.shakeDoorNum = 0;
    this.shakeSuoNum = 0;
    this.sound('suo_down');
    await this.move('lower', 0.1, { y: jerk });
    await this.move('lower', 1, { y: way }, 'quadOut');
    await this.move('lower', 0.1, { y: rest });
    if (this.pulled === 1) this.sound('again');
    if (this.pulled === 2) await this.showSaoMiao();
    if (this.pulled === 3) this.showBg();
    this.isPulling = false;
  }

  async showSaoMiao(): Promise<void> {
    this.isSaomiao = true;
    this.sound('saomiao');
    const [clip, verdict] = stage.random() >= 0.5 ? ['Shuai', 'shuai'] : ['Chou', 'ugly'];
    await this.play('suo', clip);
    this.loop('suo', 'Stand');
    this.isSaomiao = false;
    this.sound(verdict);
    this.scheduleOnce(() => this.goesDeeper(), 1.8);
  }

  /** A face does not help, another pull does. */
  private goesDeeper(): void {
    if (this.pulled !== 2 || this.hadEnd) return;
    this.sound('deeper');
    wiggle(this.child('lower/suo_2'), 4);
  }

  showBg(): void {
    this.show('bg');
    this.sound('where');
    wiggle(this.child('men_1'), 14);
  }

  async showOpenAnim(): Promise<void> {
    this.canMove = false;
    this.sound('open');
    this.loop('man', 'happy');
    await this.together(
      this.shift('suo_9', 0.5, { x: -15 }),
      ...['suo', 'suo_1', 'lower'].map((name) => this.shift(name, 0.5, { x: 15 })),
    );
    this.Win();
    this.show('inside');
    for (const name of onTheDoor) void this.move(name, 0.3, { opacity: 0 });
    void this.move('cs2', 0.7, { scaleX: 0.06 }, 'quadInOut');
    await this.wait(0.8);
    this.sound('win1');
    await this.wait(1);
    this.sound('meal');
  }
}
