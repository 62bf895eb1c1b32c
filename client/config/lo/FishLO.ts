/*
 * Describes the fish by code. Size, base price and experience are [min, max] pairs, not single
 * values, while `attrRage` is typed as plain text.
 */
import { int, json, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class FishLO extends Table('code', {
  code: int,
  name: langText,
  type: int,
  typeName: langText,
  model: string,
  icon: string,
  color: int,
  sizeRage: json<[min: number, max: number]>(),
  basePrice: json<[min: number, max: number]>(),
  fishExp: json<[min: number, max: number]>(),
  attrRage: string,
  lockLevel: int,
  desc1: langText,
  desc2: langText,
  xoffset: int,
}) {}
