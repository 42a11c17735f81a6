// One wave: a countdown to hide in, then the seeker comes, and walks past or finds somebody.
import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { audio } from '../../../stage/audio';
import { Component } from '../../../stage/component';
import { PolygonCollider } from '../../../stage/contacts';
import { polygonContains, polygonsOverlap } from '../../../stage/geometry';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { type Tween, tween } from '../../../stage/tween';
import { hidePersonBase } from './hidePersonBase';
import type { levelHideSeekBase } from './levelHideSeekBase';

/**
 * Children without an outline drop out, and a missing parent gives an empty list, so a wave can do
 * without a nohideSeekNode.
 */
const outlinesOf = (parent: Node | null): PolygonCollider[] =>
  (parent?.children ?? []).flatMap((child) => child.get(PolygonCollider) ?? []);

/**
 * After init() the clock runs in update(). At 0 the hiders are let go, patrolAction() judges them,
 * and the seeker's way ends in checkWin() or checkLose(). The label lab_countDown has to be set
 * before onLoad(), which already writes to it.
 */
export class HideSeekWaveBase extends Component {
  levelBase!: levelHideSeekBase;
  countDownTime = 10;
  nowCountDownTime = 0;
  countDown = false;
  isFinding = false;
  /**
   * The place in the list is the hider's personIndex, which also picks his clips and his result
   * picture.
   */
  hidePresonList: hidePersonBase[] = [];
  hideSeekAreaNode!: Node;
  hideSeekAreaList: PolygonCollider[] = [];
  nohideSeekAreaList: PolygonCollider[] = [];
  node_countDown!: Node;
  lab_countDown!: Label;
  patrolPerson!: Node;

  override onLoad(): void {
    const { node } = this;
    this.patrolPerson = node.child('findPerson');
    this.node_countDown = node.child('countdown');
    this.hideSeekAreaNode = node.child('hideSeekNode');
    this.hideSeekAreaList = outlinesOf(this.hideSeekAreaNode);
    this.nohideSeekAreaList = outlinesOf(node.find('nohideSeekNode'));
    this.nowCountDownTime = this.countDownTime;
    this.showCountDownLab();
    // From the last to the first: hider 0 stands in front.
    const people = [...node.child('hideSeekPresonGroup').children.entries()].reverse();
    // The children were copied into an array first, since addChild moves them out of the group
    // during the loop. Each keeps his number from the group although the last is added first.
    for (const [i, child] of people) {
      const hider = child.get(hidePersonBase);
      if (hider) this.serIndexPerson(i, hider, false);
      this.hideSeekAreaNode.addChild(child);
    }
  }

  init(level: levelHideSeekBase): void {
    this.levelBase = level;
    this.countDown = true;
  }

  /**
   * Also called when a hider takes another form: the new one gets the old one's index and replaces
   * him in the list. With check, neighbours whom the new outline overlaps are then sent back.
   */
  serIndexPerson(index: number, hider: hidePersonBase, check = true): void {
    this.hidePresonList[index] = hider;
    hider.init(this, index, check);
  }

  override update(dt: number): void {
    this.rankChid();
    if (!this.countDown) return;
    this.nowCountDownTime -= dt;
    this.showCountDownLab();
  }

  /** Who stands lower is in front; the shadows lie behind everybody. */
  rankChid(): void {
    const shadows = this.hideSeekAreaList.map(({ node }) => node);
    const layer = (child: Node) => (shadows.includes(child) ? 0 : 1);
    // Starts from the present drawing order, and sort keeps equals as they were, so two at the
    // same height don't swap from frame to frame. Hiders at y 50 and y -100 over a shadow get the
    // ranks 1, 2 and 0 for the shadow.
    const sorted = [...this.hideSeekAreaNode.drawOrder].sort(
      (a, b) => layer(a) - layer(b) || b.y - a.y,
    );
    for (const [rank, child] of sorted.entries()) if (child.zIndex !== rank) child.zIndex = rank;
  }

  // ---- the countdown

  showCountDownLab(): void {
    // Rounded up: 4.2 seconds left show as 5, and 0 appears only when the time is really over.
    const shown = Math.max(0, Math.ceil(this.nowCountDownTime));
    if (shown === 0) this.countDown = false;
    const label = this.lab_countDown;
    // This is reached every frame while the clock runs. Going on only when the number changes
    // gives one clip and one pulse per number, and a single timeIsUp().
    if (label.text === String(shown)) return;
    label.size = shown <= 9 ? 50 : 40;
    label.ink = shown <= 5 ? '#ff0000' : '#000000';
    label.text = String(shown);
    // onLoad() comes here before init() has set levelBase, so there may be nobody to play a clip
    // yet.
    if (shown > 5 || !this.levelBase) return;
    this.levelBase.clip(shown === 0 ? 'countdown1' : 'countdown');
    const pulse = tween(label.node).to(0.3, { scale: 1.3 }).to(0.3, { scale: 1 });
    if (shown === 0) pulse.call(() => this.timeIsUp());
    pulse.start();
  }

