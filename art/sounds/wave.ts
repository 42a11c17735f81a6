// Small work on sound samples, so that no audio editor is needed.
// A sound is one channel of numbers from -1 to 1, 44,100 a second.

export const rate = 44_100;

/** Reads the 16 bit stereo WAV that fluidsynth writes and mixes it to one channel. */
export function readWave(file: Buffer): Float32Array {
  const start = file.indexOf('data') + 8;
  const samples = new Float32Array((file.length - start) >> 2);
  for (let i = 0; i < samples.length; i++) {
    const at = start + i * 4;
    samples[i] = (file.readInt16LE(at) + file.readInt16LE(at + 2)) / 65_536;
  }
  return samples;
}

/** A sound must answer the finger at once: cuts the silence before it. */
export function trimStart(samples: Float32Array): Float32Array {
  return samples.slice(samples.findIndex((value) => Math.abs(value) > 0.002));
}

/** Ends the sound with a fade over this share of it. */
export function endAt(samples: Float32Array, seconds: number, share: number): Float32Array {
  const result = samples.slice(0, seconds * rate);
  const fade = Math.floor(result.length * share);
  for (let i = 0; i < fade; i++) result[result.length - 1 - i] *= i / fade;
  return result;
}

/** Lays what still rings after the end over the beginning: the loop has no seam. */
export function foldLoop(samples: Float32Array, seconds: number): Float32Array {
  const length = Math.round(seconds * rate);
  const result = samples.slice(0, length);
  for (let i = length; i < samples.length; i++) result[i % length] += samples[i];
  return result;
}

/** Brings the loudest moment to a level. */
export function setPeak(samples: Float32Array, peak: number): Float32Array {
  const loudest = samples.reduce((max, value) => Math.max(max, Math.abs(value)), 0);
  return samples.map((value) => (value * peak) / loudest);
}

/** Without the deep part that no phone gives: it would only take room from the rest. */
export function cutDeep(samples: Float32Array): Float32Array {
  const keep = Math.exp((-2 * Math.PI * 150) / rate);
  let [deep, deeper] = [0, 0];
  return samples.map((value) => {
    deep = value * (1 - keep) + deep * keep;
    deeper = (value - deep) * (1 - keep) + deeper * keep;
    return value - deep - deeper;
  });
}

/** How loud the loudest moment is on a phone, which gives nothing deep. */
function loudnessOf(samples: Float32Array): number {
  const keep = Math.exp((-2 * Math.PI * 350) / rate);
  const moment = Math.round(rate * 0.06);
  let [deep, deeper, sum, loudest] = [0, 0, 0, 0];
  const heard = samples.map((value) => {
    deep = value * (1 - keep) + deep * keep;
    deeper = (value - deep) * (1 - keep) + deeper * keep;
    return (value - deep - deeper) ** 2;
  });
  for (let i = 0; i < heard.length; i++) {
    sum += heard[i] - (i >= moment ? heard[i - moment] : 0);
    loudest = Math.max(loudest, sum);
  }
  return Math.sqrt(loudest / moment);
}

/** Makes sounds equally loud, as far as their peaks allow. */
export function setLoudness(samples: Float32Array, loudness: number): Float32Array {
  const louder = loudness / loudnessOf(samples);
  const peak = samples.reduce((max, value) => Math.max(max, Math.abs(value)), 0);
  return samples.map((value) => value * Math.min(louder, 0.9 / peak));
}

export function mix(layers: Float32Array[]): Float32Array {
  const result = new Float32Array(Math.max(...layers.map(({ length }) => length)));
  for (const layer of layers) for (let i = 0; i < layer.length; i++) result[i] += layer[i];
  return result;
}

export function delay(samples: Float32Array, seconds: number): Float32Array {
  const start = Math.round(seconds * rate);
  const result = new Float32Array(start + samples.length);
  result.set(samples, start);
  return result;
}
