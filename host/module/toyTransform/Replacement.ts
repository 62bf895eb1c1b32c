import { ReplacementDefine } from '#client/proxy/define/ReplacementDefine';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { chipReplacement } from '#client/rules/heroGrowth';
import { grant, pay } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { heroesOf } from '#host/module/hero/heroes';

const ITEM = EEntityType_Common_Enum.EEntityTypeItem;
const MOST_AT_ONCE = 10_000;

/** Turns what a player has too much of into something else. */
export const Replacement = serverModule(ReplacementDefine, {
  ReplaceHeroChip(player, { heroCode = 0, num = 0 }) {
    demand(heroesOf(player).all.some(({ code }) => code === heroCode) && num > 0 && num <= MOST_AT_ONCE, ErrorCode.BadValue);
    const replacement = chipReplacement(heroCode);
    demand(replacement, ErrorCode.NotNow);
    const { from, to, rate } = replacement;
    const clientCost = pay(player, [[ITEM, from, rate * num]]);
    return { clientCost, clientReward: grant(player, [[ITEM, to, num]]) };
  },
});
