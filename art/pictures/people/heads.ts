// Which heads people have. The drawings and the figures both go by these.

export interface Head {
  /** Where the eyes belong, counted down from the top of 128 units. */
  eyes: number;
  brow: 'dark' | 'grey' | 'none';
}

const all = {
  man: { eyes: 75, brow: 'dark' },
  woman: { eyes: 75, brow: 'dark' },
  boy: { eyes: 80, brow: 'dark' },
  girl: { eyes: 80, brow: 'dark' },
  grandpa: { eyes: 77, brow: 'grey' },
  grandma: { eyes: 77, brow: 'grey' },
  baby: { eyes: 80, brow: 'none' },
  teenager: { eyes: 80, brow: 'dark' },
  elder: { eyes: 77, brow: 'grey' },
  bald: { eyes: 74, brow: 'dark' },
  wild: { eyes: 76, brow: 'dark' },
} satisfies Record<string, Head>;
export type HeadName = keyof typeof all;
export const heads: Record<HeadName, Head> = all;
