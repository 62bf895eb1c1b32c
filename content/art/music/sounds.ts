import { GAME_SOUNDS } from '#content/art/music/gameSounds';
import { air, chord, run, tone, type Sound } from '#content/art/music/notes';
import { SKILL_SOUNDS } from '#content/art/music/skillSounds';

/** By file name in the folder of common sounds. */
export const SOUNDS: Record<string, Sound[]> = {
  // Heard with every touch, so softer than all else.
  UI_Click1: [tone(620, 880, 0.05, 0.3), { at: 0, beat: 'tap', loud: 0.3 }],
  UI_Click2: [tone(780, 520, 0.06, 0.3), { at: 0, beat: 'tap', loud: 0.25 }],
  Open_View: [air(500, 2400, 0.16, 0.35), ...run('kalimba', 'G5 C6', 0.05, 0.35, 0.03)],
  Close_View: [air(2200, 500, 0.14, 0.3), ...run('kalimba', 'C6 G5', 0.05, 0.3)],
  UI_Switch: run('marimba', 'E5 A5', 0.05, 0.35),
  UI_Equip: [{ at: 0, beat: 'block', loud: 0.6 }, ...run('bells', 'E6 B6', 0.05, 0.3, 0.03)],
  UI_Reward_Get: [...run('bells', 'G5 C6 E6 G6', 0.06, 0.42), ...run('kalimba', 'C5 E5 G5 C6', 0.06, 0.4)],
  UI_Reward_Preview: run('bells', 'E6 G6 E6', 0.08, 0.3),
  UI_Leve_Up: [...run('marimba', 'C5 E5 G5 C6', 0.07, 0.5), ...chord('bells', 'E6 G6 C7', 0.3, 1, 0.3), air(400, 4000, 0.3, 0.2)],
  UI_HeroUpSection: [
    ...run('kalimba', 'C5 F5 A5 C6 F6', 0.08, 0.5),
    ...chord('strings', 'F4 A4 C5', 0, 1.1, 0.3),
    ...chord('bells', 'A6 C7', 0.45, 1, 0.3),
  ],
  UI_GetHero: [
    ...chord('strings', 'C4 E4 G4', 0, 1.4, 0.35),
    ...run('flute', 'G5 C6 E6', 0.14, 0.4),
    ...chord('bells', 'C6 E6 G6', 0.48, 1.4, 0.35),
  ],
  UI_RollToy: [
    ...Array.from({ length: 9 }, (_, i): Sound => ({ at: i * 0.075 + i * i * 0.004, beat: 'block', loud: 0.45 })),
    ...run('bells', 'C6 G6', 0.07, 0.35, 1.02),
  ],
  UI_Recruit: [tone(220, 700, 0.4, 0.3), air(300, 3000, 0.45, 0.3), ...run('bells', 'C6 E6 G6 C7', 0.06, 0.35, 0.42)],
  UI_DigCrystal: [
    { at: 0, beat: 'block', loud: 0.8 },
    { at: 0, beat: 'kick', loud: 0.5 },
    ...run('bells', 'B6 E7', 0.04, 0.3, 0.04),
  ],
  UI_OpenBox: [
    { at: 0, beat: 'kick', loud: 0.5 },
    { at: 0.09, beat: 'kick', loud: 0.5 },
    air(300, 3500, 0.35, 0.35, 0.18),
    ...run('bells', 'G5 B5 D6 G6', 0.05, 0.4, 0.3),
  ],
  ...Object.fromEntries(
    ['C5 G5', 'D5 A5', 'E5 B5', 'G5 D6', 'A5 E6 A6'].map((pitches, i) => [
      `UI_SelectBox${i + 1}`,
      run('marimba', pitches, 0.06, 0.55),
    ]),
  ),
  Battle_Win: [
    ...run('marimba', 'G4 C5 E5 G5', 0.11, 0.55),
    ...run('flute', 'G4 C5 E5 G5', 0.11, 0.4),
    ...chord('strings', 'C4 E4 G4 C5', 0.44, 1.6, 0.4),
    ...chord('bells', 'C6 E6 G6', 0.46, 1.6, 0.35),
    { at: 0.44, beat: 'kick', loud: 0.7 },
  ],
  Battle_Fail: [...run('marimba', 'E5 Eb5 D5 C#5', 0.2, 0.45), ...chord('strings', 'A3 C4 E4', 0.8, 1.4, 0.35)],
  ...SKILL_SOUNDS,
  ...GAME_SOUNDS,
  Battle_Hit: [{ at: 0, beat: 'kick', loud: 0.6 }, air(2600, 500, 0.09, 0.5)],
  Battle_Crit: [{ at: 0, beat: 'kick', loud: 0.9 }, air(4000, 400, 0.16, 0.6), { at: 0.01, beat: 'block', loud: 0.5 }],
  Battle_Shoot: [air(900, 3600, 0.12, 0.4), tone(900, 300, 0.1, 0.25)],
  Battle_Skill: [tone(260, 900, 0.3, 0.3), air(400, 5000, 0.35, 0.35), { at: 0.32, beat: 'kick', loud: 0.7 }],
  Battle_Cure: run('bells', 'E6 A6 C#7', 0.07, 0.3),
  Battle_Die: [tone(420, 110, 0.32, 0.35), { at: 0.28, beat: 'kick', loud: 0.5 }],
};
