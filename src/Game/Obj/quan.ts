import { prefab } from '../../stage/scene';
import { picture } from '../../stage/words';

/** The ring around a thing that was found. */
export const quan = prefab('quan', picture('found-ring', 150));
