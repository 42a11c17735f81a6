// How the modes present themselves to the player.
import type { Paint } from '../stage/looks';

/**
 * Words, picture and colours by which a mode is shown; nothing here affects how it plays.
 */
export interface ModeLook {
  name: string;
  /** What one does there. */
  line: string;
  picture: string;
  paint: Paint;
}

/**
 * Keyed by the number of the mode, 0 to 4. The type promises a look for any number, yet a lookup
 * of 5 gives undefined at run time, so a new mode needs its entry here.
 */
export const modeLooks: Record<number, ModeLook> = {
  0: {
    name: '选关',
    line: '一关一个鬼点子',
    picture: 'compass',
    paint: { light: '#ffcf6b', dark: '#ff9f2e', rim: '#b4610c', edge: '#ffe9b8' },
  },
  1: {
    name: '新关抢先',
    line: '新鲜题，先来玩',
    picture: 'wrapped-gift',
    paint: { light: '#ff9d8a', dark: '#f0604f', rim: '#a93327', edge: '#ffd0c6' },
  },
  2: {
    name: '汉字小剧场',
    line: '把字拖进故事里',
    picture: 'performing-arts',
    paint: { light: '#7fd0ff', dark: '#3a9fe6', rim: '#1c639f', edge: '#c9ecff' },
  },
  3: {
    name: '连一连',
    line: '找朋友，连成对',
    picture: 'link',
    paint: { light: '#9fdc6c', dark: '#5cb542', rim: '#35762a', edge: '#d8f5b8' },
  },
  4: {
    name: '找词消除',
    line: '滑一滑，词不见',
    picture: 'magnifying-glass-tilted-left',
    paint: { light: '#c6a4f7', dark: '#9269d8', rim: '#5d3c9e', edge: '#e6d6ff' },
  },
};
