import { openView } from '#client/extension/ui/openView';
import { GrowthRaiser } from '#client/module/hero/utils/GrowthRaiser';
import { SummonerProxy } from '#client/module/summoner/SummonerProxy';
import { summonerOffer } from '#client/module/summoner/utils/summonerOffer';
import type { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** Raises the summoner. */
export class SummonerRaiser extends GrowthRaiser {
  /** `isHis`: a button in a list may belong to a hero in the next moment. */
  constructor(button: ColorCostBtnComponent, onRaised: () => void, isHis = () => true) {
    super(button, {
      onRaised,
      module: Module.SummonerUpGrade,
      offer: () => (isHis() ? summonerOffer() : null),
      advance: () => openView('SummonerUpSectionPanel'),
      raise: (_levels, raised) => SummonerProxy.Ins.SummonerUpGradeRequest([raised]),
    });
  }
}
