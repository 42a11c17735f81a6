/*
 * Hands the group 'strokes' to the shared runners for plays and endings.
 */
import { endAll, playAll } from '../../play/play-all';

playAll('strokes');
endAll('strokes');
