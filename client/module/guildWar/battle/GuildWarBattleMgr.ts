import { serverTime } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { openView } from '#client/extension/ui/openView';
import { SoldierEntity } from '#client/module/guildWar/battle/SoldierEntity';
import { TowerEntity } from '#client/module/guildWar/battle/TowerEntity';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import {
  GuildTowerType,
  GuildWarBattleStatus as Stage,
  GuildWarCrystalPos,
  GuildWarEntityWithdrawType as Withdraw,
  GuildWarModelResMap,
  GuildWarOverCache,
  GuildWarTowerPos,
  RouteMap2Name,
} from '#client/module/guildWar/GuildWarType';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { ROUTES, type GuildWarPhaseInfo } from '#client/rules/guildWar';
import { Node } from '#engine/Node';

const SIDES = ['l', 'r'] as const;
const CRYSTALS = 0;

/** Of the two guilds. */
type Pair<T> = [T, T];

/** The field: three routes between two crystals. It plays what the server has decided, at the times of its records. */
export class GuildWarBattleMgr {
  readonly RouteNum = 3;
  readonly #war = GuildWarModule.Ins;
  /** Both of each route, the left one first; the crystals under 0. */
  readonly #towers = new Dictionary<number, Pair<TowerEntity>>();
  readonly #soldiers = new Dictionary<number, Pair<SoldierEntity>>();
  #root!: Node;
  #phase!: GuildWarPhaseInfo;

  init(root: Node): void {
    this.#root = root;
    this.#phase = this.#war.getCurPhaseInfo();
    this.#build();
    this.#war.addListener(Event.GuildWarStatusUpdate, this.#phaseChanged, this);
  }

  removeEvents(): void {
    this.#war.removeListener(Event.GuildWarStatusUpdate, this.#phaseChanged, this);
    this.#clear();
  }

  createNode(name: string): Node {
    return new Node(name);
  }

  mainLoop(): void {
    if (this.#war.getCurPhaseInfoByTime(serverTime()).status !== Status.Battle) return;
    for (const route of ROUTES) this.#followRoute(route);
    if (this.#isDecided() && this.#phase.status === Status.Battle && this.#war.getMyGuildBattleInfo()) this.#endWar();
  }

  /** A new phase finds everybody in his place. */
  #phaseChanged(): void {
    this.#phase = this.#war.getCurPhaseInfo();
    this.#clear();
    this.#build();
    if (this.#phase.status === Status.Battle && this.#war.opponent) openView('GuildWarBattleStartView');
  }

  #isDecided(): boolean {
    return ROUTES.every((route) => this.#war.getRouteStatueByRouteIndex(route) > Stage.Fighting);
  }

  #build(): void {
    const [modelLayer, towerLayer] = ['model_layer', 'tower_layer'].map((name) => this.#root.find(name)!) as [Node, Node];
    const isOver = this.#isDecided();
    const crystals = this.#phase.status !== Status.Battle ? Stage.Waiting : isOver ? Stage.Over : Stage.Fighting;
    const stand = crystals === Stage.Over ? this.#standing() : [false, true];
    this.#towers.add(CRYSTALS, this.#pair((team) => {
      const [x, y] = GuildWarCrystalPos[team];
      return this.#tower(towerLayer, { name: `crystal_${SIDES[team]}`, x, y, towerType: GuildTowerType.Highland, status: crystals, isWin: stand[team]!, team });
    }));
    for (const route of ROUTES) {
      const result = this.#war.getRouteBattleRecordByRouteIndex(route)?.result;
      const known = this.#war.getRouteStatueByRouteIndex(route);
      // What ended before anybody looked isn't played again.
      const status = known === Stage.FightEnd ? Stage.Over : known;
      const name = RouteMap2Name[route]!;
      this.#towers.add(route, this.#pair((team) => {
        const [x, y] = GuildWarTowerPos[route]![team];
        const isWin = result !== (team ? Result.EBattleResultWin : Result.EBattleResultLose);
        return this.#tower(towerLayer, { name: `tower_${name}_${SIDES[team]}`, x, y, towerType: GuildTowerType.Normal, status, isWin, team });
      }));
      this.#soldiers.add(route, this.#pair((team) => {
        const soldier = new SoldierEntity();
        const isWin = result === undefined || result === (team ? Result.EBattleResultLose : Result.EBattleResultWin);
        soldier.init(modelLayer, {
          name: `model_${name}_${SIDES[team]}`,
          modelRes: GuildWarModelResMap[name]![team]!,
          isFlipX: false,
          route,
          team,
          status,
          isWin,
          withdraw: Withdraw.Advance,
          x: 0,
          y: 0,
        }, this);
        return soldier;
      }));
    }
  }

  #pair<T>(make: (team: 0 | 1) => T): Pair<T> {
    return [make(0), make(1)];
  }

  #tower(layer: Node, vo: Omit<TowerEntity['vo'], 'effOffsetY'>): TowerEntity {
    const tower = new TowerEntity();
    tower.init(layer, { ...vo, effOffsetY: 0 }, this);
    return tower;
  }

  #clear(): void {
    for (const pair of [...this.#towers.getValues(), ...this.#soldiers.getValues()]) for (const entity of pair) entity.dispose();
    this.#towers.clear();
    this.#soldiers.clear();
  }

  #followRoute(route: number): void {
    const status = this.#war.getRouteStatueByRouteIndex(route);
    const [left, right] = this.#soldiers.getValue(route)!;
    const before = Math.min(left.vo.status, right.vo.status);
    if (status === Stage.Fighting && before === Stage.Waiting) this.#enter(route, Stage.Fighting);
    if (status !== Stage.FightEnd || before >= Stage.FightEnd) return;
    const { result } = this.#war.getRouteBattleRecordByRouteIndex(route)!;
    const won = [result === Result.EBattleResultWin, result === Result.EBattleResultLose];
    [left, right].forEach(({ vo }, team) => Object.assign(vo, { isWin: won[team], withdraw: won[team] ? Withdraw.Advance : Withdraw.FlyAway }));
    for (const { vo } of this.#towers.getValue(route)!) vo.isWin = !won[1 - vo.team];
    // The records came after everything was over.
    if (before === Stage.Waiting) return this.#enter(route, Stage.Over);
    this.#enter(route, Stage.FightEnd);
    this.#war.dispatchEvent(Event.GuildWarRouteOver, route);
  }

  #enter(route: number, status: Stage): void {
    for (const entity of [...this.#soldiers.getValue(route)!, ...this.#towers.getValue(route)!]) entity.setState(status);
  }

  /** Whose crystals are still there: both after a draw. */
  #standing(): [own: boolean, other: boolean] {
    const result = this.#war.getMyGuildBattleInfo()?.result;
    return [result === Result.EBattleResultWin || result === Result.EBattleResultDraw, result !== Result.EBattleResultWin];
  }

  #endWar(): void {
    const { startDt } = this.#phase;
    if (UserCacheMgr.Ins.getData<{ startDt: number }>(GuildWarOverCache)?.startDt === startDt) return;
    const standing = this.#standing();
    for (const crystal of this.#towers.getValue(CRYSTALS)!) {
      crystal.vo.isWin = standing[crystal.vo.team]!;
      crystal.setState(Stage.FightEnd);
    }
    UserCacheMgr.Ins.saveData(GuildWarOverCache, { startDt });
    this.#war.dispatchEvent(Event.GuildWarOver);
  }
}
