// Ten questions in any order; the boss marks them when the paper is handed in.

import { EditBox } from '../../../stage/edit-box';
import { Label } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { ScrollView } from '../../../stage/scroll';
import type { TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { PaperLevel } from '../PaperLevel';
import { pencil } from '../sheet';
import { choices, enough, key, letterOf, points } from './exam';

export class level221 extends PaperLevel {
  /** Where the paper lies while each answer is marked. */
  contentMovePos: number[] = [];
  storageDaAnArray: string[] = key.map(() => '');
  zongFenShu = 0;
  /** An answer is on its way, or the paper has been handed in. */
  isPlaySound = false;
  private paper!: Node;
  private isHandedIn = false;

  override onLoad(): void {
    super.onLoad();
    this.paper = this.child('ScrollView/content');
    for (const [i, box] of this.boxes.entries()) {
      const reads = () => {
        this.storageDaAnArray[choices.length + i] = box.text;
      };
      box.node.on('editing-began', () => this.sound('mainSound/click'), this);
      box.node.on('text-changed', reads, this);
    }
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
    const [, item, option] = data.split(',').map(Number);
    EditBox.current?.blur();
    this.sound('mainSound/click');
    void this.chooses(item, option);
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

  /** What is typed stands in them, in the order of the questions. */
  private get boxes(): EditBox[] {
    return this.paper.allBelow(EditBox);
  }

  // ---- the boss marks them

  async gameEndEffect(): Promise<void> {
    if (this.isHandedIn || this.isPlaySound) return;
    EditBox.current?.blur();
    this.sound('mainSound/click');
    if (this.storageDaAnArray.every((answer) => !answer)) {
      this.sound('early');
      return;
    }
    this.isHandedIn = true;
    this.isPlaySound = true;
    this.hide('jiaojuan');
    for (const box of this.boxes) box.enabled = false;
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
