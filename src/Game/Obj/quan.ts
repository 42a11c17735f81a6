import { prefab } from '../../stage/scene';
import { picture } from '../../stage/words';

/** The ring around a thing that was found. It draws itself when its `fillRange` grows. */
export const quan = prefab('quan', picture('found-ring', 150, { fill: 'round', fillRange: 0 }));
