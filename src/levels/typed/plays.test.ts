/*
 * Plays the scripts of typed levels by handing their family's name over.
 */
import { playAll } from '../../play/play-all';

playAll('typed');
