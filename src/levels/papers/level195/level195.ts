// The player marks a child's exam; then every mark is looked at in its turn.

import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { ScrollView } from '../../../stage/scroll';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { sections } from './exam';

const items = sections.flatMap((section) => section.items);

export class level195 extends StoryLevel {
  protected override readonly rippleBelow = 0;
  /** Where the paper lies while a section is looked at. */
  contentMovePos: number[] = [];
  /** The player's marks in the order of the sheet: "1" is a tick, "0" a cross. */
  cunChuDaanString: string[] = items.map(() => '');
  /** One was marked otherwise than it should be. */
  isError = false;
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

  private marksOf(section: number): string[] {
    const start = items.indexOf(sections[section].items[0]);
    return this.cunChuDaanString.slice(start, start + sections[section].items.length);
  }
  private get isAllMarked(): boolean {
    return this.cunChuDaanString.every((mark) => mark);
  }

  /** `data` names the section, the item and the mark: "2,1,0" is a cross for the first of the second. */
  async allBtnEvent(_event: TouchEvent, data: string): Promise<void> {
    const [section, item, mark] = data.split(',');
    const place = items.indexOf(sections[Number(section) - 1].items[Number(item) - 1]);
    if (this.cunChuDaanString[place]) return;
    this.cunChuDaanString[place] = mark;
    this.sound('mainSound/clickWord');
    this.feels(mark === '1');
    this.adds(Number(section) - 1);
    const paper = this.content.child(`daTi_${section}`);
    const group = paper.child(`tiMu_${item}`);
    await Promise.all(group.children.map((one) => this.move(one, 0.2, { scale: 0 })));
    this.hide(group);
    this.sound('writes');
    this.grows(paper.child(`${mark === '1' ? 'dui' : 'cuo'}${item}`), 0.3);
  }

  private feels(isHappy: boolean): void {
    const all = this.cunChuDaanString.filter((mark) => mark).length;
    const clip = isHappy ? 'happy' : 'sad';
    // Not a word about every mark, and another one after the last.
    const isSaid = all % 2 && !this.isAllMarked;
    const sound = isSaid ? `${clip}${all % 4 === 1 ? 1 : 2}` : undefined;
    void this.react('boy', { sound, clip, idle: 'rest' });
  }

  private grows(node: Node, seconds: number): void {
    node.scale = 0;
    node.active = true;
    void this.move(node, seconds, { scale: 1 }, 'backOut');
  }

  /** The score of a section, and that of the whole exam once all is marked. */
  private adds(section: number): void {
    const scores = sections.map(
      ({ points }, i) => points * this.marksOf(i).filter((mark) => mark === '1').length,
    );
    if (this.marksOf(section).every((mark) => mark)) {
      this.writes(`fen${section + 1}`, scores[section], 0.2);
    }
    if (!this.isAllMarked) return;
    const total = scores.reduce((sum, score) => sum + score, 0);
    this.writes('zongFen', total, 0.3);
    void this.review();
  }
  private writes(name: string, score: number, seconds: number): void {
    const place = this.child(`bg2/${name}`);
    const label = place.get(Label);
    if (label) label.text = `${score}`;
    this.grows(place, seconds);
  }

  // ---- the headmaster looks at it

  private async review(): Promise<void> {
    const view = this.child('ScrollView').get(ScrollView);
    if (view) view.enabled = false;
    tweens.stop(this.content);
    void this.play('boy', 'warns');
    this.sound('checks');
    this.scheduleOnce(() => this.comes(), 1.6);
    for (const [section, { items }] of sections.entries()) {
      for (const item of items.keys()) await this.tiMuOkEffect(section, item);
      await this.lies(section);
    }
    if (this.isError) this.directLose();
    else this.Win(1.5);
  }

  /** From behind the paper, beside the boy. */
  private comes(): void {
    const headmaster = this.child('headmaster');
    headmaster.active = true;
    void this.move(headmaster, 0.5, { y: 160 }, 'backOut');
  }

  /** Takes its time also when the paper lies there. */
  private lies(section: number): Promise<void> {
    return this.move(this.content, 0.3, { y: this.contentMovePos[section] });
  }

  private async tiMuOkEffect(section: number, item: number): Promise<void> {
    await this.lies(section);
    const isSame = (this.marksOf(section)[item] === '1') === sections[section].items[item].isRight;
    this.isError ||= !isSame;
    const kind = isSame ? 'bingo' : 'error';
    const stamp = this.content.child(`daTi_${section + 1}/${kind}${item + 1}`);
    stamp.scale = 3;
    stamp.active = true;
    this.sound(`sound/${kind}`);
    await tween(stamp).to(0.3, { scale: 1 }, 'quadIn').wait(0.5).play();
  }
}
