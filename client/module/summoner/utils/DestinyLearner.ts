import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerProxy } from '#client/module/summoner/SummonerProxy';
import type { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';

/** Learns a place of the training book, from its page or from the sheet of its skill. */
export class DestinyLearner {
  static isNext(id: number): boolean {
    return id === (SummonerModule.Ins.info?.destiny ?? 0) + 1;
  }

  static showOn(button: ColorCostBtnComponent, { id, costs }: SummonerDestinyLO): void {
    const [type, code, num] = costs.triples[0]!;
    const isReady = DestinyLearner.isNext(id) && EntityDataLoader.Ins.checkEnough(costs.triples);
    button.string = i18n('学 习');
    button.cost = { type, code, num };
    button.color = isReady ? BTN_COLOR.YELLOW : BTN_COLOR.GRAY;
  }

  learn(id: number, onLearned = (): void => {}): void {
    if (!DestinyLearner.isNext(id)) return PopMgr.Ins.show(i18n('先学习前面的内容'));
    if (!EntityDataLoader.Ins.checkEnough(SummonerDestinyLO.get(id)!.costs.triples, true, EntityGetWayType.Panel)) return;
    SummonerProxy.Ins.ActivateDestinyRequest({ id }, [onLearned]);
  }
}
