import type { TabRecord } from '#client/extension/list/TabRecord';

/** The chooser's ground grows with its entries. */
export const levelTabsWidth = (count: number): number => 32 + 50 * count;

export function levelTabs(levels: readonly string[]): TabRecord[] {
  return levels.map((text, index) => ({
    index,
    text,
    icon: 'rune/new_ui/fuwen_btn_lingxingan',
    iconSelect: 'rune/new_ui/fuwen_btn_lingxingliang',
    textSize: text === 'All' ? 26 : 33,
  }));
}
