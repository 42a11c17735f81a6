// All levels on one sheet.
import { root } from '../root';
import { saveSheet } from './sheet';
import type { Shot, Size, Studio } from './studio';

/** The light over a level that has just begun is gone by then. */
export const begun = 1.5;

export type Say = (line: string) => void;

/** Every level as it begins, so that neighbours that look alike are seen. */
export async function overview(studio: Studio, size: Size, file: string, say: Say): Promise<void> {
  const lists = await studio.lists();
  const left = [...new Set(Object.values(lists).flat())];
  const seen = new Map<string, Shot>();
  const nothing = Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}"><rect width="100%" height="100%" fill="#c33"/></svg>`,
  );
  const takeSome = async () => {
    for (let name = left.shift(); name; name = left.shift()) {
      const shot: Shot = { words: '', image: nothing };
      const { error } = await studio.look({ name, at: begun }, size, ({ image }) => {
        shot.image = image;
      });
      if (error) say(`${name}: ${error}`);
      seen.set(name, { ...shot, words: error ? `${name}: ${error}` : name });
    }
  };
  // Two keep each other's waiting short, and leave the machine to others.
  await Promise.all([takeSome(), takeSome()]);
  const look = { width: 190, perRow: 10, lines: 2 };
  const rows: Shot[][] = [];
  for (const [list, names] of Object.entries(lists)) {
    const short = list.replace('LevelList', '');
    const row = names.map((name, i) => {
      const shot = seen.get(name) as Shot;
      return { ...shot, words: `${short} ${i + 1}, ${shot.words}` };
    });
    rows.push(row);
    // As many as can be told apart when a picture is fitted to a screen.
    for (let first = 0; first < row.length; first += 40) {
      const part = file.replace('.png', `-${short}-${first + 1}.png`);
      await saveSheet(root + part, [row.slice(first, first + 40)], size, look);
      say(part);
    }
  }
  await saveSheet(root + file, rows, size, look);
  say(file);
}
