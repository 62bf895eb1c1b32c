/** The pictures that many screens share. */
export function commonTexture(name: string): string {
  return `resources/new_ui/common/${name}`;
}
