/*
 * Maps skill names to lists of sound events, layered from drum beats, gliding noise or tones, and
 * short runs of notes. Events with the same start sound together, and small offsets set the rest
 * apart. In Skill_Fire the falling noise begins at 0.1, while the rising one still has 0.02 to go,
 * so the two join without a gap. A run yields several events and must be spread among single ones;
 * it stands alone where nothing is added.
 */
import { air, run, tone, type Sound } from '#content/art/music/notes';

/**
 * Loudness comes first and the start second, so thud(0.4, 0.05) is a soft beat that comes a little
 * late.
 */
const thud = (loud = 0.6, at = 0): Sound => ({ at, beat: 'kick', loud });
/**
 * Same order of arguments as thud. Two in a row make the double snap of Skill_Bite, the second one
 * louder.
 */
const knock = (loud = 0.5, at = 0): Sound => ({ at, beat: 'block', loud });

/** Short, since many of them follow each other; the body of a blow lies low, what it is made of above it. */
export const SKILL_SOUNDS: Record<string, Sound[]> = {
  Skill_Blow: [thud(0.8), air(2600, 500, 0.09, 0.5), knock(0.3, 0.01)],
  Skill_Cut: [air(1200, 5200, 0.07, 0.5), air(5200, 900, 0.1, 0.4, 0.05), thud(0.4, 0.05)],
  Skill_Bite: [knock(0.6), knock(0.7, 0.05), air(3000, 700, 0.08, 0.4, 0.05), thud(0.5, 0.05)],
  Skill_Bonk: [knock(0.8), tone(520, 210, 0.16, 0.45), thud(0.6)],
  Skill_Slam: [thud(1), thud(0.6, 0.05), air(900, 120, 0.3, 0.5)],
  Skill_Throw: [air(700, 2800, 0.14, 0.3), tone(380, 620, 0.12, 0.14)],
  Skill_Splat: [thud(0.5), air(1800, 300, 0.12, 0.4), tone(300, 120, 0.08, 0.3)],
  Skill_Fire: [air(500, 2600, 0.12, 0.5), air(2600, 300, 0.28, 0.45, 0.1), thud(0.6)],
  Skill_Ice: [...run('bells', 'B6 E7 G#7', 0.035, 0.3), air(6000, 2500, 0.14, 0.3), knock(0.4, 0.02)],
  Skill_Water: [tone(260, 900, 0.1, 0.25), tone(420, 1200, 0.09, 0.2, 0.06), air(1600, 500, 0.24, 0.4, 0.03)],
  Skill_Wind: [air(400, 2200, 0.2, 0.45), air(2200, 500, 0.26, 0.4, 0.16)],
  Skill_Leaf: [air(3200, 1600, 0.12, 0.28), ...run('marimba', 'A5 E6', 0.05, 0.3)],
  Skill_Light: [...run('bells', 'E6 B6 E7', 0.04, 0.3), tone(700, 1500, 0.16, 0.16)],
  Skill_Shadow: [tone(210, 80, 0.34, 0.4), air(700, 200, 0.3, 0.35), tone(305, 120, 0.3, 0.2, 0.04)],
  Skill_Poison: [tone(180, 420, 0.07, 0.3), tone(240, 560, 0.06, 0.25, 0.08), tone(200, 480, 0.06, 0.25, 0.15)],
  Skill_Spark: [air(6500, 900, 0.08, 0.6), tone(1800, 120, 0.13, 0.3), thud(0.8, 0.03), air(3000, 400, 0.2, 0.3, 0.06)],
  Skill_Love: run('kalimba', 'C5 E5 A5', 0.06, 0.5),
  Skill_Song: run('ocarina', 'E5 G5 D5', 0.07, 0.4),
  Skill_Boost: [...run('marimba', 'C5 F5 C6', 0.05, 0.45), air(500, 2600, 0.16, 0.2)],
  Skill_Weaken: [...run('marimba', 'C5 G4 Eb4', 0.06, 0.45), tone(400, 160, 0.2, 0.2)],
  Skill_Shield: [tone(420, 760, 0.16, 0.25), ...run('bells', 'G5 D6', 0.05, 0.35)],
  Skill_Smoke: [air(900, 3000, 0.09, 0.4), thud(0.3)],
};
