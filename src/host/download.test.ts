/*
 * Tests download against a faked server and faked timers: slow, silent and broken lines, and how
 * often each is asked again. The server sends its three bytes at a fixed pace, so the pace decides
 * whether the watch in download, which ticks once a second, gives up on a request.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { download } from './download';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A server that sends a byte every so many seconds, three in all. */
function serve(seconds: number): string[] {
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (address: string, { signal }: { signal: AbortSignal }) => {
    asked.push(address);
    const body = new ReadableStream({
      start(stream) {
        // As in Safari, which doesn't say why.
        const broken = new DOMException('Fetch is aborted', 'AbortError');
        // Makes the pending read fail with a reason that says nothing of the silence; download has
        // to take the reason from its own signal.
        signal.addEventListener('abort', () => stream.error(broken));
        for (const i of [1, 2, 3]) {
          setTimeout(
            () => {
              // The stream has already failed by then, and adding to it would throw.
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
  return asked;
}

test('a slow line brings the whole file; who stays silent is asked anew, three times in all', async () => {
  serve(8);
  const shares: number[] = [];
  const slow = download('x.pack', { progress: (share) => shares.push(share) });
  await vi.advanceTimersByTimeAsync(24_000);
  expect([...new Uint8Array(await slow)]).toEqual([1, 2, 3]);
  expect(shares).toEqual([1 / 3, 2 / 3, 1]);

  const asked = serve(100);
  // The first tick still sees the answer's arrival as a sign, and ten silent ones follow, hence 11
  // seconds. Three tries without a pause between them make 33. The expectation is attached before
  // time moves, so the rejection finds a handler.
  const dead = expect(download('x.pack?1')).rejects.toThrow('nothing for 11 s');
  await vi.advanceTimersByTimeAsync(33_000);
  await dead;
  // The first request may still hold its address.
  expect(asked).toEqual(['x.pack?1', 'x.pack?1&again=1', 'x.pack?1&again=2']);
});

test('while other files come, one may wait longer for its turn', async () => {
  serve(25);
  const waits = download('x.pack');
  // The request for x.pack has already gone to the slower server; this one answers the y files.
  serve(4);
  // Seven rounds of 12 seconds cover the 75 that x.pack needs. Its gaps of 25 seconds stay below
  // the limit of 30, and the bytes of the others keep the line from counting as dead.
  for (let i = 0; i < 7; i++) {
    void download('y.pack');
    await vi.advanceTimersByTimeAsync(12_000);
  }
  expect((await waits).byteLength).toBe(3);
});

test('a line that broke is tried again, but not without a connection', async () => {
  for (const [onLine, times] of [
    [true, 3],
    [false, 1],
  ] as const) {
    vi.stubGlobal('navigator', { onLine });
    const fetch = vi.fn(() => Promise.reject(new TypeError('Failed to fetch')));
    vi.stubGlobal('fetch', fetch);
    const lost = expect(download('x.pack')).rejects.toThrow('Failed to fetch');
    // Enough for the two pauses of one second between three tries.
    await vi.advanceTimersByTimeAsync(5000);
    await lost;
    expect(fetch).toHaveBeenCalledTimes(times);
  }
});
