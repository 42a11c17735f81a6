// One end of a pair.

import { managers } from '../../engines/gameEngine';
import { audio, type Sound } from '../../stage/audio';
import { mixColours } from '../../stage/colour';
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Label, type Paint, Plate } from '../../stage/looks';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import type { linkLevel } from './linkLevel';
import { highlights } from './rules';
import type { Thing } from './sides';

/** How long it takes to know whether a clip is heard at all. */
const silence = 0.15;
const solvedInk = '#4a2414';

const lengthOf = ({ seconds, speed = 1 }: Sound): number => seconds / speed;
const written = (seconds: number): string => `${seconds.toFixed(1)}s`;

export class linkItem extends Component {
  level!: linkLevel;
  thing!: Thing;
  side: 'left' | 'right' = 'left';
  /** The pair; equal on both ends. */
  tagNum = 0;
  /** What it wears until its pair is solved. */
  face!: { paint: Paint; ink: string };
  /** Its pair is solved. */
  isBuNengSelect = false;
  /** Where it is written what can't be heard. */
  caption: Node | null = null;
  /** A loudspeaker with its waves. */
  BoFang: Node | null = null;
  /** How long its clip lasts, or that of its pair. */
  timeLabel: Label | null = null;
  timed: Sound | null = null;
  private home: Point = { x: 0, y: 0 };
  private isDeaf = false;
  /** The clip that plays, and for how long. */
  private clip: Sound | null = null;
  playedFor = 0;

  override onLoad(): void {
    const { node } = this;
    this.home = { x: node.x, y: node.y };
    this.showLength();
    node.on('touchstart', (event) => this.moveComponentStart(event), this);
    node.on('touchmove', (event) => this.moveComponentMove(event), this);
    node.on('touchend', (event) => this.moveComponentEnd(event), this);
    node.on('touchcancel', (event) => this.moveComponentCancel(event), this);
  }

  /** While the level rests, touches go on to the background. */
  private heeds(event: TouchEvent): boolean {
    if (this.level.isPlaySound) return false;
    event.stopPropagation();
    return true;
  }
  moveComponentStart(event: TouchEvent): void {
    if (this.heeds(event)) this.level.touch(this, event);
  }
  moveComponentMove(event: TouchEvent): void {
    if (this.heeds(event)) this.level.gesture.move(event);
  }
  moveComponentEnd(event: TouchEvent): void {
    if (this.heeds(event)) this.level.gesture.end(event);
  }
  moveComponentCancel(event: TouchEvent): void {
    if (this.heeds(event)) this.level.gesture.end(event);
  }

  /** Towards the other column. */
  get inward(): number {
    return this.side === 'left' ? 1 : -1;
  }
  /** The middle of the edge that faces the other column. */
  get hook(): Point {
    const { x, y } = this.home;
    return { x: x + this.inward * (this.node.width / 2 - 4), y };
  }

  /** From its edge. */
  distanceTo({ x, y }: Point): number {
    const { home, node } = this;
    const [aside, above] = [Math.abs(x - home.x), Math.abs(y - home.y)];
    return Math.hypot(Math.max(0, aside - node.width / 2), Math.max(0, above - node.height / 2));
  }

  // ---- what it looks like

  attract(): void {
    const { node, home, inward } = this;
    const { scale, lean, returns } = highlights[this.level.rules.highlight];
    tweens.stop(node);
    const swing = tween(node).to(0.1, { scale, x: home.x + inward * lean * node.width }, 'quadOut');
    if (returns) swing.to(0.1, { scale: 1, x: home.x });
    swing.start();
  }
  calm(): void {
    tweens.stop(this.node);
    if (!this.isBuNengSelect) this.wear(this.face.paint, this.face.ink);
    tween(this.node)
      .to(0.12, { scale: 1, angle: 0, ...this.home })
      .start();
  }
  /** No, or: I am taken. */
  shake(): void {
    const { node, home } = this;
    tweens.stop(node);
    const shaking = tween(node).set({ scale: 1, y: home.y });
    for (const dx of [12, -10, 7, -4, 0]) shaking.to(0.07, { x: home.x + dx });
    shaking.start();
  }

  /** Both ends swell out from where the line holds them, and wear its colour. */
  join(colour: string): void {
    const { node, home, inward } = this;
    this.isBuNengSelect = true;
    this.dress(colour);
    const scale = 1.1;
    const x = home.x - (inward * (scale - 1) * node.width) / 2;
    tweens.stop(node);
    Object.assign(node, { x: home.x, scale: 1 });
    tween(node)
      .to(0.14, { x, scale }, 'quadOut')
      .to(0.3, { ...home, scale: 1, angle: 0 }, 'backOut')
      .start();
  }
  /** In the colour of its line: solved, or chosen with a tap and waiting for its partner. */
  dress(colour: string): void {
    const mix = (share: number) => mixColours(colour, '#ffffff', share);
    const rim = mixColours(colour, '#2a1420', 0.35);
    this.wear({ light: mix(0.78), dark: mix(0.55), rim, edge: colour }, solvedInk);
  }
  private wear(paint: Paint, ink: string): void {
    const plate = this.node.getBelow(Plate);
    if (plate && plate.paint !== paint) plate.paint = paint;
    this.node.walk((one) => {
      const label = one.get(Label);
      if (label && label.ink !== ink) label.ink = ink;
    });
  }

  /** As the level began. */
  free(): void {
    this.isBuNengSelect = false;
    this.calm();
  }

  // ---- what it says

  /** Which of its clips is heard next. */
  private currentPlayNum = 1;

  /** It passes on with every tap. */
  nextTurn(): number {
    const turn = this.currentPlayNum;
    this.currentPlayNum = this.thing.second && turn === 1 ? 2 : 1;
    return turn;
  }

  play(turn: number): void {
    const { clip = null, second = clip } = this.thing;
    this.clip = turn === 2 ? second : clip;
    this.playedFor = 0;
  }
  /** Its clip may go on. */
  rest(): void {
    this.clip = null;
    if (this.BoFang) this.BoFang.scale = 1;
    this.showLength();
  }
  private showLength(played = 0): void {
    const { timeLabel, timed } = this;
    if (timeLabel && timed) timeLabel.text = written(lengthOf(timed) - played);
  }

  override update(dt: number): void {
    const { clip, level, BoFang } = this;
    if (clip) {
      this.playedFor += dt;
      if (BoFang) BoFang.scaleY = 1 + 0.16 * Math.sin(this.playedFor * 18);
      if (level.rules.length === 'counts') this.showLength(this.playedFor);
      // The device may have no voice, or the clip did not come.
      if (this.playedFor > silence && !audio.speaker.canPlay(clip)) this.isDeaf = true;
      if (this.playedFor >= lengthOf(clip)) level.ends(this);
    }
    const isOff = !managers().soundMgr.isSoundEnabled();
    this.showCaption(isOff || this.isDeaf || this.isBuNengSelect);
  }
  private showCaption(isShown: boolean): void {
    const { caption, BoFang, timeLabel } = this;
    if (!caption || caption.active === isShown) return;
    caption.active = isShown;
    for (const one of [BoFang, timeLabel?.node]) if (one) one.active = !isShown;
  }
}
