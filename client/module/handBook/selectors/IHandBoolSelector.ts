import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';

export enum HandBook_Type {
  Hero,
  Toy,
  Magic,
  Skin,
}

export type TypeButton = {
  text: string;
  bg: string;
  bg_choose: string;
  icon: string;
  iconChoose: string;
  handBookType: HandBook_Type;
  /** `NoticeType` */
  noticeType: number;
  /** The screen shows this type right now. */
  isChooseType?: boolean;
};

export type HandBookFilter = { icon: string; name: string };

/** A type of things in the hand book: its bookmark, and its cards. */
export interface IHandBoolSelector<Filter extends HandBookFilter = any> {
  readonly desc: string;
  readonly handBookType: HandBook_Type;
  readonly btnData: TypeButton;
  readonly sortConfig: { defaultSortFunc(a: HandBookEntry, b: HandBookEntry): number };
  getAllInfo(): HandBookEntry[];
  /** Only some of the types can be filtered. */
  readonly filterConfig?: { readonly data: readonly Filter[]; filterFunc(filter: Filter, entry: HandBookEntry): boolean };
}

export function typeButton(handBookType: HandBook_Type, text: string, icon: string, noticeType: number): TypeButton {
  return {
    text,
    handBookType,
    noticeType,
    bg: ResPathUtils.getCommonTexturePath('tab/common_btn_tjyeqian2'),
    bg_choose: ResPathUtils.getCommonTexturePath('tab/common_btn_tjyeqian1'),
    icon: '',
    iconChoose: `handBook/new_ui/score/tj_icon_${icon}`,
  };
}
