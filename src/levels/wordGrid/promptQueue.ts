// Asks for the phrases one after the other: each is the answer to what is spoken.
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import { tween, tweens } from '../../stage/tween';
import { nameOfPrompt } from './clips';
import { phrasesOf } from './read';
import { wordGridLevel } from './wordGridLevel';

const idle = '点击播放';

interface Question {
  prompt: string;
  indexNum: string;
}

export class promptQueue extends Component {
  soundTime!: Label;
  /** The first one is asked. */
  soundPlayList: Question[] = [];

  private get level(): wordGridLevel {
    return this.node.getAbove(wordGridLevel) as wordGridLevel;
  }

  override onLoad(): void {
    this.refill();
  }

  refill(): void {
    const phrases = phrasesOf(this.level.data);
    this.soundPlayList = phrases.map(({ prompt = '' }, i) => ({ prompt, indexNum: `a${i}` }));
    this.soundTime.text = idle;
  }

  /** The question that a phrase answers now: the first one whose answer still stands in the grid. */
  answeredBy(indexNum: string): Question | undefined {
    const stands = (question: Question) =>
      this.level.cells.some((cell) => cell.indexNum === question.indexNum);
    const asked = this.soundPlayList.find(stands);
    return asked?.indexNum === indexNum ? asked : undefined;
  }
  /** Goes on to the next one, once; after a replay to none. */
  soundListShift(answered: Question | undefined): void {
    this.soundPlayList = this.soundPlayList.filter((question) => question !== answered);
  }

  /** Says what the next phrase answers; the grid listens too. */
  playSoundListOne(): void {
    const { level, node } = this;
    const { soundMgr } = managers();
    const [asked] = this.soundPlayList;
    if (!asked || level.hadEnd || (level.rules.patient && level.isInPlaySound)) return;
    const clip = nameOfPrompt(asked.prompt);
    level.lockUntilEnd(clip, () => this.rest());
    // Who has switched the sound off can read it.
    this.soundTime.text = soundMgr.isSoundEnabled()
      ? `${level.voice.secondsOf(clip).toFixed(2)}"`
      : asked.prompt;
    tweens.stop(node);
    tween(node).to(0.2, { angle: 6 }).to(0.4, { angle: -6 }).to(0.2, { angle: 0 }).repeat().start();
  }

  private rest(): void {
    tweens.stop(this.node);
    this.node.angle = 0;
    this.soundTime.text = idle;
  }
}
