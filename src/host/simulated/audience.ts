// Who sits before a simulated host: a developer with a page, or a test.

export interface Advert {
  /** A video over everything, a card over the game, or a sheet with other games. */
  kind: 'video' | 'card' | 'games';
  /** Where a card lies, in pixels of the screen. */
  left?: number;
  top?: number;
}

export interface Audience {
  screenWidth: number;
  screenHeight: number;
  /** Hears when the advert is closed and whether it was watched to its end. Returns what ends it. */
  show(advert: Advert, closed: (isWatched: boolean) => void): () => void;
  /** A short line from the host. */
  say(words: string): void;
}

/** What the host's ads do: show themselves, fail, or say nothing at all. */
export type Mood = 'works' | 'fails' | 'silent';

export interface Theatre {
  audience: Audience;
  mood: Mood;
}

/** What a host answers to a request for an ad. */
export function answer({ mood }: Theatre): Promise<void> {
  if (mood === 'silent') return new Promise(() => {});
  return mood === 'fails' ? Promise.reject(new Error('no ad')) : Promise.resolve();
}
