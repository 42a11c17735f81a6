import { defineConfig } from 'vitest/config';
import { packPlugin } from './tools/pack-plugin';

export default defineConfig({
  base: './',
  plugins: [packPlugin()],
  build: { target: 'es2022', chunkSizeWarningLimit: 1000 },
  optimizeDeps: { include: ['pixi.js'] },
  test: { include: ['**/*.test.ts'], exclude: ['node_modules', 'dist', 'built', 'tests/browser'] },
});
