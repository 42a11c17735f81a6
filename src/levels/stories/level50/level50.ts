// Thieves on a wall, and a squad (队) before the door (门). With a 人 in it the door is a flash (闪); the
// ear of 队 makes sunglasses.
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { tuFei } from './tuFei';

/**
 * Both get dizzy together in `fireTheHall`; the one who shoots is Fei1.
 */
const thieves = ['Fei1', 'Fei2'];
/** Where one stands on the wall. */
export const wallTop = 84;

export class level50 extends StoryLevel {
  /** 人 is in the door. */
  isChangeShan = false;
  /** 队 wears sunglasses. */
  isChangeDui = false;

  protected override opens(): void {
    this.sound('want');
  }

  clickDui(): void {
    void this.clickRen(this.child('Dui'));
  }
  clickFei(): void {
    if (this.canMove) this.sound('guard');
  }

  // ---- without a plan

  async clickRen(node: Node): Promise<void> {
    // Comes from the piece (RenChild, DuiChild) or from the button on Dui. The lock is set before
    // the first wait, so a second tap cannot start another walk, and it is not lifted, since this
    // way ends in `Lose`.
    if (!this.canMove) return;
    this.canMove = false;
    // The pieces hand in their own touch node, but it is the parent that has the clips and walks.
    const who = node.name.includes('Child') && node.parent ? node.parent : node;
    const isRen = who.name === 'Ren';
    const suffix = this.isChangeDui ? '2' : '';
    const [walk, stand] = isRen
      ? ['animation', 'Ren_Stand']
      : [`Dui_Zou${suffix}`, `Dui_Stand${suffix}`];
    await this.wait(0.2);
    this.loop(who, walk);
    await this.move(who, 0.8, { x: 0 });
    this.sound('gogogo');
    const guard = this.child('Fei1');
    // His patrol has to stop first, or it would go on moving him against the walk to -180.
    this.stops('Fei1');
    await this.wait(0.5);
    this.sound('feiAlert');
    await this.wait(0.5);
    // He looks where he walks: from 100 to the left, from -250 to the right. Then he faces right,
    // towards the one climbing up at x = 0.
    guard.scaleX = guard.x > -180 ? -1 : 1;
    await this.move(guard, 0.5, { x: -180 });
    guard.scaleX = 1;
    this.loop(who, walk);
    await this.move(who, 1, { y: wallTop + 90, scale: 0.85 });
    this.loop(who, stand);
    await this.shoots(guard, who, 1);
    // `shoots` does not wait for the fall, which takes just these 0.3 seconds.
    await this.wait(0.3);
    this.sound('jingDie');
    this.Lose();
  }

  /** A jet of water, and who stands in it falls. */
  private async shoots(guard: Node, who: Node, way: 1 | -1): Promise<void> {
    this.sound('feiShoot');
    void this.play(guard, 'Fei_KaiQiang');
    await this.wait(0.3);
    const [jet, splash] = way === 1 ? ['Shoot', 'Shoot1'] : ['Shoot2', 'Shoot3'];
    // Taken from where the guard stands now, so his walk must be over: at x -180 a shot to the
    // right starts at -60.
    this.child(jet).position = { x: guard.x + way * 120, y: guard.y + 110 };
    this.child(splash).position = who.position;
    this.show(jet);
    await this.wait(0.1);
    this.show(splash);
    this.loop(splash, 'animation');
    void this.move(who, 0.3, { angle: way * -100, y: who.y - 40 });
  }

  // ---- with one

  changeShan(): void {
    if (!this.canMove) return;
    // From here on the dot can be swiped and taps on the pieces no longer rush, as `dragDuiRen`
    // reads this flag.
    this.isChangeShan = true;
    this.piece('Ren/RenChild').canMove = false;
    this.sound('compose');
    this.hide('Ren');
    this.show('Shan', 'glow');
    // If the level has ended in the meantime, the standing loop is not started.
    void this.play('Shan', 'Shan_Lai').then(() => this.hadEnd || this.loop('Shan', 'Shan_Stand'));
  }

