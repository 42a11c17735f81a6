// A hero who hides: dragged into a shadow, tapped into another pose, and breathless once the seeker comes.
import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { wiggle } from '../../../kit/wiggle';
import { Component } from '../../../stage/component';
import { PolygonCollider } from '../../../stage/contacts';
import { distance, type Point, polygonsOverlap } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import type { HideSeekWaveBase } from './HideSeekWaveBase';

/** Who is let go this near to a shadow slips into it, whether or not he fits. */
const slip = 80;
/** A finger that travels less has tapped. */
const tapTravel = 20;
/** Above the head there is always this much room. */
const headroom = 360;

export class hidePersonBase extends Component {
  isCanChange = false;
  nextPrefab: NodeData | null = null;
  isBreath = false;
  changIndex = 1;
  waveBase!: HideSeekWaveBase;
  personIndex = 0;
  clickNode: Node | null = null;
  eyeNode: Node | null = null;
  eyeNodeList: Node[] = [];
  touchStartPos: Point | null = null;
  touch = false;
  changeIng = false;
  initScale = 1;
  #finger: number | null = null;
  #moved = false;
  /** Where he is, seen from the finger. */
  #taken: Point = { x: 0, y: 0 };
  #returns = false;
  #breath = 1;
  #watches = false;

  override onLoad(): void {
    const { node } = this;
    if (this.isCanChange) this.clickNode = node.find('click');
    this.clickNode?.on('touchstart', () => this.onClickChange(), this);
    node.on('touchstart', (event) => this.touchStart(event), this);
    node.on('touchmove', (event) => this.touchMove(event), this);
    node.on('touchend', (event) => this.touchEnd(event), this);
    node.on('touchcancel', (event) => this.touchEnd(event), this);
    node.on('touchgone', (event) => this.touchGone(event), this);
    this.eyeNode = node.find('eye');
    this.eyeNodeList = [...(this.eyeNode?.children ?? [])];
    this.initScale = node.scale;
  }

  init(wave: HideSeekWaveBase, index: number, check = true): void {
    this.waveBase = wave;
    this.personIndex = index;
    if (!check) return;
    this.scheduleOnce(() => {
      for (const other of this.neighbours()) other.bacePos();
    });
  }

  // ---- what others ask

  getPolyWorldPoints(): Point[] {
    return this.node.get(PolygonCollider)?.worldPoints ?? [];
  }
  protected overlaps(other: hidePersonBase): boolean {
    return polygonsOverlap(this.getPolyWorldPoints(), other.getPolyWorldPoints());
  }
  private neighbours(): hidePersonBase[] {
    const others = this.waveBase.hidePresonList.filter((one) => one !== this);
    return others.filter((one) => one.node.isValid && this.overlaps(one));
  }

  look(clip: string): void {
    const figure = this.node.get(comSpSkeleton);
    if (figure) figure.animation = clip;
  }

  // ---- the finger

  private get isFree(): boolean {
    return !this.waveBase.isFinding && !this.changeIng;
  }

