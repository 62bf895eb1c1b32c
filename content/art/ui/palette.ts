/*
 * Fixed colours for drawing the interface: two outline browns, a cream fill, the button colour
 * sets and the frames of item qualities. It is plain data, and the one import is a type, so
 * loading it runs no drawing code. Buttons are looked up by colour name, qualities by position, so
 * the order of the quality list is part of its meaning: index 5 has to stay orange.
 */
import type { Fill } from '#content/art/draw/shapes';

export const OUTLINE = '#7B4A24';
export const OUTLINE_DARK = '#5A3516';
export const CREAM: Fill = ['#FFF0D2', '#F8D6A2'];

export interface ButtonColors {
  fill: Fill;
  line: string;
  edge: string;
}

/**
 * `satisfies` checks each entry against ButtonColors and still keeps the exact keys, which a plain
 * Record annotation would widen to string.
 */
export const BUTTONS = {
  yellow: { fill: ['#FFEC8F', '#FFB321'], line: '#9C5A12', edge: '#7E4508' },
  green: { fill: ['#B4F57F', '#4FBF35'], line: '#2F7D24', edge: '#226317' },
  blue: { fill: ['#A4E4FF', '#3D9FF0'], line: '#24609E', edge: '#174878' },
  purple: { fill: ['#E5BEFF', '#9C62EC'], line: '#5F3399', edge: '#47237A' },
  red: { fill: ['#FFB0A0', '#EE4C3C'], line: '#9A2A20', edge: '#781A12' },
  orange: { fill: ['#FFC98A', '#FA7A2C'], line: '#9A4312', edge: '#7A300A' },
  grey: { fill: ['#ECE8E2', '#B4ADA4'], line: '#736B61', edge: '#574F46' },
  brown: { fill: ['#D9AA78', '#A06C3C'], line: '#64401F', edge: '#4A2C12' },
  dark: { fill: ['#8F80AA', '#453A5C'], line: '#251C38', edge: '#171024' },
} satisfies Record<string, ButtonColors>;

/**
 * Follows the keys of BUTTONS, so a colour added there is accepted here without a second list to
 * maintain.
 */
export type ButtonColor = keyof typeof BUTTONS;

/** Ground, ring and outline of each quality, from white (1) to dark gold (8); 0 is no quality. */
export const QUALITIES: readonly { name: string; fill: Fill; line: string }[] = [
  { name: 'none', fill: ['#EADBC2', '#D6C2A2'], line: '#A98F6B' },
  { name: 'white', fill: ['#F4F7FA', '#C9D2DC'], line: '#8D99A8' },
  { name: 'green', fill: ['#BDF59F', '#6CCB55'], line: '#3E8F33' },
  { name: 'blue', fill: ['#A9DDFF', '#5AABF5'], line: '#2F6FB5' },
  { name: 'purple', fill: ['#E3C4FF', '#A972F2'], line: '#6E3FB4' },
  { name: 'orange', fill: ['#FFD899', '#FF9636'], line: '#B8611A' },
  { name: 'red', fill: ['#FFB0A6', '#F0504F'], line: '#A8262C' },
  { name: 'legend', fill: ['#FFF6A8', '#FFC12E'], line: '#B57D0B' },
  { name: 'darkgold', fill: ['#5B4A3C', '#2E2521'], line: '#E0A93A' },
];
