import { NativeSys } from '../../OppoScripts/NativeSys/NativeSys';
import { wholeScreen } from '../../stage/layout';
import { node } from '../../stage/scene';
import { area } from '../../stage/words';

/** What five modes play in. The level lies in the "GamePlayLayer". */
export const normalMode = [
  node(
    'Canvas',
    node('background', wholeScreen, area(0, 0, '#bfe6ff')),
    node('GamePlayLayer'),
    NativeSys,
  ),
];
