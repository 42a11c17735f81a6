import { endAll, playAll } from '../../play/play-all';

playAll('links');
endAll('links');
