import { Asset, type Loader } from '#engine/assets/Asset';

/** A file of plain data. */
export class JsonAsset extends Asset {
  private constructor(
    path: string,
    readonly json: unknown,
  ) {
    super(path);
  }

  static async load(path: string, loader: Loader): Promise<JsonAsset> {
    return new JsonAsset(path, await loader.json(withType(path, '.json')));
  }
}

export class BufferAsset extends Asset {
  private constructor(
    path: string,
    readonly bytes: Uint8Array,
  ) {
    super(path);
  }

  static async load(path: string, loader: Loader): Promise<BufferAsset> {
    return new BufferAsset(path, await loader.bytes(withType(path, '.bin')));
  }
}

function withType(path: string, type: string): string {
  return /\.\w+$/.test(path) || /^https?:/.test(path) ? path : path + type;
}
