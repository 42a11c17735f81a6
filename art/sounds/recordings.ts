import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const recordings = fileURLToPath(new URL('./voices/', import.meta.url));

/**
 * The stand-in for a spoken line. Devices that can't play Opus have a voice of their own; what was
 * recorded before that is an mp3.
 */
export const recordingOf = (file: string): string | undefined =>
  [`${recordings}${file}.ogg`, `${recordings}${file}.mp3`].find((path) => existsSync(path));
