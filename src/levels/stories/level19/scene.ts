/*
 * Builds the underworld with the man, the cabinet, the demon and the coin, and ties them to their
 * code. Man, cabinet, drawer and coin share dragGui, which picks its rules by node name; the demon
 * has mogui, and a click on him runs clickMg. The first number of each box tells them apart: 0 for
 * the demon, 1 for the man, 2 for the cabinet, 3 for the coin.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { figure, letter, person } from '../../../kit/figures';
import {
  cheer,
  feeling,
  hop,
  idle,
  laugh,
  left,
  pounce,
  push,
  tremble,
} from '../../../kit/motions';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, prefab, size, thumb, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { remark } from '../../baseScript/Remark';
import { dragGui } from './dragGui';
import { level19 } from './level19';
import { mogui } from './mogui';

/**
 * Used for the cabinet and for the strokes on its drawer, so that both parts of 柜 fit together.
 * With two different sizes they would come apart.
 */
const width = 350;
const inlay = '#f2c98a*16';

/** 木 and the frame of 巨; the drawer between them is a piece of its own. */
const cabinet = ensemble(
  {
    body: { picture: 'carved-cabinet', at: [0, 2], width: 300 },
    mu: `part:柜/0-3${inlay}`,
    ju: `part:柜/4,7${inlay}`,
  },
  {
    Gui_Stand: { seconds: 1, parts: {} },
    Gui_La: { seconds: 0.5, parts: { body: { angle: [0, 2, -1, 0] } } },
    Gui_Lie: {
      seconds: 0.7,
      parts: {
        body: { angle: [0, 3, [-7, 'faster']], y: [0, 4, -6] },
        mu: { angle: [0, -4, [13, 'faster']], y: [0, 6, -8] },
        ju: { angle: [0, 4, [-9, 'faster']], y: [0, 6, -12] },
      },
    },
  },
);

/**
 * The clip names are used by the legs in mogui and by level19. Both pushing clips are wrapped in
 * left because touchMoney then moves him and the stone towards smaller x.
 */
const demon = letter('鬼', {
  MoGui_Stand: feeling('sly', idle()),
  MoGui_YiDong_01: feeling('sly', hop()),
  MoGui_YiDong_01_2: feeling('sad', idle()),
  MoGui_YiDong_02: feeling('angry', hop()),
  MoGui_YiDong_02_2: feeling('sly', laugh()),
  MoGui_YiDong_03: feeling('angry', hop()),
  MoGui_Chi: pounce(0.8),
  Gui_JianQian: feeling('love', cheer(0.9)),
  Gui_TuiDong: left(feeling('smile', push(0.6))),
  Gui_TuiDong_02: left(feeling('smile', push(0.8))),
});

/**
 * The drawer is a child of Gui, so it travels with the cabinet and is found as Gui/guiMen. It
 * holds strokes 5-6, and the cabinet the other six. The place of Mo hardly matters and Qian has
 * none, since touchMoney and showQian position them before showing them.
 */
export const scene = prefab(
  'Level_19',
  use(level19, { md }),
  size(750, 1334),
  node('backdrop', backdrop('underworld')),
  node('gate', at(-200, 60), size(260, 400)),
  // Where the backdrop has them.
  ...[
    [350, -525],
    [-370, -555],
  ].map(([x, y], i) => node(`skull${i + 1}`, at(x, y), size(90, 90), remark('bone'))),
  node(
    'Gui',
    at(30, 50),
    figure(cabinet, 'Gui_Stand', width),
    box(2, 320, 380),
    dragGui,
    node('guiMen', layer(1), strokes('柜', `5-6${inlay}`, width), thumb(110), dragGui),
  ),
  node(
    'Ren',
    at(200, -440),
    shadow(130),
    speaks('man'),
    figure(
      person('man', { stand: left(tremble()), cheer: left(cheer()) }, { mood: 'wow' }),
      'stand',
      310,
    ),
    box(1, 80, 260, 0, 140),
    dragGui,
  ),
  node('Mo', hidden, at(0, -330), picture('millstone', 210)),
  node(
    'Mogui',
    at(-245, -320),
    shadow(190, 0, -116),
    speaks('ghost'),
    figure(demon, 'MoGui_Stand', 250),
    box(0, 140, 200),
    mogui,
    button(click(mogui, 'clickMg')),
  ),
  node('Qian', hidden, layer(1), picture('copper-coin', 110), box(3, 90, 90), dragGui),
  guangGuang,
);
