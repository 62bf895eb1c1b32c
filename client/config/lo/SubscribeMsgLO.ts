/*
 * Declares a table through ListTable, which is given the columns but no key column.
 */
import { int, string } from '#client/config/columns';
import { ListTable } from '#client/config/Table';

export class SubscribeMsgLO extends ListTable({
  code: int,
  title: string,
  content: string,
  condition: string,
  icon: string,
  click_action: string,
}) {}
