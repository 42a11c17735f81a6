// A picture to search that comes from a table. Everything in it answers a tap; what is searched for is
// held. Whoever finds nothing for a while sees something draw a look.

import { people } from '../../../art/pictures/people/cast';
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { managers } from '../../engines/gameEngine';
import { Speaks } from '../../kit/captions';
import type { Voice } from '../../kit/sounds';
import { wiggle } from '../../kit/wiggle';
import { clamp, type Point } from '../../stage/geometry';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { tween, tweens } from '../../stage/tween';
import type { Countdown } from '../baseScript/Countdown';
import { Patience } from '../baseScript/Patience';
import { type Becomes, whatBecomes } from './becomes';
import { HeldThing } from './HeldThing';
import { levelFindSpriteBase } from './levelFindSpriteBase';
import { smallBecomeBig } from './smallBecomeBig';
import { isFind, nameOf, type Opening, type SpotTable, wordsOf } from './spots';
import { slotAt } from './strip';

/** The strip in which names of four characters fit. */
export const slots = 940;

export const isOfCast = (name: string): boolean => Object.hasOwn(people, name);

/** How long those who were found talk. */
const excuse = 1.4;
/** How long the last line can be read. */
const lastLine = 2.8;

export class SpotLevel extends levelFindSpriteBase {
  table!: SpotTable;
  clock: Countdown | null = null;
  private readonly patience = new Patience(12);

  override onLoad(): void {
    super.onLoad();
    for (const i of this.table.others.keys()) this.ofProps.push(`other${i}`);
  }

  override init(): void {
    if (this.table.music) {
      managers().soundMgr.playMusic(this.pathOf('sound/bgMusic'));
    }
  }

  override start(): void {
    super.start();
    if (this.clock && this.captions) this.captions.keepsFree = 90;
  }

  /** Nothing is found any more, so that a late find does not win a lost level. */
  override timeIsUp(): void {
    this.isPlaySound = true;
    this.scheduleOnce(() => {
      managers().soundMgr.stopAllEffects();
      this.directLose();
    }, 1.5);
  }

  protected override opens(): void {
    if (this.currentOkNum === 0) this.remark('begin');
  }

  // ---- who speaks

  /** The first of the people with that voice, unless told. */
  override say(clip: string, by?: Node): void {
    const line = this.lineOf(clip);
    if (line) this.giveWord(wordsOf(line)[1], by);
    super.say(clip);
  }

  private lineOf(clip: string) {
    const { begins, others, things } = this.table;
    if (clip === 'begin') return begins;
    const index = Number(clip.replace(/\D/g, ''));
    return clip.startsWith('other') ? others[index] : things[index][4]?.says;
  }

  /** Six cats have one voice: the bubble points to the one that speaks. */
  private giveWord(voice: Voice | '', by?: Node): void {
    const mouths = this.node.allBelow(Speaks);
    const mayAsk = ({ node }: Speaks) => {
      const [name, , , , { says, find } = {}] = this.table.things[this.indexOf(node)] ?? [''];
      // Nobody who hides tells where to look.
      return isOfCast(name) && !find && says && wordsOf(says)[1] === voice;
    };
    const speaker = by ?? mouths.find(mayAsk)?.node;
    for (const mouth of mouths) mouth.voice = mouth.node === speaker ? voice : '';
  }

  private indexOf(node: Node): number {
    return this.child('mask/picture/bg').children.indexOf(node) - 1;
  }

  /** A thing was tapped or found. */
  answer(node: Node): void {
    const index = this.indexOf(node);
    const { says, sound, reacts } = this.table.things[index][4] ?? {};
    if (reacts) void this.perform(node);
    else wiggle(node);
    if (says) this.say(`says${index}`, node);
    else if (!sound) this.tapProp();
    if (sound) this.sound(`sound/noise${index}`);
  }

  /** Nothing else can be pressed until it is open. */
  open(node: Node, { shows, sound, knocks, slides, blinks }: Opening): Promise<void> {
    const [index, part] = [this.indexOf(node), node.child(shows)];
    const step = this.table.things[index][4]?.opens?.findIndex((one) => one.shows === shows);
    return this.locked(async () => {
      if (knocks) {
        this.sound('sound/knock');
        await this.wait(1);
      }
      if (sound) this.sound(`sound/opens${index}-${step}`);
      this.show(part);
      if (blinks) this.schedule(() => (part.opacity = part.opacity ? 0 : 255), 2);
      if (slides) await this.shift(part, 1.5, { x: slides[0], y: slides[1] }, 'quadOut');
    });
  }

  private async perform(node: Node): Promise<void> {
    await this.play(node, 'reacts');
    if (this.actor(node).animation === 'reacts') this.loop(node, 'does');
  }

  // ---- who searches long

