import { serverTime } from '#client/core/manager/TimerManager';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import type { Duel } from '#client/module/guildWar/GuildWarModule';
import { GuildWarBattleStatus as Stage, GuildWarFlyTargetPos } from '#client/module/guildWar/GuildWarType';
import { GuildWarSubView } from '#client/module/guildWar/views/GuildWarSubView';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { ROUTES } from '#client/rules/guildWar';
import { easing } from '#engine/easing';
import type { Node, Point } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** How far the winner's head reaches. */
const LUNGE = 115;

/** Over each route that is fought over: the duel in play, and the strength that both guilds have left there. */
export class GuildWarMainFightingInfoSubView extends GuildWarSubView {
  readonly BattleShowTime = 1;
  /** Of one fighter. */
  readonly PowerCount = 3;
  readonly FightingInfoNodePos: Record<number, Point> = { 1: { x: -192, y: 355 }, 2: { x: -15, y: 123 }, 3: { x: 220, y: -154 } };
  readonly FlyTime = 0.8;
  readonly moveTime = 0.5;
  readonly RotateSpeed = 100;
  /** Empty until the display has been loaded. */
  readonly #nodes = new Dictionary<number, Node>();
  readonly #tweens = new List<Tween<Node>>();
  /** What each display shows. */
  readonly #shown = new Map<number, Duel>();
  /** Routes on which a result is being played. */
  readonly #playing = new Set<number>();

  override initRunData(): void {
    if (this.#nodes.length) return;
    this.load('fighting_info', (make) => {
      for (const route of ROUTES) {
        const node = make();
        this.root.find('fighting_gp')!.addChild(node);
        const { x, y } = this.FightingInfoNodePos[route]!;
        node.setPosition(x, y);
        node.active = false;
        this.#nodes.add(route, node);
      }
    });
  }

  override removeEvents(): void {
    for (const each of this.#tweens) each.stop();
    this.#tweens.clear();
    this.#playing.clear();
    this.#shown.clear();
  }

  override mainLoop(): void {
    if (this.#nodes.length) { for (const route of ROUTES) this.#followRoute(route); }
  }

  /** A head flies off the field, the faster turning the farther it has come. */
  flyTo(node: Node, { x, y }: Point, done?: () => void): void {
    const from = { x: node.x, y: node.y };
    this.#run(tween(node).drive(this.FlyTime, (way) => {
      node.setPosition(from.x + (x - from.x) * way, from.y + (y - from.y) * way);
      // One step for each coordinate.
      node.angle += 2 * this.RotateSpeed * way;
    }), done);
  }

  moveTo(node: Node, { x, y }: Point, done?: () => void): void {
    this.#run(tween(node).to(this.moveTime, { x, y }, easing.backOut), done);
  }

