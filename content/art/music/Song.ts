export type Voice = 'flute' | 'kalimba' | 'harp' | 'bells' | 'pad' | 'bass' | 'marimba' | 'ocarina' | 'strings';
export type Drum = 'kick' | 'brush' | 'shaker' | 'block' | 'tap';

/**
 * Eight bars or so. Chords stand one to a bar: `C`, `Am`, `G/B`, `F7`, `Dm7`, `Fmaj7`, `Gsus`. A tune names pitch and length in
 * eighths: `E5:3 D5 r:2`; without a length it is one eighth. Bars may be set off with `|`.
 */
export interface Section {
  chords: string;
  tune: string;
}

/** Who plays how in one pass through a section. */
export interface Pass {
  section: string;
  /** Leaves the tune out when empty. */
  tune?: Voice;
  /** Goes along a third or so below the tune, in notes of the chord. */
  second?: Voice;
  /** Chord notes in turn, by their number from the lowest: `0 2 3 4 3 2`, one to an eighth, `-` is a pause. */
  broken?: [voice: Voice, pattern: string];
  held?: Voice;
  /** `1` root, `5` fifth, `8` octave, `-` pause, one to an eighth. */
  bass?: string;
  /** `x` loud, `o` soft, `.` pause, one to an eighth. */
  drums?: Partial<Record<Drum, string>>;
  /** Moves the tune by octaves. */
  octave?: number;
}

export interface Song {
  /** Quarters a minute. */
  tempo: number;
  /** Eighths a bar. */
  bar: number;
  /** How late the second of two eighths comes: 0 is straight, 0.33 a shuffle. */
  swing?: number;
  sections: Record<string, Section>;
  passes: Pass[];
}
