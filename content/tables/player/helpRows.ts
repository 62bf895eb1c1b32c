import { ModuleHelpLO } from '#client/config/lo/ModuleHelpLO';
import { rowsOf } from '#content/tables/rows';

/** Titles with their lines. Whatever number a line names is filled in from where the game has it: a test finds typed ones. */
export type Page = Record<string, string[]>;

export const helpRows = (pages: readonly [id: number, page: Page][]) => rowsOf(ModuleHelpLO, pages.map(([id, page]) => ({
  id, content: Object.entries(page).map(([title, items]) => ({ title, items })),
})));

export const inHours = (seconds: number): number => seconds / 3600;
export const inMinutes = (seconds: number): number => seconds / 60;
/** A share of 0.4 is said as 40%. */
export const percent = (share: number): string => `${Math.round(share * 100)}%`;
/** 1 is Monday. */
export const weekdays = (days: readonly number[]): string => days.map((day) => `周${'一二三四五六日'[day - 1]}`).join('、');
