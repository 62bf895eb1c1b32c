/*
 * Answers the client's requests about players: their own name, picture, phone and gifts, and the
 * cards of others. Requests that change something make their demands first and then pay, book or
 * store, so that a refusal costs nothing. Lookups go through `found` for one id and `all` for
 * several, which take any card builder of the shape `Look`. The second argument of `serverModule`
 * ties the module to the rest of the game, with the experience booking, the rank, the hero bonus,
 * the step on entering and the login data.
 */
import { ConstLO } from '#client/config/ConstLO';
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { GoodsLO } from '#client/config/lo/GoodsLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { PlayerInfoDefine } from '#client/proxy/define/PlayerInfoDefine';
import { EActivityType_Activity_Enum } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { PushRewardP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isPlayerName } from '#client/rules/player';
import { heroPortraits } from '#client/rules/portraits';
import { VOUCHER } from '#client/rules/recharge';
import { beginAd } from '#host/game/advertisements';
import { grant, itemsOf, pay, type Entry } from '#host/game/booking';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { isDecent } from '#host/game/words';
import { answer } from '#host/module/activity/Activity';
import { handedIn, identityOf, masterOf, petInfos } from '#host/module/friendPet/jobs';
import { everHad } from '#host/module/handBook/book';
import { skinsOf } from '#host/module/hero/HeroDerma';
import { baseInfo, detailedCard, ownRecord, publicCard } from '#host/module/player/cards';
import { experience } from '#host/module/player/experience';
import { demandCode, phoneOf, sendCode } from '#host/module/player/phone';
import { takeVipGift, vipBonus, vipOf, vipRecord } from '#host/module/player/vip';
import { handOut } from '#host/module/recharge/deliver';
import { promiseOf } from '#host/module/recharge/orders';
import { summonerOf } from '#host/module/summoner/Summoner';

/**
 * Holds for each lookup that goes through `all`. Cards without a team are cheap enough for this
 * many.
 */
const LONGEST_LIST = 200;
/** To show their teams takes longer, and everybody else waits meanwhile. */
const MOST_TEAMS = 20;
/**
 * A function, so that the config is read on use and not on import, when the tables may not be
 * loaded yet.
 */
const costOfName = () => ConstLO.json<Entry[]>('ChangeNameCost')!;
const phoneRewards = () => ConstLO.json<Entry[]>('BindPhoneRewards')!;

export const PlayerInfo = serverModule(PlayerInfoDefine, {
  GetPlayerMoney: ({ state }) => ({ money: state.money }),
  GetPlayerInfo: (player) => ({ info: ownRecord(player) }),

  ChangeName(player, { name = '' }) {
    const { state, realm: { names } } = player;
    demand(isPlayerName(name) && isDecent(name), ErrorCode.BadText);
    demand(name !== state.name, ErrorCode.AlreadyDone);
    // A name that the register already gives to this player passes too, even though it differs
    // from the one in his state.
    demand(names.isFree(name) || names.ownerOf(name) === player, ErrorCode.NameTaken);
    // `isCreated` is false until the first name is set, which makes that one free and leaves
    // `clientCost` undefined. If the player cannot pay, the request ends here with the old name
    // untouched.
    const clientCost = state.isCreated ? pay(player, costOfName()) : undefined;
    // Needs the old name as well, so it has to run before `state.name` is overwritten.
    names.take(player.id, name, state.name);
    state.name = name;
    state.isCreated = true;
    return { clientCost };
  },

  ChangeAvatar(player, { avatar = '' }) {
    // An empty avatar is allowed to everybody and takes the picture off.
    demand(avatar === '' || wardrobe(player).includes(avatar), ErrorCode.BadValue);
    player.state.avatar = avatar;
  },

  /** There are no frames to be had yet. */
  GetFrameList: () => ({ frames: [] }),
  ChangeFrame({ state }, { frame = '' }) {
    demand(frame === '', ErrorCode.BadValue);
    state.frame = frame;
  },

  GetVipLevelGift: (player, { level = 0 }) => takeVipGift(player, level),
  GetMonthCardReward: (player) => ({ clientReward: answer(player, 'claim', EActivityType_Activity_Enum.MonthCard).clientReward }),

  GetBindPhoneCheckInfo(player, { phone = '' }) {
    const hasBindPhone = phoneOf(player) !== '';
    // A code goes out only for a number that was given and while none is bound; otherwise the
    // request is a mere question.
    if (phone && !hasBindPhone) sendCode(player, phone);
    const rewards = phoneRewards().map(([type, code, num]) => ({ type, code, num }));
    return { hasBindPhone, qualified: !hasBindPhone, rewards };
  },
  SureBindPhoneSuccess(player, { name = '', phone = '', code = '' }) {
    // The code is checked last because wrong ones use up guesses: a blank name or a phone already
    // bound costs none.
    demand(!phoneOf(player), ErrorCode.AlreadyDone);
    demand(name.trim(), ErrorCode.BadText);
    demandCode(player, phone, code);
    // Bound before the rewards are granted. From then on the first demand refuses, so they are
    // handed out once.
    player.game.parts.accounts.bindPhone(player.state.account, phone);
    // The client shows them with the answer.
    player.push(PushRewardP_PlayerInfo_S2C, { clientReward: grant(player, phoneRewards()) });
  },

  PayByVouchers(player, { goods = 0 }) {
    const row = GoodsLO.get(goods);
    // Refuses unknown goods as well as those whose row names no activity.
    demand(row?.activity, ErrorCode.BadValue);
    // Fixed before the payment and then passed to `handOut`, so that what is delivered is what was
    // promised when the player paid.
    const promise = promiseOf(player, row);
    // Vouchers are whole, so the price is rounded up: 9.5 costs 10.
    const clientCost = pay(player, [[EEntityType_Common_Enum.EEntityTypeItem, VOUCHER, Math.ceil(row.price)]]);
    handOut(player, row, promise);
    return { clientCost };
  },
  BeginAd: (player, { place = '' }) => beginAd(player, place),

  GetBasePlayerInfo: ({ game }, { playerId }) => ({ baseInfo: found(baseInfo, game, playerId) }),
  GetGPBasePlayerInfo: ({ game }, { playerId }) => ({ baseInfo: found(baseInfo, game, playerId) }),
  GetMultiBasePlayerInfos: ({ game }, { playerIds }) => ({ baseInfos: all(baseInfo, game, playerIds) }),

  GetPublicPlayer: ({ game }, { playerId, moduleId }) => ({ publicPlayer: found(publicCard, game, playerId, moduleId) }),
  GetGPPublicPlayer: ({ game }, { playerId, moduleId }) => ({ publicPlayer: found(publicCard, game, playerId, moduleId) }),
  // Answers with a list although it looks up a single player, and refuses an unknown id where
  // `all` would return an empty list.
  GetMultiTeamPublicPlayer: ({ game }, { playerId, moduleId }) => ({ publicPlayers: [found(publicCard, game, playerId, moduleId)] }),
  GetPublicPlayers({ game }, { playerIds = [], moduleId }) {
    // Has to come before `all`, whose own limit of 200 would let far too many teams through.
    demand(playerIds.length <= MOST_TEAMS, ErrorCode.BadValue);
    return { publicPlayers: all(publicCard, game, playerIds, moduleId) };
  },
  GetPublicPlayerDetailInfo: ({ game }, { playerId, moduleId }) => ({ detail: found(detailedCard, game, playerId, moduleId) }),

  GetPublicPlayerMaster: ({ game }, { playerId }) => ({ master: found(masterCard, game, playerId) }),
  GetPublicPlayerMasters: ({ game }, { playerIds }) => ({ masters: all(masterCard, game, playerIds) }),
  // Looks the player up directly, as the pets need the `Player` and not a card. Of each pet only
  // `baseInfo` and `catchDt` are passed on.
  GetPublicPlayerPets({ game }, { playerId = 0 }) {
    const player = game.player(playerId);
    demand(player, ErrorCode.BadValue);
    return { publicPlayer: petInfos(player).map(({ baseInfo: info, catchDt }) => ({ baseInfo: info, catchDt })) };
  },
}, {
  owns: { [EEntityType_Common_Enum.EEntityTypeExp]: experience },
  reached: { vip: (player) => vipOf(player).level },
  heroBonus: vipBonus,
  // A number that lies in the player's own state is moved to his account, where binding stores it.
  // Deleting it afterwards makes the move happen once.
  enter({ state, game }) {
    if (state.bindPhoneNum) game.parts.accounts.bindPhone(state.account, state.bindPhoneNum);
    delete state.bindPhoneNum;
  },
  loginData: (player) => ({
    playerInfo: { info: ownRecord(player), playerVip: vipRecord(player), playerMoney: { money: player.state.money } },
  }),
});

