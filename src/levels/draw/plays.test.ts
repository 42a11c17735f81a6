/*
 * Runs the plays of the draw levels through the shared `playAll`.
 */
import { playAll } from '../../play/play-all';

playAll('draw', ['level146']);
