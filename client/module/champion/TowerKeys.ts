import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { serverTime } from '#client/core/manager/TimerManager';
import { countdownText } from '#client/core/utils/durationText';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { ChampionProxy } from '#client/module/champion/ChampionProxy';
import { offerAttempts } from '#client/module/common/offerAttempts';
import type { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EEntityType_Common_Enum as EntityType, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { KEYS_BOUGHT, TOWER_KEY } from '#client/rules/champion';

interface Parts {
  readonly buyTimes: GameLabel;
  readonly buyIcon: GameSprite;
  readonly lb_recover: GameLabel;
  readonly challengeBtn: ColorCostBtnComponent;
}

/** Each fight in the tower takes a key. They come back with time, and are sold. */
export class TowerKeys {
  constructor(private readonly parts: Parts) {
    parts.buyIcon.source = this.#item?.icon ?? '';
  }

  get count(): number {
    return this.#item?.hasNum ?? 0;
  }

  update(): void {
    const { championInfo, maxChallengeCount } = ChampionModule.Ins;
    const { recoverDt = 0 } = championInfo ?? {};
    this.parts.buyTimes.string = `${NumberFormatUtils.formatBrief(this.count)}/${maxChallengeCount}`;
    this.parts.lb_recover.string = recoverDt ? i18n`${countdownText(Math.max(0, recoverDt - serverTime()))} 后恢复` : '';
    this.parts.challengeBtn.cost = { type: EntityType.EEntityTypeItem, code: TOWER_KEY, num: 1 };
  }

  buy(): void {
    const { buyCount = 0 } = ChampionModule.Ins.championInfo ?? {};
    offerAttempts(Module.Champion, buyCount, KEYS_BOUGHT, (num) => ChampionProxy.Ins.BuyKeysRequest({ num, buyCount }));
  }

  get #item() {
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(EntityType.EEntityTypeItem, TOWER_KEY);
  }
}
