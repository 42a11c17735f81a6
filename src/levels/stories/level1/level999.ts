// The queue under another name, for a second scene; none uses it yet.
import { dragMan } from './dragMan';
import { level1 } from './level1';

export class level999 extends level1 {}
export class dragMan999 extends dragMan {}
