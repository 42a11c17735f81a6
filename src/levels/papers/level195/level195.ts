// The player marks a child's exam; then every mark is looked at in its turn.

import { Button } from '../../../stage/button';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { ScrollView } from '../../../stage/scroll';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { PaperLevel, quick } from '../PaperLevel';
import { corrects, type Item, sections } from './exam';

/** Of a button: what shows less than all of it is not seen. */
const half = 44;
/** Seconds between the last mark and the headmaster, to look at all of them again. */
const lastLook = 3;

export class level195 extends PaperLevel {
  /** Where the paper lies while a section is looked at. */
  contentMovePos: number[] = [];
  /** The player's marks by section: true is a tick. */
  private readonly marks: (boolean | undefined)[][] = sections.map(() => []);
  /** Seconds until the paper is taken away, and where it lay a moment ago. */
  private left = lastLook;
  private lay = 0;
  /** The first that was marked wrong. */
  private error: { item: Item; stamp: Node; y: number } | undefined;
  private content!: Node;

  override onLoad(): void {
    super.onLoad();
    this.content = this.child('ScrollView/content');
  }
  protected override opens(): void {
    this.sound('begs');
  }
  poke(): void {
    void this.react('boy', { sound: 'poked', clip: 'begs', idle: 'rest' });
  }

  private isMarked(section: number): boolean {
    return sections[section].items.every((_, i) => this.marks[section][i] !== undefined);
  }
  private get isAllMarked(): boolean {
    return sections.every((_, i) => this.isMarked(i));
  }

  /** The paper is not taken from whoever still turns it. */
  override update(dt: number): void {
    super.update(dt);
    if (this.isReviewed || !this.isAllMarked) return;
    this.left = this.content.y === this.lay ? this.left - dt : lastLook;
    this.lay = this.content.y;
    if (this.left <= 0) void this.review();
  }

  /** `data` names the section, the item and the mark: "2,1,0" is a cross for the first of the second. */
  async allBtnEvent(_event: TouchEvent, data: string): Promise<void> {
    const [section, item, mark] = data.split(',').map(Number);
    const paper = this.content.child(`daTi_${section}`);
    const group = paper.child(`tiMu_${item}`);
    if (this.isReviewed || this.marks[section - 1][item - 1] !== undefined) return;
    const buttons = [group.child('cuo'), group.child('dui')];
    this.sound('mainSound/clickWord');
    this.marks[section - 1][item - 1] = mark === 1;
    this.feels(mark === 1);
    this.adds(section - 1);
    this.scheduleOnce(() => this.turnsOn(section), 0.5);
    await Promise.all(buttons.map((one) => this.move(one, 0.2, { scale: 0 })));
    this.hide(group);
    this.sound('writes');
    await this.invites(paper.child(`${mark ? 'dui' : 'cuo'}${item}`));
  }

  /** What comes where somebody has just tapped takes no second tap of the same thumb. */
  private async invites(place: Node): Promise<void> {
    const pressed = place.get(Button);
    if (pressed) pressed.interactable = false;
    await this.grows(place, 0.3);
    await this.wait(0.1);
    if (pressed) pressed.interactable = true;
  }

  /** A mark that is tapped goes, and both buttons are back. `data` names the section and the item. */
  rubsOut(_event: TouchEvent, data: string): void {
    if (this.isReviewed) return;
    const [section, item] = data.split(',').map(Number);
    const paper = this.content.child(`daTi_${section}`);
    const group = paper.child(`tiMu_${item}`);
    this.sound('mainSound/clickWord');
    this.marks[section - 1][item - 1] = undefined;
    this.hide(paper.child(`cuo${item}`), paper.child(`dui${item}`));
    this.hide(`bg2/fen${section}`, 'bg2/zongFen');
    this.show(group);
    for (const one of group.children) void this.invites(one);
  }

