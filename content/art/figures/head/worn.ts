import { COSTUMES } from '#content/art/figures/head/costumes';
import { HAIR } from '#content/art/figures/head/hair';
import { HATS } from '#content/art/figures/head/hats';
import { GROWN } from '#content/art/figures/head/horns';
import { TOPPINGS } from '#content/art/figures/head/toppings';

/** All that heads grow and wear, in the head's own measures. */
export const WORN = { ...GROWN, ...HAIR, ...HATS, ...TOPPINGS, ...COSTUMES };
export type Worn = keyof typeof GROWN | keyof typeof HAIR | keyof typeof HATS | keyof typeof TOPPINGS | keyof typeof COSTUMES;
