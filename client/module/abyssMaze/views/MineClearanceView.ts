import { AbyssMazeConditionLO } from '#client/config/lo/AbyssMazeConditionLO';
import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { AbyssMazeLO } from '#client/config/lo/AbyssMazeLO';
import { countdownText } from '#client/core/utils/durationText';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { AbyssMazeProxy } from '#client/module/abyssMaze/AbyssMazeProxy';
import { GameHeroItemChangePosComp } from '#client/module/abyssMaze/items/GameHeroItemChangePosComp';
import type { GameHeroItemVo } from '#client/module/abyssMaze/items/GameHeroItemComp';
import type { MineItemVo } from '#client/module/abyssMaze/items/MineItemComp';
import { tipsUseComp } from '#client/module/abyssMaze/items/tipsUseComp';
import { MineClearanceEventType } from '#client/module/abyssMaze/MineClearanceEventType';
import { MineClearanceModule } from '#client/module/abyssMaze/MineClearanceModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { openingPeriods, periodOfToday, untilLastMidnight } from '#client/module/entrance/openingPeriods';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { AbyssMazeGameStatus_AbyssMaze_Enum as Status } from '#client/proxy/proto/AbyssMazeProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { COLUMNS, isGuard, LINES, MazeEvent } from '#client/rules/abyssMaze/board';
import { canTurn, isOpen, wayTo } from '#client/rules/abyssMaze/ways';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const [PITCH_X, PITCH_Y] = [125, 119];
const HOP = 0.2;
const TIP_SECONDS = 6;
const SIZE = COLUMNS * LINES;

const spotOf = (at: number): { x: number; y: number } => ({
  x: ((at % COLUMNS) - (COLUMNS - 1) / 2) * PITCH_X,
  y: ((LINES - 1) / 2 - Math.floor(at / COLUMNS)) * PITCH_Y - 18,
});

