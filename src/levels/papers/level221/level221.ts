// Ten questions in any order; the boss marks them when the paper is handed in.

import { EditBox } from '../../../stage/edit-box';
import { Label } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { ScrollView } from '../../../stage/scroll';
import type { TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { PaperLevel } from '../PaperLevel';
import { pencil } from '../sheet';
import { choices, enough, key, letterOf, numbers, points } from './exam';
import { digitsOf, lettersOf } from './typed';

export class level221 extends PaperLevel {
  /** Where the paper lies while each answer is marked. */
  contentMovePos: number[] = [];
  storageDaAnArray: string[] = key.map(() => '');
  zongFenShu = 0;
  /** An answer is on its way, or the paper has been handed in. */
  isPlaySound = false;
  private editBox!: EditBox;
  private paper!: Node;
  /** The place of the answer that is being typed. */
  private typing = -1;
  private isHandedIn = false;

  override onLoad(): void {
    super.onLoad();
    this.paper = this.child('ScrollView/content');
    const box = this.child('InputEditBox');
    this.editBox = box.get(EditBox) as EditBox;
    box.on('text-changed', () => this.textChanged(), this);
    box.on('editing-ended', () => this.editingDidEnded(), this);
  }
  protected override opens(): void {
    this.sound('greets');
  }
  poke(): void {
    if (!this.isHandedIn) void this.react('boss', { sound: 'greets', clip: 'talks', idle: 'rest' });
  }

  // ---- answers

  /** `data` names the section, the item and the option. */
  clickSelectEvent(_event: TouchEvent, data: string): void {
    if (this.isPlaySound) return;
    const [section, item, option] = data.split(',').map(Number);
    this.editBox.blur();
    this.sound('mainSound/click');
    if (section === 1) void this.chooses(item, option);
    else this.opensBox(choices.length + (section === 2 ? item : numbers.length + item) - 1);
  }

  private async chooses(item: number, option: number): Promise<void> {
    this.isPlaySound = true;
    this.storageDaAnArray[item - 1] = `${option}`;
    if (choices[item - 1].says[option]) {
      void this.react('boss', { sound: `says${item}${option}`, clip: 'talks', idle: 'rest' });
    }
    const place = this.paper.child(`daan/dati1/xiaoti${item}`);
    const before = place.find('daan');
    const letter = new Node('daan');
    letter.add(Label, { text: letterOf(option), size: 40, ink: pencil, family: 'text' });
    letter.position = place.children[option - 1].position;
    place.addChild(letter);
    await this.move(letter, 0.3, { x: 0, y: 0, scale: 1.5 }, 'quadOut');
    before?.destroy();
    this.isPlaySound = this.isHandedIn;
  }

  private answerAt(place: number): Label {
    const item = place - choices.length;
    const path = item < numbers.length ? `dati2/xiaoti${item + 1}` : 'dati3/xiaoti1';
    return this.paper.child(`daan/${path}/answer`).get(Label) as Label;
  }

  /** The box lies at the top, where no keyboard covers it. */
  private opensBox(place: number): void {
    const { editBox: box } = this;
    const isNumber = place < key.length - 1;
    this.typing = place;
    box.digitsOnly = isNumber;
    box.keeps = isNumber ? digitsOf : lettersOf;
    box.text = this.storageDaAnArray[place];
    this.show('InputEditBox');
    box.focus();
    this.uncovers(place);
  }
  /** The paper comes down until the question lies under the box. */
  private uncovers(place: number): void {
    const y = this.contentMovePos[place] + 200;
    if (this.paper.y > y) void this.move(this.paper, 0.2, { y });
  }
  private textChanged(): void {
    const { editBox: box, typing } = this;
    if (typing < 0) return;
    this.storageDaAnArray[typing] = box.text;
    this.answerAt(typing).text = box.text;
  }
  private editingDidEnded(): void {
    this.textChanged();
    this.typing = -1;
    this.hide('InputEditBox');
  }

  // ---- the boss marks them

  async gameEndEffect(): Promise<void> {
    if (this.isHandedIn || this.isPlaySound) return;
    this.editBox.blur();
    this.sound('mainSound/click');
    if (this.storageDaAnArray.every((answer) => !answer)) {
      this.sound('early');
      return;
    }
    this.isHandedIn = true;
    this.isPlaySound = true;
    this.hide('jiaojuan');
    this.sound('collects');
    this.isReviewed = true;
    const view = this.child('ScrollView').get(ScrollView);
    if (view) view.enabled = false;
    const { paper } = this;
    tweens.stop(paper);
    await this.move(paper, 0.5, { y: this.contentMovePos[0] });
    for (const place of key.keys()) {
      await this.move(paper, 0.3 * this.pace, { y: this.contentMovePos[place] });
      this.judges(place);
      await this.wait(0.5 * this.pace);
    }
    await this.move(paper, 0.5, { y: this.contentMovePos[0] });
    await this.tellsScore();
  }

  private judges(place: number): void {
    const isRight = this.storageDaAnArray[place] === key[place];
    if (isRight) this.zongFenShu += points;
    const mark = this.paper.child(`duiAndCuo/mark${place + 1}/${isRight ? 'dui' : 'cuo'}`);
    mark.active = true;
    mark.scale = 2;
    void this.move(mark, 0.2, { scale: 1 }, 'quadIn');
    this.sound(`sound/${isRight ? 'bingo' : 'error'}`);
    this.loop('boss', isRight ? 'nods' : 'shakes');
  }

  private async tellsScore(): Promise<void> {
    const score = this.paper.child('fenshu');
    const label = score.child('words').get(Label);
    if (label) label.text = `${this.zongFenShu}`;
    const isHired = this.zongFenShu >= enough;
    this.sound('writes');
    score.scale = 0;
    score.active = true;
    await this.move(score, 0.5, { scale: 1 }, 'backOut');
    this.sound(isHired ? 'hires' : 'regrets');
    this.loop('boss', isHired ? 'cheers' : 'shakes');
    if (isHired) {
      this.Win(2);
      return;
    }
    await this.wait(1.5);
    this.directLose();
  }
}
