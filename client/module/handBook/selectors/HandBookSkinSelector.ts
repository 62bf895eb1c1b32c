/*
 * Offers the skins of two kinds as one type of the hand book, with a filter tab for each kind. The
 * entries come from two modules and are joined in `getAllInfo`; `filterFunc` tells them apart
 * again by their `type`.
 */
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { defaultSortFunc, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBook_Type, typeButton, type HandBookFilter, type IHandBoolSelector } from '#client/module/handBook/selectors/IHandBoolSelector';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

type SkinFilter = HandBookFilter & { type: Kind };

/**
 * The function is taken off its class and called bare, so it mustn't rely on `this`.
 */
const { getCommonTexturePath } = ResPathUtils;

/** Those of the heroes, then those of the summoner. */
export class HandBookSkinSelector implements IHandBoolSelector<SkinFilter> {
  readonly desc = '皮肤';
  readonly handBookType = HandBook_Type.Skin;
  readonly btnData = typeButton(HandBook_Type.Skin, '皮 肤', 'chongwu', NoticeType.handBookSkin);
  readonly sortConfig = { defaultSortFunc };
  readonly filterConfig = {
    data: [
      { type: Kind.EEntityTypeDerma, icon: getCommonTexturePath('tab/common_btn_yxpifu'), name: '英雄皮肤' },
      { type: Kind.EEntityTypeSummonerDerma, icon: getCommonTexturePath('tab/common_btn_zjpifu'), name: '主角皮肤' },
    ],
    filterFunc: ({ type }: SkinFilter, entry: HandBookEntry) => entry.type === type,
  };

  getAllInfo(): HandBookEntry[] {
    // The spread makes a new array on each call, so the lists of the two modules stay untouched.
    // The main view sorts the result anew.
    return [...HeroDermaModule.Ins.getHandBookAllConfig, ...SummonerSkinModule.Ins.getHandBookConfig];
  }
}
