/** For each caption the character that the fewest others have, and a new one while there is one. */
export function signsOf(captions: string[]): string[] {
  const lettersOf = (caption: string) => [...new Set(caption)].filter((sign) => sign > '\u2e80');
  const counts: Record<string, number> = {};
  for (const letter of captions.flatMap(lettersOf)) counts[letter] = (counts[letter] ?? 0) + 1;
  const taken = new Set<string>();
  return captions.map((caption) => {
    const rarest = lettersOf(caption).sort((a, b) => counts[a] - counts[b]);
    const sign = rarest.find((letter) => !taken.has(letter)) ?? rarest[0] ?? '';
    taken.add(sign);
    return sign;
  });
}
