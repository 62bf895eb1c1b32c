/*
 * Ties a translated text to a named node in a scene, with its size as a list of ints.
 */
import { int, intList, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class GuidePlotLO extends Table('id', {
  id: int,
  scene: int,
  name: string,
  node: string,
  desc: langText,
  size: intList,
}) {}
