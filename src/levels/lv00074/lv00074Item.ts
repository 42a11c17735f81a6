/*
 * Gives HeldThing a second class name and changes nothing in it.
 */
import { HeldThing } from '../find/HeldThing';

export class lv00074Item extends HeldThing {}
