import { int, json, langText, string } from '#client/config/columns';
import { Table } from '#client/config/Table';
import type { Dates } from '#client/rules/activityDates';
import type { Earning } from '#client/rules/events/money';

/** The activities that the host offers. Its players hear only of those that run. */
export class ActivityLO extends Table('code', {
  code: int,
  /** Null for one that only testers let run. */
  dates: json<Dates | null>(),
  /** Its configuration as JSON; the shape is the activity's own. */
  content: string,
  /** Further configurations, which take turns with the first one: each time it runs, something else is asked for. */
  editions: json<readonly unknown[] | null>(),
  /** Its materials are worth as much at each section, see `grown`. */
  grows: int,
  productName: langText,
  /** What brings its money. */
  earns: json<readonly Earning[] | null>(),
}) {}
