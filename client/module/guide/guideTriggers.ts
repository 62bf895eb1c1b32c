import type { Listener } from '#client/extension/eventListener/Listener';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { ChampionModuleEventType } from '#client/module/champion/ChampionModuleEventType';
import type { GuideModule } from '#client/module/guide/GuideModule';
import { HandBookEventType } from '#client/module/handBook/HandBookEventType';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HangUpModuleEventType as Campaign } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';

type Trigger = readonly [source: Listener, event: number, handler: (type: unknown, values: any[]) => void];

/** What may change which flow is due, or its step. */
export function guideTriggers({ onViewOpenAnimationHandler, onViewCloseHandler, onMapLoaded, onUpdateHandler }: GuideModule): Trigger[] {
  return [
    [UIMgr.Ins, UIEventType.OpenAnimationDone, onViewOpenAnimationHandler],
    [UIMgr.Ins, UIEventType.Close, onViewCloseHandler],
    [UIMgr.Ins, UIEventType.TweenPlayDone, onUpdateHandler],
    [HangUpModule.Ins, Campaign.Inited, onMapLoaded],
    [HangUpModule.Ins, Campaign.BattleStart, onUpdateHandler],
    [HangUpModule.Ins, Campaign.TipClickTimeout, onUpdateHandler],
    [HangUpModule.Ins, Campaign.EmojiChanged, onUpdateHandler],
    [HangUpModule.Ins, Campaign.EmojiSelectChanged, onUpdateHandler],
    [HangUpModule.Ins, Campaign.EmojiActiveInfoChanged, onUpdateHandler],
    [SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, onUpdateHandler],
    [HeroModule.Ins, EHeroEventType.OnFormationHeroInfoUpdate, onUpdateHandler],
    [HeroModule.Ins, EHeroEventType.HeroListUpdate, onUpdateHandler],
    [ChampionModule.Ins, ChampionModuleEventType.ChampionInfoUpdate, onUpdateHandler],
    [HandBookModule.Ins, HandBookEventType.PagesUpdate, onUpdateHandler],
  ];
}
