// 回家 sits in a crowded carriage. Verses and sayings that are complete give up their seats.
import { managers } from '../../../engines/gameEngine';
import { mainRoot } from '../../../Game/MainRoot';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { Block } from './Block';
import { coordinate } from './coordinate';
import { phrases } from './layouts';

/**
 * Turns what the board reports into sounds and clips; how blocks move and which belong together is
 * settled in the coordinate component.
 */
export class PVB_RedBlock extends StoryLevel {
  protected override readonly rippleBelow = 0;
  /** The layout; 0 stands for the current level of the mode. */
  LevelNum = 0;

  /**
   * LoadBlock comes last, so blocks appear on a board that already has its phrases and callbacks.
   * A number without a layout leaves it empty behind a message box.
   */
  override start(): void {
    super.start();
    const board = this.child('coordinate').get(coordinate) as coordinate;
    board.phrases = phrases;
    board.onPick = (block, canMove) => this.picked(block, canMove);
    board.onBump = (block) => this.bumped(block);
    board.onAcross = (block, isForward) => this.pulledAcross(block, isForward);
    board.onPhrase = (phrase) => this.found(phrase);
    board.onOut = (target) => void this.comesHome(target);
    board.LoadBlock(this.LevelNum || mainRoot.LevelSystem.GetCurrLevel(this.m_mode));
  }

  protected override opens(): void {
    this.sound('want');
  }

  clickGrandma(): void {
    void this.react('grandma', { sound: 'dumplings', clip: 'call', idle: 'wait' });
  }
  clickClerk(): void {
    void this.react('clerk', { sound: 'full', clip: 'point', idle: 'stand' });
  }

  /**
   * canMove is false when both limits of the block are the same, so it is shut in at both ends.
   */
  private picked(block: Block, canMove: boolean): void {
    this.sound('wordkey');
    if (canMove) return;
    block.shake();
    if (block.IsTaret) this.sound('stuck');
  }

  private bumped({ IsTaret }: Block): void {
    this.sound('Warn');
    if (IsTaret) this.sound('stuck');
  }

  /** There is a rack above the window, and luggage on the board. */
  private pulledAcross(block: Block, isForward: boolean): void {
    // The ending is compared, so 大行李 counts as luggage just like 行李.
    const isLuggage = block.info.word.join('').endsWith('行李');
    const where = block.isFlat ? 'flat' : 'upright';
    // For a flat block forward means up, towards the rack. 大行李 stands upright, so it gets the same
    // answer as other upright blocks.
    const sound = isLuggage && block.isFlat && isForward ? 'rack' : where;
    block.shake();
    this.interrupt(sound);
    void this.react('clerk', { clip: 'point', idle: 'stand' });
  }

  /**
   * The phrase itself is the name of its sound, so a new phrase needs a sound under exactly that
   * text.
   */
  private found(phrase: string): void {
    void managers().soundMgr.playSound('mainSound/pvb1');
    this.sound(phrase);
    void this.react('clerk', { clip: 'cheer', idle: 'stand' });
  }

  /**
   * The board has cleared CanCtr before the block slid to the exit, so no other block can be taken
   * meanwhile. Win waits for the block to drive out, but not for the hearts.
   */
  private async comesHome({ node }: Block): Promise<void> {
    this.sound('redBlockWin');
    this.loop('grandma', 'hug');
    await this.move(node, 0.3, { x: 1000 });
    this.sound('home');
    this.show('hearts');
    void this.play('hearts', 'animation');
    this.Win(1);
  }
}
