import { Bag } from '#host/game/modules/Bag';
import { BattleFormation } from '#host/game/modules/BattleFormation';
import { Decompose } from '#host/game/modules/Decompose';
import { Equip } from '#host/game/modules/Equip';
import { Gashapon } from '#host/game/modules/Gashapon';
import { Hero } from '#host/game/modules/Hero';
import { HeroArtifact } from '#host/game/modules/HeroArtifact';
import { HeroDerma } from '#host/game/modules/HeroDerma';
import { Battle } from '#host/game/modules/Battle';
import { HangUpSystem } from '#host/game/modules/HangUpSystem';
import { Login } from '#host/game/modules/Login';
import { LoginGame } from '#host/game/modules/LoginGame';
import { Magical } from '#host/game/modules/Magical';
import { PlayerInfo } from '#host/game/modules/PlayerInfo';
import { Replacement } from '#host/game/modules/Replacement';
import { Rune } from '#host/game/modules/Rune';
import { Shop } from '#host/game/modules/Shop';
import { Summoner } from '#host/game/modules/Summoner';
import { SummonerDerma } from '#host/game/modules/SummonerDerma';
import { Task } from '#host/game/modules/Task';
import { Test } from '#host/game/modules/Test';
import { TouchGoldHand } from '#host/game/modules/TouchGoldHand';
import { ToyMaker } from '#host/game/modules/ToyMaker';
import { TransformHero } from '#host/game/modules/TransformHero';

/** All that the game server answers. */
export const serverModules = [
  Bag,
  BattleFormation,
  Decompose,
  Equip,
  Gashapon,
  Hero,
  HeroArtifact,
  HeroDerma,
  Login,
  LoginGame,
  Magical,
  PlayerInfo,
  Replacement,
  Rune,
  Shop,
  Summoner,
  SummonerDerma,
  Battle,
  HangUpSystem,
  TouchGoldHand,
  Task,
  Test,
  ToyMaker,
  TransformHero,
];