  async changeDui(): Promise<void> {
    await this.locked(async () => {
      // `clickRen` and `fireTheHall` choose their course by this flag.
      this.isChangeDui = true;
      this.sound('changeDui');
      await this.play('Dui', 'Dui_Jing');
      this.loop('Dui', 'Dui_Stand2');
      this.sound('cool');
    });
  }

  private stops(name: string): void {
    const thief = this.child(name);
    // Ends his own movement, so that the moves that follow have him to themselves.
    thief.get(tuFei)?.stopTween();
    // He may have been turning around.
    thief.scaleX = thief.scaleX < 0 ? -1 : 1;
  }

  /**
   * The swiped dot starts the flash, and `isChangeDui` alone decides between winning and losing.
   * Input stays locked, as both branches end the level.
   */
  async fireTheHall(): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.sound('lakai');
    await this.move('ShouLei', 0.5, { x: -100, opacity: 0 });
    this.sound('beforeBoom');
    this.loop('Shan', 'Shan_Lai');
    await this.wait(0.8);
    this.sound('boom');
    // Nothing is awaited before the flash is shown, so door and glow vanish under the white.
    this.hide('Men', 'glow');
    const flash = this.child('ef_ShanGuangDan');
    this.show(flash);
    // Not awaited: with `quadIn` the white is still at about 69 percent after 0.5 of its 0.9
    // seconds, when the thieves turn dizzy.
    void this.move(flash, 0.9, { opacity: 0 }, 'quadIn');
    void this.play('Shan', 'Shan_Bao').then(() => this.hide('Shan'));
    await this.wait(0.5);
    this.sound('shake');
    for (const thief of thieves) {
      this.stops(thief);
      this.loop(thief, 'Fei_Yun');
    }
    if (this.isChangeDui) await this.storms();
    else await this.isDazzled();
  }

  private async storms(): Promise<void> {
    const squad = this.child('Dui');
    this.loop(squad, 'Dui_Zou2');
    await this.move(squad, 0.3, { x: 0 });
    await this.move(squad, 0.5, { y: wallTop + 96 }, 'backOut');
    // They mirror each other, also when they meet in the middle.
    const side = this.child('Fei1').x > 0 ? 1 : -1;
    await this.kicks(squad, this.child('Fei1'), side);
    // Lets the first thief finish his fall of 0.3 seconds, which `kicks` does not wait for.
    await this.wait(0.3);
    this.loop(squad, 'Dui_Zou2');
    await this.wait(0.2);
    await this.kicks(squad, this.child('Fei2'), -side);
    this.Win(2);
  }

  private async kicks(squad: Node, thief: Node, side: number): Promise<void> {
    // The squad stops 125 short of the thief, on the inner side: with side 1 and a thief at 200 it
    // goes to 75, with side -1 and one at -200 to -75.
    const spot = thief.x - side * 125;
    // Looks along its walk first, and only on the spot towards the thief.
    squad.scaleX = spot > squad.x ? 1 : -1;
    await this.move(squad, 0.3, { x: spot });
    squad.scaleX = side;
    await this.wait(0.1);
    this.sound('jingKick');
    void this.play(squad, 'Dui_Ti');
    // Dui_Ti reaches furthest at 0.65 of its 0.6 seconds, thus after 0.39, and that is when the
    // thief flies.
    await this.wait(0.4);
    this.sound('feiDie');
    void this.play(thief, 'Fei_Stand');
    void this.move(thief, 0.3, { angle: side * -90, x: side * 105, y: wallTop + 40 });
  }

  /**
   * Without sunglasses the squad sways at its place while Fei1 recovers, jumps down at x = 90 and
   * shoots to the left, hence the way -1.
   */
  private async isDazzled(): Promise<void> {
    this.loop('Dui', 'Dui_Yun');
    this.sound('dizzy');
    await this.wait(2);
    const guard = this.child('Fei1');
    this.loop(guard, 'Fei_Stand');
    guard.scaleX = guard.x > 0 ? -1 : 1;
    await this.move(guard, 0.3, { x: 90 });
    guard.scaleX = -1;
    await this.move(guard, 0.5, { y: -420 }, 'quadIn');
    await this.wait(0.3);
    await this.shoots(guard, this.child('Dui'), -1);
    void this.play('Dui', 'Dui_Stand');
    this.sound('jingDie');
    this.Lose();
  }
}
