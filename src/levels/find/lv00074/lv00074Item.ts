/*
 * Adds nothing to HeldThing, but is the class lv00074 looks up.
 */
import { HeldThing } from '../HeldThing';

export class lv00074Item extends HeldThing {}
