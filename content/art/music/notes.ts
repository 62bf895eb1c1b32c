import type { Drum, Voice } from '#content/art/music/Song';

/** One event of a sound: a note, a beat, or a noise or tone that glides. */
export type Sound =
  | { at: number; play: Voice; pitch: string; seconds?: number; loud?: number }
  | { at: number; beat: Drum; loud?: number }
  | { at: number; glide: 'tone' | 'air'; from: number; to: number; seconds: number; loud?: number };

/** Notes one after the other. */
export function run(play: Voice, pitches: string, step: number, loud = 0.7, at = 0): Sound[] {
  return pitches.split(' ').map((pitch, i) => ({ at: at + i * step, play, pitch, loud, seconds: 0.5 }));
}

export const chord = (play: Voice, pitches: string, at: number, seconds = 1, loud = 0.5): Sound[] =>
  pitches.split(' ').map((pitch) => ({ at, play, pitch, seconds, loud }));
export const air = (from: number, to: number, seconds: number, loud = 0.5, at = 0): Sound => ({
  at,
  glide: 'air',
  from,
  to,
  seconds,
  loud,
});
export const tone = (from: number, to: number, seconds: number, loud = 0.5, at = 0): Sound => ({
  at,
  glide: 'tone',
  from,
  to,
  seconds,
  loud,
});
