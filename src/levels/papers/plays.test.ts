/*
 * Runs the shared play and ending tests for the papers.
 */
import { endAll, playAll } from '../../play/play-all';

playAll('papers');
endAll('papers');