  #run(steps: Tween<Node>, done?: () => void): void {
    this.#tweens.add(steps);
    steps.call(() => {
      this.#tweens.remove(steps);
      done?.();
    }).start();
  }

  #followRoute(route: number): void {
    const node = this.#nodes.getValue(route)!;
    const isFighting = this.war.getRouteStatueByRouteIndex(route) === Stage.Fighting;
    node.active = isFighting;
    if (!isFighting) {
      this.#playing.delete(route);
      this.#shown.delete(route);
      return;
    }
    const { own, other, duel, isOver } = this.countPower(route, serverTime());
    node.find('score_l')!.getComponent(GameLabel)!.string = String(own);
    node.find('score_r')!.getComponent(GameLabel)!.string = String(other);
    if (!duel) return;
    const { challenger, beChallenger } = duel;
    const [left, right] = this.war.isOwnFighter(challenger) ? [challenger, beChallenger] : [beChallenger, challenger];
    this.#showDuel(route, this.war.getBaseInfo(left), this.war.getBaseInfo(right), isOver ? this.war.ownResult(duel) : null, duel);
  }

  /** What both sides have left on a route at this moment, and the duel that is to be seen; none when the last one is long over. */
  countPower(route: number, now: number): { own: number; other: number; duel: Duel | null; isOver: boolean } {
    const teams = (side: 'getMyRouteInfoByRouteIndex' | 'getOpponentRoute'): number => (this.war[side](route)?.entities.length ?? 0) * this.PowerCount;
    let [own, other] = [teams('getMyRouteInfoByRouteIndex'), teams('getOpponentRoute')];
    let [ownLeft, otherLeft] = [this.PowerCount, this.PowerCount];
    for (const duel of this.war.getRouteBattleRecordByRouteIndex(route)?.records ?? []) {
      const result = this.war.ownResult(duel);
      if (duel.battleDt < now) {
        if (result === Result.EBattleResultLose) {
          own -= ownLeft;
          ownLeft = this.PowerCount;
        } else {
          own--;
          ownLeft--;
        }
        if (result === Result.EBattleResultWin) {
          other -= otherLeft;
          otherLeft = this.PowerCount;
        } else {
          other--;
          otherLeft--;
        }
      }
      if (duel.battleDt + this.BattleShowTime >= now) return { own, other, duel, isOver: now >= duel.battleDt };
    }
    return { own, other, duel: null, isOver: true };
  }

  #showDuel(route: number, left: BaseInfo | null, right: BaseInfo | null, result: Result | null, duel: Duel): void {
    const node = this.#nodes.getValue(route)!;
    const heads = ['player_l', 'player_r'].map((name) => node.find(name)!) as [Node, Node];
    const [effect, swords] = [node.find('fighting_res')!, node.find('jian_eff')!];
    const isDecided = result === Result.EBattleResultWin || result === Result.EBattleResultLose;
    // Whoever was beaten flies on until he is out of sight; only then the next two come.
    if (!isDecided && this.#playing.has(route) && this.#tweens.some(({ target }) => heads.some((head) => target.liesIn(head)))) return;
    if (!isDecided) {
      this.#playing.delete(route);
      effect.opacity = 0;
      swords.opacity = 255;
    } else if (!this.#playing.has(route)) {
      this.#drawHeads(route, duel, heads, [left, right]);
      this.#playing.add(route);
      swords.opacity = 0;
      this.#beat(heads, result === Result.EBattleResultWin ? 0 : 1, effect);
    }
    const isPlaying = this.#playing.has(route);
    if (!isPlaying) this.#drawHeads(route, duel, heads, [left, right]);
    const { challengerPower, challengerCostPower, beChallengerPower, beChallengerCostPower } = duel;
    const powers = [[challengerPower, challengerCostPower], [beChallengerPower, beChallengerCostPower]] as const;
    const ownFirst = this.war.isOwnFighter(duel.challenger) ? powers : [powers[1], powers[0]] as const;
    ['power_pro_l', 'power_pro_r'].forEach((name, side) => {
      const [after, cost] = ownFirst[side]!;
      node.find(name)!.getComponent(commonProgressBar)!.init(isPlaying ? after : after + (cost || 0), 100);
    });
  }

  #drawHeads(route: number, duel: Duel, heads: readonly Node[], players: readonly (BaseInfo | null)[]): void {
    if (this.#shown.get(route) === duel) return;
    this.#shown.set(route, duel);
    heads.forEach((place, side) => {
      const player = players[side];
      const head = place.find('playerHead')!;
      place.active = player !== null;
      head.setPosition(0, 0);
      head.angle = 0;
      if (player) head.getComponent(PlayerHeadDataComponent)!.data = { baseInfo: player };
    });
  }

  /** The winner strikes, and the other one is gone. */
  #beat(heads: readonly [Node, Node], winner: 0 | 1, effect: Node): void {
    const [own, other] = [heads[winner], heads[1 - winner]!].map((place) => place.find('playerHead')!) as [Node, Node];
    const [x, y] = GuildWarFlyTargetPos[winner ? 0 : 1];
    effect.x = heads[winner].x;
    this.moveTo(own, { x: winner ? -LUNGE : LUNGE, y: 0 }, () => {
      AudioMgr.Ins.playSound('Skill_Bonk');
      this.moveTo(own, { x: 0, y: 0 });
      this.flyTo(other, { x, y });
      effect.opacity = 255;
      const spine = effect.getComponent(GameSpine)!;
      spine.playThen('ui_shengli_cx', () => spine.play('ui_shengli_xh', true, true));
    });
  }
}
