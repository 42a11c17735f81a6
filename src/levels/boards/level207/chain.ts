// What a chain of dots says.

/** Row by row; the sentence goes back and forth, and each character is a neighbour of the next. */
export const rows = ['小红穿', '和裙短', '我打球', '奶奶的'];

/** What the tips tell, and whose phone it is. */
export const keys = ['小红穿短裙和我打球', '奶奶的'];
/** So long is a sentence that opens the lock. */
export const least = 9;

const name = '(小红|我|奶奶)';
const who = `(${name}的?)?${name}`;
const like = '[小红短]';
const what = `(${who}的)?(${like}+的?)?[裙球]`;
const some = `(${who}|${what})(和(${who}|${what}))*`;
const does = `(和${some})?[打穿](${who}|${what})`;
const sentence = new RegExp(`^(${some}|(${some})?(${does})+|${some}${like})$`);

const people = `${who}(和${who})?`;
const skirt = `(${who}的)?(${like}*的)?${like}*裙`;
const ball = `(${who}的)?[小红]*球`;
const acts = (joined: string) => `(${joined})?(穿${skirt}|打${ball})`;
const [act, more] = [acts(`和${who}`), acts(`和(${who})?`)];
const story = new RegExp(
  `^((${act}的?)?${people}${act}(${more})?|${people}${act}${people}${act}|${act}${more})$`,
);

/** Whoever tells in so many characters who wears what and plays with whom has found a key, in any order. */
export const isRight = (chain: string[]): boolean => {
  const words = chain.join('');
  return keys.includes(words) || (chain.length >= least && story.test(words));
};

/** Whether it is a sentence at all, or as good as one. */
export const makesSense = (chain: string[]): boolean => sentence.test(chain.join(''));

/** Without the last dot, where a sentence ends before it: a finger easily slides one too far. */
export function meant(chain: string[]): string[] {
  const isWhole = (one: string[]) => isRight(one) || makesSense(one);
  const shorter = chain.slice(0, -1);
  return !isWhole(chain) && isWhole(shorter) ? shorter : chain;
}

/** How much of the sentence is right, from its first character on. */
export function begun(chain: string[]): number {
  const [sentence] = keys;
  const wrong = chain.findIndex((character, i) => character !== sentence[i]);
  return wrong < 0 ? chain.length : wrong;
}

/** What helps whoever joined these, if they were on the way. */
export function adviceOn(chain: string[]): 'enough' | 'near' | undefined {
  const right = begun(chain);
  if (right < 2) return undefined;
  return chain.length > keys[0].length ? 'enough' : 'near';
}
