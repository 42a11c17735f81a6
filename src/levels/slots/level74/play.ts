import { riddlePlays } from '../riddlePlays';

export const plays = riddlePlays(['cat-face', 'loudly-crying-face', 'mouse-face'], 'dog-face');
