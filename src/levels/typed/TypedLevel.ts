// Levels that are answered on the keyboard. What is typed stands on a paper of the scene.
import type { EditBox } from '../../stage/edit-box';
import { Label } from '../../stage/looks';
import { Node } from '../../stage/node';
import { takes } from '../baseScript/host';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { Typed } from './types';

/** Some keyboards write the long forms. */
const longForms =
  '誰谁報报暉晖閡阂門门豬猪鬧闹閉闭駭骇舊旧勝胜膽胆權权嘆叹葉叶雙双對对樹树眾众從从叢丛聳耸聯联體体個个餘余傘伞樣样來来蘭兰類类' +
  '裡里裏里滅灭內内蘋苹樸朴開开時时術术圍围韋韦貝贝國国黃黄擊击夾夹貢贡關关穀谷稈秆桿杆呂吕侶侣吳吴職职豐丰幹干乾干韓韩幣币畫画' +
  '臘腊捨舍棗枣腫肿週周鬥斗隻只響响電电專专壓压';
const short = new Map([...longForms.matchAll(/(.)(.)/gu)].map(([, a, b]) => [a, b]));

/** Letters, digits and signs are only on the way to a character. */
export const charactersOf = (text: string): string =>
  (text.match(/\p{Script=Han}/gu) ?? []).map((sign) => short.get(sign) ?? sign).join('');

export abstract class TypedLevel<Data extends Typed = Typed> extends StoryLevel {
  data!: Data;
  InputEditor!: EditBox;
  /** What counts of the typed text so far. */
  CurrStr = '';

  override onLoad(): void {
    super.onLoad();
    const { node } = this.InputEditor;
    node.on('editing-began', () => this.sound('mainSound/anNiu'), this);
    node.on('text-changed', () => this.OnEditChange(), this);
    node.on('text-refused', () => this.interrupt('characters'), this);
    node.on('text-full', () => this.hadEnd || this.interrupt('full'), this);
    node.on('editing-ended', () => this.hadEnd || this.OnEditorEnd(), this);
  }

  protected override opens(): void {
    this.sound('opens');
  }

  protected OnEditChange(): void {}
  protected OnEditorEnd(): void {}

  protected takes(isRight: boolean): void {
    void this.react('host', { ...takes(isRight), rearm: 0.3 });
  }

  /** Pops up large, out of the word where there is one. */
  protected async popsUp(character: string): Promise<Node> {
    this.sound('mainSound/pvb1');
    const shown = new Node(`found-${character}`);
    shown.add(Label, { size: 150, ink: '#c8371f', outline: '#fffaf0', text: character });
    const { position } = this.node.find('word') ?? this.child('paper');
    Object.assign(shown, { position, scale: 0.2, zIndex: 3 });
    this.node.addChild(shown);
    await this.move(shown, 0.3, { scale: 1.2 }, 'quadOut');
    await this.move(shown, 0.2, { scale: 1 });
    return shown;
  }

  /** Nothing more is to be written. */
  protected closes(): void {
    const { InputEditor: box } = this;
    box.placeholder = '';
    box.blur();
    box.enabled = false;
  }
}
