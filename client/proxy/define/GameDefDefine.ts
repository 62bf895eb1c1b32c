import { defineModule } from '#client/extension/stream/defineModule';
import {
  BaseInfo_GameDef_S2C, DuelRecord_GameDef_S2C, Entity_GameDef_S2C, Equip_GameDef_S2C, GuildBaseInfo_GameDef_S2C, Hero_GameDef_S2C, HeroArtifact_GameDef_S2C,
  KeyValue_GameDef_S2C, Magical_GameDef_S2C, MagicalEntryInfo_GameDef_S2C, ModuleBaseInfo_GameDef_S2C,
  Rune_GameDef_S2C, SClientCost_GameDef_S2C, SClientReward_GameDef_S2C, Skill_GameDef_S2C,
} from '#client/proxy/proto/GameDefProto';

/** Records that travel inside the messages of other modules. */
export const GameDefDefine = defineModule(166, {
  KeyValue_GameDef_S2C,
  Entity_GameDef_S2C,
  ModuleBaseInfo_GameDef_S2C,
  BaseInfo_GameDef_S2C,
  Skill_GameDef_S2C,
  Hero_GameDef_S2C,
  Equip_GameDef_S2C,
  MagicalEntryInfo_GameDef_S2C,
  Magical_GameDef_S2C,
  Rune_GameDef_S2C,
  HeroArtifact_GameDef_S2C,
  SClientReward_GameDef_S2C,
  SClientCost_GameDef_S2C,
  GuildBaseInfo_GameDef_S2C,
  DuelRecord_GameDef_S2C,
});
