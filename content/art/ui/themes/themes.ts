/** The materials that a screen may be made of. `day` is the house's own: its pieces lie in the kit itself. */

/** Light, low, outline and lower edge of something that is pressed out of one piece. */
export type Pressed = readonly [light: string, low: string, line: string, edge: string];

export interface Theme {
  panel: readonly [string, string];
  /** Outline and lower edge of the panel, and the seam inside it. */
  line: readonly [string, string];
  seam: string;
  corners: { kind: 'round' | 'cut' | 'hollow'; radius: number };
  /** A bright band around the panel. */
  band?: readonly [string, string];
  row: Pressed;
  /** The player's own row, warm where the others are cool. */
  own: Pressed;
  title: Pressed;
  tab: Pressed;
  /** The second button beside the yellow one. */
  quiet: Pressed;
  /** What stands on rows, softer there, and directly on the panel. All have a contrast of at least 4.5. */
  text: string;
  soft: string;
  over: string;
  /** Of the texts on the own row. */
  ownText: string;
  ownSoft: string;
}

export const THEMES = {
  day: {
    panel: ['#FFF0D2', '#F8D6A2'],
    line: ['#7B4A24', '#5A3413'],
    seam: '#E2AE6C',
    corners: { kind: 'round', radius: 34 },
    row: ['#FFFBF0', '#FFEFD0', '#E2B681', '#D9A66A'],
    own: ['#C6EAFF', '#83C4F8', '#2F74B8', '#1D4F88'],
    title: ['#FFB06A', '#F0662B', '#7A2E12', '#6A240A'],
    tab: ['#D9A876', '#BC8450', '#7B4A24', '#5A3413'],
    quiet: ['#FFF8E4', '#F6D296', '#A06C3C', '#7B4A24'],
    text: '#6B4423',
    soft: '#7B532D',
    over: '#6B4423',
    ownText: '#143A68',
    ownSoft: '#1D4E86',
  },
  guild: {
    panel: ['#EDF5FF', '#B3CFF3'],
    line: ['#2B5796', '#183667'],
    seam: '#86AEE2',
    corners: { kind: 'cut', radius: 34 },
    row: ['#FFFFFF', '#E4EFFD', '#93B6E4', '#7297C8'],
    own: ['#FFF3C4', '#FFD276', '#DB8F24', '#A8661A'],
    title: ['#8FD0FF', '#2F7FE0', '#1B4688', '#112F60'],
    tab: ['#8FB2E2', '#5F88C8', '#2B5796', '#183667'],
    quiet: ['#FFFFFF', '#C3DAF8', '#3F6FB4', '#2B5796'],
    text: '#1F3F70',
    soft: '#38588E',
    over: '#1F3F70',
    ownText: '#5E3608',
    ownSoft: '#7A4A14',
  },
  night: {
    panel: ['#4C469E', '#2D2970'],
    line: ['#1A1748', '#0F0D30'],
    seam: '#8D84E0',
    corners: { kind: 'round', radius: 34 },
    row: ['#5F57B2', '#474094', '#857CDA', '#332D78'],
    own: ['#FFE9A8', '#FFC056', '#C9791C', '#8A5210'],
    title: ['#FFF3B8', '#FFB93E', '#8A5210', '#5E3608'],
    tab: ['#7A72C8', '#544CA6', '#1A1748', '#0F0D30'],
    quiet: ['#A9A1F0', '#6A61C4', '#2A2566', '#1A1748'],
    text: '#FFFFFF',
    soft: '#ECE8FF',
    over: '#FFFFFF',
    ownText: '#5A3208',
    ownSoft: '#74450F',
  },
  festival: {
    panel: ['#C8303B', '#961B34'],
    line: ['#6A0F22', '#6A0F22'],
    seam: '#FF9A6A',
    corners: { kind: 'hollow', radius: 24 },
    band: ['#FFE98A', '#F0A028'],
    row: ['#FFF9E6', '#FFE3B4', '#EDAA3C', '#C07A1E'],
    own: ['#FFEE9E', '#FFC640', '#C27A14', '#8A4E0C'],
    title: ['#FFF0A0', '#F8AE26', '#8A3A10', '#66240A'],
    tab: ['#C84A50', '#8E1C34', '#5A0C20', '#420816'],
    quiet: ['#FFD9A0', '#F0902E', '#8A3A10', '#66240A'],
    text: '#7A2416',
    soft: '#8A4022',
    over: '#FFF1C9',
    ownText: '#6A2410',
    ownSoft: '#7C3A1A',
  },
  meadow: {
    panel: ['#F6FCDD', '#D3ECA4'],
    line: ['#6A4A38', '#4A3226'],
    seam: '#A5CF74',
    corners: { kind: 'round', radius: 30 },
    band: ['#FFFDF4', '#E2D6C4'],
    row: ['#FFFFF4', '#F0F9D6', '#AFD285', '#8BB25E'],
    own: ['#FFF3BE', '#FFD97E', '#D9922C', '#A86C1C'],
    title: ['#F2C78E', '#C07C42', '#70402A', '#4E2A18'],
    tab: ['#A9D07A', '#78AE4E', '#3F7A2E', '#2F6327'],
    quiet: ['#FFFFF4', '#D5EBA6', '#6A9C4A', '#4F8C3C'],
    text: '#33561F',
    soft: '#476A2F',
    over: '#33561F',
    ownText: '#5A3A0C',
    ownSoft: '#74501C',
  },
  water: {
    panel: ['#1F7B98', '#134A78'],
    line: ['#0E3560', '#071F40'],
    seam: '#7FE3E0',
    corners: { kind: 'round', radius: 48 },
    band: ['#9FF0EA', '#2F9FB8'],
    row: ['#E9FFFA', '#B4ECE8', '#5FC0CA', '#3A93A8'],
    own: ['#FFE6D2', '#FFB394', '#D0603E', '#9A4028'],
    title: ['#FFE0E6', '#F58CA6', '#94375A', '#6C2244'],
    tab: ['#4FB0C4', '#2A7C9E', '#0E3560', '#071F40'],
    quiet: ['#F2FFFC', '#9FE0E2', '#27708C', '#0E3560'],
    text: '#0F4560',
    soft: '#1F5A70',
    over: '#EFFFFC',
    ownText: '#6A1F1A',
    ownSoft: '#7C3226',
  },
} satisfies Record<string, Theme>;

export type ThemeName = keyof typeof THEMES;
