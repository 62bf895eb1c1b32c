/*
 * Layers of the magpie game, each with its chapter, name, image and a list of event numbers.
 */
import { int, intList, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class NewMagpieLayerLO extends Table('id', {
  id: int,
  chapterId: int,
  name: langText,
  image: string,
  events: intList,
}) {}
