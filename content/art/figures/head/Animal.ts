import type { Coat } from '#content/art/figures/head/Coat';
import { EARS } from '#content/art/figures/head/ears';
import { MARKS } from '#content/art/figures/head/marks';
import { MUZZLES } from '#content/art/figures/head/muzzles';
import { SKULLS } from '#content/art/figures/head/skulls';
import type { Worn } from '#content/art/figures/head/worn';

/** What the head of an animal is made of. */
export interface Animal extends Partial<Coat> {
  fur: string;
  light: string;
  iris: string;
  skull?: keyof typeof SKULLS;
  ears?: keyof typeof EARS;
  /** The ears' tips. */
  tip?: string;
  marks?: keyof typeof MARKS;
  /** In place of nose and mouth. */
  muzzle?: keyof typeof MUZZLES;
  /** Brows and lids, light on dark fur. */
  lines?: string;
  mane?: string;
  /** Grown or worn behind the ears, before the face, on top. */
  behind?: readonly Worn[];
  front?: readonly Worn[];
  hat?: readonly Worn[];
}
