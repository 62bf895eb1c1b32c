/** What one reading step of a table has done. */
export class ConfigParserOutVo {
  /** The weight consumed. */
  doRow = 0;
  /** The rows read. */
  doCount = 0;
}
