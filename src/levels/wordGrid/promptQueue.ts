// Asks for the phrases one after the other: each is the answer to what is spoken.
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { tween, tweens } from '../../stage/tween';
import { nameOfPrompt } from './clips';
import { phrasesOf } from './phrases/read';
import { wordGridLevel } from './wordGridLevel';

const idle = '点击播放';

export class promptQueue extends Component {
  soundTime: Label | null = null;
  soundPlayList: { prompt: string; indexNum: string }[] = [];

  private get level(): wordGridLevel {
    return this.node.getAbove(wordGridLevel) as wordGridLevel;
  }

  override onLoad(): void {
    this.refill();
  }

  refill(): void {
    const phrases = phrasesOf(this.level.data);
    this.soundPlayList = phrases.map(({ prompt = '' }, i) => ({ prompt, indexNum: `a${i}` }));
    this.rest();
  }

  isAsked(indexNum: string): boolean {
    return this.soundPlayList[0]?.indexNum === indexNum;
  }
  soundListShift(): void {
    this.soundPlayList.shift();
  }

  /** Says what the next phrase answers; the grid listens too. */
  playSoundListOne(): void {
    const { level, soundTime } = this;
    const [asked] = this.soundPlayList;
    if (!asked || level.isInPlaySound || level.hadEnd) return;
    level.lockUntilEnd(nameOfPrompt(asked.prompt), () => this.rest());
    // Who has switched the sound off can read it.
    const words = managers().soundMgr.isSoundEnabled() ? '仔细听……' : asked.prompt;
    if (soundTime) soundTime.text = words;
    tween(this.node)
      .to(0.2, { angle: 6 })
      .to(0.4, { angle: -6 })
      .to(0.2, { angle: 0 })
      .repeat()
      .start();
  }

  private rest(): void {
    tweens.stop(this.node);
    this.node.angle = 0;
    if (this.soundTime) this.soundTime.text = idle;
  }
}
