/*
 * Describes two round menu buttons, each with its icon, its click method and the component that
 * owns the method.
 */
import { click } from '../stage/button';
import { type NodeData, node } from '../stage/scene';
import { picture } from '../stage/words';
import { paints } from '../XqModuleRes/frame/paints';
import { roundButton } from '../XqModuleRes/frame/words';
import { BtnAddShort } from './BtnAddShort';
import { MoreBtn } from './MoreBtn';

/**
 * Whatever `node` takes after its name. Callers can thus add a position such as `at(-100, 0)`,
 * which is handed on to `roundButton` last.
 */
type Word = Parameters<typeof node>[1];

// For the main menu; each is gone where its host is not.

export const moreButton = (...more: Word[]): NodeData =>
  roundButton(
    'MoreBtn',
    paints.yellow,
    node('icon', picture('video-game', 52)),
    [click(MoreBtn, 'OnBtnMore')],
    MoreBtn,
    ...more,
  );

export const shortcutButton = (...more: Word[]): NodeData =>
  roundButton(
    'BtnAddShort',
    paints.orange,
    node('icon', picture('mobile-phone-with-arrow', 52)),
    [click(BtnAddShort, 'OnBtnAddShort')],
    BtnAddShort,
    ...more,
  );
