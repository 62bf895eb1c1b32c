/*
 * Turns written scores into stereo samples. For a song, one running count of eighths serves as the
 * clock: each pass reads its section's chords and tune, and the player turns eighths into seconds,
 * reuses or synthesises each note and adds it to a single mix. Short sounds skip the player and
 * place their parts by seconds. In both cases everything has to be added before the mix is
 * finished.
 */
import type { Sound } from '#content/art/music/notes';
import type { Pass, Song, Voice } from '#content/art/music/Song';
import { Mix } from '#tools/art/sound/Mix';
import { below, chord, frequency, semitone, type Chord } from '#tools/art/sound/theory';
import { beat, glide, note, RATE } from '#tools/art/sound/voices';

/** How loud and where on the stage everyone plays. */
const SEATS: Record<Voice, [loud: number, side: number, wet: number]> = {
  flute: [0.34, 0.1, 0.3],
  ocarina: [0.34, -0.05, 0.28],
  kalimba: [0.36, -0.2, 0.25],
  bells: [0.2, 0.35, 0.4],
  marimba: [0.4, 0.15, 0.15],
  harp: [0.3, 0.4, 0.25],
  pad: [0.28, -0.3, 0.3],
  strings: [0.24, -0.2, 0.35],
  bass: [0.36, 0, 0.03],
};

/** Bars that are played in one breath: they swell towards the middle and sink at the end. */
const PHRASE = 4;
/** No two strings of a hand are plucked at quite the same moment; the largest delay in seconds. */
const UNEVEN = 0.011;

/** What fades below this is cut off. */
const SILENCE = 0.004;

/**
 * Start and length count eighths from the beginning of the section, not of the song.
 */
interface TuneNote {
  tone: number;
  start: number;
  length: number;
}

/**
 * Reads tokens such as `A4:2 r C5`: A4 at 0 for two eighths, a rest that only moves the start, and
 * C5 at 3, four eighths in all. A sum that differs from the chords throws, because everything
 * after it would drift apart.
 */
function readTune(tune: string, name: string, expected: number): TuneNote[] {
  const notes: TuneNote[] = [];
  let start = 0;
  // Bar lines count as mere spaces, so a note may cross them.
  for (const token of tune.split(/[\s|]+/).filter(Boolean)) {
    const [pitch, eighths = '1'] = token.split(':');
    if (pitch !== 'r') notes.push({ tone: semitone(pitch!), start, length: Number(eighths) });
    start += Number(eighths);
  }
  if (start !== expected) throw new Error(`the tune of "${name}" has ${start} eighths, its chords ${expected}`);
  return notes;
}

/**
 * One chord is one bar, split at single spaces just as `playSong` does it; the two have to agree,
 * or the mix gets the wrong length.
 */
function songSeconds({ tempo, bar, sections, passes }: Song): number {
  const bars = passes.reduce((sum, { section }) => sum + sections[section]!.chords.split(' ').length, 0);
  // The tempo counts quarters a minute, so an eighth lasts 30 / tempo seconds: 4 bars of 8 eighths
  // at tempo 120 take 8 seconds.
  return (bars * bar * 30) / tempo;
}

class Player {
  readonly mix: Mix;
  readonly #eighth: number;
  /**
   * Samples already made, by voice, tone and length, or by the name of a drum. Loudness, side and
   * delay aren't part of the key, since they are given anew with each `mix.add`.
   */
  readonly #known = new Map<string, Float32Array>();

  constructor(private readonly song: Song) {
    this.mix = new Mix(songSeconds(song), true);
    this.#eighth = 30 / song.tempo;
  }

