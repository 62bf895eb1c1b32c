import { string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Texts of the configuration tables in the player's language; empty for Simplified Chinese. */
export class LangConfigLO extends Table('source', { source: string, text: string }) {}
