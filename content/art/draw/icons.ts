import { createRequire } from 'node:module';
import { own } from '#content/art/draw/own';
import { group } from '#content/art/draw/shapes';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}

const load = createRequire(import.meta.url);
const things = load('@iconify-json/fluent-emoji-flat/icons.json') as IconSet;
const emblems = load('@iconify-json/game-icons/icons.json') as IconSet;

function find(set: IconSet, name: string): string {
  const icon = own(set.icons, name) ?? own(set.icons, own(set.aliases ?? {}, name)?.parent ?? '');
  if (!icon) throw new Error(`no picture is called "${name}"`);
  return icon.body;
}

export const hasThing = (name: string) => Object.hasOwn(things.icons, name);
export const hasEmblem = (name: string) => Object.hasOwn(emblems.icons, name);
export const thingNames = () => Object.keys(things.icons);
export const emblemNames = () => Object.keys(emblems.icons);

/** A coloured creature, food or object, centred on x and y. */
export function thing(name: string, x: number, y: number, size: number, more = ''): string {
  return group(`<g ${more}>${find(things, name)}</g>`, { x: x - size / 2, y: y - size / 2, scale: size / 32 });
}

/** A sign in one colour, centred on x and y. */
export function emblem(name: string, x: number, y: number, size: number, color = '#fff', more = ''): string {
  const body = find(emblems, name).replaceAll('currentColor', color);
  return group(`<g ${more}>${body}</g>`, { x: x - size / 2, y: y - size / 2, scale: size / 512 });
}
