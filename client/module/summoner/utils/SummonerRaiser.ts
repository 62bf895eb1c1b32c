import type { ColorCostBtnComponent } from '#client/component/button/ColorCostBtnComponent';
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
import type { GrowthOffer } from '#client/module/hero/utils/growthOffer';
import { OneAtATime } from '#client/module/hero/utils/OneAtATime';
import { summonerOffer } from '#client/module/summoner/utils/summonerOffer';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SummonerProxy } from '#client/proxy/proxy/SummonerProxy';

/** Carries out what the summoner's growth button offers; who keeps it pressed goes on as long as he can pay. */
export class SummonerRaiser {
  readonly #request = new OneAtATime();

  /** `isHis`: a button in a list may belong to a hero in the next moment. */
  constructor(button: ColorCostBtnComponent, private readonly onRaised: () => void, private readonly isHis = () => true) {
    const long = button.getComponent(LongTouchButtonComponent)!;
    button.addListener(BtnEventType.OnTouchTap, () => !long.wasLong && this.#press(), this);
    long.addListener(LongTouchEventType.OnTouching, this.#hold, this);
  }

  #press(): void {
    const offer = this.#offer;
    if (!offer) return;
    if (!offer.levels) openView('SummonerUpSectionPanel', UILayerType.View);
    else if (UnlockMgr.Ins.checkPass(Module.SummonerUpGrade, true).allow
      && EntityDataLoader.Ins.checkEnough(offer.cost, true, EntityGetWayType.Panel)) this.#raise();
  }

  #hold(): void {
    const offer = this.#offer;
    if (offer?.levels && EntityDataLoader.Ins.checkEnough(offer.cost)) this.#raise();
  }

  get #offer(): GrowthOffer | null {
    return this.isHis() ? summonerOffer() : null;
  }

  #raise(): void {
    this.#request.ask(() => SummonerProxy.Ins.SummonerUpGradeRequest([() => {
      this.#request.answered();
      AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up);
      this.onRaised();
    }]));
  }
}
