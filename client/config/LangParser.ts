import { LangCodeLO } from '#client/config/LangCodeLO';
import { LangConfigLO } from '#client/config/LangConfigLO';
import { LangPrefabLO } from '#client/config/LangPrefabLO';

/** From Simplified Chinese to the player's language. A text without translation stays as it is. */
export class LangParser {
  static getCode(source: string): string {
    return LangCodeLO.get(source)?.text ?? source;
  }

  static getConfig(source: string): string {
    return LangConfigLO.get(source)?.text ?? source;
  }

  /** What the host has sent in its source text, be it of a row or its own. */
  static getSent(source: string): string {
    return LangConfigLO.get(source)?.text ?? LangParser.getCode(source);
  }

  static getPrefab(source: string): string {
    return LangPrefabLO.get(source)?.text ?? source;
  }
}
