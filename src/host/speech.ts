// Spoken lines through the device's own Mandarin voice, where it has one.

import { voices } from '../kit/sounds';
import type { Sound } from '../stage/audio';

let mandarin: SpeechSynthesisVoice | undefined;

function look(): void {
  if (!('speechSynthesis' in window)) return;
  const found = speechSynthesis.getVoices().filter(({ lang }) => /^(zh|cmn)/i.test(lang));
  mandarin = found.find(({ lang }) => /CN|Hans/i.test(lang)) ?? found[0];
}

look();
// The list arrives late in some browsers.
globalThis.speechSynthesis?.addEventListener?.('voiceschanged', look);

export const speaksMandarin = (): boolean => mandarin !== undefined;

let isFree = false;

/** An iPhone silently refuses to speak until it has done so within a touch; no words are enough. */
export function freeVoice(): void {
  // Older Safaris know their voices late and don't say so.
  if (!mandarin) look();
  if (isFree || !mandarin) return;
  speechSynthesis.speak(new SpeechSynthesisUtterance(''));
  // Not every touch counts, and what was refused is not being said.
  isFree = speechSynthesis.speaking;
}

export function speak({ text = '', voice = '', rate }: Sound, volume: number): void {
  const words = new SpeechSynthesisUtterance(text);
  const own = voices[voice as keyof typeof voices] ?? { pitch: 1, rate: 1 };
  Object.assign(words, { voice: mandarin, lang: 'zh-CN', volume, ...own });
  if (rate) words.rate = rate;
  speechSynthesis.cancel();
  // A voice that was paused stays so, also for later lines.
  speechSynthesis.resume();
  speechSynthesis.speak(words);
}

export function stopSpeaking(): void {
  if (mandarin) speechSynthesis.cancel();
}
export function pauseSpeaking(): void {
  if (mandarin) speechSynthesis.pause();
}
export function resumeSpeaking(): void {
  if (mandarin) speechSynthesis.resume();
}
