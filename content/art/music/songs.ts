import type { Song } from '#content/art/music/Song';

/** The road through the meadows: what sounds most of the time, so it leaves room. */
const bgm: Song = {
  tempo: 98,
  bar: 8,
  sections: {
    start: { chords: 'C F/C C F/C', tune: 'r:32' },
    walk: {
      chords: 'C G/B Am Em F C/E Dm7 Gsus',
      tune: `
        E5:3 D5 C5:2 G4:2 | D5:3 E5 D5:2 B4:2 | C5:3 D5 E5:2 A5:2 | G5:6 r:2
        A5:3 G5 E5:2 C5:2 | G5:3 E5 D5:2 C5:2 | D5:2 F5:2 E5:2 D5:2 | D5:6 r:2`,
    },
    arrive: {
      chords: 'C G/B Am Em F C/E Dm7 C',
      tune: `
        E5:3 D5 C5:2 G4:2 | D5:3 E5 D5:2 B4:2 | C5:3 D5 E5:2 A5:2 | G5:4 r:2 G5 A5
        C6:3 A5 G5:2 E5:2 | G5:3 E5 D5:2 C5:2 | D5:2 E5:2 D5:2 B4:2 | C5:6 r:2`,
    },
    view: {
      chords: 'F G Em Am F G C E7',
      tune: `
        A5:2 C6:2 A5:2 G5:2 | B5:3 A5 G5:4 | G5:2 B5:2 G5:2 E5:2 | A5:6 r:2
        F5:2 A5:2 C6:2 A5:2 | G5:2 A5:2 B5:2 D6:2 | C6:6 G5:2 | E5:6 r:2`,
    },
    shade: {
      chords: 'Am Fmaj7 C G/B Am Fmaj7 Dm7 Gsus',
      tune: `
        E5:4 C5:2 A4:2 | F5:3 E5 C5:4 | E5:4 G5:2 E5:2 | D5:6 r:2
        A4:2 C5:2 E5:2 A5:2 | G5:2 F5:2 E5:2 C5:2 | D5:4 E5:2 F5:2 | G5:4 r:4`,
    },
  },
  passes: [
    { section: 'start', broken: ['harp', '0 2 3 4 5 4 3 2'], held: 'pad' },
    { section: 'walk', tune: 'ocarina', broken: ['harp', '0 2 3 4 - 3 2 3'], held: 'pad', bass: '1 - - - 5 - - -' },
    {
      section: 'arrive',
      tune: 'ocarina',
      second: 'kalimba',
      broken: ['harp', '0 2 3 4 - 3 2 3'],
      held: 'pad',
      bass: '1 - - 1 5 - - -',
      drums: { shaker: 'o.o.o.oo', kick: 'o...o...' },
    },
    {
      section: 'view',
      tune: 'flute',
      broken: ['kalimba', '0 3 2 3 4 3 2 3'],
      held: 'strings',
      bass: '1 - - 1 5 - 8 -',
      drums: { shaker: 'ooxooox.', kick: 'x..oo...', brush: '..o...o.' },
    },
    { section: 'shade', tune: 'kalimba', broken: ['harp', '0 - 2 - 3 - 2 -'], held: 'pad', bass: '1 - - - - - - -' },
    {
      section: 'arrive',
      tune: 'flute',
      second: 'ocarina',
      broken: ['harp', '0 2 3 4 5 4 3 2'],
      held: 'strings',
      bass: '1 - - 1 5 - - -',
      drums: { shaker: 'o.o.o.oo', kick: 'o...o...', brush: '....o...' },
    },
  ],
};

