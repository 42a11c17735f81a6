// What is special in the waves of the three heroes.
import type { PolygonCollider } from '../../../stage/contacts';
import type { Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { tween, tweens } from '../../../stage/tween';
import { HideSeekWaveBase } from './HideSeekWaveBase';
import { hidePersonBase } from './hidePersonBase';

/**
 * Adds nothing to the base; scene.ts uses it for wave1 and wave3.
 */
export class level40Wave1 extends HideSeekWaveBase {}

/** So far from the middle the cloud is still whole on the screen. */
const widest = 200;

/** Zhang Fei can press Liu Bei flat, in a cloud of dust. */
export class level40Wave2 extends HideSeekWaveBase {
  attack!: Node;
  /**
   * True from attackAction() until the cloud goes, or until patrolAction() breaks it off.
   */
  attacking = false;

  showAttack(show: boolean, position?: Point): void {
    this.attack.active = show;
    if (position) this.attack.position = position;
  }

  /**
   * Both are inactive for 2 s while the cloud stands midway between them; then b alone goes on to
   * another form through onClickChange(). The middle is held within 200 to either side: from x
   * -300 and -250 it would be -275, and becomes -200.
   */
  attackAction(a: hidePersonBase, b: hidePersonBase): void {
    const [from, to] = [a.node.position, b.node.position];
    for (const { node } of [a, b]) node.active = false;
    this.attacking = true;
    this.levelBase.clip('wave2power0');
    const x = Math.max(-widest, Math.min(widest, (from.x + to.x) / 2));
    this.showAttack(true, { x, y: (from.y + to.y) / 2 });
    tween(this.attack)
      .wait(2)
      .call(() => {
        this.levelBase.clip('wave2power1');
        this.showAttack(false);
        this.attacking = false;
        for (const { node } of [a, b]) node.active = true;
        // He is active again but unseen while onClickChange() takes over; changeIng then tells
        // whether a change has begun.
        b.node.opacity = 0;
        b.onClickChange(false);
        // Too late for another form: he is to be seen as he was.
        if (!b.changeIng) b.node.opacity = 255;
      })
      .start();
  }

  /**
   * Stopping the tween also drops its callback, so b gets no new form, and the pair has to be made
   * active here before the base patrol starts.
   */
  override patrolAction(): void {
    if (this.attacking) {
      tweens.stop(this.attack);
      this.showAttack(false);
      this.attacking = false;
      for (const { node } of this.hidePresonList) node.active = true;
    }
    super.patrolAction();
  }
}

export class wave2Hideperson0 extends hidePersonBase {
  isChangePerson1 = false;

  /**
   * The press works once: the flag is set before the cloud comes, so a later drop goes the
   * ordinary way, as does a drop that misses number 2 in the list.
   */
  protected override letGo(): void {
    const wave = this.waveBase as level40Wave2;
    const other = wave.hidePresonList[2];
    if (this.isChangePerson1 || !this.overlaps(other)) {
      super.letGo();
      return;
    }
    this.isChangePerson1 = true;
    wave.attackAction(this, other);
  }
}

/** On the empty pedestal Guan Yu is taken for his own statue. */
export class level40Wave4 extends HideSeekWaveBase {
  seekOrloNode!: PolygonCollider;

  /**
   * changIndex counts from 1. On the pedestal hider 1 in form 2 is refused without asking the
   * base; in form 1 super.isHidden() still decides.
   */
  protected override isHidden(hider: hidePersonBase, area: PolygonCollider): boolean {
    const isStatue = hider.personIndex === 1 && hider.changIndex === 1;
    return (area !== this.seekOrloNode || isStatue) && super.isHidden(hider, area);
  }

  private get grey(): Node {
    return this.hidePresonList[1].node.child('hui');
  }

  /** The pedestal stands in the light. */
  protected override looksIn(area: PolygonCollider | undefined): string {
    return area === this.seekOrloNode ? 'stand' : super.looksIn(area);
  }

  /**
   * With hider 1 on the pedestal the base is not called, so this path has to end in checkWin()
   * itself. It does not look whether the others are hidden; that must be settled before the call.
   * Once the grey has risen in 0.5 s, the steps added here take 1.05 + 1 + 1.95 + 1 = 5 s.
   */
  protected override walkPast(): void {
    const statue = this.hidePresonList[1];
    if (this.findsSpot(statue) !== this.seekOrloNode) {
      super.walkPast();
      return;
    }
    const { levelBase, edge, grey } = this;
    grey.active = true;
    tween(grey)
      .to(0.5, { height: 330 })
      .call(() => {
        levelBase.clip('findperson');
        this.seekerComes('walk')
          .to(1.05, { x: -100 })
          .call(() => {
            this.seekerDoes('puzzled');
            levelBase.clip('tamo_find_wenhao');
          })
          .wait(1)
          .call(() => this.seekerDoes('walk'))
          .to(1.95, { x: edge })
          .wait(1)
          .call(() => levelBase.checkWin())
          .start();
      })
      .start();
  }
}
