// Hou Yi, whose name (羿) holds his bow, and a sky that has too few suns for him, or too many. The two
// arrows of 廾 take two suns with each shot; exactly one sun must stay.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** How far the arrows go back with the string, and on when it is let go. */
const [back, on] = [-44, 60];

export abstract class SunLevel extends StoryLevel {
  /** How often the sun can be tapped. */
  protected abstract readonly most: number;
  /** So many have to fall before one that is left is enough. */
  protected abstract readonly wanted: number;
  /** Who enjoys the sun beside him: the name of a clip. */
  protected abstract readonly friend: string;

  curSunNum = 0;
  killedNum = 0;
  /** The bow takes the next shot. */
  canShoot = true;
  /** One arrow is gone: one sun a shot. */
  isAlong = false;
  /** Somebody has pulled at the arrow while it was flying. */
  private isPulledEarly = false;
  protected sunList: Node[] = [];
  private readonly up = new Set<Node>();
  private pose = 'stand';

  override start(): void {
    super.start();
    this.sunList = this.node.children.filter(({ name }) => /^sun\d+$/.test(name));
    this.up.add(this.child('sun1'));
  }

  protected override opens(): void {
    this.sound('houyi');
  }

  clickHy(): void {
    void this.react('hy', { sound: 'houyi', clip: 'talk', idle: this.pose });
  }

  clickFriend(): void {
    if (this.hadEnd) return;
    wiggle(this.child('friend'), 8);
    this.sound(this.friend);
  }

  async onClickSun(): Promise<void> {
    if (this.hadEnd || this.curSunNum === this.most) return;
    const isLast = ++this.curSunNum === this.most;
    this.sound('showSun');
    const sun = this.sunList.find((one) => !this.up.has(one));
    if (sun) await this.rise(sun);
    if (isLast && !this.hadEnd) void this.playerDead();
  }

  /** One sun more than he can bear. */
  protected async playerDead(): Promise<void> {}

  protected async rise(sun: Node): Promise<void> {
    this.up.add(sun);
    this.show(sun);
    sun.scale = 0.2;
    this.loop(sun, 'animation');
    await this.move(sun, 0.5, { scale: 1 }, 'backOut');
  }

  /** The bow comes into his hands. */
  takeBow(bow: Node): void {
    this.sound('take');
    this.pose = 'aim';
    this.loop('hy', 'aim');
    void this.move(bow, 0.2, this.child('kc').position);
    this.show('hy_drag/arrows/yi_3/head', 'hy_drag/arrows/shu/head', 'hy_drag/hy_line');
    // Where the heads stand out above it, a finger begins to pull.
    Object.assign(bow, { width: 360, height: 320, anchorY: 0.79 });
    // From now on the loose arrow can be touched by itself.
    const loose = this.child('hy_drag/arrows/yi_3').get(ScenePiece);
    if (loose) loose.enabled = true;
  }

  /** One of the arrows is taken off the bow. */
  async setIsAlong(): Promise<void> {
    if (this.isAlong) return;
    if (!this.canShoot) {
      this.isPulledEarly = true;
      return;
    }
    this.isAlong = true;
    const arrow = this.child('hy_drag/arrows/yi_3');
    this.piece(arrow).canMove = false;
    this.sound('drop');
    this.sound('single');
    await this.shift(arrow, 0.25, { x: -60, y: 110, angle: 60 }, 'quadOut');
    await this.shift(arrow, 0.45, { x: -120, y: -420, angle: 200, opacity: -255 }, 'quadIn');
    this.hide(arrow);
  }

  /** The string is drawn, let go, or at rest; the arrows follow it. */
  showString(clip: 'Line_Stand02' | 'Line' | 'Line_Stand'): void {
    // A finger that goes on pulling must not begin it anew.
    const string = 'hy_drag/hy_line';
    if (this.actor(string).animation !== clip) void this.play(string, clip);
    const y = { Line_Stand02: back, Line: on, Line_Stand: 0 }[clip];
    void this.move('hy_drag/arrows', clip === 'Line' ? 0.3 : 0.12, { y });
  }

  /** The last suns that are still up: one for each arrow. */
  private getShootSun(): Node[] {
    const last = [...this.sunList].reverse().filter((sun) => this.up.has(sun));
    return last.slice(0, this.isAlong ? 1 : 2);
  }

  async ShootSun(): Promise<void> {
    if (!this.canShoot) return;
    this.canShoot = false;
    const arrows = this.child('hy_drag/arrows');
    arrows.opacity = 0;
    await this.createBullet();
    for (const sun of this.getShootSun()) {
      this.sound('shootTarget');
      void this.fall(sun);
    }
    await this.wait(0.6);
    arrows.y = 0;
    void this.move(arrows, 0.15, { opacity: 255 });
    this.canShoot = true;
    this.checkIsWin();
    if (this.isPulledEarly) void this.setIsAlong();
  }

  private async createBullet(): Promise<void> {
    const aims = this.getShootSun();
    const arrows = this.isAlong ? [1] : [1, 2];
    await this.together(...arrows.map((number, i) => this.fly(number, aims[i] ?? aims[0])));
  }

  private async fly(number: number, sun: Node): Promise<void> {
    const arrow = this.child(`arrow${number}`);
    const from = this.child('kc').position;
    const { x, y } = sun.position;
    arrow.position = from;
    arrow.angle = (Math.atan2(from.x - x, y - from.y) * 180) / Math.PI;
    this.show(arrow);
    await this.move(arrow, 0.3, { x, y });
    this.hide(arrow);
  }

  private async fall(sun: Node): Promise<void> {
    await this.play(sun, 'Boom');
    this.killedNum++;
    this.up.delete(sun);
    this.hide(sun);
  }

  private checkIsWin(): void {
    if (this.up.size === 0) void this.playerLose();
    else if (this.up.size === 1 && this.killedNum >= this.wanted) void this.playerWin();
  }

  private async playerWin(): Promise<void> {
    this.canShoot = false;
    this.hide('hy_drag');
    this.loop('hy', 'Clap');
    this.sound('houyiXiao');
    await this.wait(0.5);
    this.Win();
    await this.wait(0.9);
    this.sound(this.friend);
  }

  private async playerLose(): Promise<void> {
    this.canShoot = false;
    this.show('black');
    void this.move('black', 0.6, { opacity: 225 });
    this.sound('over1');
    await this.wait(0.5);
    this.Lose();
    await this.wait(1);
    this.sound('over2');
  }
}
