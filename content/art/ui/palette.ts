import type { Fill } from '#content/art/draw/shapes';

export const OUTLINE = '#7B4A24';
export const OUTLINE_DARK = '#5A3516';
export const CREAM: Fill = ['#FFE9C4', '#F6CF97'];

interface ButtonColors {
  fill: Fill;
  line: string;
  edge: string;
}

export const BUTTONS = {
  yellow: { fill: ['#FFE27A', '#FFB321'], line: '#9C5A12', edge: '#8A4C0C' },
  green: { fill: ['#9CEC6B', '#4FBF35'], line: '#2F7D24', edge: '#28701E' },
  blue: { fill: ['#8FDCFF', '#3D9FF0'], line: '#24609E', edge: '#1C5088' },
  purple: { fill: ['#DDB0FF', '#9C62EC'], line: '#5F3399', edge: '#512A86' },
  red: { fill: ['#FF9E8C', '#EE4C3C'], line: '#9A2A20', edge: '#862018' },
  orange: { fill: ['#FFC078', '#FA7A2C'], line: '#9A4312', edge: '#86380C' },
  grey: { fill: ['#E4E0DA', '#B4ADA4'], line: '#736B61', edge: '#645C53' },
  brown: { fill: ['#C99A6A', '#A06C3C'], line: '#64401F', edge: '#563516' },
  dark: { fill: ['#83749C', '#453A5C'], line: '#251C38', edge: '#1C152B' },
} satisfies Record<string, ButtonColors>;

export type ButtonColor = keyof typeof BUTTONS;

/** Ground, ring and outline of each quality, from white (1) to dark gold (8); 0 is no quality. */
export const QUALITIES: readonly { name: string; fill: Fill; line: string }[] = [
  { name: 'none', fill: ['#EADBC2', '#D6C2A2'], line: '#A98F6B' },
  { name: 'white', fill: ['#EDF1F5', '#C9D2DC'], line: '#8D99A8' },
  { name: 'green', fill: ['#A9EC8C', '#6CCB55'], line: '#3E8F33' },
  { name: 'blue', fill: ['#94D2FF', '#5AABF5'], line: '#2F6FB5' },
  { name: 'purple', fill: ['#D9B4FF', '#AE7CF2'], line: '#6E3FB4' },
  { name: 'orange', fill: ['#FFCB85', '#FF9D42'], line: '#B8611A' },
  { name: 'red', fill: ['#FF9C97', '#F4605E'], line: '#AF2E33' },
  { name: 'legend', fill: ['#FFF08A', '#FFC12E'], line: '#B57D0B' },
  { name: 'darkgold', fill: ['#5B4A3C', '#2E2521'], line: '#E0A93A' },
];
