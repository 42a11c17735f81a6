import { endAll, playAll } from '../../play/play-all';

playAll('words');
// A chain has to be emptied first, which the plays don't do.
endAll('words', ['level78']);
