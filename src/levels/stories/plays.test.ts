import { playAll } from '../../play/play-all';

playAll('stories', ['level0048']);
