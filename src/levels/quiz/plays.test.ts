import { playAll } from '../../play/play-all';

playAll('quiz');
