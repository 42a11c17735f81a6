// A swordsman who always walks alone beats everybody, but not a happy couple: 男 and 女 are 娚.
import { BoxCollider } from '../../../stage/contacts';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { type Reaction, StoryLevel } from '../../baseScript/StoryLevel';

/**
 * What one challenger does in a fight and when tapped. The strings name nodes, clips and sounds,
 * so they must match scene.ts and the level's sounds.
 */
interface Fighter {
  name: string;
  tap: Reaction;
  shout: string;
  brace: string;
  cry: string;
  /** Runs at the swordsman after so many seconds; the others wait for him. */
  charge?: { after: number; run: string; hit: string };
}

/** By the tag of the piece. */
const fighters: Record<number, Fighter> = {
  1: {
    name: 'Man',
    tap: { sound: 'clickMan', clip: 'Nan_Dou', idle: 'Nan_Stand_01', rearm: 2 },
    shout: 'nanHan',
    brace: 'Nan_Dou',
    cry: 'nanFei',
    charge: { after: 1.7, run: 'Nan_Chong_01', hit: 'Nan_Chong_02' },
  },
  2: {
    name: 'Woman',
    tap: { sound: 'clickNv', clip: 'Nv_Dou', idle: 'Nv_Stand', rearm: 3 },
    shout: 'nvHan',
    brace: 'Nv_Dou',
    cry: 'nvFei',
    charge: { after: 0.7, run: 'Nv_Chong_01', hit: 'Nv_Chong_02' },
  },
  3: {
    name: 'Old',
    tap: { sound: 'clickLao', clip: 'Lao_Dou', idle: 'Nao_Stand', rearm: 2.5 },
    shout: 'laoHan',
    brace: 'Lao_Dou',
    cry: 'laoFei',
  },
  4: {
    name: 'Child',
    tap: { sound: 'clickShao', clip: 'Shao_Dou', idle: 'Shao_Stand' },
    shout: 'shaoHan',
    brace: 'Shao_Dou',
    cry: 'shaoFei',
  },
};
/**
 * The tag of Nan. It has no entry in fighters, so clickObject ignores it and setNodeInBettle has
 * to ask for it before looking up a fighter.
 */
const couple = 5;

export class level43 extends StoryLevel {
  protected override opens(): void {
    this.sound('boast');
  }

  /**
   * A piece without a collider gives 0, which is no fighter's tag.
   */
  private tagOf(piece: Node): number {
    return piece.get(BoxCollider)?.tag ?? 0;
  }

  clickObject(piece: Node): void {
    const fighter = fighters[this.tagOf(piece)];
    if (fighter && this.canMove) void this.react(fighter.name, fighter.tap);
  }

  clickJianKe(): void {
    if (this.canMove) void this.react('JianKe', { sound: 'clickJianKe', rearm: 1.3 });
  }

  // ---- fights

  setNodeInBettle(piece: Node): void {
    if (!this.canMove) return;
    // Set before the first wait, so another drop during the fight returns above. It is not given
    // back here, because both ways end the level.
    this.canMove = false;
    const tag = this.tagOf(piece);
    void (tag === couple ? this.nanInBettle() : this.loses(piece, fighters[tag]));
  }

  /**
   * The times add up from the drop. Man braces at 0.6, crouches at 2.3, rushes from 2.6 to 3.1 and
   * cries out at 3.6; Woman, who waits 0.7 instead of 1.7, is one second earlier throughout.
   */
  private async loses(piece: Node, { shout, brace, charge, cry }: Fighter): Promise<void> {
    // Old and Child have no charge, so attack runs alongside and is not awaited. Their cry comes
    // at 0.3 + 0.3 + 2 = 2.6 seconds, shortly after the swordsman strikes at 2.3.
    if (!charge) void this.attack();
    await this.move(piece, 0.3, this.child('bettleArea').position);
    this.sound(shout);
    await this.wait(0.3);
    void this.play(piece, brace);
    await this.wait(charge?.after ?? 2);
    if (charge) {
      void this.play(piece, charge.run);
      await this.wait(0.3);
      await this.move(piece, 0.5, { x: -50 });
      void this.play(piece, charge.hit);
      this.sound('kick');
      // Scheduled rather than awaited: his blow starts 0.3 into the pause of 0.5 below, just
      // before the challenger flies off.
      this.scheduleOnce(() => void this.play('JianKe', 'JianKe_Da'), 0.3);
      await this.wait(0.5);
    }
    this.sound(cry);
    // Three full turns while flying to 200 beyond the right edge, however wide the screen is.
    await this.move(piece, 1, { x: stage.visible.width / 2 + 200, angle: -1080 });
    this.sound('next');
    this.Lose();
  }

