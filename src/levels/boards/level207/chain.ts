// What a chain of dots says.

/** Row by row; the sentence goes back and forth, and each character is a neighbour of the next. */
export const rows = ['小红穿', '和裙短', '我打球', '奶奶的'];

/** Whatever opens the lock: the sentence, whose phone it is, and whose skirt. */
export const keys = ['小红穿短裙和我打球', '奶奶的', '小红穿奶奶的短裙和我打球'];

export const isRight = (chain: string[]): boolean => keys.includes(chain.join(''));

/** What the phone shows when this opens it. */
export const opens = (chain: string[]): string => (chain.length === 3 ? keys[1] : keys[0]);

const who = '(小红|我|奶奶)';
const skirt = `(${who}的)?短?裙`;
const does = `(打球|打${who}|穿${skirt}(和${who}打球)?)`;
const sentence = new RegExp(`^(${who}(和${who})?${does}|${who}的(短?裙|球))$`);

/** Whether it is a sentence at all. */
export const makesSense = (chain: string[]): boolean => sentence.test(chain.join(''));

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
