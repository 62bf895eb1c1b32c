/** What the page can't or won't store: outside a browser, in private windows, when the space is used up. */
const memory = new Map<string, string>();

/** The device's key-value storage. Where there is none, values last as long as the program. */
export const localStore = {
  get(key: string): string | null {
    try {
      return memory.get(key) ?? globalThis.localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  set(key: string, text: string): void {
    try {
      globalThis.localStorage.setItem(key, text);
      memory.delete(key);
    } catch {
      memory.set(key, text);
    }
  },
  /** False where the player's progress is lost with the page, since nothing on the device remembers who he is. */
  get isLasting(): boolean {
    this.set('lasting', '1');
    return !memory.has('lasting');
  },
  /** Leaves a device that has never seen the game. */
  clear(): void {
    memory.clear();
    globalThis.localStorage?.clear();
  },
};
