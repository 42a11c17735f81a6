// What becomes of those who were found, once they have spoken. In a table: becomes: 'asleep'.

export interface Becomes {
  /** Shown at the top of whoever was found, unless that has a picture of its own for it. */
  shows: string;
  width: number;
  /** From the middle, as a share of the width. */
  aside?: number;
  /** It rises and fades, again and again. */
  drifts?: boolean;
  /** They stand still. */
  freezes?: boolean;
  /** The light they are in from then on. */
  colour?: string;
}

export const becomes = {
  asleep: { shows: 'zzz', width: 58, aside: 0.36, drifts: true, colour: '#8d90c8' },
  stopped: { shows: 'halt-sign', width: 58, aside: 0.3, freezes: true },
  mended: { shows: 'hammer', width: 72, aside: 0.3 },
  soapy: { shows: 'soap-foam', width: 74 },
} satisfies Record<string, Becomes>;

export const whatBecomes = (name?: keyof typeof becomes): Becomes | null =>
  name ? becomes[name] : null;
