// A swordsman who always walks alone beats everybody, but not a happy couple: 男 and 女 are 娚.
import { wiggle } from '../../../kit/wiggle';
import { BoxCollider } from '../../../stage/contacts';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { type Reaction, StoryLevel } from '../../baseScript/StoryLevel';

interface Fighter {
  name: string;
  tap: Reaction;
  shout: string;
  brace: string;
  cry: string;
  /** Runs at the swordsman after so many seconds; the others wait for him. */
  charge?: { after: number; run: string; hit: string };
  why: string;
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
    why: '单打独斗，正合他意。他最怕看见什么？成双成对！',
  },
  2: {
    name: 'Woman',
    tap: { sound: 'clickNv', clip: 'Nv_Dou', idle: 'Nv_Stand', rearm: 3 },
    shout: 'nvHan',
    brace: 'Nv_Dou',
    cry: 'nvFei',
    charge: { after: 0.7, run: 'Nv_Chong_01', hit: 'Nv_Chong_02' },
    why: '一个人上可不行，她身边还缺一位！',
  },
  3: {
    name: 'Old',
    tap: { sound: 'clickLao', clip: 'Lao_Dou', idle: 'Nao_Stand', rearm: 2.5 },
    shout: 'laoHan',
    brace: 'Lao_Dou',
    cry: 'laoFei',
    why: '老人家该歇歇了，让小两口一起上吧！',
  },
  4: {
    name: 'Child',
    tap: { sound: 'clickShao', clip: 'Shao_Dou', idle: 'Shao_Stand' },
    shout: 'shaoHan',
    brace: 'Shao_Dou',
    cry: 'shaoFei',
    why: '少侠还小，快叫爸爸妈妈一起来！',
  },
};
const couple = 5;

export class level43 extends StoryLevel {
  /** One of them has been beaten. */
  private isWarned = false;
  /** Who stands before the swordsman, who has not come home yet, and who wants to be next. */
  private inRing: Node | undefined;
  private readonly away = new Set<Node>();
  private readonly waiting = new Set<Node>();
  /** Has come to the aid of the other half. */
  private helper: Node | undefined;

  protected override opens(): void {
    this.sound(this.child('Nan').active ? 'together' : 'boast');
  }

  private tagOf(piece: Node): number {
    return piece.get(BoxCollider)?.tag ?? 0;
  }

  clickObject(piece: Node): void {
    const fighter = fighters[this.tagOf(piece)];
    if (!this.canMove) return;
    if (fighter) void this.react(fighter.name, fighter.tap);
    else this.sound('together');
  }

  clickJianKe(): void {
    if (this.canMove) void this.react('JianKe', { sound: 'clickJianKe', rearm: 1.3 });
  }

  setNodeInBettle(piece: Node): void {
    if (this.canMove) this.takesTurn(piece);
  }

  private partnerOf({ name }: Node): Node | undefined {
    const partner = { Man: 'Woman', Woman: 'Man' }[name];
    return partner === undefined ? undefined : this.child(partner);
  }

  /** One after the other, unless two belong together. */
  private takesTurn(piece: Node): void {
    const partner = this.partnerOf(piece);
    if (partner && this.away.has(partner)) this.helps(piece);
    else if (this.inRing) {
      this.waiting.add(piece);
      this.piece(piece).goHome();
      this.sound('queue');
    } else if (this.tagOf(piece) === couple) {
      this.canMove = false;
      void this.nanInBettle();
    } else void this.loses(piece, fighters[this.tagOf(piece)]);
  }

  private callsNext(): void {
    const all = [...this.waiting];
    this.waiting.clear();
    for (const piece of all) this.takesTurn(piece);
  }

  // ---- fights

  private async loses(piece: Node, fighter: Fighter): Promise<void> {
    const isLast = this.isWarned;
    this.inRing = piece;
    this.away.add(piece);
    this.piece(piece).canMove = false;
    for (const step of this.alone(piece, fighter)) {
      await step();
      if (this.isHelped(piece)) return this.goTogether(piece, fighter);
    }
    this.sound('next');
    // Time for whoever has heard the cry.
    if (isLast) await this.wait(1);
    if (this.isHelped(piece)) return this.goTogether(piece, fighter);
    this.inRing = undefined;
    if (isLast && this.waiting.size === 0 && !this.child('Nan').active) {
      this.Lose(1, fighter.why);
      return;
    }
    const isHome = this.limpsBack(piece, fighter);
    this.callsNext();
    await isHome;
    if (this.isHelped(piece)) await this.goTogether(piece, fighter);
  }

