/** Each present has a colour, and so have the tasks that open it: of the present itself, and of its ribbon. */
export const TONES: readonly { color: string; ribbon: string }[] = [
  { color: '#EE4458', ribbon: '#FFE3A0' },
  { color: '#3F9FF0', ribbon: '#FFF3D9' },
  { color: '#A062EA', ribbon: '#FFD04A' },
  { color: '#FFB030', ribbon: '#F04A5E' },
];
