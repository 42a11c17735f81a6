// A picture to search that comes from a table. Everything in it answers a tap; what is searched for is
// held.

import { people } from '../../../art/pictures/people/cast';
import { managers } from '../../engines/gameEngine';
import { Speaks } from '../../kit/captions';
import type { Voice } from '../../kit/sounds';
import { wiggle } from '../../kit/wiggle';
import type { Point } from '../../stage/geometry';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { HeldThing } from './HeldThing';
import { levelFindSpriteBase } from './levelFindSpriteBase';
import { isFind, nameOf, type Opening, type SpotTable, wordsOf } from './spots';
import { slotAt } from './strip';

/** The strip in which names of four characters fit. */
export const slots = 940;

export const isOfCast = (name: string): boolean => Object.hasOwn(people, name);

export class SpotLevel extends levelFindSpriteBase {
  table!: SpotTable;

  /** Neither panned nor zoomed. */
  get isStill(): boolean {
    return this.table.seconds !== undefined;
  }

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
    if (this.isStill && this.captions) this.captions.keepsFree = 90;
  }

  override touchScene({ location }: TouchEvent): void {
    this.showTap(this.node.fromWorld(location));
  }

  /** Nothing is found any more, so that a late find does not win a lost level. */
  override timeIsUp(): void {
    this.isPlaySound = true;
    this.letGo();
    this.scheduleOnce(() => {
      managers().soundMgr.stopAllEffects();
      this.directLose();
    }, 1.5);
  }

  protected override opens(): void {
    if (this.currentOkNum === 0) this.remark('begin');
  }

  /** One finger that is lifted, or looks around, ends what all of them hold. */
  letGo(): void {
    for (const thing of this.node.allBelow(HeldThing)) thing.letGo();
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

  /** Whoever has to be called comes first: nothing else can be pressed until then. */
  async open(node: Node, opening: Opening): Promise<void> {
    if (!opening.knocks) {
      await this.reveal(node, opening);
      return;
    }
    await this.locked(async () => {
      this.sound('sound/qiaoDoor');
      await this.wait(1);
      await this.reveal(node, opening);
    });
  }

  private async reveal(node: Node, { shows, sound, slides }: Opening): Promise<void> {
    const part = node.child(shows);
    if (sound) this.sound(`sound/${sound}`);
    this.show(part);
    const light = part.find('nodes');
    if (light) this.lampEffect(part, light);
    if (slides) await this.shift(part, 1.5, { x: slides[0], y: slides[1] }, 'quadOut');
  }

  /** It has a loose contact. */
  private lampEffect(lamp: Node, light: Node): void {
    const flash = tween(lamp)
      .wait(0.1)
      .call(() => this.show(light));
    flash
      .wait(2)
      .call(() => this.hide(light))
      .wait(2)
      .repeat()
      .start();
  }

  private async perform(node: Node): Promise<void> {
    await this.play(node, 'reacts');
    if (this.actor(node).animation === 'reacts') this.loop(node, 'does');
  }

  // ---- the strip

  override addOneAnswer(tag: number): Node | null {
    const answer = super.addOneAnswer(tag);
    const label = answer?.child('lab').get(Label);
    if (label && !this.table.isWordless) label.text = nameOf(this.table.things.filter(isFind)[tag]);
    if (answer && this.table.hasPlaces) answer.position = this.slotOf(tag);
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

  protected override async lastFound(): Promise<void> {
    const { drags } = this.table;
    if (drags?.cheers) this.sound('mainSound/zaojuwin');
    this.Win(drags ? 2 : 1.5);
  }
}
