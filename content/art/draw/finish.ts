/** What makes one hand of everything that is drawn: an outline, light from the upper left, shade at the lower right. */

export const INK = '#3B2236';

export interface Finish {
  /** Width of the outline. */
  border?: number;
  ink?: string;
  /** Large pieces get more light and shade. */
  light?: Light;
}
type Light = keyof typeof LIGHTS;

/** How far the shade reaches in and how soft and dark it is; how wide the rim of light is. */
const LIGHTS = {
  lit: { x: 3, y: 4, soft: 0.9, dark: 0.26, rim: 1.6 },
  litHead: { x: 6, y: 8, soft: 2.2, dark: 0.24, rim: 2 },
  litBig: { x: 9, y: 11, soft: 3, dark: 0.22, rim: 3 },
};

/** A solid thing. `shape` carries the outline, `detail` only lies on it. */
export function solid(shape: string, detail = '', { border = 2.4, ink = INK, light = 'lit' }: Finish = {}): string {
  return `${grown(shape, border, ink)}<g filter="url(#${light})">${shape}${detail}</g>`;
}

/** The same shape in one colour and grown, to lie below it. */
export function grown(shape: string, by: number, color: string): string {
  const plain = shape
    .replace(/<(clipPath|linearGradient|radialGradient)\b.*?<\/\1>/g, '')
    .replace(/(?:clip-path|filter)="[^"]*"/g, '')
    .replace(/(stroke|fill)="(?!none)[^"]*"/g, `$1="${color}"`)
    .replace(
      /stroke-width="([\d.]+)"/g,
      (_, width: string) => `stroke-width="${Math.round((Number(width) + by * 2) * 100) / 100}"`,
    );
  return `<g stroke="${color}" stroke-width="${by * 2}" stroke-linejoin="round" stroke-linecap="round">${plain}</g>`;
}

/** The definitions of all lights that fall on a picture. */
export function lights(markup: string): string {
  return (Object.keys(LIGHTS) as Light[])
    .filter((name) => markup.includes(`url(#${name})`))
    .map(lamp)
    .join('');
}

function lamp(name: Light): string {
  const { x, y, soft, dark, rim } = LIGHTS[name];
  return (
    `<filter id="${name}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">` +
    `<feOffset in="SourceAlpha" dx="${-x}" dy="${-y}" result="moved"/>` +
    `<feComposite in="SourceAlpha" in2="moved" operator="out"/><feGaussianBlur stdDeviation="${soft}"/>` +
    `<feComposite in2="SourceAlpha" operator="in" result="low"/><feFlood flood-color="#5A1470" flood-opacity="${dark}"/>` +
    `<feComposite in2="low" operator="in" result="shade"/>` +
    `<feOffset in="SourceAlpha" dx="${rim}" dy="${rim * 1.2}" result="moved"/>` +
    `<feComposite in="SourceAlpha" in2="moved" operator="out"/><feGaussianBlur stdDeviation="0.4"/>` +
    `<feComposite in2="SourceAlpha" operator="in" result="high"/><feFlood flood-color="#FFFBE8" flood-opacity="0.62"/>` +
    `<feComposite in2="high" operator="in" result="rim"/>` +
    `<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="rim"/></feMerge></filter>`
  );
}
