// Asks for the phrases one after the other: each is the answer to what is spoken.
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { type Tween, tween, tweens } from '../../stage/tween';
import { nameOfPrompt } from './clips';
import { phrasesOf } from './read';
import { wordGridLevel } from './wordGridLevel';

const idle = '点击播放';

export class promptQueue extends Component {
  soundTime: Label | null = null;
  soundPlayList: { prompt: string; indexNum: string }[] = [];
  /** The player knows what the button is for. */
  wasHeard = false;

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
    this.rest();
  }

  /** Says what the next phrase answers. */
  playSoundListOne(): void {
    const { level, soundTime } = this;
    const { soundMgr } = managers();
    const [asked] = this.soundPlayList;
    if (!asked || level.hadEnd) return;
    const clip = nameOfPrompt(asked.prompt);
    this.wasHeard = true;
    soundMgr.stopAllEffects();
    level.voice.play(clip, () => this.rest());
    // Who has switched the sound off can read it.
    const words = soundMgr.isSoundEnabled()
      ? `${level.voice.secondsOf(clip).toFixed(2)}"`
      : asked.prompt;
    if (soundTime) soundTime.text = words;
    this.sway(6, 0.2).repeat().start();
  }

  /** Reminds the player to listen first. Who has heard the question, or could not, reads it. */
  beckon(): string {
    this.sway(5, 0.07).repeat(3).start();
    return this.wasHeard ? `问的是：${this.soundPlayList[0]?.prompt}` : '先点播放听题';
  }

  private sway(angle: number, seconds: number): Tween<Node> {
    const { node } = this;
    tweens.stop(node);
    return tween(node)
      .to(seconds, { angle })
      .to(2 * seconds, { angle: -angle })
      .to(seconds, { angle: 0 });
  }

  private rest(): void {
    tweens.stop(this.node);
    this.node.angle = 0;
    if (this.soundTime) this.soundTime.text = idle;
    if (!this.wasHeard) this.sway(5, 0.07).wait(1.2).repeat().start();
  }
}
