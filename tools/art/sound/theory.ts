/**
 * Turns the names of notes and chords into numbers that can be reckoned with. Everything shares
 * one count of semitones, twelve to an octave, and the remainder by twelve tells whether a tone
 * belongs to a chord. Names that don't fit the patterns throw.
 */
const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

function pitchClass(name: string): number {
  const sharp = name.includes('#') ? 1 : name.slice(1).includes('b') ? -1 : 0;
  return (STEPS[name[0]!]! + sharp + 12) % 12;
}

/** `A4` is 57; semitones from C0. */
export function semitone(pitch: string): number {
  const [, name, octave] = /^([A-G][#b]?)(\d)$/.exec(pitch) ?? [];
  if (!name) throw new Error(`"${pitch}" is no pitch`);
  // Cb belongs to the octave below its number: Cb4 has pitch class 11 and becomes 47, the same as
  // B3.
  return pitchClass(name) + (name === 'Cb' ? -12 : 0) + Number(octave) * 12;
}

export const frequency = (tone: number) => 440 * 2 ** ((tone - 57) / 12);

const KINDS: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  sus: [0, 5, 7],
};

export interface Chord {
  bass: number;
  /** From the third octave upwards, over three octaves. */
  tones: number[];
  classes: Set<number>;
}

export function chord(name: string): Chord {
  const [, root, kind, bass] = /^([A-G][#b]?)(maj7|m7|m|7|sus|)(?:\/([A-G][#b]?))?$/.exec(name) ?? [];
  if (!root) throw new Error(`"${name}" is no chord`);
  const classes = new Set(KINDS[kind!]!.map((step) => (pitchClass(root) + step) % 12));
  // Thirty-six semitones from 41 hold each pitch class three times, in rising order: C begins with
  // 43, 48, 52, 55. The accompaniment picks its tones by their place in this list.
  const tones = Array.from({ length: 36 }, (_, i) => 36 + 5 + i).filter((tone) => classes.has(tone % 12));
  return { bass: 24 + pitchClass(bass ?? root), tones, classes };
}

/** The next note of a chord at least a third below. */
export function below(tone: number, { classes }: Chord): number {
  // From 60 over a C chord the search starts at 57 and stops at 55. The doubled remainder keeps
  // negative tones within 0 to 11.
  let lower = tone - 3;
  while (!classes.has(((lower % 12) + 12) % 12)) lower--;
  return lower;
}
