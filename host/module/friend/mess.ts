/*
 * Lets a player make a mess in somebody else's home or clean one up, for power and a reward drawn
 * by weight. A home keeps its mess as pairs of kind and visitor id. Both ways check the home
 * first, then spend power, and only then change the list, so a refused attempt leaves the mess as
 * it was. Afterwards the people looking on are sent the new state, while the one who acted finds
 * it in his reply.
 */
import { ConstLO } from '#client/config/ConstLO';
import { FriendClearLO } from '#client/config/lo/FriendClearLO';
import { FriendDisturbLO } from '#client/config/lo/FriendDisturbLO';
import { DisturbP_Friend_S2C, FriendDisturbType_Friend_Enum as Mess, FriendPetMailType_Friend_Enum as Letter } from '#client/proxy/proto/FriendProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { messRewards, MOST_MESS } from '#client/rules/friend';
import { chosen, drawn } from '#client/rules/random';
import { grant } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand, Refusal } from '#host/game/Refusal';
import { guestsOf } from '#host/module/friend/guests';
import { homeOf, messInfo } from '#host/module/friend/homes';
import { powerOf, spendPower } from '#host/module/friend/power';
import { hasPets } from '#host/module/friendPet/jobs';
import { tellStory } from '#host/module/friendPet/letters';

/** In seconds. */
const JUST_NOW = 10;
const KINDS = [Mess.Sofa, Mess.Wall, Mess.Floor, Mess.Wall2];

/** One that isn't there yet. Who is there sees it while it happens. */
export function leaveMess(visitor: Player, owner: Player, at = owner.game.clock.now): void {
  const home = homeOf(owner);
  // Checked before any power is spent, so a full home costs the visitor nothing.
  demand(home.mess.length < MOST_MESS, ErrorCode.HomeChanged);
  spendPower(visitor, ConstLO.number('FriendDisturbUsePower'));
  // No kind lies in a home twice: with Sofa and Floor there, the choice is between Wall and Wall2.
  const kinds = KINDS.filter((kind) => !home.mess.some(([known]) => known === kind));
  home.mess.push([chosen(kinds, owner.game.random), visitor.id]);
  if (hasPets(owner)) tellStory(Letter.Disturb, { pet: owner, master: visitor }, visitor, at);
  // Visits are also worked out afterwards, with `at` in the past. One from an hour ago changes the
  // home silently; one from 5 seconds ago is still shown.
  if (at < owner.game.clock.now - JUST_NOW) return;
  tell(owner, visitor);
}

/** The owner, and others who look at his home, see what somebody has done there. */
function tell(owner: Player, visitor: Player): void {
  const news = { info: messInfo(homeOf(owner)), userName: visitor.name, playerId: owner.id };
  owner.game.push([owner, ...guestsOf(owner)].filter((player) => player !== visitor), DisturbP_Friend_S2C, news);
}

export function disturb(player: Player, owner: Player) {
  demand(owner !== player, ErrorCode.BadValue);
  leaveMess(player, owner);
  return { ...messInfo(homeOf(owner)), powerInfo: powerOf(player), clientReward: rewardFor(player, FriendDisturbLO) };
}

/** One cleaning puts all right. A clean home costs nobody anything, whatever he has seen there. */
export function clean(player: Player, owner: Player) {
  const home = homeOf(owner);
  // The refusal carries the home's present state along with the error code.
  if (!home.mess.length) throw new Refusal(ErrorCode.HomeChanged, messInfo(home));
  // A guest needs at least one mess that isn't his own. With messes by 7 and 9 either may clean;
  // with only 7's left, 7 is refused. The owner may clean in both cases.
  demand(owner === player || home.mess.some(([, visitor]) => visitor !== player.id), ErrorCode.NotNow);
  spendPower(player, ConstLO.number('FriendClearHomeUsePower'));
  home.mess = [];
  tell(owner, player);
  return { ...messInfo(home), clientReward: rewardFor(player, FriendClearLO) };
}

function rewardFor(player: Player, table: typeof FriendClearLO | typeof FriendDisturbLO) {
  // The `!` relies on the table having at least one row to draw.
  const { rewards } = drawn(table.store.getValues(), ({ weight }) => weight, player.game.random)!;
  return grant(player, messRewards(rewards, player.state.riskLayer));
}
