/*
 * Synthesises single notes, drum beats and gliding tones as mono samples at one shared rate. Most
 * voices are sums of sines described by a table of shapes, while the harp is a loop of noise;
 * drums and glides have formulas of their own. Noise is seeded, so equal arguments give equal
 * samples. Whatever is made here is faded out at its end, so that it doesn't stop with a click.
 */
import type { Drum, Voice } from '#content/art/music/Song';

/** Samples a second of everything that is synthesised. */
export const RATE = 32000;
const TURN = Math.PI * 2;

/** The same noise every time, so that a build repeats to the byte. */
function noise(length: number, seed = 1): Float32Array {
  const samples = new Float32Array(length);
  let state = seed;
  for (let i = 0; i < length; i++) {
    // `Math.imul` and `| 0` keep the state a signed 32-bit integer, which the division below
    // brings into -1 to 1.
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    samples[i] = state / 2 ** 31;
  }
  return samples;
}

/**
 * One sine of a note. Within this module the name hides TypeScript's own `Partial`.
 */
interface Partial {
  /** Times the base frequency. */
  ratio: number;
  loud: number;
  /** Seconds until it has faded to a third; endless for blown and bowed sounds. */
  fade: number;
}

/**
 * `vibrato` is a share of the pitch, and `breath` is the loudness of the noise that is mixed in.
 * The release is added to the length of a note, not taken from it.
 */
interface Shape {
  partials: Partial[];
  /** Seconds. */
  attack: number;
  release: number;
  vibrato?: number;
  breath?: number;
}

/**
 * For voices that ring by themselves: each partial has its own ratio and fades at its own speed,
 * the high ones mostly sooner.
 */
const struck = (partials: [ratio: number, loud: number, fade: number][], attack = 0.003): Shape => ({
  partials: partials.map(([ratio, loud, fade]) => ({ ratio, loud, fade })),
  attack,
  release: 0.25,
});
/**
 * For voices that sound as long as they are held: the place in the list gives the harmonic, so the
 * third loudness belongs to three times the base frequency.
 */
const blown = (loudness: number[], attack: number, vibrato: number, breath: number, release = 0.12): Shape => ({
  partials: loudness.map((loud, i) => ({ ratio: i + 1, loud, fade: Infinity })),
  attack,
  release,
  vibrato,
  breath,
});

/**
 * The harp is left out because `note` hands it to `plucked` before it looks here.
 */
const SHAPES: Record<Exclude<Voice, 'harp'>, Shape> = {
  kalimba: struck([
    [1, 0.8, 0.55],
    [2.01, 0.12, 0.3],
    [5.4, 0.14, 0.06],
  ]),
  marimba: struck([
    [1, 0.85, 0.22],
    [3.98, 0.22, 0.06],
    [9.1, 0.06, 0.02],
  ]),
  bells: struck([
    [1, 0.5, 0.9],
    [2.76, 0.18, 0.4],
    [5.4, 0.1, 0.18],
    [0.5, 0.08, 0.9],
  ]),
  bass: struck(
    [
      [1, 0.95, 0.6],
      [2, 0.28, 0.3],
      [3, 0.08, 0.12],
    ],
    0.008,
  ),
  flute: blown([0.62, 0.16, 0.07, 0.02], 0.05, 0.006, 0.05),
  ocarina: blown([0.7, 0.05, 0.06], 0.035, 0.004, 0.03),
  pad: blown([0.3, 0.16, 0.07, 0.05, 0.02], 0.5, 0.002, 0, 0.7),
  strings: blown([0.26, 0.2, 0.13, 0.09, 0.06, 0.04], 0.28, 0.004, 0, 0.5),
};

/** A string that is plucked: a burst of noise runs round and loses its edge. */
function plucked(frequency: number, seconds: number): Float32Array {
  const samples = new Float32Array(Math.ceil((seconds + 0.9) * RATE));
  // The softening below delays by half a sample; reading between two places gives the rest of the length.
  const period = RATE / frequency - 0.5;
  const size = Math.floor(period);
  // For 440 Hertz the period is 72.23 samples: the string gets 73 places, and reading 0.77 of the
  // next place and 0.23 of this one gives the fraction. Whole places alone would put high notes
  // out of tune.
  const between = 1 - (period - size);
  const string = noise(size + 1, Math.round(frequency * 10));
  let soft = 0;
  // Softens the noise before the first round, which takes the harshest edge off the pluck.
  for (let i = 0; i < string.length; i++) string[i] = soft += (string[i]! - soft) * 0.45;
  // The string runs round about `frequency` times a second, so this loss halves it every 0.55
  // seconds at any pitch. Without it low notes would ring far longer than high ones.
  const loss = 0.5 ** (1 / (frequency * 0.55));
  let at = 0;
  let last = 0;
  for (let i = 0; i < samples.length; i++) {
    const next = (at + 1) % (size + 1);
    const value = string[at]! * (1 - between) + string[next]! * between;
    samples[i] = value * 1.6;
    // The mean with the sample before dulls the high tones a little more with each round. The
    // place is written only after it has been read, and comes up again one period later.
    string[at] = (last * 0.5 + value * 0.5) * loss;
    last = value;
    at = next;
  }
  fadeOut(samples, 0.3);
  return samples;
}

/**
 * Changes the samples in place. The very last one becomes 0, and an array shorter than the fade is
 * faded over its whole length.
 */
export function fadeOut(samples: Float32Array, seconds: number): void {
  const length = Math.min(samples.length, Math.round(seconds * RATE));
  for (let i = 0; i < length; i++) samples[samples.length - 1 - i]! *= i / length;
}

