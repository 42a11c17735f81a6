// Tips and answers as pictures: what is asked, and the emoji that say it, line by line.
import { type Drawing, drawing, inside } from '../../../art/pictures/svg';
import { written } from '../../../art/pictures/things/parts';
import { box, standing } from '../../../art/pictures/things/shapes';

const width = 380;
const line = 92;
const icon = 44;

export interface Line {
  says: string;
  answer: string[];
}

/** Pictures of the level's own come along by name. */
export function sheet(lines: Line[], own: Record<string, Drawing> = {}): Drawing {
  const rows = lines.map(({ says, answer }, i) => {
    const y = i * line;
    const words = says.replace(/[，。！？]/g, '');
    const emoji = answer.map((name, at) => {
      const x = width / 2 + (at - (answer.length - 1) / 2) * (icon + 6);
      const drawn = own[name];
      if (!drawn) return standing(name, x, y + 84, icon);
      return inside(drawn, x - icon / 2, y + 84 - icon, icon / drawn.width);
    });
    const ground = box(6, y + 2, width - 12, line - 8, i % 2 ? '#fff4d9' : '#ffe9bd', 16);
    return ground + written(words, width / 2, y + 22, 27, '#8a3a1a') + emoji.join('');
  });
  return drawing(width, lines.length * line, rows.join(''));
}
