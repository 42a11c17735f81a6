/*
 * Hands the quiz family to playAll, then to endAll.
 */
import { endAll, playAll } from '../../play/play-all';

playAll('quiz');
endAll('quiz');
