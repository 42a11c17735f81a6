/*
 * Plays the level by script. Both winning runs collect the same ten reasons, three on view, four
 * behind something, then the apology, the clothes and the chat, but in a different order: one ends
 * with the chat, the other with the apology, because the level ends differently after each. The
 * other two runs check a panning finger and taps on mere props.
 */
import { goesOn, swipe, tap, wait, waitFor, wins } from '../../../play/script';

const find = (...names: string[]) => names.map((name) => tap(name, 1, 0.5));
/**
 * The thing is hidden until its door has been tapped, hence the wait between the two taps.
 */
const open = (door: string, thing: string) => [tap(door), waitFor(thing), ...find(thing)];
const onView = find('wan', 'rili', 'naicha');
const clothes = [swipe('sofa-red', 0, 200), ...find('yifu')];
const opened = [
  open('chouti', 'xkp'),
  open('dianshi', 'mnzb'),
  open('guizi', 'nxpy'),
  open('sifangqian/floor', 'sfq'),
].flat();
const chat = [tap('shouji'), waitFor('chatNode'), tap('closeBtn')];

export const plays = [
  wins('everything is opened and found', wait(3), onView, opened, find('daoqian'), clothes, chat),
  wins('he says sorry last', chat, clothes, opened, onView, find('daoqian')),
  goesOn(
    'a finger that pans finds what it came down on',
    swipe('rili', 60, 40),
    swipe('wan', -60, 10),
    wait(1),
  ),
  goesOn('what is no reason says so', wait(5), tap('photo-of-two'), wait(4), tap('alarm-clock')),
];
