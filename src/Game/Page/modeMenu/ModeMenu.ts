/*
 * Fills the scrolled list with one button for each configured mode that the game also knows. The
 * list is emptied first, so opening the page again does not double the buttons.
 */
import { gameConfig } from '../../../engines/configs/gameConfig';
import { instantiate, type NodeData } from '../../../stage/scene';
import type { ScrollView } from '../../../stage/scroll';
import { PageBase } from '../../Base/PageBase';
import type { PageArgs } from '../../pageArgs';
import { modes } from '../../System/progress';
import { ModeBtn } from './ModeBtn';

/** The modes that the configuration lists. */
export class ModeMenu extends PageBase {
  m_mainView: ScrollView | null = null;
  m_modeBtnPrfab: NodeData | null = null;

  override async OnPageOpen(args: PageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    const content = this.m_mainView?.content;
    content?.destroyChildren();
    for (const mode of gameConfig.MENU_SHOW_MODE) {
      if (!modes.includes(mode) || !this.m_modeBtnPrfab) continue;
      const button = instantiate(this.m_modeBtnPrfab);
      // The mode is set before the button joins the list, because ModeBtn reads it in onLoad.
      button.get(ModeBtn)?.BtnInit(mode);
      content?.addChild(button);
    }
    return opened;
  }
}
