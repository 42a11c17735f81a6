import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { download } from './download';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A server that sends a byte every so many seconds, three in all. */
function serve(seconds: number): void {
  vi.stubGlobal('fetch', async (_address: string, { signal }: { signal: AbortSignal }) => {
    const body = new ReadableStream({
      start(stream) {
        signal.addEventListener('abort', () => stream.error(signal.reason));
        for (const i of [1, 2, 3]) {
          setTimeout(
            () => {
              if (signal.aborted) return;
              stream.enqueue(new Uint8Array([i]));
              if (i === 3) stream.close();
            },
            i * seconds * 1000,
          );
        }
      },
    });
    return new Response(body, { headers: { 'content-length': '3' } });
  });
}

test('a slow line brings the whole file, a dead one is given up', async () => {
  serve(15);
  const shares: number[] = [];
  const slow = download('x.pack', (share) => shares.push(share));
  await vi.advanceTimersByTimeAsync(45_000);
  expect([...new Uint8Array(await slow)]).toEqual([1, 2, 3]);
  expect(shares).toEqual([1 / 3, 2 / 3, 1]);

  serve(100);
  const dead = expect(download('x.pack')).rejects.toThrow('x.pack: nothing for 20 s');
  await vi.advanceTimersByTimeAsync(20_000);
  await dead;
});
