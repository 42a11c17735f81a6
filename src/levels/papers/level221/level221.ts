// Ten questions in any order; the boss marks them when the paper is handed in.

import { EditBox } from '../../../stage/edit-box';
import { Label } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import { ScrollView } from '../../../stage/scroll';
import type { TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { pencil } from '../sheet';
import { choices, enough, key, letterOf, points } from './exam';

export class level221 extends StoryLevel {
  protected override readonly rippleBelow = 0;
  /** Where the paper lies while each answer is marked. */
  contentMovePos: number[] = [];
  /**
   * One entry for each question, in the order of `key`: the number of the option as text, or what
   * was typed. A question left empty keeps the empty text and is marked wrong.
   */
  storageDaAnArray: string[] = key.map(() => '');
  zongFenShu = 0;
  /** An answer is on its way, or the paper has been handed in. */
  isPlaySound = false;
  private contentNode!: Node;
  /**
   * Once true it stays so, while `isPlaySound` is also true for the short time a chosen letter
   * moves.
   */
  private isHandedIn = false;

  override onLoad(): void {
    super.onLoad();
    this.contentNode = this.child('ScrollView/content');
    // The boxes follow the choices in the list, so the first box writes to index 5.
    for (const [i, box] of this.boxes.entries()) {
      const reads = () => {
        this.storageDaAnArray[choices.length + i] = box.text;
      };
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
    // `1,3,2` is item 3, option 2. The section is skipped, because only the choices use this
    // handler.
    const [, item, option] = data.split(',').map(Number);
    this.sound('mainSound/click');
    void this.chooses(item, option);
  }

  /** Nothing on the paper can be answered, and who still writes has written. */
  private locks(isLocked: boolean): void {
    this.isPlaySound = isLocked;
    for (const box of this.boxes) box.enabled = !isLocked;
  }

  private async chooses(item: number, option: number): Promise<void> {
    this.locks(true);
    // Stored before the letter moves, so the answer counts even if the paper is handed in
    // meanwhile.
    this.storageDaAnArray[item - 1] = `${option}`;
    const place = this.contentNode.child(`daan/dati1/xiaoti${item}`);
    // Looked up before the new letter is added, as both have the same name.
    const before = place.find('daan');
    const letter = new Node('daan');
    letter.add(Label, { text: letterOf(option), size: 40, ink: pencil, family: 'text' });
    // The letter sets out from the tapped option. The options come first among the children and
    // letters are added behind them, so the index holds after an answer is changed too.
    letter.position = place.children[option - 1].position;
    place.addChild(letter);
    await this.move(letter, 0.3, { x: 0, y: 0, scale: 1.5 }, 'quadOut');
    before?.destroy();
    // Opens the paper again, unless it was handed in while the letter moved.
    this.locks(this.isHandedIn);
  }

  /** What is typed stands in them, in the order of the questions. */
  private get boxes(): EditBox[] {
    return this.contentNode.allBelow(EditBox);
  }

  // ---- the boss marks them

  async gameEndEffect(): Promise<void> {
    // A second tap on the button must not start the marking again, or points would be added twice.
    if (this.isHandedIn) return;
    this.sound('mainSound/click');
    this.isHandedIn = true;
    this.locks(true);
    this.hide('jiaojuan');
    this.sound('collects');
    const view = this.child('ScrollView').get(ScrollView);
    if (view) view.enabled = false;
    // A movement of the paper still under way would pull against `lies`.
    tweens.stop(this.contentNode);
    const marks = key.flatMap((_, place): [number, () => void][] => {
      // The choices are marked at 1.3 to 4.5 seconds, 0.8 apart; the typed answers follow from 5.8
      // to 9 after a longer pause. The paper sets out 0.3 earlier and takes 0.3, so it arrives
      // just as the mark falls.
      const time = (place < choices.length ? 0.5 : 1) + 0.8 * (place + 1);
      return [
        [time - 0.3, () => this.lies(place, 0.3)],
        [time, () => this.judges(place)],
      ];
    });
    await this.steps('ScrollView', [
      [0, () => this.lies(0, 0.5)],
      ...marks,
      [9, () => this.lies(0, 0.5)],
      [9.5, () => void this.tellsScore()],
    ]);
  }

  /** Moves the paper until an answer can be seen. */
  private lies(place: number, seconds: number): void {
    void this.move(this.contentNode, seconds, { y: this.contentMovePos[place] });
  }

  private judges(place: number): void {
    // The whole text has to match; there are no points for a part of the alphabet.
    const isRight = this.storageDaAnArray[place] === key[place];
    if (isRight) this.zongFenShu += points;
    // The three groups are flattened into one list of ten, whose order has to be that of `key`.
    const marks = this.contentNode.child('duiAndCuo').children.flatMap(({ children }) => children);
    const mark = marks[place].child(isRight ? 'dui' : 'cuo');
    mark.active = true;
    mark.scale = 2;
    void this.move(mark, 0.2, { scale: 1 }, 'quadIn');
    this.sound(`sound/${isRight ? 'bingo' : 'error'}`);
    this.loop('boss', isRight ? 'nods' : 'shakes');
  }

  private async tellsScore(): Promise<void> {
    const score = this.contentNode.child('fenshu');
    const label = score.child('words').get(Label);
    if (label) label.text = `${this.zongFenShu}`;
    // Judged only here, after the last answer has been added to the sum.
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
    // Leaves a moment for the boss's words before the level is lost.
    await this.wait(1);
    this.directLose();
  }
}
