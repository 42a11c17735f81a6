// Levels that are answered on the keyboard. What is typed stands on a paper of the scene.
import type { EditBox } from '../../stage/edit-box';
import { Label } from '../../stage/looks';
import { Node } from '../../stage/node';
import { takes } from '../baseScript/host';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { Typed } from './types';

/** Some keyboards write the long forms. */
const longForms: Record<string, string> = { 誰: '谁', 報: '报', 暉: '晖', 閡: '阂' };
export const shortOf = (text: string): string =>
  text.replace(/./gu, (sign) => longForms[sign] ?? sign);

export abstract class TypedLevel<Data extends Typed = Typed> extends StoryLevel {
  protected override readonly rippleBelow: number = 0;
  data!: Data;
  InputEditor!: EditBox;
  /** What counts of the typed text so far. */
  CurrStr = '';

  override onLoad(): void {
    super.onLoad();
    const { node } = this.InputEditor;
    node.on('editing-began', () => this.OnEditBegan(), this);
    node.on('text-changed', () => this.OnEditChange(), this);
    node.on('text-full', () => this.hadEnd || this.interrupt('full'), this);
    node.on('editing-ended', () => this.hadEnd || this.OnEditorEnd(), this);
  }

  protected override opens(): void {
    this.sound('opens');
  }

  protected OnEditBegan(): void {
    this.sound('mainSound/anNiu');
  }
  protected OnEditChange(): void {}
  protected OnEditorEnd(): void {}

  protected takes(isRight: boolean): void {
    void this.react('host', { ...takes(isRight), rearm: 0.3 });
  }

  protected addWord(words: string): Promise<Node> {
    this.sound('mainSound/pvb1');
    return this.popsUp(words);
  }
  /** Large, and out of the word where there is one. */
  protected async popsUp(words: string): Promise<Node> {
    const shown = new Node(`found-${words}`);
    shown.add(Label, { size: 150, ink: '#c8371f', outline: '#fffaf0', text: words });
    const { position } = this.node.find('word') ?? this.child('BtnInput');
    // Letters with an outline stand low in their box.
    Object.assign(shown, { position, anchorY: 0.38, scale: 0.2, zIndex: 3 });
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
