// For tests: a slow line.
import { vi } from 'vitest';
import { Bundle, bundles } from '../stage/bundles';

/** The pop-up or page of that path comes when what this gives back is called. */
export function late(path: string): () => void {
  const { loadPrefab } = Bundle.prototype;
  let come = () => {};
  const arrival = new Promise<void>((resolve) => {
    come = resolve;
  });
  vi.spyOn(Bundle.prototype, 'loadPrefab').mockImplementation(async function (this: Bundle, name) {
    if (name === path) await bundles.code(() => arrival);
    return loadPrefab.call(this, name);
  });
  return () => {
    vi.mocked(Bundle.prototype.loadPrefab).mockRestore();
    come();
  };
}
