// A picture to search and the strip of what was found in it. The last find ends the level.

import { managers } from '../../engines/gameEngine';
import type { LevelInfo } from '../../Game/Base/LevelBase';
import { Captions } from '../../kit/captions';
import { audio } from '../../stage/audio';
import type { Point } from '../../stage/geometry';
import { Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { StoryLevel } from '../baseScript/StoryLevel';
import { slotAt } from './strip';

/** As large as fits into a square. */
export function fitInto(look: Sprite, picture: string, side: number): void {
  const { width, height } = pictures.info(picture);
  look.zoom = side / Math.max(width, height);
  look.picture = picture;
}

export class levelFindSpriteBase extends StoryLevel {
  private sprites: string[] = [];
  /** The model of an answer in the strip. */
  answerNode: Node | null = null;
  answerContent: Node | null = null;
  /** The picture that is panned and zoomed. */
  AMPNode: Node | null = null;
  isNeedResturn = true;
  floatContent: Node | null = null;
  needCount = 0;
  /** Answers side by side in the strip. */
  columns = 5;
  /** Units for the picture of an answer in the strip. */
  pictureSide = 86;

  /** After the last find nothing more is found. */
  isPlaySound = false;
  currentOkNum = 0;
  /** Finds whose answer has been shown. */
  private shownNum = 0;

  /** By the tag of a thing: its picture in the strip. Asked for at once, so that it is packed. */
  get answerSprites(): string[] {
    return this.sprites;
  }
  set answerSprites(names: string[]) {
    for (const name of names) pictures.info(name);
    this.sprites = names;
  }

  override async Init(info: LevelInfo): Promise<void> {
    void super.Init(info);
  }

  override start(): void {
    super.start();
    this.init();
  }

  /** The level's own beginning. */
  init(): void {}

  override touchScene(_event: TouchEvent): void {}

  protected get captions(): Captions | null {
    return this.node.getBelow(Captions);
  }

  /** A clip of the level, after all others have stopped. */
  say(clip: string): void {
    this.speaksOfProp = false;
    managers().soundMgr.stopAllEffects();
    this.captions?.hush();
    this.sound(`sound/${clip}`);
  }

  /** As `say`, but nobody is interrupted, and the end is not disturbed. */
  remark(clip: string): void {
    if (!this.isPlaySound && audio.speaking.length === 0) this.say(clip);
  }

  /** What is said of things that are no answers, by turns. */
  protected readonly ofProps: string[] = [];
  private tappedProps = 0;
  private speaksOfProp = false;

  /** Something that is no answer was tapped. Whoever taps on and on hears the next line at once. */
  tapProp(): void {
    const { ofProps, isPlaySound } = this;
    if (ofProps.length === 0 || isPlaySound) return;
    if (audio.speaking.length > 0 && !this.speaksOfProp) return;
    this.say(ofProps[this.tappedProps++ % ofProps.length]);
    this.speaksOfProp = true;
  }

  // ---- the strip

  slotOf(index: number): Point {
    return slotAt(index, this.columns);
  }

  addOneAnswer(tag: number): Node | null {
    const { answerNode, answerContent } = this;
    if (!answerNode || !answerContent) return null;
    const answer = answerNode.clone();
    answer.position = this.slotOf(answerContent.children.length);
    const look = answer.getBelow(Sprite);
    if (look) fitInto(look, this.answerSprites[tag], this.pictureSide);
    answer.active = true;
    answerContent.addChild(answer);
    answer.scale = 0.6;
    tween(answer).to(0.2, { scale: 1 }, 'backOut').start();
    return answer;
  }

  // ---- the end

  /** A find with all that it shows is complete. */
  countAnswer(): void {
    this.shownNum++;
    console.info('数量：', this.currentOkNum, '需求数量：', this.needCount);
    if (this.shownNum !== this.needCount) return;
    this.isPlaySound = true;
    void this.lastFound();
  }

  protected async lastFound(): Promise<void> {
    await this.winAni();
    this.Win(2);
  }

  /** The picture returns to where it was at the start. */
  async winAni(): Promise<void> {
    const { AMPNode: picture } = this;
    if (!picture || !this.isNeedResturn) return;
    const seconds = Math.abs(picture.scaleX - 1) / 2;
    await this.move(picture, seconds, { scale: 1, x: 0, y: 0 }, 'backIn');
  }
}
