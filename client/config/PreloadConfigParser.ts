import { RowTexts } from '#client/config/columns';
import { ConstLO } from '#client/config/ConstLO';
import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { LangCodeLO } from '#client/config/LangCodeLO';
import { LangConfigLO } from '#client/config/LangConfigLO';
import { LangParser } from '#client/config/LangParser';
import { LangPrefabLO } from '#client/config/LangPrefabLO';
import { readTables } from '#client/config/TableFile';

export const preloadTables = { ConstLO, ErrorCodeLO };
export const languageTables = { LangCodeLO, LangConfigLO, LangPrefabLO };

/** Reads what the login screens need already. A damaged file throws. */
export class PreloadConfigParser {
  /** The zone's `preload_config`. */
  static parse(file: Uint8Array): void {
    readTables(file, preloadTables);
  }

  /** The file that `lanFile` of the player's language names. The tables read after it come out in that language. */
  static parseLanguage(file: Uint8Array): void {
    readTables(file, languageTables);
    RowTexts.Ins.translate = LangParser.getConfig;
  }
}
