import { drag, goesOn, loses, sees, swipe, tap, wait, wins } from '../../../play/script';

const bridge = [drag('niaoMove', 'Zhi'), wait(1.2), wait(2.2)];
const ladder = [swipe('TiNode', 0, -90), wait(1.2)];

export const plays = [
  wins(
    'a bridge, a ladder, and up he goes',
    bridge,
    ladder,
    tap('NiuLang'),
    wait(1.5),
    wait(1.8),
    wait(2),
  ),
  wins('the ladder may come first', swipe('TiNode', 30, 90), wait(1.2), bridge, tap('NiuLang')),
  wins(
    'the ladder may come down while the bridge is woven',
    drag('niaoMove', 'Zhi'),
    wait(2.4),
    swipe('TiNode', 0, -90),
    wait(1.5),
    tap('NiuLang'),
  ),
  loses(
    'a ladder without a bridge leads nowhere, and he says so first',
    ladder,
    tap('NiuLang'),
    wait(1.5),
    tap('NiuLang'),
  ),
  wins(
    'birds on their way ask him to wait',
    ladder,
    drag('niaoMove', 'Zhi'),
    wait(1.1),
    tap('NiuLang', 3, 0.3),
    wait(2),
    tap('NiuLang'),
  ),
  wins('who climbs too early is only warned', ladder, tap('NiuLang'), bridge, tap('NiuLang')),
  goesOn(
    'everybody knows what to do',
    tap('NiuLang'),
    wait(1.5),
    tap('ZhiNv'),
    wait(1.5),
    drag('niaoMove', 'NiuLang'),
    wait(0.5),
    tap('LaoNiu'),
    ladder,
    swipe('TiNode', 0, 90),
    wait(1.2),
    tap('NiuLang'),
    tap('xi'),
    sees('Niao'),
  ),
];
