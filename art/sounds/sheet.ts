// Pictures of all sounds, for ears that cannot listen: loudness above, pitch below, 100 dots a second.
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { drawLabels } from '../fonts/labels';

/**
 * Found from the place of this module, so the working folder doesn't matter. The slash at the end
 * has to stay, because file names are joined on directly.
 */
const files = fileURLToPath(new URL('./files/', import.meta.url));
const target = fileURLToPath(new URL('../../built/sounds/', import.meta.url));
/**
 * In dots: one cell is 210 by 150 with 34 for the loudness, and a page of 8 by 5 cells is 1680 by
 * 750.
 */
const [width, height, wave, columns, rows] = [210, 150, 34, 8, 5];

/**
 * Gives back the PNG that ffmpeg writes to its standard output, so no file lies in between. If
 * ffmpeg fails, this throws and the run ends there. No shell is involved, so the filter needs no
 * quoting.
 */
const draw = (file: string, filter: string) =>
  execFileSync('ffmpeg', [
    ...['-v', 'error', '-i', `${files}${file}`, '-filter_complex', filter],
    ...['-frames:v', '1', '-f', 'image2pipe', '-c:v', 'png', '-'],
  ]);

const names = process.argv.slice(2);
/**
 * Names are given without their ending, which is taken to be a dot and three letters. Without
 * names all sounds are drawn; music stays out even when it is named.
 */
const shown = readdirSync(files).filter(
  (file) => !file.startsWith('music-') && (names.length === 0 || names.includes(file.slice(0, -4))),
);
mkdirSync(target, { recursive: true });
const pageSize = columns * rows;
// 41 sounds make two pages, the second with one cell filled; no match makes no page at all.
for (let page = 0; page * pageSize < shown.length; page++) {
  const onPage = shown.slice(page * pageSize, (page + 1) * pageSize);
  const pictures = onPage.flatMap((file, i) => {
    // Fills row by row: the tenth sound, i = 9, lands in column 1 of row 1, at 210, 150.
    const [left, top] = [(i % columns) * width, Math.floor(i / columns) * height];
    // Short sounds are padded and long ones cut to exactly 2 seconds. The pictures stretch
    // whatever they get over their full width, so without this the same distance would mean
    // another time in each cell.
    const whole = 'apad=whole_dur=2,atrim=0:2';
    const size = `${width - 10}x`;
    // Each cell keeps 16 dots for the name, then 34 for loudness and 150 - 34 - 20 = 96 for pitch,
    // which leaves 4 free below. At 12,000 samples a second the pitch picture reaches up to 6,000
    // hertz. The legend is off because it would add to the size asked for.
    return [
      {
        input: draw(file, `${whole},showwavespic=s=${size}${wave}:scale=sqrt:colors=#ffcc66`),
        left,
        top: top + 16,
      },
      {
        input: draw(
          file,
          `aresample=12000,${whole},showspectrumpic=s=${size}${height - wave - 20}:legend=0:drange=65`,
        ),
        left,
        top: top + 16 + wave,
      },
    ];
  });
  const file = `${target}${page + 1}.png`;
  const create = {
    width: columns * width,
    height: rows * height,
    channels: 3 as const,
    background: '#223',
  };
  // Uses the same column and row as the pictures, so both must change together; 12 keeps the name
  // within the 16 dots above the loudness.
  const labels = onPage.map((name, i) => ({
    text: name.slice(0, -4),
    x: (i % columns) * width + 2,
    y: Math.floor(i / columns) * height + 12,
  }));
  const words = drawLabels(create.width, create.height, labels, { size: 13, colour: '#ffffff' });
  // The names come last and so lie on top. They are one picture as large as the page, which is why
  // they need no place of their own.
  await sharp({ create })
    .composite([...pictures, { input: words }])
    .png()
    .toFile(file);
  console.log(file);
}
