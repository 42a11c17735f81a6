/*
 * Builds the two reading pages from one pattern: a veiled panel with a scrolling text and a button
 * that closes it. Title, words and closing method are all that differ.
 */
import { click } from '../../stage/button';
import { anchor, at, node, prefab, ref, size, use } from '../../stage/scene';
import { ScrollView } from '../../stage/scroll';
import { text } from '../../stage/words';
import { ink } from '../../XqModuleRes/frame/paints';
import { bigButton, OUTSTANDING, panel, veil } from '../../XqModuleRes/frame/words';
import { personal } from '../personal';
import { privacy, service } from './texts';

/**
 * `content` hangs from its upper edge at y 470, half of the view's 940, so a text of any length
 * starts at the top. The `ref` counts from the prefab's root, not from `view`.
 */
const page = (title: string, words: string, close: 'OnBtnConfirm' | 'OnBtncloseServer') =>
  prefab(
    title,
    veil,
    panel(
      'window',
      706,
      1180,
      title,
      node(
        'view',
        at(0, 50),
        size(610, 940),
        node(
          'content',
          anchor(0.5, 1),
          at(0, 470),
          text(words, 30, { family: 'text', align: 'left', width: 600, lineHeight: 1.55, ink }),
        ),
        use(ScrollView, { content: ref('window/view/content') }),
      ),
      bigButton('read', '我看完了', OUTSTANDING, 320, [click(personal, close)], at(0, -506)),
    ),
  );

export const privacyPage = () => page('隐私政策', privacy(), 'OnBtnConfirm');
export const servicePage = () => page('服务协议', service(), 'OnBtncloseServer');