  override update(dt: number): void {
    super.update(dt);
    if (this.isPlaySound || !this.patience.ends(dt)) return;
    const left = this.node.allBelow(Spot).filter(({ isOk }) => !isOk);
    const spot = left[Math.floor(stage.random() * left.length)];
    if (spot) wiggle(spot.node, 9);
  }

  override addOneAnswer(tag: number): Node | null {
    this.patience.renew();
    const answer = super.addOneAnswer(tag);
    const label = answer?.child('lab').get(Label);
    if (label && !this.table.isWordless) label.text = nameOf(this.table.things.filter(isFind)[tag]);
    if (answer && this.table.hasShadows) answer.position = this.slotOf(tag);
    this.frighten();
    return answer;
  }

  /** Whoever fears what was found gets smaller where he stands. */
  private frighten(): void {
    const scale = 1 - (0.7 * this.currentOkNum) / this.needCount;
    for (const [i, [, , foot, , more]] of this.table.things.entries()) {
      if (!more?.shrinks) continue;
      const node = this.child('mask/picture/bg').children[i + 1];
      tweens.stop(node);
      node.angle = 0;
      tween(node)
        .to(0.5, { scale, y: foot + (node.height * scale) / 2 }, 'backOut')
        .start();
    }
  }

  override slotOf(index: number): Point {
    return slotAt(index, this.columns, slots);
  }

  // ---- the end

  /** The last line is read where it is said; then all that was found is seen once more. */
  protected override async lastFound(): Promise<void> {
    if (this.clock) this.clock.counts = false;
    const { AMPNode: picture } = this;
    const scale = picture?.get(smallBecomeBig)?.getMinScale();
    const isWhole = !picture || (picture.scaleX === scale && picture.x === 0 && picture.y === 0);
    this.Win(isWhole ? lastLine : lastLine + 1);
    if (isWhole) return;
    await this.wait(lastLine);
    await this.move(picture, 0.5, { scale, x: 0, y: 0 }, 'quadOut');
  }
}

export class Spot extends HeldThing<SpotLevel> {
  opens: Opening[] = [];
  fades = false;
  private opened = 0;

  protected override takesTouch(): boolean {
    const { isPlaySound, canMove } = this.levelScript;
    return super.takesTouch() && !isPlaySound && canMove;
  }

  override start(): void {
    super.start();
    if (this.fades) this.fade();
  }

  /** Once found it stays. */
  private fade(): void {
    const { node } = this;
    const again = () => {
      if (!this.isOk) this.fade();
    };
    const go = tween(node).to(1, { opacity: 0 }).wait(0.5).to(1, { opacity: 255 }).wait(0.5);
    go.call(again).start();
  }

  protected override mark(): void {
    if (this.fades) tweens.stop(this.node);
    this.node.opacity = 255;
    this.ringWhatCameOut();
    super.mark();
    const after = whatBecomes(this.levelScript.table.becomes);
    if (after) this.scheduleOnce(() => this.become(after), excuse);
  }

  private become({ colour, drifts, freezes }: Becomes): void {
    const { node } = this;
    if (colour) node.colour = colour;
    const sign = node.child('after');
    const y = sign.y || node.height / 2 - 8;
    const player = node.get(comSpSkeleton);
    if (player && freezes) player.timeScale = 0;
    Object.assign(sign, { active: true, y });
    if (!drifts) {
      sign.scale = 0;
      tween(sign).to(0.4, { scale: 1 }, 'backOut').start();
      return;
    }
    tween(sign)
      .set({ y: y - 10, opacity: 0 })
      .to(0.6, { opacity: 255, y })
      .wait(0.4)
      .to(0.8, { opacity: 0, y: y + 16 })
      .repeat()
      .start();
  }

  /** The ring and the name belong to the ghost, not to its hiding place. */
  private ringWhatCameOut(): void {
    const last = this.opens.at(-1);
    if (last) this.node.child('answer').position = this.node.child(last.shows).position;
  }

  protected override find(): void {
    if (this.opened === this.opens.length) {
      super.find();
      return;
    }
    // Whoever holds on does not open everything at once.
    this.letGo();
    void this.levelScript.open(this.node, this.opens[this.opened++]);
  }

  /** Where ten rings stay, none covers its neighbour. */
  protected override get radius(): number {
    return Math.min(86, super.radius);
  }

  protected override playOwnClip(): void {
    const { levelScript: level, node, isOk } = this;
    if (isOk && whatBecomes(level.table.becomes)?.isQuiet) level.tapProp();
    else level.answer(node);
  }
}

/** Two fingers that go too far stop at its smallest and largest size. */
export class SpotPicture extends smallBecomeBig {
  isStill = false;

  protected override pan(step: Point): void {
    if (!this.isStill) super.pan(step);
  }
  protected override zoomTo(scale: number, point: Point): void {
    if (this.isStill) return;
    super.zoomTo(clamp(scale, this.getMinScale(), this.maxScale), point);
  }
}
