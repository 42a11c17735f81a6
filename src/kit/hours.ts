// A place whose hour changes. It stands where backdrop(…) stands, and what is put into it changes too:
//   node('backdrop', hours('farmyard'), node('barn', at(130, 70), picture('barn', 330))),
//   await this.play('backdrop', 'nightfall'); … await this.play('backdrop', 'daybreak');
import { type Clip, poseOf } from '../stage/clip';
import type { Puppet } from '../stage/figure';
import { Sprite } from '../stage/looks';
import type { Node } from '../stage/node';
import type { Trait } from '../stage/scene';
import { figure } from './figures';
import { group, Piece, put } from './puppet';

/** Where the moon stands: over the sun, or where the sky is free. Without it there is no sky to see. */
export const moons: Record<string, [x: number, y: number]> = {
  farmyard: [250, 390],
  flats: [290, 330],
  plain: [-330, 400],
  peaks: [150, 360],
  'old-lane': [60, 420],
  'peach-garden': [-20, 400],
  riverbank: [40, 420],
  lakeside: [-120, 390],
  park: [0, 250],
  beach: [-230, 400],
  'morning-market': [70, 380],
  'school-yard': [200, 410],
  'country-road': [-40, 420],
  'city-gate': [-260, 400],
  'rice-terraces': [0, 400],
};

const noon = '#ffffff';
const evening = '#ffd0b4';
const night = '#5a69b4';
const still = { scaleX: [1], scaleY: [1] };

const clips: Record<string, Clip> = {
  day: { seconds: 1, parts: { light: { colour: [noon] }, sky: { opacity: [0] } } },
  night: { seconds: 1, parts: { light: { colour: [night] }, sky: still } },
  nightfall: {
    seconds: 2.4,
    parts: {
      light: { times: [0, 0.4, 1], colour: [noon, evening, night] },
      sky: { times: [0, 0.45, 1], opacity: [0, 0, 1] },
    },
  },
  daybreak: {
    seconds: 2.4,
    parts: {
      light: { times: [0, 0.6, 1], colour: [night, evening, noon] },
      sky: { times: [0, 0.55], opacity: [1, 0] },
    },
  },
};

class Hours implements Puppet {
  private readonly sky: Node;
  private light = noon;

  constructor(
    private readonly node: Node,
    place: string,
  ) {
    const ground = group(node, 'place');
    ground.add(Sprite, { picture: `backdrop-${place}`, endless: true });
    this.sky = group(node, 'sky');
    // What a level puts into the place stands there first.
    [ground.zIndex, this.sky.zIndex] = [-3, -2];
    const moon = moons[place];
    if (!moon) return;
    new Piece(this.sky, 'stars').show('night-stars');
    const disc = new Piece(this.sky, 'moon');
    disc.show('night-moon');
    disc.node.position = { x: moon[0], y: moon[1] };
  }

  pose(clip: Clip, time: number): void {
    put(this.sky, poseOf(clip, 'sky', time));
    const { colour = noon } = poseOf(clip, 'light', time);
    if (colour === this.light) return;
    this.light = colour;
    for (const child of this.node.children) {
      if (child === this.sky) continue;
      child.walk((one) => {
        one.colour = colour;
      });
    }
  }
}

/** Its clips are "nightfall" and "daybreak"; it begins with "day" or "night". */
export const hours = (place: string, begins: 'day' | 'night' = 'day'): Trait =>
  figure(
    {
      clips,
      size: 1000,
      shape: [1, 1.8],
      stands: false,
      make: (node) => new Hours(node, place),
    },
    begins,
  );
