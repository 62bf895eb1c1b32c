/*
 * Turns a seed into a short wordless utterance. A small generator first draws three to six
 * syllables, each with a vowel, a pitch and a length; one loop then sends a buzzing throat signal
 * through two resonators for each vowel. The draws come in a fixed order, so the same seed gives
 * the same samples.
 */
import { fadeOut, RATE } from '#tools/art/sound/voices';

/** Where the mouth resonates for a, e, i, o, u, in Hertz. */
const VOWELS: [first: number, second: number][] = [
  [850, 1500],
  [520, 2000],
  [330, 2500],
  [520, 950],
  [360, 800],
];

/** A few syllables in a speaker's own pitch. Animals need no language: everyone understands them. */
export function babble(seed: number): Float32Array {
  // Setting the lowest bit keeps the state from starting at zero. Seeds 4 and 5 therefore share
  // their syllables, but not their base pitch: 302 and 320 Hertz.
  let state = seed | 1;
  const random = () => ((state = (Math.imul(state, 48271) + 11) & 0x7fffffff) % 1000) / 1000;
  const base = 230 + (seed % 17) * 18;
  const syllables = Array.from({ length: 3 + Math.floor(random() * 4) }, () => ({
    vowel: VOWELS[Math.floor(random() * VOWELS.length)]!,
    pitch: base * (0.88 + random() * 0.3),
    seconds: 0.085 + random() * 0.07,
  }));
  syllables[syllables.length - 1]!.seconds *= 1.7;
  // The extra 0.05 seconds leave room for the rounding of each syllable's length.
  const samples = new Float32Array(Math.ceil(syllables.reduce((sum, { seconds }) => sum + seconds, 0.05) * RATE));

  let at = 0;
  let phase = 0;
  // Two numbers for each resonator, kept from one syllable to the next so that the vowels run into
  // each other without a click.
  const mouth = [0, 0, 0, 0];
  for (const { vowel, pitch, seconds } of syllables) {
    const length = Math.round(seconds * RATE);
    for (let i = 0; i < length; i++) {
      const share = i / length;
      phase = (phase + (pitch * (1.06 - 0.14 * share)) / RATE) % 1;
      // A falling saw from 1 to -1, which swells over the first ninth of the syllable and sinks
      // over its last quarter.
      const throat = (1 - 2 * phase) * Math.min(1, share * 9) * Math.min(1, (1 - share) * 4);
      let voice = 0;
      vowel.forEach((resonance, formant) => {
        const f = 2 * Math.sin((Math.PI * resonance) / RATE);
        const low = formant * 2;
        mouth[low]! += f * mouth[low + 1]!;
        mouth[low + 1]! += f * (throat - mouth[low]! - 0.22 * mouth[low + 1]!);
        voice += mouth[low + 1]! * (formant ? 0.35 : 0.6);
      });
      samples[at++] = voice * 0.4;
    }
  }
  fadeOut(samples, 0.04);
  return samples;
}
