import { riddlePlays } from '../riddlePlays';

export const plays = riddlePlays(['chicken', 'duck', 'speaking-head'], 'ear');