  /** Once all that can be seen is marked, the paper goes on to what is not, also if it lies further up. */
  private turnsOn(section: number): void {
    if (this.isReviewed || this.isAllMarked || stage.touch.touches.length > 0) return;
    const view = this.child('ScrollView').ownBox;
    const open = sections.flatMap(({ items }, s) =>
      items.flatMap((_, i) => (this.marks[s][i] === undefined ? [[s, i]] : [])),
    );
    const isSeen = ([s, i]: number[]) => {
      const { y } = this.content.child(`daTi_${s + 1}/tiMu_${i + 1}`).worldPosition;
      return y > view.y + half && y < view.y + view.height - half;
    };
    if (open.some(isSeen)) return;
    const [next] = open.find(([s]) => s >= section - 1) ?? open[0];
    void this.move(this.content, 0.6, { y: this.contentMovePos[next] }, 'quadInOut');
  }

  private feels(isHappy: boolean): void {
    const all = this.marks.flat().filter((one) => one !== undefined).length;
    const clip = isHappy ? 'happy' : 'sad';
    // Not a word about every mark, and another one after the last.
    const isSaid = all % 2 && !this.isAllMarked;
    const sound = isSaid ? `${clip}${all % 4 === 1 ? 1 : 2}` : undefined;
    void this.react('boy', { sound, clip, idle: 'rest' });
  }

  private grows(node: Node, seconds: number): Promise<void> {
    node.scale = 0;
    node.active = true;
    return this.move(node, seconds, { scale: 1 }, 'backOut');
  }

  /** The score of a section, and that of the whole exam once all is marked. */
  private adds(section: number): void {
    const scores = this.marks.map(
      (marks, i) => marks.filter((isTick) => isTick).length * sections[i].points,
    );
    if (this.isMarked(section)) this.writes(`fen${section + 1}`, scores[section]);
    if (!this.isAllMarked) return;
    this.writes(
      'zongFen',
      scores.reduce((sum, score) => sum + score, 0),
    );
    this.left = lastLook;
    this.sound('asks');
  }
  private writes(name: string, score: number): void {
    const place = this.child(`bg2/${name}`);
    const label = place.get(Label);
    if (label) label.text = `${score}`;
    void this.grows(place, 0.3);
  }

  // ---- the headmaster looks at it

  private async review(): Promise<void> {
    this.isReviewed = true;
    const view = this.child('ScrollView').get(ScrollView);
    if (view) view.enabled = false;
    tweens.stop(this.content);
    void this.play('boy', 'warns');
    this.sound('checks');
    this.scheduleOnce(() => this.comes(), 1.6);
    for (const [section, { items }] of sections.entries()) {
      for (const item of items.keys()) await this.tiMuOkEffect(section, item);
    }
    await this.move(this.content, 0.3, {});
    if (!this.error) {
      this.Win(1.5);
      return;
    }
    // Back to where it went wrong.
    const { item, stamp, y } = this.error;
    await this.move(this.content, 0.3, { y }, 'quadInOut');
    this.sound('points');
    this.loop('headmaster', 'talks');
    await tween(stamp).to(0.2, { scale: 1.6 }, 'backOut').to(0.2, { scale: 1 }).repeat(3).play();
    this.directLose(corrects(item));
  }

  /** From behind the paper, beside the boy. */
  private comes(): void {
    const headmaster = this.child('headmaster');
    headmaster.active = true;
    void this.move(headmaster, 0.5, { y: 160 }, 'backOut');
  }

  private async tiMuOkEffect(section: number, item: number): Promise<void> {
    await this.move(this.content, 0.3 * this.pace, { y: this.contentMovePos[section] });
    const answer = sections[section].items[item];
    const isSame = this.marks[section][item] === answer.isRight;
    const kind = isSame ? 'bingo' : 'error';
    const stamp = this.content.child(`daTi_${section + 1}/${kind}${item + 1}`);
    if (!isSame) this.error ??= { item: answer, stamp, y: this.contentMovePos[section] };
    // What comes after it decides nothing.
    if (this.error) this.pace = quick;
    stamp.scale = 3;
    stamp.active = true;
    this.sound(`sound/${kind}`);
    await tween(stamp)
      .to(0.3 * this.pace, { scale: 1 }, 'quadIn')
      .wait(0.5 * this.pace)
      .play();
  }
}
