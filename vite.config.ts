import { defineConfig } from 'vitest/config';

const isLevel = (id: string) => /src\/levels\/\w+\/(tables\/\w+\.|\w+\/)/.test(id);
/** The mechanism of a family. */
const familyOf = (id: string): string | null =>
  isLevel(id) ? null : (/src\/levels\/(\w+)\//.exec(id)?.[1] ?? null);
/** Each of its levels: a folder with a record, or a table. */
const levelOf = (id: string): string | null =>
  /src\/levels\/\w+\/(?:tables\/)?(\w+)[/.]/.exec(id)?.[1] ?? null;

/**
 * Few files for the start, and one for a level beside the mechanism of its family. What only some
 * browsers or some moments need stays apart.
 */
const groups = [
  {
    name: 'pixi',
    test: (id: string) => id.includes('pixi.js') && !/gpu|canvas\/|Canvas/i.test(id),
  },
  {
    name: 'game',
    test: /src\/(stage|view|engines|host\/(?!development|main|simulated)|XqModuleRes|OppoScripts\/(?!NativeSys\/scenes)|kit\/sounds|Game\/(?!Page|Base\/(LevelBase|Drag))|scenes\/(start|loading))/,
  },
  { name: 'lists', test: /src\/levels\//, tags: ['$initial' as const] },
  { name: 'story', test: /src\/(kit\/|levels\/baseScript\/|Game\/Base\/)/ },
  { name: 'pages', test: /src\/Game\/Page\/(inGame|pause|tips|result)\// },
  { name: familyOf },
  { name: levelOf },
];

export default defineConfig({
  base: './',
  build: {
    // The oldest browser that plays it. Newer syntax would keep its phones on an empty page.
    target: 'safari15.4',
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      output: { codeSplitting: { groups } },
      // Making the packs takes most of the time, and a family asks late for what its scenes hold
      // anyway: neither is worth a warning.
      checks: { bundlerTimings: false, ineffectiveDynamicImport: false },
    },
  },
  test: {
    // What the game logs is of interest where a test fails.
    silent: 'passed-only',
    projects: [
      {
        test: {
          name: 'node',
          include: ['{src,art,tools}/**/*.test.ts'],
          // They load the same files much faster than processes of their own.
          pool: 'threads',
          // A busy machine is no fault of the game.
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          testTimeout: 180_000,
          hookTimeout: 60_000,
          // One Chromium at a time, so that the pages do not wait for each other.
          fileParallelism: false,
        },
      },
    ],
  },
});
