// npm start: serves the game and opens it where there is a screen.
import { spawn } from 'node:child_process';
import { serve } from './site';

const { address, resolvedUrls } = await serve({
  port: Number(process.env.PORT ?? 5173),
  host: process.env.HOST,
  watch: true,
});
const addresses = [address, ...(resolvedUrls?.network ?? [])].join('\n            ');
console.log(`\n  Tessarin: ${addresses}\n  Ends with Ctrl+C.\n`);

const opener = { darwin: 'open', win32: 'explorer' }[process.platform as string] ?? 'xdg-open';
const hasScreen =
  process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
if (hasScreen && !process.env.CI) {
  // Where nothing can open it, the address above is enough.
  spawn(opener, [address], { stdio: 'ignore', detached: true }).on('error', () => {});
}
