import { AbyssMaze } from '#host/module/abyssMaze/AbyssMaze';
import { AbyssMazeHero } from '#host/module/abyssMaze/AbyssMazeHero';
import { Activity } from '#host/module/activity/Activity';
import { SeasonArena } from '#host/module/arena/SeasonArena';
import { ServerArena } from '#host/module/arena/ServerArena';
import { Bag } from '#host/module/bag/Bag';
import { Decompose } from '#host/module/bag/Decompose';
import { Battle } from '#host/module/battle/Battle';
import { BattleFormation } from '#host/module/battleFormation/BattleFormation';
import { ServerBoss } from '#host/module/boss/ServerBoss';
import { TrialBoss } from '#host/module/boss/TrialBoss';
import { Canyon } from '#host/module/canyon/Canyon';
import { CanyonHero } from '#host/module/canyon/CanyonHero';
import { Champion } from '#host/module/champion/Champion';
import { Chat } from '#host/module/chat/Chat';
import { CrystalTower } from '#host/module/crystalTower/CrystalTower';
import { DailyFortress } from '#host/module/dailyFortress/DailyFortress';
import { Fishing } from '#host/module/fishing/Fishing';
import { FishTank } from '#host/module/fishTank/FishTank';
import { Friend } from '#host/module/friend/Friend';
import { FriendPet } from '#host/module/friendPet/FriendPet';
import { MiniGame } from '#host/module/gameHall/MiniGame';
import { Gashapon } from '#host/module/gasha/Gashapon';
import { Test } from '#host/module/gm/Test';
import { Guild } from '#host/module/guild/Guild';
import { GuildSkill } from '#host/module/guild/GuildSkill';
import { GuildTranscript } from '#host/module/guild/GuildTranscript';
import { GuildWar } from '#host/module/guildWar/GuildWar';
import { HangUpSystem } from '#host/module/hangup/HangUpSystem';
import { Hero } from '#host/module/hero/Hero';
import { HeroDerma } from '#host/module/hero/HeroDerma';
import { HeroArtifact } from '#host/module/heroArtifact/HeroArtifact';
import { Equip } from '#host/module/heroEquip/Equip';
import { TransformHero } from '#host/module/heroTransform/TransformHero';
import { Login } from '#host/module/login/Login';
import { LoginGame } from '#host/module/login/LoginGame';
import { Magical } from '#host/module/magical/Magical';
import { Mail } from '#host/module/mail/Mail';
import { PlayerInfo } from '#host/module/player/PlayerInfo';
import { Qualifying } from '#host/module/qualifying/Qualifying';
import { Ranking } from '#host/module/ranking/Ranking';
import { Rune } from '#host/module/rune/Rune';
import { Shop } from '#host/module/shop/Shop';
import { Summoner } from '#host/module/summoner/Summoner';
import { SummonerDerma } from '#host/module/summoner/SummonerDerma';
import { Task } from '#host/module/task/Task';
import { TouchGoldHand } from '#host/module/touchGold/TouchGoldHand';
import { ToyMaker } from '#host/module/toyMaker/ToyMaker';
import { Replacement } from '#host/module/toyTransform/Replacement';

/** All that the game server answers. */
export const serverModules = [
  AbyssMaze,
  AbyssMazeHero,
  Activity,
  Bag,
  BattleFormation,
  Decompose,
  Equip,
  Fishing,
  FishTank,
  Friend,
  FriendPet,
  Gashapon,
  Hero,
  HeroArtifact,
  HeroDerma,
  Login,
  LoginGame,
  Magical,
  Mail,
  MiniGame,
  PlayerInfo,
  Replacement,
  Rune,
  Shop,
  Summoner,
  SummonerDerma,
  Battle,
  Chat,
  Guild,
  GuildSkill,
  GuildTranscript,
  GuildWar,
  HangUpSystem,
  TouchGoldHand,
  Task,
  Test,
  ToyMaker,
  TransformHero,
  Ranking,
  SeasonArena,
  ServerArena,
  Qualifying,
  Canyon,
  CanyonHero,
  Champion,
  CrystalTower,
  DailyFortress,
  ServerBoss,
  TrialBoss,
];
