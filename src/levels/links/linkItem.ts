// One end of a pair.

import { managers } from '../../engines/gameEngine';
import { audio } from '../../stage/audio';
import { mixColours } from '../../stage/colour';
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Label, type Paint, Plate } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import type { linkLevel } from './linkLevel';
import { highlights } from './rules';
import type { Thing } from './sides';

/** How long it takes to know whether a clip is heard at all. */
const silence = 0.15;
/** A second tap so soon after the first does not stop what that began. */
const doubleTap = 0.4;
const solvedInk = '#4a2414';

interface Playing {
  id: number | undefined;
  time: number;
  seconds: number;
}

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
  /** When that was. */
  joined = 0;
  /** Where it is written what can't be heard. */
  caption: Node | null = null;
  /** A speaker with its waves, and the seconds that are left of the clip. */
  BoFang: Node | null = null;
  timeLabel: Label | null = null;
  private home: Point = { x: 0, y: 0 };
  private isDeaf = false;
  private playing: Playing | null = null;

  override onLoad(): void {
    const { node } = this;
    this.home = { x: node.x, y: node.y };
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

  /** Both ends jump to each other, and wear the colour of their line. */
  join(colour: string): void {
    const { node, home, inward } = this;
    this.isBuNengSelect = true;
    this.joined = stage.time;
    this.dress(colour);
    tweens.stop(node);
    tween(node)
      .to(0.14, { x: home.x + inward * 22, scale: 1.1 }, 'quadOut')
      .to(0.3, { x: home.x, scale: 1, angle: 0, y: home.y }, 'backOut')
      .start();
  }
  /** In the colour of its line: solved, or chosen with a tap and waiting for its partner. */
  dress(colour: string): void {
    const mix = (share: number) => mixColours(colour, '#ffffff', share);
    const rim = mixColours(colour, '#2a1420', 0.35);
    this.wear({ light: mix(0.78), dark: mix(0.55), rim, edge: colour }, solvedInk);
  }
  private wear(paint: Paint, ink: string): void {
    const plate = this.node.get(Plate);
    if (plate && plate.paint !== paint) plate.paint = paint;
    for (const label of [this.node.getBelow(Label), this.caption?.get(Label)]) {
      if (label && label.ink !== ink) label.ink = ink;
    }
  }

  /** As the level began. */
  free(): void {
    this.isBuNengSelect = false;
    this.calm();
  }

  // ---- what it says

  /** Which of its clips is heard next. */
  private currentPlayNum = 1;

  /** A tap plays a clip; another one stops it. */
  playSoundAnimation(pathOf: (turn: number) => string): void {
    const { clip: first, second } = this.thing;
    const turn = this.currentPlayNum;
    const clip = turn === 2 && second ? second : first;
    if (!clip) return;
    if (this.playing) {
      if (this.playing.time > doubleTap) this.hush();
      return;
    }
    const seconds = clip.seconds / (('speed' in clip && clip.speed) || 1);
    const playing: Playing = { id: undefined, time: 0, seconds };
    this.playing = playing;
    this.currentPlayNum = second && turn === 1 ? 2 : 1;
    void managers()
      .soundMgr.playSound(pathOf(turn))
      .then((id) => {
        playing.id = id;
        // Stopped or replaced while it was on its way.
        if (this.playing !== playing) managers().soundMgr.stopSound(id);
      });
  }
  hush(): void {
    if (!this.playing) return;
    managers().soundMgr.stopSound(this.playing.id);
    this.playing = null;
    if (this.BoFang) this.BoFang.scale = 1;
    if (this.timeLabel) this.timeLabel.text = '';
  }

  override update(dt: number): void {
    const { thing, playing, BoFang, timeLabel } = this;
    if (!thing.clip) return;
    const isOff = !managers().soundMgr.isSoundEnabled();
    if (playing) {
      playing.time += dt;
      const left = playing.seconds - playing.time;
      if (BoFang) BoFang.scaleY = 1 + 0.16 * Math.sin(playing.time * 18);
      if (timeLabel) timeLabel.text = left > 0 ? left.toFixed(1) : '';
      // The device may have no voice, or the clip did not come.
      if (playing.time > silence && !audio.speaker.canPlay(thing.clip)) this.isDeaf = true;
      if (left <= 0) this.hush();
    }
    this.showCaption(isOff || this.isDeaf || this.isBuNengSelect);
  }
  private showCaption(isShown: boolean): void {
    const { caption, BoFang } = this;
    if (!caption || caption.active === isShown) return;
    caption.active = isShown;
    if (BoFang) BoFang.active = !isShown;
  }
}
