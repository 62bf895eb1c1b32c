import { string } from '#client/config/columns';
import { Table } from '#client/config/Table';

/** The named constants. Their readers turn the text into a number or read it as JSON. */
export class ConstLO extends Table('name', { name: string, constValue: string }) {}
