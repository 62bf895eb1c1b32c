import { ROLE_ACTION } from '#client/extension/display/RoleSpine';
import type { SoldierEntity } from '#client/module/guildWar/battle/SoldierEntity';
import { GuildWarEntityWithdrawType as Withdraw, GuildWarFlyTargetPos } from '#client/module/guildWar/GuildWarType';
import type { Point } from '#engine/Node';

/** How a soldier leaves his route when it's decided. */
export interface IGuildWarBattleEndExpress {
  play(soldier: SoldierEntity, way: readonly Point[], done: () => void): void;
}

const SPEED = 260;
const FLIGHT = 1.1;
const TURNS = 1080;

/** Runs on along his route, and cheers at its end. */
const advance: IGuildWarBattleEndExpress = {
  play(soldier, way, done) {
    const here = soldier.root;
    // Whoever has got past a corner doesn't go back to it.
    const left = way.slice(Math.max(1, nearest(way, here)));
    const next = (): void => {
      const point = left.shift();
      if (!point) return done();
      soldier.moveTo(point, Math.max(0.1, Math.hypot(point.x - here.x, point.y - here.y) / SPEED), next);
    };
    soldier.playAction(ROLE_ACTION.PB, true, true);
    next();
  },
};

const flyAway: IGuildWarBattleEndExpress = {
  play(soldier, _way, done) {
    const [x, y] = GuildWarFlyTargetPos[soldier.vo.team as 0 | 1];
    soldier.playAction('shouji', true, true);
    soldier.moveTo({ x, y }, FLIGHT, done, soldier.vo.team ? -TURNS : TURNS);
  },
};

function nearest(way: readonly Point[], { x, y }: Point): number {
  const far = way.map((point) => Math.hypot(point.x - x, point.y - y));
  return far.indexOf(Math.min(...far));
}

export const GuildWarBattleEndExpressMgr = {
  play(soldier: SoldierEntity, way: readonly Point[], done: () => void): void {
    (soldier.vo.withdraw === Withdraw.Advance ? advance : flyAway).play(soldier, way, done);
  },
};
