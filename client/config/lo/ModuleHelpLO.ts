/*
 * Help texts by id; each holds a list of sections in the shape of `HelpSection`, not one string.
 */
import { int, json } from '#client/config/columns';
import type { HelpSection } from '#client/config/lo/shapes';
import { Table } from '#client/config/Table';

export class ModuleHelpLO extends Table('id', {
  id: int,
  content: json<HelpSection[]>(),
}) {}