/** Evening at home, in three. */
const home: Song = {
  tempo: 92,
  bar: 6,
  sections: {
    porch: {
      chords: 'G D/F# Em Bm C G/B Am7 D',
      tune: 'D5:4 B4:2 | A4:4 D5:2 | G5:3 F#5 E5:2 | D5:6 | E5:4 C5:2 | D5:4 B4:2 | C5:2 B4:2 A4:2 | A4:4 r:2',
    },
    lamp: {
      chords: 'G D/F# Em Bm C G/B D G',
      tune: 'D5:4 B4:2 | A4:4 D5:2 | G5:3 A5 B5:2 | F#5:6 | G5:4 E5:2 | D5:3 E5 D5:2 | C5:2 B4:2 A4:2 | G4:4 r:2',
    },
    garden: {
      chords: 'Em Cmaj7 G D/F# Em C A7 D7',
      tune: 'B5:4 G5:2 | E5:4 G5:2 | B5:2 A5:2 G5:2 | A5:6 | B5:4 G5:2 | C6:3 B5 G5:2 | A5:2 G5:2 E5:2 | F#5:4 r:2',
    },
    stars: {
      chords: 'C D Bm Em C D G D7',
      tune: 'E5:2 G5:4 | F#5:2 A5:4 | D5:2 F#5:4 | E5:4 r:2 | E5:2 G5:2 C6:2 | B5:2 A5:2 F#5:2 | G5:6 | r:6',
    },
  },
  passes: [
    { section: 'porch', tune: 'kalimba', broken: ['harp', '0 2 3 4 3 2'], held: 'pad' },
    { section: 'lamp', tune: 'kalimba', second: 'bells', broken: ['harp', '0 2 3 4 3 2'], held: 'pad', bass: '1 - - - - -' },
    {
      section: 'garden',
      tune: 'flute',
      broken: ['harp', '0 2 4 5 4 2'],
      held: 'strings',
      bass: '1 - - - 5 -',
      drums: { shaker: 'o.o.o.' },
    },
    { section: 'stars', tune: 'bells', broken: ['kalimba', '0 3 2 4 2 3'], held: 'pad', bass: '1 - - - - -', octave: 0 },
    {
      section: 'porch',
      tune: 'ocarina',
      second: 'kalimba',
      broken: ['harp', '0 2 3 4 3 2'],
      held: 'strings',
      bass: '1 - - - 5 -',
      drums: { shaker: 'o.o.o.', kick: 'o.....' },
    },
    { section: 'lamp', tune: 'ocarina', broken: ['harp', '0 - 3 - 2 -'], held: 'pad', bass: '1 - - - - -' },
  ],
};

/** A shop with a bell at the door and a cat on the counter. */
const store: Song = {
  tempo: 112,
  bar: 8,
  swing: 0.24,
  sections: {
    door: { chords: 'F Dm Gm7 C7', tune: 'r:32' },
    counter: {
      chords: 'F Dm Gm7 C7 F Dm Gm7 C7',
      tune: `
        C5 r A4 C5 r F5 r:2 | E5 D5 r A4 r:4 | D5 r Bb4 D5 r G5 r:2 | F5 E5 r C5 r:4
        C5 r A4 C5 r F5 r A5 | G5 F5 r D5 r:2 F5:2 | G5 r F5 D5 r Bb4 D5:2 | C5:3 r:5`,
    },
    shelves: {
      chords: 'Bb C7 Am Dm Bb C7 F F7',
      tune: `
        D5:2 F5 Bb5 r A5 G5:2 | E5:2 G5 C6 r Bb5 G5:2 | C6 A5 r E5 r A5 C6:2 | A5:3 F5 D5:2 r:2
        D5:2 F5 Bb5 r A5 G5:2 | G5 A5 Bb5 G5 r E5 C5:2 | F5:3 C5 A4:2 C5:2 | F5:2 r:6`,
    },
    stairs: {
      chords: 'Dm Am Bb F Gm7 Dm Gm7 C7',
      tune: `
        A5:3 F5 D5:4 | C5:2 E5 A5:3 r:2 | Bb5:3 F5 D5:2 F5:2 | A5:4 C5:2 r:2
        G5:3 D5 Bb4:2 D5:2 | F5:3 D5 A4:4 | Bb4 C5 D5 F5 G5 r F5 D5 | E5:3 r:5`,
    },
  },
  passes: [
    { section: 'door', broken: ['marimba', '0 - 2 3 - 2 4 -'], bass: '1 - - 5 1 - 5 -', drums: { shaker: 'o.xoo.xo' } },
    {
      section: 'counter',
      tune: 'marimba',
      held: 'pad',
      bass: '1 - - 5 1 - 5 -',
      drums: { shaker: 'o.xoo.xo', kick: 'x...x...' },
    },
    {
      section: 'shelves',
      tune: 'ocarina',
      broken: ['marimba', '- 2 - 3 - 2 4 -'],
      bass: '1 - - 5 1 - 5 -',
      drums: { shaker: 'o.xoo.xo', kick: 'x..ox...', block: '......o.' },
    },
    {
      section: 'counter',
      tune: 'flute',
      second: 'marimba',
      held: 'pad',
      bass: '1 - - 5 1 - 5 8',
      drums: { shaker: 'o.xoo.xo', kick: 'x...x...', brush: '..o...o.' },
    },
    {
      section: 'stairs',
      tune: 'kalimba',
      broken: ['harp', '0 - 2 - 3 - 2 -'],
      held: 'strings',
      bass: '1 - - - 5 - - -',
      drums: { shaker: 'o...o...' },
    },
    {
      section: 'shelves',
      tune: 'flute',
      second: 'ocarina',
      broken: ['marimba', '- 2 - 3 - 2 4 -'],
      bass: '1 - - 5 1 - 5 -',
      drums: { shaker: 'o.xoo.xo', kick: 'x..ox...', brush: '..o...o.' },
    },
    {
      section: 'door',
      tune: 'bells',
      broken: ['marimba', '0 - 2 3 - 2 4 -'],
      bass: '1 - - 5 1 - 5 -',
      drums: { shaker: 'o.xoo.xo' },
    },
  ],
};

