/*
 * Hands the 'live' group of levels to the shared checks.
 */
import { endAll, playAll } from '../../play/play-all';

playAll('live');
endAll('live');
