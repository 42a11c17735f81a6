// A poet on a lake has lost his brush. What he writes in emoji comes true, the car too.
import { tween } from '../../../stage/tween';
import { EmojiLevel } from '../EmojiLevel';
import type { SlotTile } from '../SlotTile';
import { alike, questions } from './questions';

/**
 * Node names in the scene, where the geese wait hidden at the places they will swim to.
 */
const geese = ['goose1', 'goose2', 'goose3'];

/**
 * Each solved verse starts the wonder with the same index, so `wonders` must keep the order of the
 * questions.
 */
export class level174 extends EmojiLevel {
  readonly questions = questions;
  protected override readonly pause = 0.1;
  /** What each verse brings. */
  private readonly wonders = [
    () => this.geeseCome(),
    () => this.play('backdrop', 'nightfall'),
    () => this.rains(),
    () => this.birdsCome(),
    () => this.carComes(),
  ];

  override start(): void {
    super.start();
    // Poet, boy, birds and hull are children of the boat and rock with it.
    tween(this.child('boat'))
      .to(1.6, { angle: 1.2 }, 'sineInOut')
      .to(1.6, { angle: -1.2 }, 'sineInOut')
      .repeat()
      .start();
  }

  protected override opens(): void {
    if (this.asked === 0) this.sound('poke-poet');
  }

  protected override asks(): Promise<void> {
    this.loop('boat/poet', 'think');
    return this.think(questions[this.asked].says, 'left');
  }

  /**
   * Either face of a pair in `alike` will do for the other: in the second verse the moon and the
   * sparkles may change places.
   */
  protected override fits(face: string, wanted: string): boolean {
    return face === wanted || alike.some((pair) => pair.includes(face) && pair.includes(wanted));
  }

  protected override async solved(tiles: SlotTile[]): Promise<void> {
    this.loop('boat/poet', 'proud');
    // The emoji fly to about where the boy stands, who then recites.
    this.send(tiles, { x: 105, y: 60 });
    // Not awaited: the wonder goes on while the sound and the boy's line are heard.
    void this.wonders[this.asked]();
    await this.hears('mainSound/pvb1');
    this.loop('boat/boy', 'recite');
    await this.hears(`${this.asked + 1}`);
    if (this.isLast) this.Win(1);
    else this.loop('boat/boy', 'rest');
  }

  private async geeseCome(): Promise<void> {
    this.sound('honk');
    await this.together(
      ...geese.map(async (name, i) => {
        const { x } = this.child(name);
        this.show(name);
        // Each goose starts 300 further out on its own side, goose1 at -612, and swims back to the
        // x read before.
        this.child(name).x = x + (x < 0 ? -300 : 300);
        await this.move(name, 1.2 + i * 0.2, { x }, 'quadOut');
      }),
    );
    // Comes after the slowest goose, which takes 1.6 seconds.
    this.sound('honk');
  }

  private async rains(): Promise<void> {
    const cloud = this.child('cloud');
    cloud.x = -520;
    this.show(cloud);
    this.sound('storm');
    await this.move(cloud, 0.8, { x: -95 }, 'quadOut');
    this.sound('pour');
    // He stays wet until the birds of the next verse come.
    this.actor('boat/poet').skin = 'wet';
    await this.wait(1.4);
    await this.move(cloud, 0.7, { x: 620 }, 'quadIn');
    this.hide(cloud);
    // Ends the night that the second verse brought.
    await this.play('backdrop', 'daybreak');
  }

  private async birdsCome(): Promise<void> {
    this.actor('boat/poet').skin = '';
    this.show('boat/bird1', 'boat/bird2');
    this.sound('chirp');
    await this.play('boat/bird1', 'come');
    await this.play('boat/bird2', 'come');
    this.sound('chirp');
  }

  /** He stops the car to look at the maples. On a lake. */
  private async carComes(): Promise<void> {
    // This is the last verse, so the board and the tray need not come back.
    for (const name of ['thought', 'slotBoard', 'slots', 'tray'])
      void this.move(name, 0.3, { opacity: 0 });
    void this.play('backdrop', 'nightfall');
    const car = this.child('car');
    car.x = 560;
    this.show(car);
    this.sound('horn');
    await this.move(car, 1, { x: 60 }, 'quadOut');
    // These are places within the boat, which itself stands at y -30.
    await this.move('boat/poet', 0.5, { x: 160, y: -190, scale: 0.7 }, 'quadInOut');
    // The poet vanishes as the driver appears in the car, so he seems to have got in.
    this.hide('boat/poet', 'boat/bird1', 'boat/bird2');
    this.show('car/driver');
    this.sound('engine');
    // Stops at the x of the splash.
    await this.move(car, 1.1, { x: -170 }, 'quadIn');
    this.sound('splash');
    this.show('splash');
    this.loop('boat/boy', 'startled');
    await this.move(car, 1, { y: car.y - 90, angle: 24 });
  }

  protected override missed(tiles: SlotTile[]): Promise<void> {
    this.sound('lost');
    return super.missed(tiles);
  }
}
