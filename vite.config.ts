import { defineConfig } from 'vitest/config';

export default defineConfig({
  base: './',
  build: { target: 'es2022', chunkSizeWarningLimit: 1000 },
  test: {
    projects: [
      { test: { name: 'node', include: ['{src,art,tools}/**/*.test.ts'] } },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // One Chromium at a time, so that the pages do not wait for each other.
          fileParallelism: false,
        },
      },
    ],
  },
});
