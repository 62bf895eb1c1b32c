import { air, chord, run, tone, type Sound } from '#content/art/music/notes';

/** Of the small games: short, for they are heard often. */
export const GAME_SOUNDS: Record<string, Sound[]> = {
  Game_Eat: [...run('marimba', 'E5 B5', 0.05, 0.45), tone(500, 900, 0.07, 0.2)],
  Game_Torn: [air(3000, 500, 0.25, 0.45), ...run('marimba', 'B4 G4 E4', 0.07, 0.4)],
  Game_Bang: [{ at: 0, beat: 'kick', loud: 0.8 }, air(1800, 200, 0.35, 0.5), ...run('bells', 'E6 G6 B6', 0.05, 0.25, 0.06)],
  Game_Match: [...run('marimba', 'G5 C6 E6', 0.06, 0.45), ...run('bells', 'C6 E6 G6', 0.06, 0.3, 0.02)],
  Game_Crash: [{ at: 0, beat: 'kick', loud: 0.9 }, { at: 0.05, beat: 'block', loud: 0.7 }, ...chord('marimba', 'C4 Eb4 F#4', 0.05, 0.6, 0.45)],
};
