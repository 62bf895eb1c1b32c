// What may be done with a text that came from outside.

/** It may stand in a path: a name or a version. */
export function isPathPart(text: string): boolean {
  return /^[\w.-]+$/.test(text) && !/^\.+$/.test(text);
}

/** It may name a file below a folder: no way leads out of there. */
export function isFilePath(text: string): boolean {
  return !/[\\:\0-\x1f]/.test(text) && text.split('/').every((part) => part !== '' && !/^\.+$/.test(part));
}

/** It may be opened or loaded as an address. */
export function isWebAddress(text: string): boolean {
  return /^https?:\/\/[^\s/]\S*$/i.test(text);
}
