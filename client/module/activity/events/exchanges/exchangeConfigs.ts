import type { RewardTriple } from '#client/config/RewardList';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import type { ActivityData } from '#client/module/activity/ActivityModuleEventType';
import { listOf } from '#client/module/activity/base/listOf';
import { EventConfig } from '#client/module/activity/events/EventConfig';
import { ActView2122, ActView28 } from '#client/module/activity/events/exchanges/ActView28';
import { ActView3028 } from '#client/module/activity/events/exchanges/ActView3028';
import { ActView43 } from '#client/module/activity/events/exchanges/ActView43';
import { ActView89 } from '#client/module/activity/events/exchanges/ActView89';
import { hasDress } from '#client/module/activity/events/exchanges/hasDress';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, PricedGift } from '#client/rules/activityContents';

type Code = CodesOf<PricedGift[]>;

/** An exchange calls as soon as its best good can be had. */
abstract class ExchangeConfig extends EventConfig<Code> {
  protected costOf([best]: PricedGift[]): RewardTriple | undefined {
    return best?.[2][0];
  }

  protected override isDone([best]: PricedGift[], { targeted }: ActivityData<Code>): boolean {
    if (!best) return true;
    const [id, [thing], , limit] = best;
    return (thing !== undefined && hasDress(thing)) || (listOf(targeted).find(({ code }) => code === id)?.times ?? 0) >= limit;
  }
}

@RegisterActConfig(Activity.FestivalExchangeShop)
export class ActConfig28 extends ExchangeConfig {
  view = ActView28;
}

@RegisterActConfig(Activity.Act3028)
export class ActConfig3028 extends ExchangeConfig {
  view = ActView3028;
}

@RegisterActConfig(Activity.HalloweenExchangeShop)
export class ActConfig2122 extends ExchangeConfig {
  view = ActView2122;
}

@RegisterActConfig(Activity.LanternFestivalEnvoy)
export class ActConfig43 extends ExchangeConfig {
  view = ActView43;
}

@RegisterActConfig(Activity.LeftoverExchange)
export class ActConfig89 {
  view = ActView89;
}
