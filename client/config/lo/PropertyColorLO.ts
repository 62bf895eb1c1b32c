import { int, langText, string } from '#client/config/columns';
import { ListTable } from '#client/config/Table';

/** Currencies and kinds of experience. */
export class PropertyColorLO extends ListTable({
  type: int,
  code: int,
  num: int,
  color: int,
  icon: string,
  /** Another currency that counts as this one. */
  re_code: int,
  name: langText,
  shortDesc: langText,
  desc: langText,
  modules: string,
  showType: string,
  activityCode: int,
}) {
  /** The same code may stand for a currency and for a kind of experience. */
  static find(type: number, code: number) {
    return this.store.find((row) => row.type === type && row.code === code) ?? null;
  }
}
