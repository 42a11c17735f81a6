/*
 * Playthroughs that drag names onto the rooster, in good order, in a hurry, and onto wrong places.
 */
import { drag, goesOn, tap, wait, wins } from '../../../play/script';
import { labels, parts } from './parts';

/**
 * Aims at the spot where a part's name appears; `on` sends it to another part.
 */
const put = (name: string, on = name) => {
  const { x, y } = parts.find((part) => part.name === on)?.label ?? { x: 0, y: 0 };
  return drag(`datiKuang/${name}`, ['jiImage', x, y]);
};

/**
 * A landing takes two moves of 0.3 seconds: waiting 0.7 lets it finish, waiting 0.3 overlaps with
 * the next.
 */
export const plays = [
  wins('seven names', ...labels.flatMap((name) => [put(name), wait(0.7)])),
  wins(
    'the next name while the last one still lands',
    ...labels.flatMap((name) => [put(name), wait(0.3)]),
  ),
  goesOn(
    'wrong parts',
    put('鸡爪', '鸡冠'),
    wait(1),
    put('尾巴', '鸡嘴'),
    tap('datiKuang/翅膀'),
    drag('datiKuang/脖子', 'cook'),
    wait(0.5),
    drag('datiKuang/胸脯', 'boy'),
    wait(0.5),
    tap('jiImage'),
  ),
];
