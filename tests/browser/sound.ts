/** What a page hears, for a test that has no ears. */
import { BrowserSound } from '#client/browserSound';
import type { Playback, Recording } from '#client/extension/audio/AudioOutput';
import { sound } from '@pixi/sound';

const RATE = 8000;
const output = new BrowserSound();

/** A plain tone as a file. */
function tone(seconds: number): Uint8Array {
  const samples = seconds * RATE;
  const file = new DataView(new ArrayBuffer(44 + samples * 2));
  const write = (at: number, text: string): void => new Uint8Array(file.buffer).set(new TextEncoder().encode(text), at);
  write(0, 'RIFF');
  file.setUint32(4, 36 + samples * 2, true);
  write(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  [1, 1].forEach((value, place) => file.setUint16(20 + place * 2, value, true));
  [RATE, RATE * 2].forEach((value, place) => file.setUint32(24 + place * 4, value, true));
  [2, 16].forEach((value, place) => file.setUint16(32 + place * 2, value, true));
  write(36, 'data');
  file.setUint32(40, samples * 2, true);
  for (let i = 0; i < samples; i++) file.setInt16(44 + i * 2, Math.sin((i * 440 * 2 * Math.PI) / RATE) * 20000, true);
  return new Uint8Array(file.buffer);
}

export const ended: string[] = [];
export const playbacks: Record<string, Playback> = {};

export async function play(name: string, seconds: number, isLoop: boolean): Promise<void> {
  const recording: Recording = await output.open({ file: name, seconds }, async () => tone(seconds));
  playbacks[name] = recording.play({ volume: 1, isLoop, onEnd: () => ended.push(name) });
}

export function loudness(): number {
  const { analyser } = sound.context as unknown as { analyser: AnalyserNode };
  const wave = new Float32Array(analyser.fftSize);
  analyser.getFloatTimeDomainData(wave);
  return Math.max(...wave);
}