/** The town at the foot of the castle, early in the morning. */
const login1: Song = {
  tempo: 86,
  bar: 8,
  sections: {
    dawn: {
      chords: 'D A/C# Bm F#m G D/F# Em7 Asus',
      tune: `
        F#5:4 E5:2 D5:2 | E5:4 C#5:4 | D5:3 E5 F#5:2 B5:2 | A5:6 r:2
        B5:3 A5 G5:2 D5:2 | F#5:4 E5:2 D5:2 | E5:2 G5:2 F#5:2 E5:2 | E5:6 r:2`,
    },
    gates: {
      chords: 'D A/C# Bm F#m G D/F# A D',
      tune: `
        F#5:4 E5:2 D5:2 | E5:3 F#5 A5:4 | B5:3 A5 F#5:2 D5:2 | C#5:4 F#5:4
        G5:3 A5 B5:2 D6:2 | A5:4 F#5:2 D5:2 | E5:3 F#5 E5:2 C#5:2 | D5:6 r:2`,
    },
    banners: {
      chords: 'G A F#m Bm Gmaj7 A D A7',
      tune: `
        B5:3 C#6 D6:2 B5:2 | C#6:3 B5 A5:4 | A5:2 C#6:2 A5:2 F#5:2 | B5:6 r:2
        D6:3 C#6 B5:2 G5:2 | A5:2 B5:2 C#6:2 E6:2 | D6:8 | r:8`,
    },
  },
  passes: [
    { section: 'dawn', tune: 'kalimba', broken: ['harp', '0 2 3 4 5 4 3 2'], held: 'pad' },
    { section: 'gates', tune: 'flute', broken: ['harp', '0 2 3 4 5 4 3 2'], held: 'strings', bass: '1 - - - 5 - - -' },
    {
      section: 'banners',
      tune: 'flute',
      second: 'ocarina',
      broken: ['harp', '0 3 2 4 3 5 4 3'],
      held: 'strings',
      bass: '1 - - 1 5 - 8 -',
      drums: { kick: 'x...o...', brush: '....x..o', shaker: 'o.o.o.o.' },
    },
    {
      section: 'gates',
      tune: 'ocarina',
      second: 'bells',
      broken: ['harp', '0 2 3 4 5 4 3 2'],
      held: 'strings',
      bass: '1 - - - 5 - - -',
      drums: { kick: 'o.......', shaker: 'o.o.o.o.' },
    },
    { section: 'dawn', tune: 'bells', broken: ['harp', '0 - 2 - 3 - 4 -'], held: 'pad', bass: '1 - - - - - - -' },
  ],
};

