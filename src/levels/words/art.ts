// Places and things that only these levels need.
import { hills, pillar } from '../../../art/pictures/places/land';
import { bank, crown, water, willow } from '../../../art/pictures/places/nature';
import { place } from '../../../art/pictures/places/place';
import { floorTiles, window } from '../../../art/pictures/places/room';
import { cloud, sky, sun } from '../../../art/pictures/places/sky';
import { wallTiles } from '../../../art/pictures/places/stages';
import { rooftops } from '../../../art/pictures/places/streets';
import { type Drawing, drawing } from '../../../art/pictures/svg';
import {
  box,
  cut,
  dice,
  disc,
  faint,
  line,
  lit,
  mirrored,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../art/pictures/things/shapes';

/** The middle of the picture is where a hand holds it. */
const rod = (...catches: string[]): Drawing =>
  drawing(
    240,
    240,
    line('M112 132Q170 96 214 20', '#7fae3c', 8) +
      line('M104 138L128 122', '#8a5a33', 12) +
      catches.join(''),
  );
/**
 * Both ovals are centred on x 214, where the rod's tip is and its line hangs, so y alone sets the
 * height of the water. At 128 they lie 22 below the end of the hook at 106, which therefore hangs
 * clear of them.
 */
const rings = (y: number): string =>
  oval(214, y, 22, 6, 'none', 'stroke="#f4fbff" stroke-width="3"') +
  oval(214, y, 10, 3, 'none', 'stroke="#f4fbff" stroke-width="2"');

/** A straight hook, above the water. */
const hook = line('M214 20V78', '#f4fbff', 3) + line('M214 78V106', '#5a6470', 5);

/**
 * The disc reaches from 106 to 122. With rings at 120 it dips just past their middle, and they
 * have to be passed to rod before it, or they would be painted across it.
 */
const float = line('M214 20V112', '#f4fbff', 3) + disc(214, 114, 8, '#e4483c');

/** Water that falls from the clouds into a pool, with spray below. */
function fall(x: number, width: number, foot: number): string {
  // Both loops draw on this one roll, the nine streaks first with one number each, then the eleven
  // discs of spray. One more roll among the streaks would change the size of every disc after
  // them.
  const roll = dice(4);
  return (
    box(x - width / 2, -900, width, 900 + foot, '#f4fcff #bfe6f5') +
    times(9, (i) => {
      // Spreads nine streaks evenly and keeps them 12 inside either edge. For x 30 and width 300
      // the water reaches from -120 to 180, and the streaks run from -108 to 168.
      const place = Math.round(x - width / 2 + 12 + (i * (width - 24)) / 8);
      // As long as roll stays between 0 and 1, a streak begins 20 to 220 below the top of the
      // water at -900, so their upper ends don't line up.
      const from = Math.round(-880 + roll() * 200);
      return line(
        `M${place} ${from}V${foot - 10}`,
        i % 2 ? '#8fcfe8' : '#ffffff',
        5,
        'opacity=".75"',
      );
    }) +
    times(11, (i) => {
      const wide = 18 + Math.round(roll() * 18);
      // The spray is wider than the water by 20 on either side: for x 30 and width 300 its centres
      // go from -140 to 200 in steps of 34, every second one 12 lower.
      return disc(
        x - width / 2 - 20 + (i * (width + 40)) / 10,
        foot + (i % 2) * 12,
        wide,
        '#f7fdff',
      );
    })
  );
}

/** What the wind has left of last night's blossoms. */
const petals = (top: number): string => {
  const roll = dice(9);
  return times(46, () => {
    // Across, a petal lands within 470 of the middle; down, within 420 below top, so petals(170)
    // covers 170 to 590. Each petal takes three numbers in a fixed order, x, y and then its
    // colour, and swapping them scatters the petals differently.
    const [x, y] = [Math.round(roll() * 940 - 470), Math.round(top + roll() * 420)];
    return oval(x, y, 9, 5, roll() > 0.4 ? '#e8695a' : '#f4a48c');
  });
};

/**
 * Shared by the body, the tail and the front legs, so that the legs, drawn as plain strokes, match
 * the rest.
 */
const fur = '#f47b20';

/** Sits upright, with its tail around it. */
const fox = thing(
  190,
  196,
  shape('M14-6C70 4 100-22 92-76Q88-98 66-112Q70-70 46-54Q24-42 10-40z', lit(fur)) +
    shape('M91-84Q86-100 66-112Q69-90 62-72Q80-66 91-84z', '#fffaf0'),
  shape('M-44-12Q-54-64-28-104H28Q54-64 44-12Q30 0 0 0Q-30 0-44-12z', lit(fur)),
  oval(0, -62, 22, 38, '#fff4e4'),
  times(
    2,
    (i) => line(`M${i * 32 - 16}-44V-22`, fur, 20) + line(`M${i * 32 - 16}-22V-8`, '#5c3a2c', 20),
  ),
  standing('fox', -2, -70, 126),
);

/** In a frame of its own. */
const hungBell = thing(
  250,
  270,
  box(-112, -238, 18, 238, lit('#8a3f2a')) + box(94, -238, 18, 238, lit('#8a3f2a')),
  box(-122, -14, 38, 14, lit('#6b3020'), 4) + box(84, -14, 38, 14, lit('#6b3020'), 4),
  line('M0-240V-196', '#4a3a34', 8),
  standing('bell', 0, -34, 172),
  box(-125, -252, 250, 24, lit('#a8492f'), 8) + box(-125, -252, 250, 6, '#d98a5a', 3),
);

/** Its feet are under water. */
const duck = thing(
  200,
  180,
  cut('M-100-200H100V-14Q0-2-100-14z', mirrored(0, standing('duck', 0, 44, 200))),
  line('M-74-12Q0 4 70-12', '#f4fffd', 5),
  line('M-92-22Q-96-14-84-8M82-8Q94-14 90-22', '#f4fffd', 4, 'opacity=".8"'),
);

/**
 * The front legs take skin and the hind legs the darker shadow, which sets them back behind the
 * body. The body writes the same green out for itself, so a change of skin has to be made there as
 * well.
 */
const [skin, shadow] = ['#a9c614', '#8aa60e'];

/** Folded, with a long foot. */
const hindLeg =
  oval(-52, -34, 24, 32, lit(shadow)) +
  line('M-50-10H-74M-52-9L-78-2M-50-8L-68 0', shadow, 9, 'transform="translate(0 -5)"');

/**
 * Only the left leg is drawn, one thick stroke with three thinner toes from its lower end;
 * mirrored at 0 it gives the right one.
 */
const foreLeg =
  line('M-26-58Q-34-34-24-12', skin, 15) + line('M-24-10L-38-5M-24-10L-25-4M-24-10L-12-5', skin, 8);

/**
 * Keys are plain strings, so the compiler doesn't notice a mistyped one. Within a picture the
 * order of the parts matters, as later ones cover earlier ones: the frog's hind legs come before
 * its body, its front legs and head after it. Backdrops are centred on x 0, and their broad boxes
 * run from -500 to 500. In the spring yard the joints of the paving spread towards the viewer and
 * are held within 490: the third goes from -80 to -115, the first from -400 to -490 instead of
 * -575.
 */
export const drawings: Record<string, Drawing> = {
  'sitting-fox': fox,
  'hung-bell': hungBell,
  'swimming-duck': duck,
  'straight-rod': rod(hook, rings(128)),
  'straight-rod-with-fish': rod(hook, standing('fish', 206, 154, 64)),
  'rod-with-float': rod(float),
  'rod-with-float-in-water': rod(rings(120), float),
  'snake-in-shoes': thing(
    150,
    140,
    standing('snake', 0, -16, 124) +
      standing('running-shoe', -30, 4, 58) +
      standing('running-shoe', 32, 4, 58),
  ),
  'frog-with-legs': thing(
    170,
    176,
    hindLeg + mirrored(0, hindLeg),
    oval(0, -50, 46, 46, lit('#a9c614')) + oval(0, -42, 30, 34, '#e4ee9c'),
    foreLeg + mirrored(0, foreLeg),
    standing('frog', 0, -62, 112),
  ),
  // Beside the verse.
  'backdrop-moonlit-rooftops': rooftops(-312, -180, 50),
  'backdrop-bathroom': place(
    wallTiles(-900, 160, '#ffc9a8', '#fff3ea', 74),
    box(-500, 126, 1000, 34, '#58b8b0 #3f9a94'),
    window(-250, -180, 210, 200, sky('#8fd4f6 #e4f6ff', 200) + cloud(10, 20, 0.6), '#ffffff'),
    line('M230-330H500', '#b8c4cc', 14) +
      times(9, (i) => box(250 + i * 28, -322, 30, 470, i % 2 ? '#7fd0d8' : '#a4e2e6', 10)),
    floorTiles(160, '#e8f2f4 #c4d8dc', '#a8c8ce'),
  ),
  'backdrop-near-bank': place(
    sky('#6cc5ee #c4ecf4 #f3fbe0', 60),
    cloud(-200, -480, 1.2) + cloud(220, -380, 0.9),
    hills(-30, 80, '#bfe6b8 #9fd69a', '', 7),
    willow(-390, 50, 460, '#9ccc5a', 3),
    box(-500, 10, 1000, 30, '#a9d86a #8cc456'),
    water(34, 260, '#8fdcf0 #4fb4dc #3a98c8', '#f0fcff', 4),
    bank(226, '#a9e05a #7cc04a #55a436', '#d6f58c', 4),
  ),
  'backdrop-waterfall': place(
    sky('#7fc0e0 #cfe8ee #f4f4dc', 60),
    pillar(-330, 160, 460, 900, '#8fb8a4 #c4dcc4') + pillar(330, 160, 460, 860, '#86b09c #c4dcc4'),
    box(-190, -900, 440, 1070, '#7a9a8c #5f8478'),
    fall(30, 300, 150),
    water(160, 900, '#a4e0ec #5fb4cc #3f8fa8', '#f0fffa', 4),
    bank(236, '#9cd46c #6fb04a #4f8f38', '#d6f58c', 6),
  ),
  'backdrop-spring-yard': place(
    sky('#7cc4ec #cfeaf0 #fff2d4', 60),
    sun(-230, -300),
    box(-500, -150, 1000, 290, '#fdf6ea #eadcc8') +
      box(-500, -186, 1000, 40, '#5a6b6f') +
      times(26, (i) => disc(-500 + i * 40, -144, 17, lit('#6b7d80'))),
    disc(-90, 0, 116, '#bfe6a4 #8fcb78') +
      disc(-90, 0, 116, 'none', 'stroke="#8a9690" stroke-width="16"'),
    box(-500, 130, 1000, 770, '#d9cdb0 #b3a584') +
      faint(
        0.3,
        times(5, (i) => line(`M-490 ${200 + i * 110}H490`, '#8f8062', 4)) +
          times(6, (i) =>
            line(
              `M${i * 160 - 400} 140L${i * 230 - 575 > -490 ? Math.min(490, i * 230 - 575) : -490} 640`,
              '#8f8062',
              4,
            ),
          ),
      ),
    crown(300, 190, 430, '#e8695a', '#7a5240', 3),
    petals(170),
  ),
};
