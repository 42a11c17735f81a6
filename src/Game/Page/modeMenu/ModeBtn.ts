/*
 * Shows one mode as a button and leads a tap into that mode. BtnInit has to set the mode before
 * onLoad, which picks name, paint and pictures by it and writes the progress. A tap goes from
 * OnEnterBtn, which holds off repeats, to press, which settles whether the mode must be unlocked
 * or paid with power, and on to enter, which starts a level or opens the level menu.
 */
import { gameConfig } from '../../../engines/configs/gameConfig';
import type { GAME_MODE } from '../../../engines/configs/gameMode';
import { modules, services } from '../../../engines/gameEngine';
import { node_component } from '../../../engines/libs/node_component';
import { errors } from '../../../stage/errors';
import { type Label, Plate, type Sprite } from '../../../stage/looks';
import type { TouchEvent } from '../../../stage/touch';
import { Const } from '../../Const';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import { modeLooks } from '../../modes';
import { hasPowerFor, offerPower, playLevel } from '../../playLevel';
import type { ModeImages } from '../../Services/ConfigService';
import { showPicture } from '../showPicture';
import { LockedMode } from './LockedMode';

/** Enters a mode, or opens a locked one for some videos. */
export class ModeBtn extends LockedMode {
  /** Stands outside the mode menu: its pictures have an "O" after their names. */
  isOutBtn = false;
  m_mode: GAME_MODE = 0;
  contentImg: Sprite | null = null;
  titleImg: Sprite | null = null;
  /** The name in words, for a mode without a picture of it. */
  titleLabel: Label | null = null;
  levelProgress: Label | null = null;
  /** Sets the content picture on the lower edge of the button. */
  autoWidge = false;
  private isEntering = false;

  /**
   * Stores the mode and draws nothing, so a call after onLoad would leave the pictures of the
   * former mode.
   */
  BtnInit(mode: GAME_MODE): void {
    this.m_mode = mode;
  }
  override onLoad(): void {
    const { m_mode: mode, titleLabel, contentImg } = this;
    const look = modeLooks[mode];
    if (titleLabel) titleLabel.text = look?.name ?? Const.MODE_NAME_MAP[mode];
    const face = this.node.get(Plate);
    if (look && face) face.paint = look.paint;
    const images = mainRoot.ConfigSerive.ModeImgMap.get(mode);
    // Pictures from the configuration go before the look's own. They are not awaited: a failure is
    // reported, and the rest of the button still stands.
    if (images) this.showImages(images).catch((error) => errors.report(error));
    else if (look && contentImg) showPicture(contentImg, look.picture, 92, 92);
    this.RefreshInfo();
  }

  private async showImages(images: ModeImages): Promise<void> {
    const { titleImg, titleLabel, contentImg } = this;
    const pathOf = (name: string) => `Img/Mode/${name}${this.isOutBtn ? 'O' : ''}`;
    if (titleImg) {
      // The words go once the picture is there. If loading fails they stay, and the content
      // picture is not tried.
      await node_component.loadResourcesPicture(pathOf(images.titleImg), titleImg);
      if (titleLabel) titleLabel.text = '';
    }
    if (!contentImg) return;
    await node_component.loadResourcesPicture(pathOf(images.contentImg), contentImg);
    const { node } = contentImg;
    // Measured after loading, since the picture may change the height. A height of 92 on a button
    // of 150 gives y = -29; with both anchored in the middle, the lower edges meet at -75.
    if (this.autoWidge) node.y = (node.height - this.node.height) / 2;
  }

  override RefreshInfo(): void {
    super.RefreshInfo();
    const { m_mode: mode, levelProgress } = this;
    if (!levelProgress) return;
    const { levelSystem } = mainRoot;
    levelProgress.text = `${levelSystem.GetFarLevel(mode)}:${levelSystem.GetMaxLevel(mode)}`;
  }

  async OnEnterBtn(_event: TouchEvent, data: string): Promise<void> {
    // Who taps again while the menu is on its way pays once, also with another finger on another mode.
    if (this.isEntering || mainRoot.uiSystem.pageMap.has(PAGE.LEVELMENU)) return;
    this.isEntering = true;
    try {
      // The data is text: '1' asks for a level at once, '0' for the level menu.
      await this.press(Boolean(Number(data)));
    } finally {
      this.isEntering = false;
    }
  }

  private async press(startsLevel: boolean): Promise<void> {
    if (this.isLocked) {
      // Unlocking stands in for the price: isPaid is false, so enter takes no power for the menu.
      if (await this.unlock()) await this.enter(startsLevel, false);
    } else if (!hasPowerFor(this.m_mode)) offerPower();
    else await this.enter(startsLevel, true);
  }

  private async enter(startsLevel: boolean, isPaid: boolean): Promise<void> {
    const { m_mode: mode } = this;
    if (!mainRoot.levelSystem.GetSignleLevelInfo(mode)) {
      modules().uiControlModule.showMessageBox('敬请期待');
    } else if (startsLevel) await playLevel(mode, { fresh: true, isPaid });
    else {
      await new Promise<void>((done) => {
        const shown = () => {
          // Taken when the menu reports that it is shown, so a menu that fails to open before that
          // costs nothing.
          if (isPaid) services().userSrv.setPower(-gameConfig.MODE_POWER[mode], true, true);
          done();
        };
        // Whichever comes first ends the wait, a rejection too, so OnEnterBtn can clear its flag.
        // Later calls of done change nothing.
        mainRoot.UISystem.OpenPage(PAGE.LEVELMENU, { mode }, shown).then(done, done);
      });
    }
  }
}
