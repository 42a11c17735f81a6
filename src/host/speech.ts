// Spoken lines through the device's own Mandarin voice, where it has one.

import { voices } from '../kit/sounds';
import type { Sound } from '../stage/audio';

let mandarin: SpeechSynthesisVoice | undefined;

function look(): void {
  const found = speechSynthesis.getVoices().filter(({ lang }) => /^(zh|cmn)/i.test(lang));
  mandarin = found.find(({ lang }) => /CN|Hans/i.test(lang)) ?? found[0];
}

if ('speechSynthesis' in window) {
  look();
  // The list arrives late in some browsers.
  speechSynthesis.addEventListener?.('voiceschanged', look);
}

export const speaksMandarin = (): boolean => mandarin !== undefined;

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
