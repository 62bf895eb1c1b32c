import { ROLE_ACTION } from '#client/extension/display/RoleSpine';
import { GuildWarBattleEndExpressMgr } from '#client/module/guildWar/battle/GuildWarBattleEndExpressMgr';
import type { SoldierEntity } from '#client/module/guildWar/battle/SoldierEntity';
import { GuildWarBattleStatus as Stage, GuildWarFlyTargetPos, RouteType } from '#client/module/guildWar/GuildWarType';
import type { Point } from '#engine/Node';

type Way = readonly Point[];
const way = (...points: [x: number, y: number][]): Way => points.map(([x, y]) => ({ x, y }));
const LEFT: Record<number, Way> = {
  [RouteType.Top]: way([-272, -120], [-280, 240], [-170, 255], [99, 246]),
  [RouteType.Mid]: way([-186, -169], [-70, -20], [35, 10], [166, 138]),
  [RouteType.Bot]: way([-116, -278], [195, -280], [290, -260], [289, 98]),
};
/** Where each side's soldier sleeps before the fight, beside his tower, and where both meet. */
const BEDS: Record<number, Way> = {
  [RouteType.Top]: way([-202, 22], [-124, 134]),
  [RouteType.Mid]: way([-34, -176], [202, 66]),
  [RouteType.Bot]: way([134, -202], [212, -122]),
};
const FIGHTS: Record<number, Way> = {
  [RouteType.Top]: way([-232, 226], [-150, 226]),
  [RouteType.Mid]: way([-66, -58], [66, -50]),
  [RouteType.Bot]: way([128, -304], [206, -304]),
};

/** What a soldier does while his route is in one status. */
export abstract class BaseSoldierState {
  /** From the soldier's own end of his route to the far one, by route and team. */
  static readonly SoldierPos: Record<number, readonly [Way, Way]> = Object.fromEntries(
    Object.entries(LEFT).map(([route, points]) => [route, [points, [...points].reverse()]]),
  );
  isComplete = false;
  protected entity: SoldierEntity | null = null;

  abstract getStateEnum(): Stage;

  enter(entity: SoldierEntity): void {
    this.entity = entity;
    this.isComplete = false;
  }

  exit(): void {}

  dispose(): void {
    this.entity = null;
    this.isComplete = false;
  }

  protected stand(entity: SoldierEntity, { x, y }: Point): void {
    entity.root.angle = 0;
    Object.assign(entity.vo, { x, y });
    entity.updatePosition();
  }
}

export class SoldierWaitingState extends BaseSoldierState {
  override getStateEnum(): Stage {
    return Stage.Waiting;
  }

  override enter(entity: SoldierEntity): void {
    super.enter(entity);
    this.stand(entity, BEDS[entity.vo.route]![entity.vo.team]!);
    entity.tuck(true);
    entity.playAction('shuijiao', true, true);
    this.isComplete = true;
  }

  override exit(): void {
    this.entity?.tuck(false);
  }
}

export class SoldierFightingState extends BaseSoldierState {
  override getStateEnum(): Stage {
    return Stage.Fighting;
  }

  override enter(entity: SoldierEntity): void {
    super.enter(entity);
    this.stand(entity, FIGHTS[entity.vo.route]![entity.vo.team]!);
    entity.tuck(false);
    entity.playAction(ROLE_ACTION.GJ, true, true);
    this.isComplete = true;
  }
}

export class SoldierFightEndState extends BaseSoldierState {
  override getStateEnum(): Stage {
    return Stage.FightEnd;
  }

  override enter(entity: SoldierEntity): void {
    super.enter(entity);
    entity.tuck(false);
    GuildWarBattleEndExpressMgr.play(entity, BaseSoldierState.SoldierPos[entity.vo.route]![entity.vo.team]!, () => {
      this.isComplete = true;
      entity.setState(Stage.Over);
    });
  }

  override exit(): void {
    this.entity?.stopMoving();
  }
}

export class SoldierOverState extends BaseSoldierState {
  override getStateEnum(): Stage {
    return Stage.Over;
  }

  override enter(entity: SoldierEntity): void {
    super.enter(entity);
    const { route, team, isWin } = entity.vo;
    const [x, y] = GuildWarFlyTargetPos[team as 0 | 1];
    entity.tuck(false);
    this.stand(entity, isWin ? BaseSoldierState.SoldierPos[route]![team]!.at(-1)! : { x, y });
    entity.playAction(ROLE_ACTION.DJ, true, true);
    this.isComplete = true;
  }
}
