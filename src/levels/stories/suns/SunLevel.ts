// Hou Yi, whose name (羿) holds his bow, and a sky that has too few suns for him, or too many. The two
// arrows of 廾 take two suns with each shot; exactly one sun must stay.
import { managers } from '../../../engines/gameEngine';
import { Captions } from '../../../kit/captions';
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** How far the arrows go back with the string. */
const pull = 44;
/** With a single arrow he is warmed up by this shot, and the rest follows by itself. */
const warmUp = 3;

export abstract class SunLevel extends StoryLevel {
  /** Suns that can be tapped into the sky. */
  protected abstract readonly most: number;
  /** So many have to fall before one that is left is enough. */
  protected abstract readonly wanted: number;
  /** Who stands beside him and has something to say about it. */
  protected abstract readonly friend: string;

  curSunNum = 0;
  killedNum = 0;
  /** The bow takes the next shot. */
  canShoot = true;
  /** The bow is in his hands. */
  isInKC = false;
  /** One arrow is gone: one sun a shot. */
  isAlong = false;
  private isDrawn = false;
  private isFull = false;
  private singleShots = 0;
  /** Somebody has pulled at the arrow while it was flying. */
  private isPulledEarly = false;
  /** The next shot would be the last light. */
  isWarned = false;
  private sunList: Node[] = [];
  protected readonly up = new Set<Node>();

  override start(): void {
    super.start();
    this.sunList = this.node.children.filter(({ name }) => /^sun\d+$/.test(name));
    this.up.add(this.child('sun1'));
  }

  protected override async opens(): Promise<void> {
    this.tell(this.hint());
    await this.wait(2.4);
    if (!this.isInKC) this.tell('bow');
  }

  /** Levels share these sounds, but not who speaks. */
  tell(line: string): void {
    this.hush();
    this.line = managers().soundMgr.playSound(this.pathOf(`${this.friend}_${line}`));
    if (['even', 'stem'].includes(line)) this.pointsAtArrow();
  }

  private line: Promise<number | undefined> | null = null;
  private hush(): void {
    const { soundMgr } = managers();
    void this.line?.then((id) => soundMgr.stopSound(id));
    this.node.getBelow(Captions)?.hush();
  }

  private pointsAtArrow(): void {
    const arrow = this.child('hy_drag/yi_3');
    if (arrow.get(ScenePiece)?.canMove) wiggle(arrow, 12);
  }

  /** What to do next. */
  private hint(): string {
    const suns = this.up.size;
    if (suns === 1) return 'few';
    if (this.curSunNum < this.most && this.killedNum === 0) return this.missing();
    if (!this.isInKC) return 'bow';
    return suns % 2 || this.isAlong ? 'shootNow' : 'even';
  }

  /** How many more suns it takes. */
  private missing(): string {
    return `left${this.most - this.curSunNum}`;
  }

  onClickSun(): void {
    if (this.hadEnd) return;
    if (this.curSunNum === this.most) {
      if (this.isFull && this.killedNum === 0) this.tooMany();
      else if (this.isFull) this.tell(this.hint());
      this.isStillTapping();
      return;
    }
    this.curSunNum++;
    const sun = this.sunList.find((one) => !this.up.has(one));
    if (sun) this.rise(sun);
    this.unschedule(this.count);
    // What was said of fewer suns is no longer true.
    this.hush();
    if (this.curSunNum === this.most) void this.allUp();
    else this.scheduleOnce(this.count, 0.4);
    this.sound('showSun');
  }

  /** Counts when the finger rests, so that the words fit the sky. */
  private readonly count = () => {
    if (!this.hadEnd) this.tell(this.missing());
  };

  private async allUp(): Promise<void> {
    // Once some have fallen, all of them are no longer in the sky.
    this.tell(this.killedNum === 0 ? 'enough' : this.hint());
    this.isStillTapping();
    await this.wait(3);
    if (!this.isInKC && !this.hadEnd) this.tell('bow');
  }

  /** A finger that taps on has not heard yet that there are enough. */
  private isStillTapping(): void {
    this.isFull = false;
    this.unschedule(this.rests);
    this.scheduleOnce(this.rests, 1.2);
  }
  private readonly rests = () => {
    this.isFull = true;
  };

  /** The last sun is in the sky, and somebody asks for another one. */
  protected tooMany(): void {
    this.tell('enough');
  }

  protected rise(sun: Node): void {
    this.up.add(sun);
    this.show(sun);
    sun.scale = 0.2;
    this.loop(sun, 'animation');
    void this.move(sun, 0.35, { scale: 1 }, 'backOut');
  }

  /** Every place of the sky. */
  protected async fillSky(): Promise<void> {
    for (const sun of this.sunList) {
      if (this.up.has(sun)) continue;
      this.rise(sun);
      await this.wait(0.05);
    }
  }

  clickHy(): void {
    if (this.hadEnd) return;
    if (this.isInKC) this.tell(this.hint());
    else void this.react('hy', { sound: 'houyi', clip: 'talk', idle: 'stand' });
  }

