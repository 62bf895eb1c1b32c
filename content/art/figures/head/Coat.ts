import { shade } from '#content/art/draw/color';
import { DARK } from '#content/art/figures/colors';

/** The colours of an animal's head. */
export interface Coat {
  fur: string;
  light: string;
  dark: string;
  iris: string;
  /** Of the ears: inside, outside. */
  inner: string;
  earFur: string;
  nose: string;
  beak: string;
  snout: string;
  hair: string;
  streak: string;
  horn: string;
  plume: string;
  plumeTip: string;
  cap: string;
}

/** What isn't told follows from the rest. */
export function coat(told: Partial<Coat> & Pick<Coat, 'fur' | 'light' | 'iris'>): Coat {
  const { fur, light, hair = shade(fur, -0.35), plume = fur } = told;
  const usual = { dark: shade(fur, -0.35), inner: light, earFur: fur, nose: DARK, beak: '#FFA52E', snout: light };
  const grown = { hair, streak: shade(hair, 0.2), horn: '#9A6A42', plume, plumeTip: shade(plume, 0.35), cap: '#D9483D' };
  return { ...usual, ...grown, ...told };
}
