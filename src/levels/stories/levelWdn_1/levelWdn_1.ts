// He goes home by himself, whatever happens on the way. The only mistake is to help.

import { PAGE } from '../../../Game/Enum';
import { mainRoot } from '../../../Game/MainRoot';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

/**
 * Whoever is moved by a tween during the story belongs in this list, or a touch would not stop him
 * where he is.
 */
const actors = ['man', 'dog', 'rock', 'dialog', 'fakeWinPage'];

export class levelWdn_1 extends StoryLevel {
  /**
   * The same folder that inSoundFolder puts around this level's sounds.
   */
  protected override readonly clipFolder = 'sound/';

  override start(): void {
    super.start();
    const tempts = tween(this.child('startBtn')).to(0.4, { scale: 1.08 }, 'quadInOut');
    tempts.to(0.4, { scale: 1 }, 'quadInOut').repeat().start();
    // Not awaited: the story runs on for 34.3 seconds after start has returned.
    void this.LevelAnim();
  }

  /** Told to the second, in one chain: a touch that stops it stops the story. */
  private async LevelAnim(): Promise<void> {
    // The numbers are moments since the start, not durations, and the steps do not wait for each
    // other's movements. Whoever changes a duration below must shift the moments too: the walk
    // begun at 10 takes 3 seconds and ends at 13, just as he stops for the rock.
    await this.steps('man', [
      [3, () => this.leaves()],
      [6, () => this.seesDog()],
      [6.5, () => this.dogRuns()],
      [9.5, () => this.walks('never')],
      [10, () => void this.move('man', 3, { x: -40 })],
      [13, () => this.seesRock()],
      [14.8, () => this.sound('larger')],
      [16.3, () => this.impact()],
      [17.5, () => this.sound('roof')],
      [18.3, () => this.opensDialog()],
      [24.3, () => this.walks('goOn')],
      [24.3, () => void this.move('man', 3, { x: 66 })],
      [27.3, () => this.pretends()],
      [28.8, () => this.sound('mainSound/win')],
      [32, () => this.sharesUmbrella()],
      [33.8, () => void this.move('fakeWinPage', 0.5, { opacity: 0 })],
      [34.3, () => this.isHome()],
    ]);
  }

  private stands(): void {
    this.loop('man', 'None');
  }
  private walks(line: string): void {
    this.loop('man', 'animation');
    this.sound(line);
  }

  /**
   * Walks for 3 seconds, until the dog appears at 6.
   */
  private leaves(): void {
    this.hide('startBtn');
    this.walks('home');
    void this.move('man', 3, { x: -150 });
  }

  private seesDog(): void {
    this.stands();
    this.sound('slipper');
    void this.move('dog', 0.5, { opacity: 255 });
  }
  /**
   * Runs 2.5 seconds and fades for 0.5, so it is gone at 9.5, when he gives up and walks on.
   */
  private async dogRuns(): Promise<void> {
    this.sound('Dog');
    this.sound('catch');
    await this.move('dog', 2.5, { x: -200, y: -500 });
    await this.move('dog', 0.5, { opacity: 0 });
  }

  /**
   * 0.3 seconds to appear and 3 to fall: from 13 it strikes at 16.3, the moment of the impact.
   */
  private async seesRock(): Promise<void> {
    this.stands();
    this.sound('wish');
    await this.move('rock', 0.3, { opacity: 255 });
    // Read from the house, so the rock still hits it if the scene moves it.
    const { x, y } = this.child('homeAnim');
    await this.move('rock', 3, { x, y: y + 40, scale: 2.2 }, 'quadIn');
  }

  private async impact(): Promise<void> {
    this.sound('Rock');
    void this.move('rock', 0.4, { opacity: 0 });
    this.show('boomEffect');
    void this.play('boomEffect', 'animation');
    this.loop('man', 'scared');
    // The ruin may smoke only after the burst has played out; its 1.2 seconds end at 17.5, when
    // the pig complains.
    await this.play('homeAnim', 'Jia_Zha');
    this.loop('homeAnim', 'Jia_Sui');
  }

  private async opensDialog(): Promise<void> {
    this.stands();
    this.sound('meile');
    this.show('dialog');
    // 0.5, 5 and 0.5 seconds: opened at 18.3, it is gone at 24.3, when he walks on.
    await tween(this.child('dialog'))
      .to(0.5, { scale: 1 }, 'backOut')
      .wait(5)
      .to(0.5, { opacity: 0 })
      .play();
    this.hide('dialog');
  }

  /** A page that looks as if all were over. */
  private pretends(): void {
    this.stands();
    // The game's own page would give the false one away; isHome brings it back.
    mainRoot.UISystem.HidePage(PAGE.INGAMEPAGE);
    // Fully there at 28.8, together with the winning sound.
    tween(this.child('fakeWinPage')).wait(1).to(0.5, { opacity: 255 }).start();
  }

  /** Behind the page, where nobody sees it: a roof is a roof. */
  private sharesUmbrella(): void {
    this.show('umbrella');
    this.loop('man', 'happy');
    this.loop('homeAnim', 'Jia_Xiao');
  }

  private isHome(): void {
    mainRoot.UISystem.ShowPage(PAGE.INGAMEPAGE);
    this.stands();
    this.Win(0);
    this.cutShort();
  }

  // ---- fingers

  override touchScene(event: TouchEvent): void {
    super.touchScene(event);
    // Runs as far as its first wait before the next line is reached, so the others are silenced
    // first. With the two lines swapped, the losing sound would be cut off as well.
    void this.Lose(1);
    this.sound('Lose');
  }

  /** Everything stops where it is. The page comes in every host. */
  override async Lose(delay = 2): Promise<void> {
    // A second touch must not bring a second page.
    if (this.hadEnd) return;
    this.cutShort();
    for (const name of actors) tweens.stop(this.child(name));
    // Set before the wait, so that touches during the delay already count as too late.
    this.hadEnd = true;
    await this.wait(delay);
    this.sound('mainSound/inLevel');
    this.openLosePage();
  }
}
