import { errorCodes } from '#content/tables/errorCodes';
import type { TableRows } from '#tools/content/rows';

/** Every table of the game with its rows; a group of tables is one module beside this one. */
export const tables: readonly TableRows[] = [errorCodes];