  touchStart(event: TouchEvent): void {
    // A thumb that only rests on him gives way.
    if (!this.isFree || (this.touch && !stage.touch.rests(this.#finger))) return;
    const { node } = this;
    // Caught on his way back, he still belongs where he was going.
    if (!this.#returns) this.touchStartPos = node.position;
    this.#returns = false;
    tweens.stop(node);
    node.angle = 0;
    this.touch = true;
    this.#finger = event.id;
    this.#moved = false;
    this.#taken = { x: node.x - event.location.x, y: node.y - event.location.y };
  }

  touchMove(event: TouchEvent): void {
    const own = event.of(this.#finger);
    if (!this.isFree || !this.touch || !own) return;
    if (!this.#moved && distance(own.location, own.startLocation) < tapTravel) return;
    this.#moved = true;
    const { node, initScale } = this;
    const { width, height } = this.waveBase.hideSeekAreaNode;
    const side = width / 2 - (node.width * initScale) / 2;
    // Counted from the start, so that a finger that went too far and comes back holds him where it did.
    const { x, y } = this.#taken;
    node.x = Math.max(-side, Math.min(side, x + own.location.x));
    node.y = Math.max(-height / 2, Math.min(height / 2 - headroom, y + own.location.y));
  }

  /** Without an event when the countdown is over. */
  touchEnd(event?: TouchEvent): void {
    if (!this.isFree || !this.touch || (event && event.id !== this.#finger)) return;
    this.touch = false;
    this.#finger = null;
    if (this.#moved) this.letGo();
    else wiggle(this.node.child('figure'));
  }

  /** The touch was taken away: he stays where he is, unless somebody is in the way there. */
  private touchGone({ id }: TouchEvent): void {
    if (id !== this.#finger) return;
    this.touch = false;
    this.#finger = null;
    if (this.isFree && this.neighbours().length > 0) this.bacePos();
  }

  protected letGo(): void {
    const shadow = this.shadowNear();
    if (shadow) tween(this.node).to(0.1, shadow, 'quadOut').start();
    else if (this.neighbours().length > 0) this.bacePos();
  }

  /** The nearest shadow, unless somebody is in the way there. */
  private shadowNear(): Point | undefined {
    const { node, waveBase } = this;
    const from = node.position;
    const [place] = waveBase.hideSeekAreaList
      .map((area) => area.node.position)
      .filter((one) => distance(one, from) < slip)
      .sort((a, b) => distance(a, from) - distance(b, from));
    if (!place) return undefined;
    node.position = place;
    const isTaken = this.neighbours().length > 0;
    node.position = from;
    return isTaken ? undefined : place;
  }

  bacePos(): void {
    if (!this.touchStartPos || this.touch) return;
    this.#returns = true;
    tween(this.node)
      .to(0.15, this.touchStartPos, 'quadOut')
      .call(() => {
        this.#returns = false;
      })
      .start();
  }

  // ---- another form

  onClickChange(playClip = true): void {
    const { node, waveBase, initScale, personIndex, nextPrefab } = this;
    if (!this.isFree || waveBase.nowCountDownTime <= 0.5 || !nextPrefab) return;
    this.changeIng = true;
    this.isBreath = false;
    node.scaleY = initScale;
    if (playClip) {
      waveBase.levelBase.clip(`${personIndex}_change${stage.random() < 0.5 ? 0 : 1}`);
    }
    tween(node)
      .to(0.1, { scaleY: 1.1 * initScale })
      .to(0.1, { scaleY: initScale })
      .call(() => {
        const next = instantiate(nextPrefab);
        next.position = node.position;
        // In front of the shadow from the first moment.
        next.zIndex = node.zIndex;
        node.parent?.addChild(next);
        const hider = next.get(hidePersonBase);
        if (hider) waveBase.serIndexPerson(personIndex, hider);
        node.destroy();
      })
      .start();
  }

  // ---- breath and eyes

  override update(dt: number): void {
    if (this.isBreath) this.breath(dt);
    if (this.#watches) this.watch();
  }

  private breath(dt: number): void {
    const { node, initScale } = this;
    if (node.scaleY > 1.01 * initScale) this.#breath = -1;
    else if (node.scaleY < 0.99 * initScale) this.#breath = 1;
    node.scaleY += 0.012 * this.#breath * dt;
  }

  /** The seeker comes: nobody breathes, all eyes follow. */
  patrol(): void {
    this.isBreath = false;
    this.node.scale = this.initScale;
    this.#watches = true;
    if (!this.eyeNode) return;
    const face = this.node.find('figure/all/body/head/eyes');
    if (face) this.eyeNode.worldPosition = face.worldPosition;
    this.eyeNode.active = true;
  }

  private watch(): void {
    const seeker = this.waveBase.patrolPerson.worldPosition;
    for (const eye of this.eyeNodeList) {
      const { x, y } = eye.fromWorld(seeker);
      const length = Math.hypot(x, y) || 1;
      const reach = eye.width / 3 / length;
      eye.children[0].position = { x: x * reach, y: y * reach };
    }
  }
}