  /** Seconds at which an eighth begins, the late ones of a swinging song a little later. */
  #time(eighth: number): number {
    // Swing is a share of an eighth and moves only the odd ones: with 0.2, eighth 3 begins at 3.2.
    const late = eighth % 2 ? (this.song.swing ?? 0) : 0;
    return (eighth + late) * this.#eighth;
  }

  play(voice: Voice, tone: number, start: number, length: number, loud = 1): void {
    const key = `${voice} ${tone} ${length}`;
    const samples = this.#known.get(key) ?? note(voice, frequency(tone), length * this.#eighth * 0.94);
    this.#known.set(key, samples);
    const [loudness, side, wet] = SEATS[voice];
    // The delay follows from tone and start instead of chance, so a song comes out the same each
    // time: tone 57 at eighth 4 gives 451, remainder 1, and so 1.1 milliseconds.
    const late = ((tone * 7 + start * 13) % 10) * 0.1 * UNEVEN;
    this.mix.add(samples, this.#time(start) + late, loudness * loud * this.#breath(start), side, wet);
  }

  #breath(eighth: number): number {
    const { bar } = this.song;
    // Phrases are counted from the start of the song. The 0.4 lifts both ends of the arch: the
    // first beat of a phrase gets about 0.92, the first beat of its third bar about 1.06, with
    // 0.06 of each being the accent on a bar's first eighth.
    const place = (eighth / bar) % PHRASE;
    return 0.8 + 0.2 * Math.sin((Math.PI * (place + 0.4)) / (PHRASE + 0.4)) + (eighth % bar ? 0 : 0.06);
  }

  drum(name: Parameters<typeof beat>[0], pattern: string, from: number, bars: number): void {
    const samples = this.#known.get(name) ?? beat(name);
    this.#known.set(name, samples);
    const side = { kick: 0, brush: 0.15, shaker: -0.4, block: 0.5, tap: 0 }[name];
    for (let i = 0; i < bars * this.song.bar; i++) {
      // A pattern shorter than the section starts over, a longer one is cut. A dot is silent, `x`
      // is a strong hit and any other sign a soft one.
      const hit = pattern[i % pattern.length];
      if (hit !== '.')
        this.mix.add(samples, this.#time(from + i), (hit === 'x' ? 0.34 : 0.2) * (name === 'kick' ? 1.5 : 0.8), side, 0.08);
    }
  }

  accompany({ broken, held, bass }: Pass, harmony: Chord, start: number): void {
    const { bar } = this.song;
    // The second to fourth tones of the chord, held for the whole bar; for C these are 48, 52 and
    // 55.
    if (held) { for (const tone of harmony.tones.slice(1, 4)) this.play(held, tone, start, bar); }
    broken?.[1].split(' ').forEach((step, i) => {
      // Steps count from the second tone of the chord, so `0` is 48 in C. Each rings for two
      // eighths and overlaps the next; all but the first of a bar are softer.
      if (step !== '-') this.play(broken[0], harmony.tones[Number(step) + 1]!, start + i, 2, i ? 0.8 : 1);
    });
    bass?.split(' ').forEach((step, i) => {
      // Root, fifth and octave above the chord's bass; any other sign is a rest. In a chord with a
      // slash they count from the note after it.
      const tone = { 1: harmony.bass, 5: harmony.bass + 7, 8: harmony.bass + 12 }[step];
      if (tone !== undefined) this.play('bass', tone, start + i, 3);
    });
  }
}

export function playSong(song: Song): [Float32Array, Float32Array] {
  const player = new Player(song);
  let start = 0;
  for (const pass of song.passes) {
    const section = song.sections[pass.section]!;
    const harmony = section.chords.split(' ').map(chord);
    const notes = readTune(section.tune, pass.section, harmony.length * song.bar);
    harmony.forEach((bar, i) => player.accompany(pass, bar, start + i * song.bar));
    for (const { tone, start: at, length } of notes) {
      const sung = tone + (pass.octave ?? 0) * 12;
      if (pass.tune) player.play(pass.tune, sung, start + at, length);
      // The second voice leaves out single eighths and follows the chord of the bar in which the
      // note begins: with 8 eighths to a bar, a note at 9 takes the second chord.
      if (pass.second && length > 1)
        player.play(pass.second, below(sung, harmony[Math.floor(at / song.bar)]!), start + at, length, 0.55);
    }
    for (const [drum, pattern] of Object.entries(pass.drums ?? {})) player.drum(drum as 'kick', pattern, start, harmony.length);
    start += harmony.length * song.bar;
  }
  return player.mix.finish(0.7);
}

export function playSound(sound: Sound[]): [Float32Array, Float32Array] {
  const parts = sound.map((part) => {
    const samples = 'play' in part
      ? note(part.play, frequency(semitone(part.pitch)), part.seconds ?? 0.4)
      : 'beat' in part
      ? beat(part.beat)
      : glide(part.glide, part.from, part.to, part.seconds);
    return { samples, at: part.at, loud: part.loud ?? 0.6 };
  });
  // The mix reaches to the end of the part that sounds longest, with 0.12 seconds to spare. At
  // least one part is needed for that maximum.
  const mix = new Mix(Math.max(...parts.map(({ samples, at }) => at + samples.length / RATE)) + 0.12, false);
  for (const { samples, at, loud } of parts) mix.add(samples, at, loud, 0, 0.12);
  // The level follows the loudest part, so quiet sounds stay quiet: 0.6 gives 0.72, and from about
  // 0.67 upwards it stays at 0.8.
  const [left, right] = mix.finish(Math.min(0.8, Math.max(...parts.map(({ loud }) => loud)) * 1.2));
  // One end for both sides keeps them equally long. If nothing is louder than `SILENCE`, the index
  // is -1 and both come out empty.
  const end = left.findLastIndex((sample, i) => Math.abs(sample) + Math.abs(right[i]!) > SILENCE) + 1;
  return [left.subarray(0, end), right.subarray(0, end)];
}
