/*
 * Hands the fence levels to the shared playAll and endAll.
 */
import { endAll, playAll } from '../../play/play-all';

playAll('fences');
endAll('fences');
