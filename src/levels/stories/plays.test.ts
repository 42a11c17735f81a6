/*
 * Puts the levels of the stories folder through the shared play checks.
 */
import { endAll, playAll } from '../../play/play-all';

playAll('stories', ['level0048']);
endAll('stories', ['level0048']);
