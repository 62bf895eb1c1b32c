import { string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** Texts of the program in the player's language; empty for Simplified Chinese. */
export class LangCodeLO extends Table('source', { source: string, text: string }) {}
