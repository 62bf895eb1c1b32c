import { ConfigParserOutVo } from '#client/config/ConfigParserOutVo';
import { mainTables } from '#client/config/lo/mainTables';
import { TableFile, TablesDontMatch, type TableEntry, type Tables } from '#client/config/TableFile';
import { Listener } from '#client/extension/eventListener/Listener';

export enum ConifgParserEventType {
  /** The whole file has been read. */
  Complete,
  /** It can't be read; carries the error. */
  Failed,
}

/** The steps that are reported, by their names in `ReportType`. */
export type ConfigStep =
  | 'LoadConfigZipDone'
  | 'LoadConfigParserInid'
  | 'ParseConfigStart'
  | 'ParseConfigReadTabelError'
  | 'ParseConfigTsNotMatch'
  | 'ParseConfigComplete';

/** Calls `onUpdate` once a frame: `UpdateMgr` in the game. */
type Frames = {
  addUpdateHandler(handler: { onUpdate(): void }): void;
  removeUpdateHandler(handler: { onUpdate(): void }): void;
};

/** What a frame reads, in units of the tables' weights: a millisecond or two. */
const FRAME_BUDGET = 10_000;
/** A smaller table waits until somebody asks for a row: reading it then takes less than anyone notices. */
const DEFERRED_BYTES = 32_768;

/** Reads the configuration file over several frames, so that the start screen stays alive meanwhile. */
export class ConfigParser extends Listener {
  /** Tells the content that was read last from others. */
  static version = 0;

  readonly #progress = new ConfigParserOutVo();
  #file: TableFile | null = null;
  #entry: TableEntry | null = null;
  #rowsLeft = 0;
  #end = 0;

  constructor(
    private readonly frames: Frames,
    private readonly report: (step: ConfigStep) => void,
    private readonly tables: Tables = mainTables,
  ) {
    super();
  }

  start(file: Uint8Array): void {
    this.#entry = null;
    this.#try(() => {
      this.#file = new TableFile(file, this.tables);
      this.report('LoadConfigZipDone');
      this.report('LoadConfigParserInid');
      this.report('ParseConfigStart');
      this.frames.addUpdateHandler(this);
    });
  }

  onUpdate(): void {
    this.#try(() => {
      for (let budget = FRAME_BUDGET; budget > 0;) {
        if (!this.#entry && !this.#openTable()) return this.#complete();
        if (this.#entry) budget -= this.#readRows(budget);
      }
    });
  }

  /** False after the last table. */
  #openTable(): boolean {
    const { reader } = this.#file!;
    const entry = this.#file!.next();
    if (!entry) return false;
    const { table, byteLength, rowCount } = entry;
    if (byteLength <= DEFERRED_BYTES) table.init(reader, byteLength, rowCount);
    else {
      table.begin();
      this.#entry = entry;
      this.#rowsLeft = rowCount;
      this.#end = reader.position + byteLength;
    }
    return true;
  }

  #readRows(budget: number): number {
    const { reader } = this.#file!;
    const { table } = this.#entry!;
    table.parse(reader, budget, this.#rowsLeft, this.#progress);
    this.#rowsLeft -= this.#progress.doCount;
    if (this.#rowsLeft === 0) {
      if (reader.position !== this.#end) throw new RangeError(`${table.name} ends at another place`);
      this.#entry = null;
    }
    return this.#progress.doRow;
  }

  #complete(): void {
    ConfigParser.version = this.#file!.version;
    this.#stop();
    this.report('ParseConfigComplete');
    this.dispatchEvent(ConifgParserEventType.Complete);
  }

  #try(step: () => void): void {
    try {
      step();
    } catch (error) {
      this.#stop();
      this.logError('配置文件读取失败', error);
      this.report(error instanceof TablesDontMatch ? 'ParseConfigTsNotMatch' : 'ParseConfigReadTabelError');
      this.dispatchEvent(ConifgParserEventType.Failed, error);
    }
  }

  #stop(): void {
    this.frames.removeUpdateHandler(this);
    this.#file = null;
  }
}