  private alone(piece: Node, fighter: Fighter): (() => Promise<void>)[] {
    const { shout, brace, charge, cry } = fighter;
    if (!charge) void this.attack();
    const run = charge && [
      () => {
        void this.play(piece, charge.run);
        return this.wait(0.3);
      },
      () => this.move(piece, 0.5, { x: -50 }),
      () => {
        void this.play(piece, charge.hit);
        this.sound('kick');
        this.scheduleOnce(() => void this.play('JianKe', 'JianKe_Da'), 0.3);
        return this.wait(0.5);
      },
    ];
    return [
      () => this.move(piece, 0.3, this.child('bettleArea').position),
      () => {
        this.sound(shout);
        return this.wait(0.3);
      },
      () => {
        void this.play(piece, brace);
        return this.wait(charge?.after ?? 2);
      },
      ...(run ?? []),
      () => {
        this.sound(cry);
        return this.move(piece, 1, { x: stage.visible.width / 2 + 200, angle: -1080 });
      },
    ];
  }

  /** Whoever was beaten and has another chance comes in again on the other side. */
  private comesBack(piece: Node, { tap }: Fighter): void {
    const outside = stage.visible.width / 2 + 120;
    if (piece.x > outside) piece.x = -outside;
    piece.angle = 0;
    if (tap.idle) this.loop(piece, tap.idle);
    this.loop('JianKe', 'JianKe_Stand');
  }

  /** The first one who is beaten comes home, and somebody wise has seen it. */
  private async limpsBack(piece: Node, fighter: Fighter): Promise<void> {
    this.comesBack(piece, fighter);
    const { x, y } = this.piece(piece).prePos ?? piece.position;
    piece.y = y;
    await this.wait(0.6);
    await this.move(piece, 0.7, { x });
    this.isWarned = true;
    if (this.isHelped(piece)) return;
    this.away.delete(piece);
    this.piece(piece).canMove = true;
    if (this.child('Nan').active) return;
    this.sound('clickLao');
    for (const name of ['Man', 'Woman']) {
      if (!this.away.has(this.child(name))) wiggle(this.child(name), 8);
    }
  }

  // ---- one calls, the other comes

  private helps(piece: Node): void {
    this.helper = piece;
    this.piece(piece).canMove = false;
    this.sound(piece.name === 'Man' ? 'hisAid' : 'herAid');
  }
  private isHelped(piece: Node): boolean {
    return this.helper !== undefined && this.helper === this.partnerOf(piece);
  }

  private async goTogether(piece: Node, fighter: Fighter): Promise<void> {
    this.comesBack(piece, fighter);
    this.away.delete(piece);
    if (this.inRing === piece) this.inRing = undefined;
    await this.changeWordNan(piece);
    await this.wait(0.8);
    // A finger may have been faster.
    if (this.canMove) this.takesTurn(this.child('Nan'));
  }

  /** He does not wait for the old and the young. */
  private attack(): Promise<void> {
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
    const other = this.child(piece.name === 'Man' ? 'Woman' : 'Man');
    if (this.away.has(other)) {
      this.helps(piece);
      return;
    }
    for (const one of [piece, other]) this.waiting.delete(one);
    const nan = this.child('Nan');
    await this.locked(async () => {
      this.sound('compose');
      const { x, y } = other.position;
      const side = piece.name === 'Man' ? 1 : -1;
      nan.position = { x: Math.max(x - 40, -225), y };
      Object.assign(nan, { opacity: 0, scale: 0 });
      this.show(nan);
      await this.move(piece, 0.3, { x: x - side * 90, y });
      void this.move(piece, 0.5, { x: x - side * 20, opacity: 0, scale: 0 });
      void this.move(other, 0.5, { opacity: 0, scale: 0 });
      await this.wait(0.2);
      await this.move(nan, 0.5, { opacity: 255, scale: 1 }, 'backOut');
      this.hide(piece, other);
      this.piece(nan).settle();
      this.sound('together');
      void this.heart({ x: x + 50, y: y + 50 });
    });
  }

  private async heart(place: { x: number; y: number }): Promise<void> {
    this.child('AiXin').position = place;
    this.show('AiXin');
    await this.play('AiXin', 'AiXin');
    this.hide('AiXin');
  }
}