/** What the player may wear: the pictures that everybody has, and those that he has earned. */
function wardrobe(player: Player): string[] {
  // Items are keyed by id as text, hence `Number`. For items of the avatar type, `effect` is the
  // name of the picture; other items and ids without a row add nothing.
  const earned = Object.keys(itemsOf(player)).flatMap((id) => {
    const item = ItemLO.get(Number(id));
    return item?.type === EPropType_Prop_Enum.EPropTypeAvatar ? [item.effect] : [];
  });
  const heroes = heroPortraits(everHad(player, EEntityType_Common_Enum.EEntityTypeHero)).flatMap(({ avatar, isGet }) => (isGet ? [avatar] : []));
  // Hero and summoner skins share one table of avatars. A code without a row or without `avatar2`
  // is skipped.
  const skins = [...skinsOf(player).owned, ...summonerOf(player).skins].flatMap((code) => AvatarLO.get(code)?.avatar2 ?? []);
  return [...ConstLO.json<string[]>('DefaultAvatar')!, ...heroes, ...skins, ...earned];
}

/** Whose pet he is, and what he has brought him. */
function masterCard(game: Game, playerId: number) {
  const player = game.player(playerId);
  if (!player) return null;
  // Can be missing, and then `publicPlayer` stays undefined. The `!` below holds because
  // `publicCard` gives null only for an id without a player, and the master is one.
  const master = masterOf(player);
  return {
    playerId,
    identity: identityOf(player),
    publicPlayer: master ? publicCard(game, master.id)! : undefined,
    gives: handedIn(player).map(([type, code, num]) => ({ type, code, num })),
  };
}

/**
 * The shape that the card builders share. `baseInfo` fits although it takes no `moduleId`, since a
 * function may ignore further arguments.
 */
type Look<T> = (game: Game, id: number, moduleId?: number) => T | null;

function found<T>(look: Look<T>, game: Game, id = 0, moduleId?: number): T {
  // An id left out is looked up as 0. Where there is no card, the whole request is refused, unlike
  // in `all`.
  const card = look(game, id, moduleId);
  demand(card, ErrorCode.BadValue);
  return card;
}

/** Ids that are nobody's are left out. */
function all<T>(look: Look<T>, game: Game, ids: readonly number[] = [], moduleId?: number): T[] {
  demand(ids.length <= LONGEST_LIST, ErrorCode.BadValue);
  // Null turns into an empty list, which `flatMap` drops. Of 7, 999 and 8 with 999 unknown, two
  // cards come back in the order asked, so callers must match them by id and not by position. An
  // id given twice gives two cards.
  return ids.flatMap((id) => look(game, id, moduleId) ?? []);
}
