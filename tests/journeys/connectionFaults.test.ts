import { LoginGameProxy } from '#client/core/agent/LoginGameProxy';
import { LoginProxy } from '#client/core/agent/LoginProxy';
import { single } from '#client/extension/basecore/Single';
import { logger } from '#client/extension/log/logger';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { SocketEventType } from '#client/extension/socket/types/SocketEventType';
import { defineModule } from '#client/extension/stream/defineModule';
import { Message, uint32 } from '#client/extension/stream/Message';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { GetCommonInfoR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import type { LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import { redeemRewardP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { seeded } from '#client/rules/random';
import { grant, pay, present, type Entry } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { serverModules } from '#host/game/modules';
import { serverModule } from '#host/game/serverModule';
import { hostParts } from '#tests/hostParts';
import { inMemory, type Carrier } from '#tests/inMemory';
import { settled } from '#tests/time';
import { expect, onTestFinished, test } from 'vitest';

const CUTS = 400;
const DIAMONDS = 1;
const GOLD = 2;
const money = (currency: number, amount: number): Entry => [EEntityType_Common_Enum.EEntityTypeMoney, currency, amount];

class Buy_Market_C2S extends Message({ serial: uint32, price: uint32 }) {}
class BuyR_Market_S2C extends Message({
  err: uint32,
  clientReward: () => SClientReward_GameDef_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
const MarketDefine = defineModule(900, { Buy_Market_C2S, BuyR_Market_S2C });

const runs: number[] = [];
const Market = serverModule(MarketDefine, {
  Buy(player, { serial = 0, price = 0 }) {
    runs.push(serial);
    return { clientCost: pay(player, [money(GOLD, price)]), clientReward: grant(player, [money(DIAMONDS, 1)]) };
  },
});

class MarketProxy extends BaseProxy(MarketDefine) {
  static get Ins() {
    return single(this);
  }
  money: number[] = [];
  readonly answered: unknown[] = [];

  constructor() {
    super();
    this._s.setReceiveErr(this._m, 2);
  }

  BuyRResponse(reply: BuyR_Market_S2C, [serial]: unknown[]): void {
    this.answered.push(serial);
    this.book(reply);
  }

  book({ clientReward, clientCost }: Partial<BuyR_Market_S2C>): void {
    for (const { code, num } of clientReward?.items ?? []) this.money[code - 1]! += num;
    for (const { code, num } of clientCost?.items ?? []) this.money[code - 1]! -= num;
  }
}

/** Loses one piece in four: wholly, after some of its bytes, or only the connection behind it. */
function faultyCarrier(random: () => number): { carrier: Carrier; cuts: number } {
  const line = {
    cuts: 0,
    carrier: ({ length }: Uint8Array) => {
      const cut = line.cuts < CUTS && random() < 0.25;
      if (cut) line.cuts++;
      const arrive = !cut || random() < 0.3 ? length : Math.floor(random() * length * 1.5 - length * 0.5);
      return { arrive, cut };
    },
  };
  return line;
}

const seed = Number(process.env.SEED ?? Date.now() % 1e9);

test(`a connection that is cut at any moment loses nothing and doubles nothing (SEED=${seed})`, async () => {
  logger.open = false;
  onTestFinished(() => void (logger.open = true));
  const random = seeded(seed);
  const parts = hostParts();
  const server = new GameServer(parts, [...serverModules, Market]);
  const line = faultyCarrier(random);
  const socket = SocketMgr.Ins;
  const market = MarketProxy.Ins;
  let entered = false;

  socket.transport = inMemory(server, (bytes) => line.carrier(bytes));
  socket.register(5, 24, 'redeemRewardP', redeemRewardP_PlayerInfo_S2C, null, (push) => market.book(push));
  socket.addListener(SocketEventType.Closed, () => socket.connect(), null);
  socket.addListener(SocketEventType.Connected, () =>
    LoginProxy.Ins.LoginRequest(
      { username: 'ann', token: parts.accounts.tokenOf('ann'), clientPasswd: parts.settings.clientPassword, unitServerId: 1 },
      [({ role }: LoginR_Login_S2C) => LoginGameProxy.Ins.LoginGameRequest({ playerId: role!.playerId }, [enter])],
    ), null);
  const enter = (_reply: object, resumed: boolean) => {
    if (resumed) return;
    expect(entered).toBe(false);
    LoginGameProxy.Ins.GetCommonInfoRequest([({ playerInfo }: GetCommonInfoR_LoginGame_S2C) => {
      market.money = [...playerInfo.playerMoney.money];
      entered = true;
      LoginGameProxy.Ins.PingRequest({ inGame: true });
    }]);
  };

  socket.connect();
  while (!entered) await settled();
  const player = server.game.playerOf('ann', 1)!;
  const serials: number[] = [];
  while (line.cuts < CUTS) {
    for (let left = random() * 3; left > 0; left--) {
      serials.push(serials.length);
      market.BuyRequest({ serial: serials.at(-1), price: Math.floor(random() * 5) }, [serials.at(-1)]);
    }
    if (random() < 0.3) server.game.change(() => present(player, [money(GOLD, 1 + Math.floor(random() * 9))]));
    if (random() < 0.7) await settled();
  }
  for (let round = 0; round < 5; round++) await settled();

  expect(market.money).toEqual(player.state.money);
  expect(runs).toEqual(serials);
  expect(market.answered).toEqual(serials);
});
