import { playAll } from '../../play/play-all';

playAll('strokes');
