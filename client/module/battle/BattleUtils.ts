import type { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { PosUtils, type Position } from '#client/core/utils/PosUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import type { BattleModuleConfig } from '#client/module/battle/BattleModuleConfig';
import type { EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleCampPosType, type BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import { BattleTeamData } from '#client/rules/battle/BattleTeamData';
import type { BattleTeamVo, BattleVo } from '#client/rules/battle/BattleVo';
import { lookOf } from '#client/rules/battle/look';
import { campOf, directionOf, positionTag, scenePosition } from '#client/rules/battle/positions';

export class BattleUtils {
  /** Without a target the position is a pooled one, which the caller gives back to `PosUtils`. */
  static GetPosByID(entityId: number, layout: BattlePosConfigType, side: BattleCampPosType, out?: Position): Position {
    return PosUtils.Ins.impl(scenePosition(entityId, layout, side), out);
  }

  static GetCampByID(entityId: number): EBattleSide_Battle_Enum {
    return campOf(entityId);
  }

  static getPosTagByID(entityId: number): number {
    return positionTag(entityId);
  }

  static getDirectionByID(side: BattleCampPosType): number {
    return directionOf(side);
  }

  /** The player sees himself on the left, also in a battle in which he was attacked. */
  static isBattleCampPosChanged({ teams }: BattleVo): boolean {
    const own = named('PlayerModule')?.playerInfo?.playerId;
    const [attacker, defender] = teams.map(({ baseInfo }) => baseInfo?.playerId);
    return own !== undefined && defender === own && attacker !== own;
  }

  /** A side of monsters goes by the name of its battle type and shows its first fighter's head. */
  static getTeamInfo(team: BattleTeamVo, side: BattleCampPosType, config?: BattleModuleConfig | null): BattleTeamData {
    const data = new BattleTeamData();
    data.camp = team.camp;
    data.isLeft = side === BattleCampPosType.Left;
    if (team.baseInfo) {
      data.initWidthPlayerInfo(team.baseInfo);
      data.fightCap = team.baseInfo.fightCap;
      return data;
    }
    const [first] = team.entities;
    const look = first ? lookOf(first.code, first.dermaCode) : null;
    data.name = config?.name ?? look?.name ?? '';
    data.avatar2 = look?.avatar ?? '';
    return data;
  }

  static getAvatarCfg(code: number, _battleType: EBattleType_Battle_Enum, skin = 0): AvatarLO | null {
    return lookOf(code, skin);
  }

  static getHeroCfg(code: number, _battleType: EBattleType_Battle_Enum): HeroLO | null {
    return HeroLO.get(code);
  }
}
