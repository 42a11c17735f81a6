/*
 * Scripts that find all ten reasons, and that show a panning finger finds none. Furniture is
 * opened before its find is tapped, because that find starts hidden.
 */
import { goesOn, swipe, tap, wait, waitFor, wins } from '../../play/script';

const find = (...names: string[]) => names.map((name) => tap(name, 1, 0.5));
/**
 * Tapping the phone only opens the chat.
 */
const chat = [tap('shouji'), waitFor('chatNode'), tap('closeBtn')];

export const plays = [
  wins(
    'everything is opened and found',
    find('yifu', 'wan', 'rili', 'naicha'),
    tap('chouti'),
    find('xkp'),
    tap('dianshi'),
    find('mnzb'),
    tap('guizi'),
    find('nxpy'),
    tap('sifangqian/floor'),
    waitFor('sfq'),
    find('sfq'),
    chat,
    find('daoqian'),
  ),
  goesOn('a finger that pans finds nothing', swipe('yifu', 60, 40), swipe('wan', -60, 10), wait(1)),
];
