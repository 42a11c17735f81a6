/** When nothing comes for so many seconds, whoever asked for it, the line is dead. */
const patience = 10;
/** Others may be served first, but not for ever. */
const longest = 30;
const attempts = 3;
/** Milliseconds before a broken line is tried again. */
const pause = 1000;

class Silence extends Error {}

/** Grows with everything that comes. */
let signs = 0;

/** How often each address was asked for in vain. */
const failures = new Map<string, number>();

interface Wishes {
  progress?: (share: number) => void;
  priority?: RequestPriority;
}

async function ask(address: string, { progress, priority }: Wishes): Promise<ArrayBuffer> {
  const line = new AbortController();
  let [seen, quiet, waiting] = [signs, 0, 0];
  const heard = () => {
    signs++;
    waiting = 0;
  };
  const watch = setInterval(() => {
    waiting++;
    quiet = signs === seen ? quiet + 1 : 0;
    seen = signs;
    if (quiet < patience && waiting < longest) return;
    line.abort(new Silence(`${address}: nothing for ${Math.min(waiting, longest)} s`));
  }, 1000);
  try {
    const answer = await fetch(address, { signal: line.signal, priority });
    if (!answer.ok || !answer.body) throw new Error(`${address}: ${answer.status}`);
    const total = Number(answer.headers.get('content-length')) || 0;
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    const reader = answer.body.getReader();
    let received = 0;
    for (;;) {
      heard();
      const { done, value } = await reader.read();
      if (done) break;
      pieces.push(value);
      received += value.length;
      if (total) progress?.(Math.min(1, received / total));
    }
    return await new Blob(pieces).arrayBuffer();
  } catch (error) {
    // Safari tells only that a request was let go, and not why.
    throw line.signal.aborted ? line.signal.reason : error;
  } finally {
    clearInterval(watch);
  }
}

/** Browsers let a second request for the same address wait for the first. */
function addressNow(address: string): string {
  const again = failures.get(address);
  return again ? `${address}${address.includes('?') ? '&' : '?'}again=${again}` : address;
}

/**
 * Fetches a file and tells which share of it has come. A request that stays silent is let go, and
 * the file asked for anew; so it is after a broken line.
 */
export async function download(address: string, wishes: Wishes = {}): Promise<ArrayBuffer> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await ask(addressNow(address), wishes);
    } catch (error) {
      failures.set(address, (failures.get(address) ?? 0) + 1);
      // A line that broke is a TypeError; what the server refuses it will refuse again.
      const isBroken = error instanceof TypeError && navigator.onLine;
      if (attempt === attempts || !(isBroken || error instanceof Silence)) throw error;
      console.warn(address, error);
      if (isBroken) await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}