/** One note; it sounds on for a while after its length. */
export function note(voice: Voice, frequency: number, seconds: number): Float32Array {
  if (voice === 'harp') return plucked(frequency, seconds);
  const { partials, attack, release, vibrato = 0, breath = 0 } = SHAPES[voice];
  const rings = partials[0]!.fade < Infinity;
  // Struck voices ring out however short the note is: a kalimba asked for 0.1 seconds is held for
  // 0.55 * 2.2 = 1.21.
  const held = rings ? Math.max(seconds, partials[0]!.fade * 2.2) : seconds;
  const samples = new Float32Array(Math.ceil((held + release) * RATE));
  // Pad and strings are played twice, slightly too low and slightly too high; the slow beating
  // between the two makes them sound like several players.
  const chorus = voice === 'pad' || voice === 'strings' ? [0.9972, 1.0031] : [1];
  for (const detune of chorus) {
    for (const { ratio, loud, fade } of partials) {
      const step = (TURN * frequency * ratio * detune) / RATE;
      // Partials close to half the sample rate would come back as false low tones. The limit is
      // 14400 Hertz, so the marimba loses its highest partial above some 1580 Hertz.
      if (step > Math.PI * 0.9) continue;
      // The factor for a single sample: after `fade` seconds exp(-1.1), about a third, is left.
      const decay = fade === Infinity ? 1 : Math.exp(-1.1 / (fade * RATE));
      let strength = loud / chorus.length;
      let phase = ratio * detune;
      for (let i = 0; i < samples.length; i++) {
        // Vibrato sets in after 0.18 seconds, at 5.2 swings a second. It stretches the step and
        // not the phase, so its depth stays a share of the pitch.
        const wave = vibrato && i > RATE * 0.18 ? 1 + vibrato * Math.sin((i * TURN * 5.2) / RATE) : 1;
        samples[i]! += Math.sin(phase) * strength;
        phase += step * wave;
        strength *= decay;
      }
    }
  }
  if (breath) {
    const air = noise(samples.length, 7);
    let low = 0;
    // `low` trails behind the noise, which leaves soft air without its hiss.
    for (let i = 0; i < samples.length; i++) samples[i]! += (low += (air[i]! - low) * 0.25) * breath;
  }
  // The attack comes after the breath was added, so that tone and air rise together. The second
  // condition guards notes shorter than their attack.
  const rise = Math.round(attack * RATE);
  for (let i = 0; i < rise && i < samples.length; i++) samples[i]! *= i / rise;
  fadeOut(samples, release);
  return samples;
}

export function beat(drum: Drum): Float32Array {
  const seconds = { kick: 0.28, brush: 0.2, shaker: 0.07, block: 0.12, tap: 0.03 }[drum];
  const samples = new Float32Array(Math.ceil(seconds * RATE));
  const hiss = noise(samples.length, 3);
  let phase = 0;
  let low = 0;
  for (let i = 0; i < samples.length; i++) {
    const t = i / RATE;
    // Splits the noise in two: `low` is the dull part, and `hiss - low` the bright rest that brush
    // and shaker use.
    low += (hiss[i]! - low) * 0.35;
    if (drum === 'kick') {
      // The pitch drops from 120 towards 46 Hertz. Because it changes, the phase has to be summed
      // up step by step.
      phase += (TURN * (46 + 74 * Math.exp(-t * 28))) / RATE;
      samples[i] = Math.sin(phase) * Math.exp(-t * 14);
    } else if (drum === 'brush') samples[i] = (hiss[i]! - low) * 0.5 * Math.exp(-t * 18) + low * 0.4 * Math.exp(-t * 30);
    else if (drum === 'shaker') samples[i] = (hiss[i]! - low) * 0.45 * Math.min(1, t * 120) * Math.exp(-t * 55);
    else if (drum === 'block')
      samples[i] = (Math.sin(TURN * 880 * t) + 0.5 * Math.sin(TURN * 1320 * t)) * 0.5 * Math.exp(-t * 45);
    else samples[i] = low * Math.exp(-t * 180);
  }
  fadeOut(samples, 0.01);
  return samples;
}

/** A tone or a breath of air that glides from one pitch to another. */
export function glide(kind: 'tone' | 'air', from: number, to: number, seconds: number): Float32Array {
  const samples = new Float32Array(Math.ceil(seconds * RATE));
  const hiss = noise(samples.length, 11);
  let phase = 0;
  let low = 0;
  let band = 0;
  for (let i = 0; i < samples.length; i++) {
    const share = i / samples.length;
    // Equal times cover equal intervals: from 200 to 800 Hertz, the middle is 400. Both ends must
    // be above zero.
    const pitch = from * (to / from) ** share;
    // The swell is over after about 85 % of the time. `Math.min` keeps the sine from turning
    // negative, which would give NaN under the broken power.
    const swell = Math.sin(Math.PI * Math.min(1, share * 1.15 + 0.02)) ** 0.8;
    if (kind === 'tone') {
      phase += (TURN * pitch) / RATE;
      samples[i] = (Math.sin(phase) + 0.18 * Math.sin(phase * 2)) * swell;
    } else {
      const f = 2 * Math.sin((Math.PI * pitch) / RATE);
      // A resonator tuned to the gliding pitch. `low` moves first and `band` then uses its new
      // value; 0.6 is the damping, and a smaller number would whistle more.
      low += f * band;
      band += f * (hiss[i]! - low - 0.6 * band);
      samples[i] = band * swell;
    }
  }
  fadeOut(samples, 0.01);
  return samples;
}