  private timeIsUp(): void {
    // Must happen before isFinding is set, since hiders then ignore the end of a touch. Letting go
    // may start a slide of 0.1 seconds into a shadow or 0.15 back; the wait of 0.3 lets it finish
    // before anybody is judged.
    for (const hider of this.hidePresonList) hider.touchEnd();
    tween(this.node)
      .wait(0.3)
      .call(() => {
        this.node_countDown.active = false;
        this.lab_countDown.node.active = false;
        this.patrolAction();
      })
      .start();
  }

  kuaijin(): void {
    // Shortens, never lengthens: 7.4 seconds become 3, while 2.1 stay 2.1.
    if (this.countDown && this.nowCountDownTime >= 3) this.nowCountDownTime = 3;
  }

  // ---- who is hidden

  /** Whether a hider can't be seen in this area. */
  protected isHidden(hider: hidePersonBase, area: PolygonCollider): boolean {
    // Touching a shadow is not enough; polygonContains has to agree too.
    const [own, place] = [hider.getPolyWorldPoints(), area.worldPoints];
    return polygonsOverlap(own, place) && polygonContains(place, own);
  }

  findsSpot(hider: hidePersonBase): PolygonCollider | undefined {
    const own = hider.getPolyWorldPoints();
    // A forbidden outline outweighs any shadow: whoever overlaps one has no spot, even if a shadow
    // would hide him.
    if (this.nohideSeekAreaList.some(({ worldPoints }) => polygonsOverlap(own, worldPoints))) {
      return undefined;
    }
    return this.hideSeekAreaList.find((area) => this.isHidden(hider, area));
  }

  /** Shadows make dark. */
  protected looksIn(area: PolygonCollider | undefined): string {
    return area ? 'dark' : 'scared';
  }

  // ---- the seeker

  patrolAction(): void {
    audio.stopAll();
    // From here on hiders take no touches, so the places judged below are the ones the seeker
    // finds.
    this.isFinding = true;
    const caught = this.hidePresonList.filter((hider) => !this.findsSpot(hider));
    for (const hider of this.hidePresonList) {
      hider.look(this.looksIn(this.findsSpot(hider)));
      hider.patrol();
    }
    if (caught.length > 0) this.finds(caught);
    else this.walkPast();
  }

  /** Half of what can be seen, and half of the seeker. */
  protected get edge(): number {
    return (stage.visible.width + this.patrolPerson.width) / 2;
  }
  private get seeker(): comSpSkeleton {
    return this.patrolPerson.get(comSpSkeleton) as comSpSkeleton;
  }
  protected seekerDoes(clip: string): void {
    this.seeker.animation = clip;
  }
  protected seekerComes(clip: string): Tween<Node> {
    // Placed before he is shown, so he doesn't flash up where he stood last. The tween goes back
    // unstarted: the caller adds the steps and starts it.
    this.patrolPerson.x = -this.edge;
    this.patrolPerson.active = true;
    this.seekerDoes(clip);
    return tween(this.patrolPerson);
  }

  private finds(caught: hidePersonBase[]): void {
    const { levelBase } = this;
    // Only the first of those caught, the one with the lowest index, is named aloud, but all are
    // revealed. The last wait of 0.2 seconds is as long as the stretch in reveal(), so the
    // pictures are there before checkLose().
    this.seekerComes('find')
      .to(0.2, { x: -200 })
      .call(() => levelBase.clip(`tamo_find_${caught[0].personIndex}`))
      .wait(2.6)
      .call(() => levelBase.clip('laughs'))
      .wait(1.9)
      .call(() => {
        for (const hider of caught) this.reveal(hider);
      })
      .wait(0.2)
      .call(() => levelBase.checkLose())
      .start();
  }

  private reveal({ node, personIndex, initScale }: hidePersonBase): void {
    const { levelBase, hideSeekAreaNode } = this;
    levelBase.clip(`${personIndex}_result`);
    tween(node)
      .to(0.1, { scaleY: 1.1 * initScale })
      .to(0.1, { scaleY: initScale })
      .call(() => {
        const picture = instantiate(levelBase.result_imgList[personIndex]);
        picture.position = node.position;
        // In front of the shadow, as he was.
        picture.zIndex = node.zIndex;
        hideSeekAreaNode.addChild(picture);
        // Only switched off, not destroyed: he remains in hidePresonList.
        node.active = false;
      })
      .start();
  }

  protected walkPast(): void {
    const { levelBase } = this;
    levelBase.clip('findperson');
    this.seekerComes('walk')
      .to(3, { x: this.edge })
      .wait(1)
      .call(() => levelBase.checkWin())
      .start();
  }

  /** The seeker is gone for good. */
  comeOut(): void {
    for (const hider of this.hidePresonList) {
      hider.look('glad');
      for (const name of ['eye', 'hui']) hider.node.find(name)?.destroy();
    }
  }
}
