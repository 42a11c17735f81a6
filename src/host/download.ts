/** A line that brings nothing for so many seconds is dead. Who tries again gets a new one. */
const patience = 20;

/** Fetches a file and tells which share of it has come. */
export async function download(
  address: string,
  progress = (_share: number) => {},
): Promise<ArrayBuffer> {
  const line = new AbortController();
  const giveUp = () => line.abort(new Error(`${address}: nothing for ${patience} s`));
  let limit = setTimeout(giveUp, patience * 1000);
  try {
    const answer = await fetch(address, { signal: line.signal });
    if (!answer.ok || !answer.body) throw new Error(`${address}: ${answer.status}`);
    const total = Number(answer.headers.get('content-length')) || 0;
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    const reader = answer.body.getReader();
    let received = 0;
    for (;;) {
      const { done, value } = await reader.read();
      if (done) break;
      clearTimeout(limit);
      limit = setTimeout(giveUp, patience * 1000);
      pieces.push(value);
      received += value.length;
      if (total) progress(Math.min(1, received / total));
    }
    return await new Blob(pieces).arrayBuffer();
  } finally {
    clearTimeout(limit);
  }
}
