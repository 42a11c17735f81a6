// 囧 is a face: the same frame, with other eyes and another mouth for each taste. And a strip of chili.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { box, disc, line, times } from '../../../../art/pictures/things/shapes';

const ink = '#4a2414';

interface Face {
  skin?: string;
  eyes?: string;
  mouth?: string;
}

/**
 * The two strokes mirror each other about x = 150, the middle of the 300 wide drawing: 118 pairs
 * with 182, and 74 with 226.
 */
const eight = line('M118 86Q106 126 74 142M182 86Q194 126 226 142', ink, 20);
const square = line('M106 186H194V240H106Z', ink, 19);

/**
 * Painted from back to front: a darker slab, the skin, the frame, then eyes and mouth. The slab is
 * 272 high and the skin 262, so a rim of 10 shows at the bottom. Each option falls back on its
 * own: jiong-ku passes no mouth and keeps the square one.
 */
const face = ({ skin = '#fff3d6 #ffe2ad', eyes = eight, mouth = square }: Face = {}): Drawing =>
  drawing(
    300,
    300,
    box(16, 16, 268, 272, '#c98a3f', 34) +
      box(16, 16, 268, 262, skin, 34) +
      line('M32 270V32H268V270H32', ink, 24) +
      eyes +
      mouth,
  );

const squint = line('M74 90L118 112L74 134M226 90L182 112L226 134', ink, 16);
const glad = line('M66 128Q96 78 126 128M174 128Q204 78 234 128', ink, 18);
/**
 * The dark opening has to come before the lighter shape, which would otherwise be covered by it.
 */
const grin = `<path d="M86 168H214Q210 246 150 246T86 168Z" fill="#8f2a1c" stroke="${ink}" stroke-width="12" stroke-linejoin="round"/><path d="M112 226Q150 196 188 226Q172 244 150 244T112 226Z" fill="#ff8f7a"/>`;
/**
 * The streams start at x = 64 and 198, which leaves 64 free on both sides. They are added to the
 * eyes, not put in their place.
 */
const tears = times(2, (i) => box(64 + i * 134, 128, 38, 130, '#7fd0ff #4fa8ee', 17));

/**
 * The scene asks for these keys by name. In jiong-zhuya the tooth for i = 2 is left out, so the
 * gap runs from about 152 to 175.
 */
export const drawings: Record<string, Drawing> = {
  jiong: face(),
  'jiong-suan': face({
    skin: '#f4f7a8 #d5e06a',
    eyes: squint,
    mouth: line('M92 212Q107 190 121 212T150 212T179 212T208 212', ink, 16),
  }),
  'jiong-tian': face({ skin: '#ffe3ec #ffbccf', eyes: glad, mouth: grin }),
  'jiong-zhuya': face({
    skin: '#ffe3ec #ffbccf',
    eyes: squint,
    mouth:
      box(94, 176, 112, 66, '#8f2a1c', 14) +
      times(4, (i) => (i === 2 ? '' : box(100 + i * 26, 178, 23, 28, '#fff', 5))),
  }),
  'jiong-ku': face({ skin: '#dfeee0 #a9c9a4', eyes: eight + tears }),
  'jiong-la': face({
    skin: '#ff9a76 #e8402a',
    eyes:
      disc(98, 112, 25, '#fff') +
      disc(202, 112, 25, '#fff') +
      disc(98, 112, 9, ink) +
      disc(202, 112, 9, ink),
    mouth: box(98, 176, 104, 72, '#5a140c', 34) + box(120, 212, 60, 62, '#ff6a5a', 26),
  }),
  'jiong-xiao': face({ skin: '#fff6b8 #ffd84f', eyes: glad, mouth: grin }),
  latiao: drawing(
    70,
    250,
    line('M36 20Q52 70 34 125T36 230', '#7c1710', 38) +
      line('M36 20Q52 70 34 125T36 230', '#d8341f', 29) +
      line('M32 26Q46 72 28 125T30 222', '#ff7a4a', 8) +
      times(9, (i) => disc(30 + ((i * 13) % 17), 34 + i * 23, 3.6, '#ffe9a8')),
  ),
};
