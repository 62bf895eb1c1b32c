/** One tab of a tab bar. Pictures are paths; what is absent stays as the prefab has it. */
export interface TabRecord {
  /** Identifies the tab; selecting takes and reports it. */
  index: number;
  /** In Simplified Chinese; the tab looks it up. */
  text?: string;
  textSize?: number;
  /** `#` and six digits, whether selected or not. */
  fontFixedColor?: string;
  icon?: string;
  iconSelect?: string;
  background?: string;
  backgroundSelected?: string;
  /** Only on the selected tab. */
  foreground?: string;
  spineInfo?: { path: string; action: string; isLoop: boolean };
  /** The selected icon moves up and down. */
  needFlowEffect?: boolean;
  /** `NoticeType` */
  notice?: number;
  noticeParams?: { x?: number; y?: number; scale?: number; showNum?: boolean } | null;
  /** The tab bar keeps it up to date. */
  isSelected?: boolean;
  vo?: unknown;
}
