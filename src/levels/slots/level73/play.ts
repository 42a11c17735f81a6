import { riddlePlays } from '../riddlePlays';

export const plays = riddlePlays(['snake', 'foot'], 'bird');