  clickFriend(): void {
    if (this.hadEnd) return;
    wiggle(this.child('friend'), 8);
    this.tell(this.hint());
  }

  /** The bow comes into his hands. */
  async takeBow(bow: Node): Promise<void> {
    this.isInKC = true;
    this.sound('take');
    this.loop('hy', 'aim');
    await this.move(bow, 0.2, this.child('kc').position);
    // A short pull leaves it in his hands.
    this.piece(bow).settle();
    this.show('hy_drag/yi_3/head', 'hy_drag/shu/head', 'hy_drag/hy_line');
    // From now on the loose arrow can be touched by itself.
    const loose = this.child('hy_drag/yi_3').get(ScenePiece);
    if (loose) loose.enabled = true;
    loose?.settle();
    const hint = this.hint();
    this.tell(hint === 'shootNow' ? 'pull' : hint);
  }

  /** One of the arrows is taken off the bow. */
  async setIsAlong(): Promise<void> {
    if (this.isAlong) return;
    if (!this.canShoot) {
      this.isPulledEarly = true;
      return;
    }
    this.isAlong = true;
    const arrow = this.child('hy_drag/yi_3');
    this.piece(arrow).canMove = false;
    this.sound('drop');
    this.tell('single');
    await this.shift(arrow, 0.25, { x: -60, y: 110, angle: 60 }, 'quadOut');
    await this.shift(arrow, 0.45, { x: -120, y: -420, angle: 200, opacity: -255 }, 'quadIn');
    this.hide(arrow);
  }

  private get arrows(): Node[] {
    const all = [this.child('hy_drag/shu')];
    return this.isAlong ? all : [...all, this.child('hy_drag/yi_3')];
  }

  /** The string follows the finger. */
  drawBow(isDrawn: boolean): void {
    if (isDrawn === this.isDrawn || !this.canShoot) return;
    this.isDrawn = isDrawn;
    if (isDrawn) this.sound('bow');
    void this.play('hy_drag/hy_line', isDrawn ? 'Line_Stand02' : 'Line');
    for (const arrow of this.arrows) void this.shift(arrow, 0.12, { y: isDrawn ? -pull : pull });
  }

  /** A shot that would leave no sun: the first time somebody cries out. The only one is never shot at. */
  private holdsBack(): boolean {
    if (this.up.size > this.arrows.length) return false;
    if (this.up.size === 1) {
      this.tell('few');
      return true;
    }
    this.isWarned = true;
    this.pointsAtArrow();
    return this.warnsFirst(`${this.friend}_dark`);
  }

  async ShootSun(): Promise<void> {
    if (!this.isDrawn) return;
    this.drawBow(false);
    if (this.holdsBack()) return;
    this.canShoot = false;
    if (this.isAlong) this.singleShots++;
    if (this.singleShots === warmUp && this.up.size > 3) this.sound('swing');
    do await this.shot();
    while (this.isInSwing && this.up.size > 1 && !this.hadEnd);
    if (this.hadEnd) return;
    this.canShoot = true;
    this.checkIsWin();
    if (this.isPulledEarly && !this.hadEnd) void this.setIsAlong();
  }

  private get isInSwing(): boolean {
    return this.singleShots >= warmUp;
  }

  private async shot(): Promise<void> {
    this.sound('shoot');
    const { arrows } = this;
    const hit = [...this.sunList]
      .reverse()
      .filter((sun) => this.up.has(sun))
      .slice(0, arrows.length);
    for (const arrow of arrows) arrow.opacity = 0;
    await this.together(...arrows.map((_, i) => this.fly(i + 1, hit[i] ?? hit[0])));
    this.sound('shootTarget');
    for (const sun of hit) void this.fall(sun);
    await this.wait(this.isInSwing && this.up.size > 1 ? 0.1 : 0.6);
    for (const arrow of arrows) void this.move(arrow, 0.15, { opacity: 255 });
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
    this.up.delete(sun);
    this.killedNum++;
    await this.play(sun, 'Boom');
    // It may have been tapped up again meanwhile.
    if (!this.up.has(sun)) this.hide(sun);
  }

  private checkIsWin(): void {
    const left = this.up.size;
    if (left === 0) void this.showBlack();
    else if (left === 1 && this.killedNum >= this.wanted) void this.playerWin();
    else if (left === 1) this.tell('few');
    else if (!this.isAlong && left % 2 === 0) this.tell('even');
  }

  private async playerWin(): Promise<void> {
    this.canMove = false;
    this.canShoot = false;
    this.Win(4);
    this.hide('hy_drag');
    this.loop('hy', 'Clap');
    this.sound('houyiXiao');
    await this.wait(1.4);
    this.tell('cool');
  }

  private async showBlack(): Promise<void> {
    this.canMove = false;
    this.canShoot = false;
    this.Lose(3.6);
    this.show('black');
    void this.move('black', 0.6, { opacity: 225 });
    this.sound('over1');
    await this.wait(1);
    this.tell('over2');
  }
}
