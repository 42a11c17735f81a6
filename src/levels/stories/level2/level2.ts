// A clever lock wants to see a face, and only an old-fashioned key opens it: the dot of 门.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** So many knocks, or rattles, and the neighbours wake up. */
const patience = 4;

/** What swings away with it. */
const onTheDoor = ['men', 'suo_1', 'bg', 'suo_9', 'suo', 'lower', 'key-1', 'key-2', 'key-3'];

/**
 * Knocks on the door and rattles of the lock are counted apart, and nothing here sets either count
 * back. Three of each may pass; the fourth of one kind rings the alarm.
 */
export class level2 extends StoryLevel {
  shakeDoorNum = 0;
  shakeSuoNum = 0;
  isLose = false;
  /**
   * Down while the lock still shakes, so quick taps within one rattle count once.
   */
  canShakeSuo = true;
  /** The lock looks at a face. */
  isSaomiao = false;

  protected override opens(): void {
    this.sound('home');
  }

  /**
   * Touches during a scan, after the alarm or while `canMove` is down are dropped before they are
   * counted.
   */
  private get isDeaf(): boolean {
    return this.isSaomiao || this.isLose || !this.canMove;
  }

  doorShake(): void {
    if (this.isDeaf) return;
    // Counted first, compared after: 1, 2 and 3 only knock, 4 rings.
    if (++this.shakeDoorNum >= patience) {
      void this.ring();
      return;
    }
    this.sound('clock');
    for (const name of ['cs2', 'men_1']) wiggle(this.child(name), 2);
  }

  suoShake(): void {
    if (this.isDeaf || !this.canShakeSuo) return;
    if (++this.shakeSuoNum >= patience) {
      void this.ring();
      return;
    }
    this.sound('suo');
    void this.rattle();
  }

  private async rattle(): Promise<void> {
    this.canShakeSuo = false;
    // The three parts start together, and each takes its four steps in turn: 4 × 0.05 = 0.2
    // seconds. The offsets add up to 0, so nothing creeps away.
    const parts = ['suo', 'suo_1', 'suo_9'].map(async (name) => {
      for (const x of [-5, 5, 5, -5]) await this.shift(name, 0.05, { x });
    });
    await this.together(...parts);
    this.canShakeSuo = true;
  }

  private async ring(): Promise<void> {
    // Set before the wait, or another knock in that second would ring again.
    this.isLose = true;
    this.sound('alarm');
    this.loop('man', 'scared');
    this.show('light');
    void this.play('light', 'animation');
    await this.wait(1);
    this.Lose();
  }

  numberShake({ target }: TouchEvent): void {
    if (this.hadEnd) return;
    this.sound('number');
    this.sound('code');
    wiggle(target as Node, 12);
  }

  clickMan(): void {
    void this.react('man', { sound: 'home', clip: 'talk', idle: 'stand' });
  }

  async showSaoMiao(): Promise<void> {
    this.isSaomiao = true;
    this.sound('saomiao');
    // One draw picks clip and verdict as a pair, so face and words agree.
    const [clip, verdict] = stage.random() >= 0.5 ? ['Shuai', 'shuai'] : ['Chou', 'ugly'];
    await this.play('suo', clip);
    this.loop('suo', 'Stand');
    this.isSaomiao = false;
    this.sound(verdict);
  }

  showBg(): void {
    this.show('bg');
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
    // Not awaited: the fading above (0.3) and the swing (0.7) both fit into the second that
    // follows.
    void this.move('cs2', 0.7, { scaleX: 0.06 }, 'quadInOut');
    await this.wait(1);
    this.sound('win1');
    await this.wait(1);
    this.sound('meal');
  }
}
