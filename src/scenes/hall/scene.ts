import { click } from '../../stage/button';
import { wholeScreen } from '../../stage/layout';
import { at, node, use } from '../../stage/scene';
import { area } from '../../stage/words';
import { bigButton, OUTSTANDING } from '../../XqModuleRes/frame/words';
import { logo } from '../start/picture';
import { hall as menu } from './hall';

export const hall = [
  node(
    'Canvas',
    wholeScreen,
    node('sky', wholeScreen, area(0, 0, '#93d8fb')),
    node('title', at(0, 400), logo),
    bigButton('startBtnAni', '开始', OUTSTANDING, 420, [click(menu, 'onBtnStart', '2')]),
    use(menu),
  ),
];