/** A floor of the maze: one turns the stones next to one's own. */
@RefClass
export class MineClearanceView extends BaseView {
  override skinName = 'maze/prefabs/mineClearanceView';
  override isOpaque = true;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameLabel) accessor lb_floor!: GameLabel;
  @child(GameLabel) accessor lb_keys!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  @child(ListView) accessor board!: ListView<MineItemVo>;
  @child(Node) accessor piece!: Node;
  @child(RoleSpine) accessor hero_model!: RoleSpine;
  @child(tipsUseComp) accessor tips_use!: tipsUseComp;
  @child(GameHeroItemChangePosComp) accessor heroes!: GameHeroItemChangePosComp;
  @child(Node) accessor gp_end!: Node;
  #tool: MazeEvent | 0 = 0;
  /** Where the piece stands; other floors begin anew. */
  #shown = { floor: 0, at: 0 };
  #tip = 0;

  override init(): void {
    this.board.addItemTouchEvent((_node, at) => this.#onStone(at), this);
  }

  override addEvents(): void {
    const { needs } = this;
    helpButton(needs, this.btn_help, Module.AbyssMaze);
    for (const [name, tool] of [['btn_bomb', MazeEvent.Bomb], ['btn_candle', MazeEvent.Candle], ['btn_potion', MazeEvent.Potion]] as const) {
      needs.tap(this.ResBase.getComponent(name, GameButton), () => this.#choose(tool));
    }
    needs.listen(MineClearanceModule.Ins, MineClearanceEventType.InfoUpdate, this.#renew);
    needs.every(1, this.#drawTime);
    needs.every(TIP_SECONDS, this.#nextTip);
    this.#nextTip();
    this.#drawTime();
    this.hero_model.source = SummonerUtils.getSummonerSkinPath();
  }

  override removeEvents(): void {
    stopTweens(this.piece);
    this.#shown.floor = 0;
    this.#tool = 0;
  }

  override updateView(): void {
    const info = MineClearanceModule.Ins.getModuleData();
    if (!info?.status) return;
    this.gp_end.active = info.status === Status.End;
    this.lb_floor.string = AbyssMazeLO.get(info.floor)!.name;
    this.lb_keys.string = `${info.keys}/${AbyssMazeConditionLO.get(info.floor)!.keys}`;
    for (const [name, tool] of [['lb_bomb', MazeEvent.Bomb], ['lb_candle', MazeEvent.Candle], ['lb_potion', MazeEvent.Potion]] as const) {
      this.ResBase.getComponent(name, GameLabel).string = String(MineClearanceModule.Ins.toolsLeft(tool));
    }
    this.heroes.data = this.#slots();
    this.#drawBoard();
    this.#walk(info.floor, info.at);
  }

  /** With a new period everything begins anew. */
  #renew(): void {
    if (MineClearanceModule.Ins.getModuleData()!.status) this.updateView();
    else this.close();
  }

  /** Everybody in his place; who has fallen lies where somebody is missing. */
  #slots(): GameHeroItemVo[] {
    const { heros, places } = MineClearanceModule.Ins.getModuleData()!;
    const all = [...heros].map((hero) => ({ ...hero, isAlive: hero.life > 0 }));
    const fallen = all.filter(({ isAlive }) => !isAlive);
    return [...places].map((uuid) => ({ hero: all.find((hero) => hero.uuid === uuid) ?? fallen.shift() ?? null }));
  }

  #drawBoard(): void {
    const { Ins: maze } = MineClearanceModule;
    const { keys } = maze.getModuleData()!;
    this.tips_use.data = this.#tool;
    this.board.dataProvider = Array.from({ length: SIZE }, (_, at): MineItemVo => {
      const stone = maze.stoneAt(at);
      if (!stone) return { at, state: 'none', event: 0, isDone: false, shines: false, isRim: false, keys, isTarget: false };
      const { event, isDone, shines, isTurned } = stone;
      const state = isTurned ? 'open' : canTurn(maze.known, at) ? 'near' : 'far';
      return { at, state, event, isDone, shines, isRim: !maze.stoneAt(at + COLUMNS), keys, isTarget: this.#isTarget(at) };
    });
  }

  #isTarget(at: number): boolean {
    const stone = MineClearanceModule.Ins.stoneAt(at)!;
    const event: MazeEvent = AbyssMazeEventLO.get(stone.event)?.type ?? 0;
    if (this.#tool === MazeEvent.Candle) return !stone.isTurned && !event;
    const isNear = stone.isTurned || canTurn(MineClearanceModule.Ins.known, at);
    return this.#tool === MazeEvent.Bomb && isNear && !stone.isDone && (isGuard(event) || (event === MazeEvent.Trap && !stone.isTurned));
  }

  /** Hops from stone to stone. */
  #walk(floor: number, at: number): void {
    const { floor: former, at: from } = this.#shown;
    this.#shown = { floor, at };
    stopTweens(this.piece);
    const way = floor === former ? wayTo(MineClearanceModule.Ins.known, from, at) : [];
    if (!way.length) return void this.piece.setPosition(spotOf(at).x, spotOf(at).y);
    const hops = tween(this.piece);
    way.forEach((next, index) => {
      const [start, end] = [spotOf(way[index - 1] ?? from), spotOf(next)];
      hops.drive(HOP, (part) => this.piece.setPosition(start.x + (end.x - start.x) * part, start.y + (end.y - start.y) * part + 120 * part * (1 - part)));
    });
    hops.start();
  }

  #choose(tool: MazeEvent): void {
    if (!MineClearanceModule.Ins.toolsLeft(tool)) return PopMgr.Ins.show(i18n('用完了，翻石板能找到新的'));
    if (tool === MazeEvent.Potion) return void openView('TipsView', UILayerType.View, { tool });
    this.#tool = this.#tool === tool ? 0 : tool;
    this.#drawBoard();
    if (this.#tool && !this.board.dataProvider.some(({ isTarget }) => isTarget)) {
      this.#choose(tool);
      PopMgr.Ins.show(i18n('眼下没有能用它的石板'));
    }
  }

  #onStone(at: number): void {
    const { Ins: maze } = MineClearanceModule;
    const stone = maze.known(at);
    if (!stone || maze.getModuleData()!.status !== Status.Gaming) return;
    if (this.#tool) {
      const tool = this.#tool;
      const isTarget = this.#isTarget(at);
      this.#tool = 0;
      if (isTarget) AbyssMazeProxy.Ins.UseToolRequest({ tool, at });
      return this.#drawBoard();
    }
    if (canTurn(maze.known, at)) AbyssMazeProxy.Ins.TurnStoneRequest({ at });
    else if (stone.isTurned && (!isOpen(stone) || stone.event === MazeEvent.Gate)) openView('TipsView', UILayerType.View, { at });
    else if (!stone.isTurned) this.#refuse(at);
  }

  /** Too far away. */
  #refuse(at: number): void {
    const node = this.board.getItemByIndex(at)!;
    stopTweens(node);
    tween(node).to(0.06, { angle: 5 }).to(0.06, { angle: -5 }).to(0.12, { angle: 0 }, easing.backOut).start();
    PopMgr.Ins.show(i18n('先翻开它旁边的石板'));
  }

  #nextTip(): void {
    const all = [
      i18n('发光的底下有宝贝！'),
      i18n('挑伙伴：按住拖一拖，就能换位置。'),
      i18n('蜡烛照一照，地刺就藏不住了。'),
      i18n('累了就明天再来，睡醒会好很多。'),
    ];
    this.lb_tip.string = all[this.#tip++ % all.length]!;
  }

  #drawTime(): void {
    const period = periodOfToday(openingPeriods(Module.AbyssMaze));
    this.lb_time.string = period ? i18n`剩余 ${countdownText(untilLastMidnight(period))}` : i18n('暂未开启');
  }
}
