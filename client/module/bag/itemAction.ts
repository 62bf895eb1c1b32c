import type { ItemLO } from '#client/config/lo/ItemLO';
import type { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { heroOfChips } from '#client/module/hero/utils/heroOfChips';
import { HeroQuickTrainSubViewType } from '#client/module/hero/views/HeroStagePanel';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { choicesOf, dressIn, piecesPerWhole } from '#client/rules/items';

/** What the main button does with an item. */
export type ItemButton = { text: string; run: () => void };

/** Opened or used up on the spot. */
const USED_HERE: readonly number[] = [Kind.EPropTypeRandomBox, Kind.EPropTypeQuickOutPut, Kind.EPropTypeRandomByHangUpSystem, Kind.EPropTypeFishPower];
/** Of use only where they belong. */
const PLACES: Partial<Record<number, Module>> = {
  [Kind.EPropTypeHangUpSystemTurret]: Module.HangUpSystemTurret,
  [Kind.EPropTypeCrystalTowerBox]: Module.CrystalTower,
  [Kind.EPropTypeMagicalEngrave]: Module.Magical,
  [Kind.EPropTypeGuildTranscriptTimes]: Module.GuildTranscript,
  [Kind.EPropTypeFishBait]: Module.Fishing,
  [Kind.EPropTypeReduceTransformTime]: Module.HeroTransform,
  [Kind.EPropTypeRedWrap]: Module.Guild,
};

/** Null for what is spent elsewhere without being used. */
export function buttonOf(itemInfo: ItemDataLoader): ItemButton | null {
  const { config } = itemInfo;
  if (!config) return null;
  const view = useViewOf(config);
  if (view) return { text: piecesPerWhole(config) ? i18n('合 成') : i18n('使 用'), run: () => void openView(view, UILayerType.View, { itemInfo }) };
  const owner = heroOfChips(config);
  if (owner && UnlockMgr.Ins.checkPass(Module.HeroUpStar).allow) {
    return {
      text: i18n('升 星'),
      run: () => void openView('HeroQuickTrainView', UILayerType.View, { uuid: owner.uuid, tab: HeroQuickTrainSubViewType.UpStar }),
    };
  }
  const place = PLACES[config.type];
  const isOpen = place !== undefined && JumpMgr.Ins.leadsTo(place) && UnlockMgr.Ins.checkPass(place).allow;
  return isOpen ? { text: i18n('前 往'), run: () => JumpMgr.Ins.jumpTo(place) } : null;
}

function useViewOf(config: ItemLO) {
  if (USED_HERE.includes(config.type) || piecesPerWhole(config)) return 'BagNonselectableItemUsePanel';
  return config.type === Kind.EPropTypeFixedBox || dressIn(config) || choicesOf(config).length ? 'BagItemUseView' : null;
}
