/*
 * Puts owned fish into tanks that belong to heroes, raises the level of a tank, and turns the
 * attributes of the fish in it into a bonus for its hero. Where a fish swims is written on the
 * fish itself, in its `tank` field; the part 'FishTank' holds only levels, so what a tank contains
 * is found by filtering the player's fish. Each request makes its checks first, then changes the
 * fish or the level, and ends in `changed`, which tells the wearers and sends the tank back
 * afresh.
 */
import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { FishLO } from '#client/config/lo/FishLO';
import { FishTankDefine } from '#client/proxy/define/FishTankDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { FishTank_FishTank_S2C } from '#client/proxy/proto/FishTankProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { breederOf } from '#client/rules/fishing';
import { slotsOf, tankAttributes } from '#client/rules/fishTank';
import { entriesOf, pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule, type Sent } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { fishOf, fishRecord, gearRecords, type OwnedFish } from '#host/module/fishing/angler';
import { heroesOf, ownedHero } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';

/** The levels of the tanks by their heroes, for those beyond the first. */
const levelsOf = (player: Player): Record<string, number> => player.part('FishTank', () => ({}));
export const tankLevel = (player: Player, heroUuid: string): number => levelsOf(player)[heroUuid] ?? 1;

const fishIn = (player: Player, heroUuid: string): OwnedFish[] => fishOf(player).all.filter(({ tank }) => tank?.heroUuid === heroUuid);
const typeOf = ({ code }: OwnedFish): number => FishLO.get(code)!.type;

/** Every hero has a tank, and whoever swims in it makes him stronger. */
export const FishTank = serverModule(FishTankDefine, {
  GetFishTankClientInfo: (player) => ({ fishTankClientInfo: heroesOf(player).ids.map((uuid) => tankRecord(player, uuid)) }),

  PutInFishTank(player, { heroUuid, pos = 0, uuid = '' }) {
    demandUnlocked(player, Module.FishTank);
    const hero = ownedHero(player, heroUuid);
    const fish = fishOf(player).get(uuid);
    // `pos` falls back to 0 and places begin at 1, so a request without a place is refused here.
    // So is a fish still on the hook, as it isn't in the collection yet.
    demand(fish && Number.isInteger(pos) && pos > 0, ErrorCode.BadValue);
    demand(!fish.tank, ErrorCode.AlreadyDone);
    demand(pos <= slotsOf(tankLevel(player, hero.uuid), typeOf(fish)), ErrorCode.Locked);
    // Places are counted for each type apart, so only a fish of the same type is in the way. One
    // goes in and one comes out, which leaves the room in the box as it was.
    const former = fishIn(player, hero.uuid).find((other) => typeOf(other) === typeOf(fish) && other.tank!.pos === pos);
    if (former) delete former.tank;
    fish.tank = { heroUuid: hero.uuid, pos };
    return changed(player, hero.uuid);
  },
  TakeOutFishTank(player, { heroUuid = '', uuid = '' }) {
    const fish = fishOf(player).get(uuid);
    // A missing fish, or one outside a tank, gives `undefined` here, which equals no string: both
    // are refused along with a wrong hero.
    demand(fish?.tank?.heroUuid === heroUuid, ErrorCode.BadValue);
    delete fish!.tank;
    return changed(player, heroUuid);
  },

  FishTankUpGrade(player, { heroUuid, level }) {
    demandUnlocked(player, Module.FishTank);
    const { uuid } = ownedHero(player, heroUuid);
    const row = FishingBoxUpgradeLO.get(tankLevel(player, uuid))!;
    demand(row.nextLevel, ErrorCode.LimitReached);
    // The client names the level it saw, so a repeated request doesn't pay for a second step.
    demand(level === row.level, ErrorCode.AlreadyDone);
    const clientCost = pay(player, entriesOf(row.costs));
    levelsOf(player)[uuid] = row.nextLevel;
    return { clientCost, level: row.nextLevel, ...changed(player, uuid) };
  },
}, {
  heroBonus(player, uuid) {
    const fish = fishIn(player, uuid);
    if (!fish.length) return {};
    const sums = tankAttributes(tankLevel(player, uuid), fish.map(({ attr }) => attr), breederOf(gearRecords(player)));
    // Rounded down once for each attribute, after `tankAttributes` has worked on all the fish:
    // 12.7 becomes 12.
    return Object.fromEntries(Object.entries(sums).map(([type, value]) => [type, Math.floor(value)]));
  },
  gear: (player, heroUuids) => ({
    fishTankList: heroUuids.map((heroUuid) => ({
      heroUuid,
      level: tankLevel(player, heroUuid),
      fishInfo: fishIn(player, heroUuid).map((fish) => ({ pos: fish.tank!.pos, fish: fishRecord(fish) })),
    })),
  }),
});

function changed(player: Player, heroUuid: string) {
  tellWearers(player, [heroUuid]);
  return { fishTankClientInfo: [tankRecord(player, heroUuid)] };
}

function tankRecord(player: Player, heroUuid: string): Sent<FishTank_FishTank_S2C> {
  // Sorted by type, then by place. The `Set` below keeps the order of first appearance, so type 2
  // at place 1 and type 1 at places 3 and 1 come out as type 1 with 1 and 3, then type 2 with 1.
  const swimming = fishIn(player, heroUuid).sort((a, b) => typeOf(a) - typeOf(b) || a.tank!.pos - b.tank!.pos);
  return {
    heroUuid,
    level: tankLevel(player, heroUuid),
    fishInfos: [...new Set(swimming.map(typeOf))].map((type) => ({
      type,
      fishInfo: swimming.filter((fish) => typeOf(fish) === type).map(({ uuid, tank }) => ({ uuid, pos: tank!.pos })),
    })),
  };
}
