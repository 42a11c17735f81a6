import type { Recipe } from '../recipe';
import type { Tone } from '../tone';
import { animals } from './animals';

/** The same again after so many seconds. */
function again(recipe: Recipe, times: number, every: number): Recipe {
  const repeated = (i: number) =>
    (recipe.tones ?? []).map((tone): Tone => ({ ...tone, at: (tone.at ?? 0) + i * every }));
  return {
    seconds: recipe.seconds + (times - 1) * every,
    tones: Array.from({ length: times }, (_, i) => repeated(i)).flat(),
  };
}

/** What somebody listens to until the end, to say what it was. */
export const clips = {
  'clip-rooster': again(animals.rooster, 2, 2.8),
  'clip-pig': again(animals.oink, 3, 0.925),
  // A song of the Yangtze delta, on a zither.
  'clip-jasmine': {
    seconds: 15.2,
    tempo: 132,
    parts: [
      {
        instrument: 'koto',
        beat: 0.5,
        force: 112,
        notes: `
          E4:1 E4 G4 A4 C5 C5 A4 | G4:1 G4 A4 G4:2 | E4:1 E4 G4 A4 C5 C5 A4 | G4:1 G4 A4 G4:2
          G4:1 G4:1 G4:1 E4 G4 | A4:1 A4:1 G4:2 | E4:1 D4 E4 G4:1 E4 D4 | C4:1 C4 D4 C4:2`,
      },
      {
        instrument: 'koto',
        beat: 4,
        force: 70,
        notes: 'C3+G3 C3+G3 C3+G3 C3+G3 E3+G3 F3+C4 G2+D3 C3+G3',
      },
    ],
  },
  // Two tigers run fast, on a flute.
  'clip-tigers': {
    seconds: 13.8,
    tempo: 142,
    parts: [
      {
        instrument: 'flute',
        force: 105,
        notes: `
          C5 D5 E5 C5 | C5 D5 E5 C5 | E5 F5 G5:2 | E5 F5 G5:2
          G5:0.75 A5:0.25 G5:0.75 F5:0.25 E5 C5 | G5:0.75 A5:0.25 G5:0.75 F5:0.25 E5 C5
          C5 G4 C5:2 | C5 G4 C5:2`,
      },
    ],
  },
} satisfies Record<string, Recipe>;
