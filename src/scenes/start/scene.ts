/*
 * Lays out the first scene, with the UIRoot that start.onLoad looks up by name.
 */
import { node } from '../../stage/scene';
import { startPicture } from './picture';
import { start } from './start';

export const startScene = [node('Canvas', start, startPicture), node('UIRoot')];
