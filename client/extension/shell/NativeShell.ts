/**
 * What only an app around the game can do. A path that doesn't begin with `writablePath` is looked up in the search
 * paths. Whatever fails throws.
 */
export interface NativeShell {
  /** The folder that the app may write to, with its closing slash; empty when it has none. */
  readonly writablePath: string;
  /** The folders that hold the game. The first one that has a file wins; at the start there is only that of the package. */
  searchPaths: string[];
  fileExists(path: string): boolean;
  readText(path: string): string;
  readBytes(path: string): Uint8Array;
  /** Makes the folders on the way. */
  write(path: string, content: string | Uint8Array): void;
  /** Makes the folders on the way. What was there before is replaced in one step. */
  move(from: string, to: string): void;
  /** A file, or a folder with all that it holds; nothing happens when there is none. */
  remove(path: string): void;
  /** Fails too when nothing arrives for a while. `progress` hears how many bytes have come so far. */
  download(address: string, path: string, progress: (bytes: number) => void): Promise<void>;
  /** Begins anew with the first page of the package. */
  restart(): void;
  /** Hands a command to the platform. */
  call(command: string): void;
  /** Set by the game: takes the platform's answers. */
  onAnswer?: (text: string) => void;
}
