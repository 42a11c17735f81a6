// How a hand turns the topics of the writing modes into other characters, and what all of them look like.
import { ziManager } from '../../src/engines/managers/ziManager';
import { evenly } from '../../src/levels/handwriting/evenly';
import { fightConfig } from '../../src/levels/handwriting/fightConfig';
import { norMalConfig } from '../../src/levels/handwriting/norMalConfig';
import { shouShi_database } from '../../src/levels/handwriting/shouShi_database';
import { em } from '../../src/levels/handwriting/square';
import type { Point } from '../../src/stage/geometry';
import { strokesOf } from '../pictures/glyphs';
import { type Added, addedStrokes } from './added';
import { outlineOf } from './outline';

const zi = new ziManager();
// Nothing awaits this call, so the loops below can use only what it sets up synchronously.
void zi.loadManager();
/** The pad in units of the outlines. */
const size = { width: 1024 / em };

/** Where the outlines of the two characters do not tell it, or where a hook has to be large. */
const settled: Record<string, string> = {
  匹四: '380,300 375,-300',
  拔拨: '60,420 50,190',
  耍要: '-230,50 230,70',
  一厂: '-390,0 -440,-250 -560,-450 -700,-600',
  一丁: '10,20 10,-420 -150,-290',
  一乙: '-280,40 -330,-330 -250,-400 250,-410 330,-390 340,-270',
  二子: '0,300 0,-430 -200,-300',
  二于: '0,190 0,-430 -170,-290',
  二匚: '-330,300 -335,-300',
  二亐: '20,180 -110,-20 190,-20 130,-340 -40,-280',
  二亍: '0,-270 0,-520 -110,-420',
  二亏: '0,-270 -80,-360 150,-360 100,-560 -20,-510',
  人亽: '-60,-300 90,-370',
  日电: '0,330 0,-330 60,-390 330,-390 345,-200',
  日申: '0,600 0,-640',
  日甲: '0,250 0,-640',
  日白: '70,480 -30,330',
  人亾: '-500,330 -480,-400 360,-385',
  口尸: '-280,-150 -380,-430',
  口巳: '-300,60 -300,-370 -260,-410 290,-420 310,-180',
  王五: '-100,240 -150,-30',
  王丑: '180,330 160,-330',
};

const pointsOf = (text: string): Point[] =>
  text.split(' ').map((point) => {
    // Coordinates count from the middle of the square, hence the negative ones: "60,420 50,190"
    // becomes two points.
    const [x, y] = point.split(',').map(Number);
    return { x, y };
  });

/** Slow hands and fast ones. */
const speeds = [16, 30, 60];

/**
 * Plays a way as if a player had written it: it must be recognised and turn the base into the
 * wanted character at every speed, not just one.
 */
const makes = (base: string, made: string, way: Point[]): boolean =>
  speeds.every((count) => {
    const points = evenly(way, count);
    const [start, end] = [points[0], points[count - 1]].map((point) =>
      zi.getMakePosOfVec2(point, size),
    );
    // Only the first match counts; a later one that would also give the character does not help.
    const stroke = shouShi_database.getMatches(points)[0].id;
    return zi.getMakeZi(base, stroke, { start, end }) === made;
  });

function wayOf(base: string, made: string): string {
  // Comparing strokes works only when exactly one was added. Any other pair has no tries and needs
  // an entry in the settled table.
  const isOneMore = strokesOf(made).strokes.length === strokesOf(base).strokes.length + 1;
  const tries = isOneMore ? addedStrokes(base, made) : [];
  const own = settled[base + made];
  // The tries come sorted by misfit, so the first is the least. If that is 0.1, others below 0.35
  // are still allowed, and the first of them that really makes the character wins.
  const fits = ({ misfit, ways: [way] }: Added) =>
    misfit < tries[0].misfit + 0.25 && makes(base, made, way);
  const way = own ? pointsOf(own) : tries.find(fits)?.ways[0];
  // Settled ways are tested as well. Throwing here stops the import, so neither the build nor the
  // test goes on with an incomplete table.
  if (!way || !makes(base, made, way)) {
    throw new Error(`nothing written on ${base} makes ${made}`);
  }
  return way.map(({ x, y }) => `${x},${y}`).join(' ');
}

/**
 * Both modes fill this one object, which the tables already hold by reference; importers see it
 * complete because the loops run while the module loads.
 */
const ways: Record<string, string> = {};
/** By their names in the folder of the modes. */
export const tables: Record<string, object> = { 'ways.json': ways };
for (const [mode, topics] of [
  ['oneCharMode', norMalConfig()],
  ['fightMode', fightConfig()],
] as const) {
  // A set, because a character may be a topic and also be made from another one; its outlines are
  // stored once per mode.
  const shown = new Set<string>();
  for (const { id } of topics) {
    shown.add(id);
    for (const made of zi.getCanMakeDoZiIds(id)) {
      shown.add(made);
      // The key is both characters in a row, base first, as in the settled table.
      ways[id + made] = wayOf(id, made);
    }
  }
  const outlines = [...shown].map((id) => [id, strokesOf(id).strokes.map(outlineOf)]);
  tables[`${mode}/outlines.json`] = Object.fromEntries(outlines);
}
