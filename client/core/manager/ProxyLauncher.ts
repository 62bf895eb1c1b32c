import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { SocketMgr } from '#client/extension/socket/SocketMgr';

/** The proxies in the order in which they are created. Most server modules have 101 and the place here as their number. */
const PROXIES = [
  'ActivityProxy',
  'TaskProxy',
  'FriendProxy',
  'RiskProxy',
  'HeroArtifactProxy',
  'GuildTranscriptProxy',
  'TeamExpeditionProxy',
  'ChatProxy',
  'MailProxy',
  'HangUpSystemProxy',
  'RankingProxy',
  'HeroProxy',
  'MagicalProxy',
  'AbyssMazeProxy',
  'GuildProxy',
  'RuneProxy',
  'ShopProxy',
  'BattleProxy',
  'CanyonProxy',
  'FishingProxy',
  'ServerArenaProxy',
  'SmithyProxy',
  'GuildWarProxy',
  'TestProxy',
  'EquipProxy',
  'TransformHeroProxy',
  'AbyssLairProxy',
  'DailyFortressProxy',
  'ToyMakerProxy',
  'ChampionProxy',
  'TrialBossProxy',
  'QualifyingProxy',
  'ArenaProxy',
  'BattleFormationProxy',
  'ModuleTeamProxy',
  'GashaponProxy',
  'HeroDermaProxy',
  'FishTankProxy',
  'DecomposeProxy',
  'SummonerDermaProxy',
  'FriendPetProxy',
  'CoordinateProxy',
  'NihilityProxy',
  'ReplacementProxy',
  'SeasonArenaProxy',
  'HeroChallengeProxy',
  'GuildSkillProxy',
  'AltarProxy',
  'SummonerProxy',
  'PlayerInfoProxy',
  'AbyssMazeHeroProxy',
  'TouchGoldHandProxy',
  'TeamProxy',
  'BagProxy',
  'UnlockProxy',
  'WchessProxy',
  'ServerBossProxy',
  'LoginGameProxy',
  'CrystalTowerProxy',
  'CanyonHeroProxy',
  'HangUpSubscriberProxy',
  'EliteArenaProxy',
  'SubscribeMsgProxy',
  'MiniGameProxy',
  'LoginProxy',
  'GameDefProxy',
  'BattleDefProxy',
];

/** Creates all proxies, so that every message is known before the first one arrives. */
@RefClass
export class ProxyLauncher {
  init(): void {
    PROXIES.forEach((name, place) => {
      const proxy = findClass(name) as { readonly Ins: unknown } | null;
      if (proxy) void proxy.Ins;
      else SocketMgr.Ins.registerModuleName(101 + place, name);
    });
  }
}
