const narrow = 'fijlt';
const wide = 'mw';

/** The letters with the width they take: 1 narrow, 2 usual, 3 wide. */
export default function WordConfig(): { id: string; frameSize: 1 | 2 | 3 }[] {
  return [...'abcdefghijklmnopqrstuvwxyz'].map((id) => ({
    id,
    frameSize: narrow.includes(id) ? 1 : wide.includes(id) ? 3 : 2,
  }));
}
