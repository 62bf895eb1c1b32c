import { RefClass } from '#client/extension/basecore/RefDecorator';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { BattleDefProxy } from '#client/proxy/proxy/BattleDefProxy';
import { GameDefProxy } from '#client/proxy/proxy/GameDefProxy';
import { LoginGameProxy } from '#client/proxy/proxy/LoginGameProxy';
import { LoginProxy } from '#client/proxy/proxy/LoginProxy';
import { PlayerInfoProxy } from '#client/proxy/proxy/PlayerInfoProxy';
import { UnlockProxy } from '#client/proxy/proxy/UnlockProxy';

/**
 * The proxies in the order in which they are created. A name stands for one without messages; a feature that talks
 * to its server module puts its proxy in that place.
 */
const proxies = () => [
  'ActivityProxy', 'TaskProxy', 'FriendProxy', 'RiskProxy', 'HeroArtifactProxy', 'GuildTranscriptProxy',
  'TeamExpeditionProxy', 'ChatProxy', 'MailProxy', 'HangUpSystemProxy', 'RankingProxy', 'HeroProxy', 'MagicalProxy',
  'AbyssMazeProxy', 'GuildProxy', 'RuneProxy', 'ShopProxy', 'BattleProxy', 'CanyonProxy', 'FishingProxy',
  'ServerArenaProxy', 'SmithyProxy', 'GuildWarProxy', 'TestProxy', 'EquipProxy', 'TransformHeroProxy',
  'AbyssLairProxy', 'DailyFortressProxy', 'ToyMakerProxy', 'ChampionProxy', 'TrialBossProxy', 'QualifyingProxy',
  'ArenaProxy', 'BattleFormationProxy', 'ModuleTeamProxy', 'GashaponProxy', 'HeroDermaProxy', 'FishTankProxy',
  'DecomposeProxy', 'SummonerDermaProxy', 'FriendPetProxy', 'CoordinateProxy', 'NihilityProxy', 'ReplacementProxy',
  'SeasonArenaProxy', 'HeroChallengeProxy', 'GuildSkillProxy', 'AltarProxy', 'SummonerProxy', PlayerInfoProxy,
  'AbyssMazeHeroProxy', 'TouchGoldHandProxy', 'TeamProxy', 'BagProxy', UnlockProxy, 'WchessProxy',
  'ServerBossProxy', LoginGameProxy, 'CrystalTowerProxy', 'CanyonHeroProxy', 'HangUpSubscriberProxy',
  'EliteArenaProxy', 'SubscribeMsgProxy', 'MiniGameProxy', LoginProxy, GameDefProxy, BattleDefProxy,
];

/** Creates all proxies, so that every message is known before the first one arrives. */
@RefClass
export class ProxyLauncher {
  init(): void {
    proxies().forEach((proxy, place) => {
      // A module's number follows from its place; the few others stand with their messages.
      if (typeof proxy === 'string') SocketMgr.Ins.registerModuleName(101 + place, proxy);
      else void proxy.Ins;
    });
  }
}
