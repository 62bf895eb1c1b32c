import type { ColorCostBtnComponent } from '#client/component/button/ColorCostBtnComponent';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { BtnEventType } from '#client/extension/components/GameBtn/BtnEventType';
import { LongTouchEventType } from '#client/extension/components/GameBtn/LongTouchEventType';
import { LongTouchButtonComponent } from '#client/extension/game/LongTouchButtonComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { OneAtATime } from '#client/module/hero/utils/OneAtATime';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SummonerProxy } from '#client/proxy/proxy/SummonerProxy';
import { isSummonerSectionDue, summonerMaxLevel } from '#client/rules/summoner';

/** Carries out what the summoner's growth button offers; who keeps it pressed goes on as long as he can pay. */
export class SummonerRaiser {
  readonly #request = new OneAtATime();

  constructor(button: ColorCostBtnComponent, private readonly onRaised: () => void) {
    const long = button.getComponent(LongTouchButtonComponent)!;
    button.addListener(BtnEventType.OnTouchTap, () => !long.wasLong && this.#press(), this);
    long.addListener(LongTouchEventType.OnTouching, this.#hold, this);
  }

  /** Of the next level; nothing where he can't rise before his next section. */
  static get costs(): readonly RewardTriple[] {
    const { info } = SummonerModule.Ins;
    if (!info || info.level >= summonerMaxLevel(info.sectionLevel)) return [];
    return SummonerUpGradeLO.get(info.level)?.costs.triples ?? [];
  }

  #press(): void {
    const { info } = SummonerModule.Ins;
    const { costs } = SummonerRaiser;
    if (info && isSummonerSectionDue(info)) openView('SummonerUpSectionPanel', UILayerType.View);
    else if (costs.length && UnlockMgr.Ins.checkPass(Module.SummonerUpGrade, true).allow
      && EntityDataLoader.Ins.checkEnough(costs, true, EntityGetWayType.Panel)) this.#raise();
  }

  #hold(): void {
    const { costs } = SummonerRaiser;
    if (costs.length && EntityDataLoader.Ins.checkEnough(costs)) this.#raise();
  }

  #raise(): void {
    this.#request.ask(() => SummonerProxy.Ins.SummonerUpGradeRequest([() => {
      this.#request.answered();
      AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up);
      this.onRaised();
    }]));
  }
}
