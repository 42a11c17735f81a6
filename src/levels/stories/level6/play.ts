/*
 * Scripted playthroughs of the level: one win, four ways to lose, and one long play in which
 * nothing is decided. They drive the scene by node name, so a renamed node breaks them.
 */
import { drag, goesOn, loses, sees, seesNo, tap, wait, waitFor, wins } from '../../../play/script';

/**
 * The wait outlasts the 1.4 second eating clip. eatPitch marks a brother as fed only after that
 * clip, so a second peach dropped sooner would not count as one too many.
 */
const feed = (peach: number, who: string) => [drag(`Tao${peach}`, `btn${who}`), wait(2)];
const feedAll = [feed(1, 'Zhang'), feed(2, 'Liu'), feed(3, 'Guan')].flat();

export const plays = [
  wins(
    'a peach for each, and the second brother on the altar',
    feedAll,
    waitFor('guan_6', 0.5),
    drag('guan_6', 'altar'),
  ),
  loses('two peaches are too many', feed(1, 'Guan'), feed(2, 'Guan')),
  loses('so is a name after a peach', feedAll, drag('guan_6', 'btnLiu')),
  loses('he gets his wine', tap('btnGuan')),
  loses('three taps, and the third brother leaves', tap('btnZhang', 3, 2.6)),
  goesOn(
    'a peach on the altar comes back, and who is asked answers',
    drag('altar', { x: -245, y: -280 }),
    drag('Tao1', 'Gong'),
    wait(0.5),
    drag('Tao2', { x: 122, y: -500 }),
    tap('btnLiu', 2, 2.6),
    tap('btnZhang', 2, 1),
    sees('Tao1'),
    feed(1, 'Zhang'),
    seesNo('Tao1'),
    feed(2, 'Liu'),
    feed(3, 'Guan'),
    drag('guan_6', { x: 0, y: -500 }),
    wait(0.5),
    tap('btnZhang', 3, 2.6),
    sees('btnZhang'),
  ),
];
