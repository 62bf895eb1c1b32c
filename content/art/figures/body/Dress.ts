import { shade } from '#content/art/draw/color';
import { TRADES } from '#content/art/figures/body/trades';

/** The colours of a body and of what it wears. */
export interface Dress {
  trade?: keyof typeof TRADES;
  main: string;
  trim: string;
  fur: string;
  light: string;
  dark: string;
  hair: string;
  streak: string;
  plume: string;
  wing: string;
  claws: string;
  /** Below the feet. */
  pad: string;

  scarf: string;
  cape: string;
  sleeve: string;
  pants: string;
  boot: string;
  glove: string;
}

/** What isn't told follows from the rest. */
export function dress(told: Partial<Dress> & Pick<Dress, 'main'>): Dress {
  const { main, trim = '#fff', fur = '#FFF8EA', dark = shade(fur, -0.35), hair = dark } = told;
  const body = { fur, dark, hair, light: '#FFF8EA', streak: shade(hair, 0.2), plume: shade(fur, -0.3), wing: fur };
  const worn = { trim, scarf: trim, cape: trim, sleeve: main, pants: shade(main, -0.25), boot: '#7A4528', glove: '#E2483D' };
  return { ...body, ...worn, claws: '#F2952E', pad: '#8D7BB0', ...told };
}
