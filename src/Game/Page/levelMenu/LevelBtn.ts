/*
 * Runs one button of the level menu: it draws the level as open or locked and turns a tap into a
 * refusal, a video offer or a game. Init fills the button from a record, and afterwards Refresh
 * takes the lock away once the level system reports the level as open. One rule, read from the
 * device, decides both whether a lock is drawn and what a tap on a locked level does.
 */
import { device } from '../../../engines/device';
import { managers, modules } from '../../../engines/gameEngine';
import { node_component } from '../../../engines/libs/node_component';
import { menuMusic } from '../../../engines/managers/soundManager';
import type { LevelRecord } from '../../../levels/record';
import { Label, Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { pictures } from '../../../stage/pictures';
import { after } from '../../../stage/time';
import { ClickBase } from '../../Base/ClickBase';
import { mainRoot } from '../../MainRoot';
import { playLevel } from '../../playLevel';
import { isTravelling } from '../../travel';

/** What a locked level shows, and what a tap on it does. */
interface LockRule {
  /**
   * Can be false while tap is 'offer': the level then looks open and the tap brings the dialog.
   */
  isSeen: boolean;
  tap: 'refuse' | 'offer' | 'play';
}

/**
 * The order of the tests matters. Bytedance on ios meets the first and gets 'offer', though the
 * second would refuse it for not being android. A browser on android meets neither and gets
 * 'play', so a lock there is neither shown nor enforced.
 */
function lockRule(): LockRule {
  const { platform, system } = device;
  const isSeen = platform === 'oppo' || platform === 'vivo' || system !== 'android';
  if (platform === 'vivo' || platform.startsWith('bytedance')) return { isSeen, tap: 'offer' };
  if (platform === 'oppo' || system !== 'android') return { isSeen, tap: 'refuse' };
  return { isSeen, tap: 'play' };
}

/** A level in the level menu. */
export class LevelBtn extends ClickBase {
  m_levelNum = 1;
  m_mode = 0;
  levelObj: LevelRecord | null = null;
  /** The button made just before this one. */
  lastBtn: LevelBtn | null = null;
  /**
   * Up from a tap until its outcome is settled; taps in between are dropped. Each way out has to
   * lower it, or the button stays dead until Refresh.
   */
  isStartGame = false;

  private part(name: string): Node {
    return this.node.child(name);
  }
  /**
   * Asked anew at each read, so there is no copy to update after an unlock.
   */
  get locked(): boolean {
    return !mainRoot.levelSystem.GetUnlockLevel(this.m_mode).includes(this.m_levelNum);
  }

  Init(level: number, mode: number, record: LevelRecord, sign: string): void {
    this.m_levelNum = level;
    this.m_mode = mode;
    this.levelObj = record;
    const write = (path: string, text: string) => {
      const label = this.part(path).get(Label);
      if (label) label.text = text;
    };
    // Both faces are written whichever one shows, because Refresh only switches Layer2 off and
    // must find Layer ready.
    for (const [face, caption] of [
      ['Layer', 'LevelNum'],
      ['Layer2', 'LevelStr'],
    ]) {
      write(`${face}/${caption}`, record.levelTitle);
      write(`${face}/sign`, sign);
      write(`${face}/number`, `${level}`);
    }
    // Not awaited: the large character stands in until the picture has come, and stays if there is
    // none.
    void this.LoadImg();
    const { locked } = this;
    const { isSeen } = lockRule();
    this.part('Layer2').active = this.part('lockBg').active = locked && isSeen;
    // Only where locks are not seen, what is won has a mark.
    const isPassed = !locked && mainRoot.levelSystem.GetPassLevel(mode, level);
    this.part('Layer/dui').active = isPassed && !isSeen;
  }

  /** The level's own picture, where it has one. */
  async LoadImg(): Promise<void> {
    const wanted = this.levelObj?.levelImg;
    const name = wanted && (await node_component.loadSpriteFrame(wanted));
    // The menu empties far pages, so the button may be gone by the time the picture has loaded.
    if (!name || !this.isValid) return;
    for (const face of ['Layer', 'Layer2']) {
      const sprite = this.part(`${face}/showImg`).get(Sprite);
      if (!sprite) continue;
      // Brings the picture to a width of 110 whatever its file has: one 220 wide gets a zoom of
      // 0.5.
      sprite.zoom = 110 / pictures.info(name).width;
      sprite.picture = name;
      sprite.node.active = true;
      this.part(`${face}/sign`).active = false;
    }
  }

  /**
   * Only takes a lock away. It never draws one, and leaves the mark of a passed level as Init set
   * it.
   */
  Refresh(): void {
    this.isStartGame = false;
    if (!this.locked) this.part('Layer2').active = this.part('lockBg').active = false;
  }

  // ---- touches: what a swipe takes over starts nothing

  protected override listen(): void {
    const { node } = this;
    node.on('touchstart', (event) => this.press(event), this);
    node.on('touchcancel', () => this.OnUp(), this);
    node.on('touchgone', () => this.OnUp(), this);
    node.on(
      'touchend',
      () => {
        // Not awaited, so the button regains its size at once, even while a level is still
        // opening.
        void this.ClickUp();
        this.OnUp();
      },
      this,
    );
  }
  override OnDown(): void {
    super.OnDown();
    this.node.scale = 0.95;
  }
  override OnUp(): void {
    super.OnUp();
    this.node.scale = 1;
  }
  override ClickDown(): void {}
  override OnDowning(): void {}

  override async ClickUp(): Promise<void> {
    if (this.isStartGame) return;
    this.isStartGame = true;
    void managers().soundMgr.playSound('mainSound/anNiu');
    const { tap } = lockRule();
    if (this.locked && tap === 'refuse') {
      modules().uiControlModule.showMessageBox('请先通过之前的关卡');
      this.isStartGame = false;
    } else if (this.locked && tap === 'offer') this.offerUnlock();
    else await this.play();
  }

  private async play(): Promise<void> {
    const { soundMgr } = managers();
    // Another finger was faster.
    const isSecond = isTravelling();
    soundMgr.stopMusic();
    const isOpen = await playLevel(this.m_mode, { level: this.m_levelNum, fresh: true });
    // The menu's music returns when no level opened. If another journey was already under way, it
    // stays off so as not to play over that one.
    if (!isOpen && !isSecond) soundMgr.playMusic(menuMusic);
    // The menu still fades away for a moment.
    after(isOpen ? 1 : 0, () => {
      this.isStartGame = false;
    });
  }

  private offerUnlock(): void {
    modules().uiControlModule.showDialogBox({
      title: '解锁关卡',
      message: '解锁关卡',
      ok: '欣赏',
      cancel: '不了',
      videos: 1,
      videoTag: '看视频提前解锁关卡',
      // Either answer lowers isStartGame, but only a watched video unlocks. ChangeLevel has to
      // precede Refresh, which reads the lock from the level system. The first button of a page
      // has no lastBtn.
      onResult: (watched) => {
        this.isStartGame = false;
        if (!watched) return;
        mainRoot.levelSystem.ChangeLevel(this.m_levelNum, this.m_mode);
        this.Refresh();
        this.lastBtn?.Refresh();
        modules().uiControlModule.showMessageBox(`第${this.m_levelNum}关已解锁`);
      },
    });
  }
}