  /** He does not wait for the old and the young. */
  private attack(): Promise<void> {
    // The times count from the start of the attack, not from the step before: the run begins at
    // 1.5, takes 0.5 and arrives for the kick at 2. Changing one of them means checking the waits
    // in loses as well.
    return this.steps('JianKe', [
      [1.2, () => void this.play('JianKe', 'JianKe_Chong_01')],
      [1.5, () => void this.move('JianKe', 0.5, { x: 104 })],
      [
        2,
        () => {
          void this.play('JianKe', 'JianKe_Chong_02');
          this.sound('kick');
        },
      ],
      [2.3, () => void this.play('JianKe', 'JianKe_Da')],
    ]);
  }

  /** Nothing hurts him more than a happy couple. */
  async nanInBettle(): Promise<void> {
    const { x, y } = this.child('bettleArea').position;
    // He needs room to fall.
    await this.move('Nan', 0.3, { x: x - 40, y });
    await this.wait(0.3);
    this.sound('guGua');
    void this.play('Nan', 'Nan_GuGua');
    // Nan_GuGua takes 1.3 seconds, so it is over before it is played a second time.
    await this.wait(1.5);
    this.sound('pity');
    this.loop('JianKe', 'JianKe_Suan');
    void this.play('Nan', 'Nan_GuGua');
    await this.wait(1.5);
    this.sound('jianKeSi');
    void this.play('JianKe', 'JianKe_Dao');
    void this.shift('JianKe', 0.4, { x: 20 });
    this.Win(2);
  }

  // ---- two become one

  /** The one that was carried goes to the one that waits. */
  async changeWordNan(piece: Node): Promise<void> {
    // Anything but Man is taken for Woman, so the piece must be one of the two.
    const other = this.child(piece.name === 'Man' ? 'Woman' : 'Man');
    const nan = this.child('Nan');
    await this.locked(async () => {
      this.sound('compose');
      const { x, y } = other.position;
      // Man comes to rest on the left of Woman, Woman on the right of Man. With Woman at -90, Man
      // moves to -180 and then shrinks towards -110.
      const side = piece.name === 'Man' ? 1 : -1;
      // Beside Woman at -90 this gives -130. Beside Man at -266 it would be -306, and the limit of
      // -225 keeps the wide figure inside the left edge.
      nan.position = { x: Math.max(x - 40, -225), y };
      // Made invisible before show, or the couple would flash up at full size before growing.
      Object.assign(nan, { opacity: 0, scale: 0 });
      this.show(nan);
      await this.move(piece, 0.3, { x: x - side * 90, y });
      void this.move(piece, 0.5, { x: x - side * 20, opacity: 0, scale: 0 });
      void this.move(other, 0.5, { opacity: 0, scale: 0 });
      // The two vanish within 0.5 seconds while Nan grows from 0.2 to 0.7, so the change overlaps
      // and both are gone before they are hidden.
      await this.wait(0.2);
      await this.move(nan, 0.5, { opacity: 255, scale: 1 }, 'backOut');
      this.hide(piece, other);
      this.piece(nan).settle();
      void this.heart({ x: x + 50, y: y + 50 });
    });
  }

  /**
   * changeWordNan does not wait for this, so its locked part can end while the hearts still play.
   */
  private async heart(place: { x: number; y: number }): Promise<void> {
    this.child('AiXin').position = place;
    this.show('AiXin');
    await this.play('AiXin', 'AiXin');
    this.hide('AiXin');
  }
}
