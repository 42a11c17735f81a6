import { at, node } from '../../stage/scene';
import { picture } from '../../stage/words';
import { logo } from '../start/picture';

export const hall = [
  node(
    'Canvas',
    node('lake', picture('backdrop-lake', 1000, { endless: true })),
    node('title', at(0, 400), logo),
  ),
];
