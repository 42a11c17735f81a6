// Heads without a face, so that everybody can show every mood.
import { iconShapes } from '../icons';
import { type Head, type HeadName, heads } from './heads';

const browColours = { dark: '#454140', grey: '#9e9e9e', none: '' };

/** An icon's head without eyes, nose, mouth and brows. */
function bare(icon: string, brow: Head['brow']): string {
  const browPath = new RegExp(`<path fill="${browColours[brow]}" d="([^"]*)"/>`);
  return iconShapes(`${icon}-light-skin-tone`)
    .replace(/<g fill="#312d2d"><ellipse[^>]*><ellipse[^>]*><\/g>/, '')
    .replace(/<path fill="#(444|dba689)"[^>]*>/g, '')
    .replace(browPath, (path, outline: string) =>
      // Grandma's brows share a path with her hair bun, which is its first outline.
      icon === 'old-woman' ? path.replace(outline, outline.split('m')[0]) : '',
    );
}

const skull = `<path d="M16 78q-2-14 8-14h80q10 0 8 14-2 14-12 14H28q-10 0-12-14z" fill="#edc391"/>
  <path d="M64 8C40 8 20 28 20 68s24 54 44 54 44-14 44-54S88 8 64 8z" fill="#f9ddbd"/>`;

const wildHair = `<path d="M64-8C20-10-6 24 4 62l-8 10 12 2-6 16 14-4-2 18 16-10Q20 60 36 44q28 8 58-4 14 18 8 54l16 10-2-18 14 4-6-16 12-2-8-10C134 24 108-10 64-8z" fill="#3a2c28"/>`;

const fromIcon = (icon: string) => (brow: Head['brow']) => bare(icon, brow);

const shapes: Record<HeadName, (brow: Head['brow']) => string> = {
  man: fromIcon('man'),
  woman: fromIcon('woman'),
  boy: fromIcon('boy'),
  girl: fromIcon('girl'),
  grandpa: fromIcon('old-man'),
  grandma: fromIcon('old-woman'),
  baby: fromIcon('baby'),
  teenager: fromIcon('child'),
  elder: fromIcon('older-person'),
  bald: () => skull,
  wild: () => skull + wildHair,
};

export const headShapes = (name: HeadName): string => shapes[name](heads[name].brow);