/** Lanterns over the river at night. */
const login2: Song = {
  tempo: 76,
  bar: 8,
  sections: {
    river: {
      chords: 'Am G F G Am C/G F Am',
      tune: `
        A4:2 C5:2 D5:2 E5:2 | G5:3 E5 D5:4 | C5:2 D5:2 A4:4 | r:2 G4:2 A4:2 C5:2
        E5:4 G5:2 A5:2 | G5:3 E5 C5:4 | D5:2 E5:2 D5:2 C5:2 | A4:6 r:2`,
    },
    lanterns: {
      chords: 'F C Em Am Fmaj7 C Am G7',
      tune: 'A5:3 G5 E5:4 | G5:3 A5 C6:4 | A5:2 G5:2 E5:2 D5:2 | E5:6 r:2 | D5:2 E5:2 G5:2 A5:2 | C6:3 A5 G5:2 E5:2 | A5:8 | r:8',
    },
    wish: {
      chords: 'C G/B Am Em Fmaj7 C/E Dm7 E7',
      tune: 'E5:4 G5:4 | D5:4 G5:2 E5:2 | C5:3 D5 E5:4 | r:8 | A5:4 G5:2 E5:2 | G5:4 E5:2 C5:2 | D5:3 C5 A4:4 | r:8',
    },
  },
  passes: [
    { section: 'river', tune: 'harp', held: 'pad', broken: ['kalimba', '0 - - 3 - - 4 -'] },
    { section: 'lanterns', tune: 'flute', broken: ['harp', '0 2 3 4 5 4 3 2'], held: 'strings', bass: '1 - - - 5 - - -' },
    { section: 'wish', tune: 'bells', broken: ['harp', '0 - 2 - 3 - 4 -'], held: 'pad', bass: '1 - - - - - - -' },
    {
      section: 'river',
      tune: 'ocarina',
      second: 'harp',
      broken: ['harp', '0 2 3 4 5 4 3 2'],
      held: 'strings',
      bass: '1 - - - 5 - - -',
      drums: { shaker: 'o...o...', kick: 'o.......' },
    },
  ],
};

/** The opening scene: its three sections are as long as the three animations with the pauses between them. */
const opening: Song = {
  tempo: 97,
  bar: 8,
  sections: {
    evening: { chords: 'C Em/B Fmaj7', tune: 'G5:2 E5:2 C5:2 E5:2 | G5:3 A5 B5:4 | C6:2 A5:2 E5:4' },
    theft: { chords: 'Am F Dm7 E7', tune: 'A4:2 B4 C5 E5:4 | A4:2 C5 D5 F5:4 | D5 E5 F5 G#5 A5:4 | B5:2 G#5:2 E5:4' },
    lamp: { chords: 'Am F/C C', tune: 'r:2 E5:2 D5:2 C5:2 | A4:3 C5 F5:2 G5:2 | G5 A5 C6:2 E6:4' },
    friends: { chords: 'F G Em Am F G C C', tune: `
      A5:3 G5 E5:2 C5:2 | B4:2 D5:2 G5:4 | G5:3 E5 B4:4 | C5:2 E5:2 A5:4
      A5:3 G5 E5:2 C5:2 | D5:2 G5:2 B5:2 D6:2 | C6:6 r:2 | r:8` },
  },
  passes: [
    { section: 'evening', tune: 'bells', broken: ['harp', '0 2 3 4 5 4 3 2'], held: 'pad' },
    {
      section: 'theft',
      tune: 'strings',
      octave: -1,
      broken: ['marimba', '0 0 3 0 2 0 3 0'],
      held: 'strings',
      bass: '1 - 1 1 1 - 5 5',
      drums: { kick: 'x..xx...', tap: '..o...oo', block: '....x...' },
    },
    { section: 'lamp', tune: 'kalimba', held: 'pad' },
    {
      section: 'friends',
      tune: 'ocarina',
      second: 'kalimba',
      broken: ['harp', '0 2 3 4 5 4 3 2'],
      held: 'strings',
      bass: '1 - - 1 5 - - -',
      drums: { shaker: 'o.o.o.oo', kick: 'x...o...' },
    },
  ],
};

/** By file name in the music folder. */
export const SONGS: Record<string, Song> = { bgm, home, store, login1, login2, opening };
