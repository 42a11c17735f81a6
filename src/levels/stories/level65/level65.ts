// A sheep broke through the fence, and the hole has its shape. Nothing else fits in again.

import { fit, loosen } from '../../../kit/pieces';
import { boxesOverlap, distance, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { endKinds, type TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

/**
 * The order matters: the same index picks the landing place in fallen and the slot in the fence.
 */
const bones = ['bone1', 'bone2', 'bone3', 'bone4'];
/** Where they come down, within reach. */
const fallen: [x: number, y: number, angle: number][] = [
  [170, -245, 10],
  [0, -330, -14],
  [90, -430, 6],
  [305, -345, -14],
];
/**
 * sheepIndex points into this list.
 */
const sheep = ['Sheep1', 'Sheep2'];
/** Units a second. */
const [moveSpeed, chargeSpeed] = [150, 450];
/** From here on the horns hit. */
const reach = 230;

/** Characters lie around their place, people stand on it. */
const footOf = (one: Node): number => one.y - one.height * one.anchorY;

/** What lies under the bars of the page could not be taken again. */
function within(thing: Node): void {
  // Something let go at x 400 comes back to 330, while anything inside the limits stays where it
  // is.
  thing.x = Math.max(-330, Math.min(330, thing.x));
  thing.y = Math.max(-460, Math.min(420, thing.y));
}

/**
 * The way to win leads from the man to a sheep and on to the fence. Holding and pulling the man
 * takes off his shorts, dropping them on a sheep makes it the bull's target, and the bull breaks
 * it into four pieces that fill the hole. Sending a sheep or the man too early, or the bull while
 * no sheep is dressed, loses. Most steps run as awaited moves, but the bull is driven frame by
 * frame from update.
 */
export class level65 extends StoryLevel {
  protected override readonly clipFolder = 'sound/';
  /**
   * Cleared when a sheep runs off or is dressed. From then on a tap on a sheep brings no more than
   * a bleat.
   */
  canClickYang = true;
  canClickRen = true;
  canClickNiu = true;
  /** 1 while he mends the fence himself. */
  peopleState = 0;
  /** Which of them wears the shorts. */
  sheepIndex = -1;
  /**
   * True from the moment the shorts come off. The man can then neither lose them again nor be sent
   * to the fence.
   */
  pantIsDrop = false;
  /** The shorts have not been carried yet. */
  private firstChe = true;
  /** Pieces of the sheep that are in the fence. */
  reviseCount = 0;
  /**
   * While true, update moves the bull in each frame.
   */
  moveNiu = false;
  /**
   * Whom the bull is after. It becomes null at the hit, and from then on the bull keeps its last
   * heading.
   */
  private curTarget: Node | null = null;
  /**
   * A direction of length 1, which charge multiplies by speed and time.
   */
  private heading: Point = { x: 0, y: 0 };
  /**
   * Where each piece belongs in the fence, in the order of bones.
   */
  private slots: Point[] = [];
  /**
   * The id of the finger that holds something, or null. It is shared by the man, the shorts and
   * the pieces, so one thing is moved at a time.
   */
  private finger: number | null = null;
  /**
   * Seconds since that finger came down, added up in update.
   */
  private held = 0;

  override start(): void {
    super.start();
    // Read before anything moves: the pieces begin at their places in the fence, and sheepBreak
    // later throws them elsewhere.
    this.slots = bones.map((name) => this.child(name).position);
    this.listen('Ren', this.onPanTouchMove, this.onPanTouchEnd);
    this.listen('peopleBrief', this.onBriefTouchMove, this.onBriefTouchEnd);
    for (const name of bones) this.listen(name, this.onTouchShelfMove, this.onTouchShelfEnd);
    this.alsoByDragging(() => this.clickNiu(), 'DouNiu');
    for (const name of sheep) this.alsoByDragging(() => this.protests(name), name);
  }

  /** One finger moves a thing; a second one on it is ignored, unless the first only rests. */
  private listen(
    name: string,
    move: (event: TouchEvent) => void,
    end: (event: TouchEvent) => void,
  ) {
    const node = this.child(name);
    node.on('touchstart', ({ id }) => {
      // Who holds the shorts on purpose has them soon.
      if (name !== 'Ren' && stage.touch.rests(this.finger)) this.finger = null;
      // The events of a finger turned away here are dropped below as well, because its id is not
      // the stored one.
      if (this.finger !== null || this.hadEnd || !this.canMove) return;
      this.finger = id;
      this.held = 0;
      tweens.giveWay(node);
    });
    node.on('touchmove', (event) => {
      event.stopPropagation();
      // An event may carry several fingers, so the stored one is picked out, and it must have
      // started on this node.
      const own = event.of(this.finger);
      if (own?.target === node) move.call(this, own);
    });
    for (const kind of endKinds) {
      node.on(kind, (event) => {
        event.stopPropagation();
        if (event.id !== this.finger) return;
        // Freed before the end is handled, so the next touch can begin even while that handler
        // still runs its moves.
        this.finger = null;
        // A touch that is lost has no effect such as dressing a sheep, but the thing is still
        // brought back within reach. The man is left alone, as he is not carried around.
        if (kind !== 'touchgone') end.call(this, event);
        else if (name !== 'Ren') within(node);
      });
    }
  }

  protected override opens(): void {
    this.sound('broken');
  }

  /** Whoever would put it into the hole as it is. */
  private protests(name: string): void {
    if (!this.canMove || !this.canClickYang) return;
    this.speaker(name);
    this.sound('alive');
  }

  /** What the sheep say comes from the one that it is about. */
  private speaker(name: string): Node {
    const node = this.child(name);
    // The mouth is a node of its own, moved to the sheep in question before its sound is played.
    this.child('mouth').position = node.position;
    return node;
  }

  // ---- the red shorts

  override update(dt: number): void {
    super.update(dt);
    if (this.finger !== null) this.held += dt;
    if (this.moveNiu) this.charge(dt);
    // Comes after the bull has moved, so that the drawing order fits the new place in the same
    // frame.
    this.arrange();
  }

  onPanTouchMove({ id, location, startLocation }: TouchEvent): void {
    // The shorts come off only after more than half a second of holding and while the finger is
    // less than 100 to the right of its start. After 0.6 seconds a pull to the left or 40 to the
    // right works, one of 120 to the right does not.
    if (this.pantIsDrop || this.held <= 0.5 || location.x - startLocation.x >= 100) return;
    // Runs at once up to its first pause, so the loose shorts are already placed and shown when
    // the finger is handed to them below.
    void this.onPantDrop(location);
    // The finger that pulled them off goes on with them.
    this.finger = null;
    stage.touch.takeOver(id, this.child('peopleBrief'));
    this.finger = id;
  }

  /**
   * If the shorts are still on when the finger leaves, it counts as a tap and sends him to the
   * fence.
   */
  onPanTouchEnd(): void {
    if (this.pantIsDrop) this.sound('bare');
    else void this.clickRen();
  }

  private async onPantDrop(place: Point): Promise<void> {
    this.pantIsDrop = true;
    // Without them he can no longer be sent to mend the fence.
    this.canClickRen = false;
    this.hide('Ren/worn');
    // The finger's place is given in world units and has to be turned into those of the level.
    this.child('peopleBrief').position = this.node.fromWorld(place);
    this.show('peopleBrief');
    await this.play('Ren', 'Tuo');
    this.sound('chekucha');
    this.loop('Ren', 'Tuo_Stand');
  }

  onBriefTouchMove({ delta }: TouchEvent): void {
    if (this.firstChe) this.sound('luchukucha');
    this.firstChe = false;
    const pants = this.child('peopleBrief');
    pants.x += delta.x;
    pants.y += delta.y;
  }

  onBriefTouchEnd(): void {
    const pants = this.child('peopleBrief');
    // Once a sheep is dressed, or while play is locked, letting go has no effect.
    if (this.sheepIndex >= 0 || !this.canMove) return;
    // If the shorts touch both sheep, the nearer one gets them. If they touch none, near is
    // undefined and the checks below choose a remark.
    const [near] = sheep
      .map((name) => this.child(name))
      .filter((one) => boxesOverlap(pants.ownBox, one.ownBox))
      .sort((a, b) => distance(a.position, pants.position) - distance(b.position, pants.position));
    // Done after the search, so that the sheep is chosen by where the shorts were really let go.
    within(pants);
    if (near) void this.dress(near);
    else if (boxesOverlap(pants.ownBox, this.child('DouNiu').ownBox)) this.sound('taunt');
    else if (boxesOverlap(pants.ownBox, this.child('Ren').ownBox)) this.sound('bare');
    else if (boxesOverlap(pants.ownBox, this.child('gateSheldNode').ownBox)) this.sound('patch');
    else if (boxesOverlap(pants.ownBox, this.child('hut').ownBox)) this.sound('home');
  }

  private async dress(one: Node): Promise<void> {
    // Set before the first pause, so that a bull tapped during the move already goes for this
    // sheep.
    this.sheepIndex = sheep.indexOf(one.name);
    this.canClickYang = false;
    this.speaker(one.name);
    this.sound('yangdaikuzi');
    // They can no longer be picked up while they move to the sheep.
    this.child('peopleBrief').off('touchstart');
    // The cleat lies inside the sheep's node, so its offset is added to the place of the sheep to
    // get a goal in the level.
    const { x, y } = this.child(`${one.name}/cleat`);
    await this.move('peopleBrief', 0.3, { x: one.x + x, y: one.y + y, angle: 180 });
    this.hide('peopleBrief');
    this.loop(one, 'Yang_Mang');
    // The sheep's own picture of the shorts fades in after the carried ones are gone.
    await this.move(`${one.name}/cleat`, 0.3, { opacity: 255 });
  }

  // ---- what a tap does

  /** The hole is still open. */
  async clickYang({ target }: TouchEvent): Promise<void> {
    if (!this.canMove || this.hadEnd) return;
    if (!this.canClickYang) {
      this.sound('yangjiao');
      return;
    }
    this.canMove = false;
    // The sheep can be sent off once. The level is lost from here on, as nothing below gives
    // canMove back.
    this.canClickYang = false;
    const one = this.speaker(target.name);
    this.sound('yangjiao');
    await this.play(one, 'Yang_Jiao');
    this.loop(one, 'Yang_Pao');
    // Runs at 250 units a second: from x -200 to the middle takes 2 × 200 / 500 = 0.8 seconds.
    await this.move(one, (2 * Math.abs(one.x)) / 500, { x: 0 });
    // The time is the height above 0 divided by 150, so a sheep at y 300 needs 2 seconds. It grows
    // to 1.2 as it comes nearer.
    await this.move(one, one.y / moveSpeed, { y: -150, scale: 1.2 });
    // The sheep has left the place where it began to speak, so the mouth is moved after it.
    this.child('mouth').position = one.position;
    this.sound('yangjiao');
    this.sound('hole');
    void this.play(one, 'Yang_Jiao');
    await this.wait(1);
    this.sound('yangpaoren');
    this.loop(one, 'Yang_Pao');
    await this.move(one, 500 / chargeSpeed, { x: 500 });
    // The loss is announced while the sheep still runs on out of sight.
    this.Lose(1);
    await this.move(one, 0.5, { x: 725 });
  }

  /** He goes to mend it himself, in red. */
  async clickRen(): Promise<void> {
    if (!this.canMove || !this.canClickRen || this.hadEnd) return;
    this.canMove = false;
    this.canClickRen = false;
    // Makes clickNiu choose him, whatever the sheep wear.
    this.peopleState = 1;
    this.sound('mend');
    // Fifty below the line of the fence, so that he stands in front of it.
    const goal = { x: 0, y: this.child('gate').y - 50 };
    const ren = this.child('Ren');
    this.loop(ren, 'animation');
    await this.move(ren, distance(ren.position, goal) / moveSpeed, goal);
    this.sound('xiuyangjuan');
    this.loop(ren, 'qiao');
    await this.wait(0.4);
    // Opened just for the next call, which would otherwise return at its guard. clickNiu closes it
    // again before its own first pause, so no tap gets in between.
    this.canMove = true;
    void this.clickNiu();
    await this.wait(1.5);
    this.sound('xiuyangjuan');
  }

  async clickNiu(): Promise<void> {
    if (!this.canMove || !this.canClickNiu || this.hadEnd) return;
    this.canMove = false;
    this.canClickNiu = false;
    // The bull goes for a sheep only if one wears the shorts and the man has not set out. In all
    // other cases it goes for him, even if the shorts lie on the ground.
    const isForSheep = this.peopleState === 0 && this.sheepIndex >= 0;
    const target = this.child(isForSheep ? sheep[this.sheepIndex] : 'Ren');
    const bull = this.child('DouNiu');
    // Turned by mirroring: -1 faces a target on the left.
    bull.scaleX = target.x < bull.x ? -1 : 1;
    this.sound('niujiao');
    await this.play(bull, 'Bian');
    await this.wait(1);
    this.loop(bull, 'Zhuang_01');
    // Stored before moveNiu is set, as charge chooses aim and speed by it.
    this.curTarget = target;
    this.moveNiu = true;
  }

  // ---- the bull

  private charge(dt: number): void {
    const bull = this.child('DouNiu');
    // Aimed anew in each frame, since the target or the way through the hole may have changed.
    if (this.curTarget) this.heading = this.aim(bull, this.curTarget);
    // At a frame of 0.02 seconds this is 3 units towards the man and 9 towards a sheep. After the
    // hit there is no target, and the faster speed applies.
    const speed = this.curTarget?.name === 'Ren' ? moveSpeed : chargeSpeed;
    bull.x += this.heading.x * speed * dt;
    bull.y += this.heading.y * speed * dt;
    // Far beyond the side, the bull is stopped and hidden.
    if (Math.abs(bull.x) > 700) {
      this.moveNiu = false;
      this.hide(bull);
    }
    if (this.curTarget && distance(bull.position, this.curTarget.position) <= reach) {
      void this.niuZhuang(this.curTarget);
    }
  }

  /** To the sheep the way leads through the hole. */
  private aim(bull: Node, target: Node): Point {
    // Outside means that its feet are below the line of the fence. Only then, and only for a
    // sheep, is the middle its first goal; past the line it turns to the sheep itself.
    const isOutside = footOf(bull) < this.child('gate').y;
    const goal = target.name !== 'Ren' && isOutside ? { x: 0, y: 0 } : target.position;
    const far = distance(bull.position, goal);
    // Divided by the distance to get length 1: from (300, -400) to the middle it is 500, which
    // gives (-0.6, 0.8).
    return { x: (goal.x - bull.x) / far, y: (goal.y - bull.y) / far };
  }

  private async niuZhuang(target: Node): Promise<void> {
    // Cleared before anything is awaited, or the next frame would find the target within reach and
    // hit it again.
    this.curTarget = null;
    this.sound('niuzhuang');
    if (target.name === 'Ren') await this.hitsMan(target);
    else await this.hitsSheep(target);
  }

  private async hitsMan(man: Node): Promise<void> {
    // The bull stops at the man. In hitsSheep it is left running, so that it carries on past the
    // sheep.
    this.moveNiu = false;
    await this.play('DouNiu', 'Zhuang_02');
    this.sound('peoplejiao');
    this.Lose();
    // Goes by the visible width, so he leaves a wide screen as well: at 750 it is -475. The angle
    // of 1800 makes five full turns on the way.
    const x = -stage.visible.width / 2 - 100;
    await this.move(man, 1, { x, y: 200, angle: 1800, scale: 0.5, opacity: 0 });
  }

  /** He keeps the shorts and gallops off behind the fence. */
  private async hitsSheep(one: Node): Promise<void> {
    // Straight to the side on which the sheep stands: right for a positive x, left for a negative
    // one. charge follows this until the bull is past 700.
    this.heading = { x: Math.sign(one.x), y: 0 };
    this.child('DouNiu').scaleX = this.heading.x;
    this.hide(`${one.name}/cleat`);
    this.show('DouNiu/prize');
    this.sound('zhuangsiyang');
    await this.play(one, 'Yang_SanJia');
    this.hide(one);
    // The sheep is hidden by now, but its place still tells where the pieces start.
    this.sheepBreak(one);
  }

  /** The pieces can be caught as they fall. */
  private sheepBreak(one: Node): void {
    for (const [i, name] of bones.entries()) {
      const bone = this.child(name);
      const [x, y, angle] = fallen[i];
      Object.assign(bone, { x: one.x, y: one.y, scale: 0.6 });
      loosen(bone);
      this.show(bone);
      // Each piece lands a little later than the one before, after 0.5, 0.58, 0.66 and 0.74
      // seconds.
      void this.move(bone, 0.5 + i * 0.08, { x, y, angle, scale: 1 }, 'quadOut');
    }
    // Closed since the bull was sent. The pieces could not be picked up without this.
    this.canMove = true;
  }

  // ---- the fence

  onTouchShelfMove({ target, delta }: TouchEvent): void {
    target.x += delta.x;
    target.y += delta.y;
  }

  onTouchShelfEnd({ target: bone }: TouchEvent): void {
    within(bone);
    // A piece let go away from the hole stays there and can be taken again.
    if (!boxesOverlap(bone.ownBox, this.child('gateSheldNode').ownBox)) return;
    // From here on it cannot be picked up, so each piece is counted once.
    bone.off('touchstart');
    void this.fits(bone);
  }

  private async fits(bone: Node): Promise<void> {
    // Counted before the pause, so two pieces placed shortly after one another get different
    // numbers and just the fourth is the last.
    const isLast = ++this.reviseCount === bones.length;
    this.sound(isLast ? 'yangjuanxiuhao' : 'pinyangjuan');
    // It may still be turning as it fell.
    tweens.stop(bone);
    // Any piece may be dropped anywhere on the hole: it finds its own slot by name and turns
    // upright.
    await this.move(bone, 0.2, {
      ...this.slots[bones.indexOf(bone.name)],
      angle: 0,
      scale: 1,
    });
    fit(bone);
    bone.zIndex = 2;
    if (isLast) await this.winAni();
  }

  private async winAni(): Promise<void> {
    this.loop('Ren', 'Ren_Le');
    const mended = this.child('winNode');
    // Made transparent before it is shown, or the mended fence would flash up for a moment.
    mended.opacity = 0;
    this.show(mended);
    // The four pieces fade out while the whole picture fades in, and the win waits for both.
    const fades = bones.map((name) => this.move(name, 0.5, { opacity: 0 }));
    await this.together(this.move(mended, 0.5, { opacity: 255 }), ...fades);
    this.Win(0.1);
  }

  /** Who is behind the fence is drawn behind it. */
  private arrange(): void {
    const { y } = this.child('gate');
    for (const name of [...sheep, 'DouNiu', 'Ren']) {
      const one = this.child(name);
      // Feet above the line of the fence mean behind it, which gives 0; all others get 2. As this
      // runs in each frame, a sheep or the bull changes sides in the drawing as it passes through
      // the hole.
      one.zIndex = footOf(one) > y ? 0 : 2;
    }
  }
}
