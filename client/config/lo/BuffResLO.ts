/*
 * Rows are looked up by type; `derma` reads as null where the content gives none.
 */
import { int, json, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class BuffResLO extends Table('type', {
  type: int,
  icon: string,
  modelId: string,
  effectPosition: int,
  jumpName: langText,
  effectlayer: int,
  derma: json<number[] | null>(),
}) {}
