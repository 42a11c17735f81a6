// One stroke moved makes another character, five times.
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { type Change, changes } from './changes';

/**
 * Counts through `changes` with `currentLevelNum`, which starts at 1, so the index into the list
 * is one less. moveNode fills the two stroke fields while a finger carries something, and they are
 * emptied here before the next character can be touched.
 */
export class level138 extends StoryLevel {
  protected override readonly rippleBelow = 0;
  currentLevelNum = 1;
  /** The stroke that is carried now. */
  currentMoveNode: Node | null = null;
  /** The one that was picked last; no other lies away from its home. */
  oldMoveNode: Node | null = null;
  /** Nothing can be done until the next character stands there. */
  isPlaySound = false;

  protected override opens(): void {
    this.sound(`riddle${this.currentLevelNum}`);
  }

  get strokes(): Node {
    return this.child(`chunActives_${this.currentLevelNum}`);
  }

  checkIsBingoLevel(): void {
    if (this.isPlaySound) return;
    const { to } = changes[this.currentLevelNum - 1];
    // Strokes start at 0, 0 inside their character, so a position is the distance moved. For 太 the
    // goal lies at about 160, 317 with 50, 30 to spare: a dot at 200, 293 is right, one at 214,
    // 317 is not.
    const made = to.find(({ stroke, target, near }) => {
      const { x, y } = this.strokes.child(`chunActive${stroke}`);
      const goal = this.strokes.child(target);
      return Math.abs(x - goal.x) < near[0] && Math.abs(y - goal.y) < near[1];
    });
    if (made) {
      void this.bingoEffect(made);
      return;
    }
    this.sound('mainSound/error');
    void this.react('reader', { clip: 'no', idle: 'rest' });
  }

  private async bingoEffect({ character, shows }: Change['to'][number]): Promise<void> {
    // Set before the first wait, so that another tap on the button does nothing meanwhile. After
    // the last character it stays set.
    this.isPlaySound = true;
    this.sound('mainSound/pvb1');
    this.sound(`read-${character}`);
    void this.react('reader', { clip: 'cheer', idle: 'rest' });
    // Kept in a constant because the getter follows `currentLevelNum` and gives another node once
    // that is raised.
    const { strokes } = this;
    const answer = this.child(shows);
    await this.together(
      this.move(strokes, 1, { opacity: 0 }),
      this.move(answer, 1, { opacity: 255 }),
    );
    strokes.active = false;
    if (this.currentLevelNum === changes.length) {
      this.Win(2);
      this.sound('wins');
      this.loop('reader', 'cheer');
      return;
    }
    // With the second of fading this makes three seconds between the button and the next
    // character.
    await this.wait(2);
    answer.active = false;
    this.currentLevelNum++;
    this.strokes.active = true;
    this.currentMoveNode = null;
    this.oldMoveNode = null;
    this.isPlaySound = false;
    this.opens();
  }

  askReader(): void {
    void this.react('reader', {
      sound: `riddle${this.currentLevelNum}`,
      clip: 'cheer',
      idle: 'rest',
    });
  }
}
