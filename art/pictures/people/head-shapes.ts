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

const monkey = `<circle cx="14" cy="74" r="17" fill="#a86a3a"/><circle cx="114" cy="74" r="17" fill="#8f5830"/>
  <circle cx="14" cy="74" r="10" fill="#f2c9a0"/><circle cx="114" cy="74" r="10" fill="#e6b98c"/>
  <path d="M64 2C30 2 14 30 16 70s24 56 48 56 46-16 48-56S98 2 64 2z" fill="#b3743f"/>
  <path d="M64 2c34 0 50 28 48 68s-24 56-48 56c28-8 36-30 36-58S92 12 64 2z" fill="#99602f"/>
  <path d="M64 52C54 38 26 42 26 70c0 16 6 22 10 28 6 16 18 24 28 24s22-8 28-24c4-6 10-12 10-28 0-28-28-32-38-18z" fill="#f8d9b4"/>
  <path d="M54 4Q58-10 64 0 72-10 74 4 66 12 54 4z" fill="#b3743f"/>`;

const pig = `<path d="M64 12C36 12 16 34 16 74s22 50 48 50 48-12 48-50S92 12 64 12z" fill="#f9cfc4"/>
  <path d="M64 12c28 0 48 22 48 62s-22 50-48 50c30-12 36-30 36-54S86 20 64 12z" fill="#f3bdb2"/>
  <path d="M24 34Q-12 28-8 62-4 88 14 84 30 72 32 44zM104 34q36-6 32 28-4 26-22 22-16-12-18-40z" fill="#eda096"/>
  <path d="M18 44Q0 44 2 62 4 76 14 74 24 64 26 48zM110 44q18 0 16 18-2 14-12 12-10-10-12-26z" fill="#f7bcb1"/>
  <ellipse cx="64" cy="83" rx="19" ry="13" fill="#ee9f95"/><ellipse cx="64" cy="81" rx="16" ry="10" fill="#f5b3a8"/>
  <ellipse cx="57" cy="82" rx="3" ry="4.5" fill="#b8655c"/><ellipse cx="71" cy="82" rx="3" ry="4.5" fill="#b8655c"/>`;

const demon = `<path d="M30 26Q6 14 12-22 28-6 50 6zM98 26q24-12 18-48Q100-6 78 6z" fill="#f3e3b8"/><path d="M12-22q0 26 26 38l12-10Q28-6 12-22z" fill="#d9c48e"/>
  <path d="M16 66L-6 52 4 84 18 88zM112 66l22-14-10 32-14 4z" fill="#7c4fb0"/>
  <path d="M64 10C36 10 14 34 16 74s24 50 48 50 48-10 48-50S92 10 64 10z" fill="#9a6bd0"/>
  <path d="M64 10c28 0 50 24 48 64s-24 50-48 50c30-12 38-30 38-56S88 20 64 10z" fill="#8657bd"/>
  <path d="M40 30L64 4 88 30 64 22z" fill="#5a3a86"/>`;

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
  curly: fromIcon('person'),
  elder: fromIcon('older-person'),
  bald: () => skull,
  wild: () => skull + wildHair,
  monkey: () => monkey,
  pig: () => pig,
  demon: () => demon,
};

export const headShapes = (name: HeadName): string => shapes[name](heads[name].brow);
