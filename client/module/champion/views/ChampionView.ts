import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { activityButton } from '#client/module/activity/activityButton';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { ChampionModuleEventType } from '#client/module/champion/ChampionModuleEventType';
import { ChampionProxy } from '#client/module/champion/ChampionProxy';
import { ChampionDoubleFloorItemComp } from '#client/module/champion/items/ChampionDoubleFloorItemComp';
import type { DoubleRow } from '#client/module/champion/items/ChampionDoubleItem';
import { ChampionDoubleShowItemComp } from '#client/module/champion/items/ChampionDoubleShowItemComp';
import { TowerFigure, type Point, type Way } from '#client/module/champion/TowerFigure';
import { TowerKeys } from '#client/module/champion/TowerKeys';
import { CYCLE, towerRows } from '#client/module/champion/towerRows';
import { helpButton } from '#client/module/common/help/helpButton';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EBattleResult_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { Node } from '#engine/Node';
import { ScrollView } from '#engine/ScrollView';
import { tween } from '#engine/tween';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeChampion;
const ROW = 196;
const SKY = 800;
const [ABOVE, BELOW] = [60, 230];
/** The ladder, the place before the door, and where the figure hangs within a storey. */
const [LADDER, DOOR, HANG, GROUND] = [-206, -330, -44, 34];
const RUN = 330;
const [CLIMB_TIME, RUN_TIME, JUMP_TIME, STEP_TIME] = [0.6, 0.8, 2, 1];
const JUMP_HEIGHT = 800;
/** Until the fight begins a second tap does nothing. */
const ANSWER_TIME = 0.5;
/** The whole row is drawn anew when the old tower has left the screen. */
const OLD_TOWER_GONE = 1.6;

/** The tower of honour. The player climbs its ladder, and leaps from a finished tower to the next one. */
@RefClass
export class ChampionView extends BaseView {
  override skinName = 'champion/prefabs/championView';
  override isOpaque = true;
  @child(ScrollView) accessor sl_root!: ScrollView;
  /** Slides aside while the player runs and leaps. */
  @child(Node) accessor stage!: Node;
  @child(ListView) accessor bgList!: ListView<{ index: number }>;
  @child(ListView) accessor towerContent!: ListView<DoubleRow>;
  @child(ListView) accessor elevatorFrontList!: ListView<DoubleRow>;
  @child(RoleSpine) accessor playerModel!: RoleSpine;
  @child(Node) accessor playerBottom!: Node;
  @child(ColorCostBtnComponent) accessor challengeBtn!: ColorCostBtnComponent;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameButton) accessor btn_rank!: GameButton;
  @child(GameButton) accessor btn_order!: GameButton;
  @child(GameButton) accessor btn_add!: GameButton;
  @child(GameLabel) accessor lb_recover!: GameLabel;
  @child(GameLabel) accessor buyTimes!: GameLabel;
  @child(GameSprite) accessor buyIcon!: GameSprite;
  _startFloorId = 1;
  _endFloorId = 1;
  /** A fight goes on: the tower changes when the player has seen its end. */
  _blockRefreshList = false;
  #figure!: TowerFigure;
  #keys!: TowerKeys;

  override init(): void {
    this.#figure = new TowerFigure(this);
    this.#keys = new TowerKeys(this);
    this.updateModel();
  }

  override addEvents(): void {
    const { needs } = this;
    helpButton(needs, this.btn_help, Module.Champion);
    needs.tap(this.btn_rank, () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName: 'ChampionRank' }));
    activityButton(needs, this.btn_order, Activity.ChampionWarOrder, { mark: { scale: 0.6 } });
    needs.tap(this.btn_add, this._buyCount);
    needs.tap(this.challengeBtn, this._onClickChallengeBtn);
    needs.listen(ChampionModule.Ins, ChampionModuleEventType.ChampionInfoUpdate, this._onChampionInfoUpdate);
    needs.listen(ChampionModule.Ins, ChampionModuleEventType.ShowNextTower, this._showNextTower);
    needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, this._onCloseBattleResultView);
    needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this.updateModel);
    needs.every(1, this._updataChallengeTimesInfo);
    BattleMgr.Ins.onViewShow(BATTLE);
    needs.add(() => BattleMgr.Ins.onViewHide(BATTLE));
    needs.add(() => this.#holdStill());
  }

  override updateView(): void {
    if (!ChampionModule.Ins.championInfo?.id) return;
    this._blockRefreshList = false;
    this.#holdStill();
    this._setFloor2Visible(false);
    this._updateFloorList();
    this._updatePlayerPos();
    this._scrollToFloor(this._getCurBottomShowFloor);
    this._checkCanGetReward();
    this._updataChallengeTimesInfo();
  }

  updateModel(): void {
    this.playerModel.source = SummonerUtils.getSummonerSkinPath();
  }

  /** Rows count from the ground: 0 lies below the first floor, the last one is the roof. */
  get _getCurFloor(): number {
    return Math.min(ChampionModule.Ins.championInfo!.id, this._endFloorId + 1) - this._startFloorId + 1;
  }

  get _getCurBottomShowFloor(): number {
    return Math.max(0, this._getCurFloor - 2);
  }

  get #rows(): number {
    return this._endFloorId - this._startFloorId + 3;
  }

  _getPlayerPosByFloor(row: number): Point {
    const floor = this.#lowerEdge(row);
    return row ? { x: LADDER, y: floor + HANG } : { x: DOOR, y: floor + GROUND };
  }

  /** The offset at which a row stands at the lower end of the screen. */
  _getFloorScrollOffsetY(row: number): number {
    const { maxOffset, node } = this.sl_root;
    return Math.min(Math.max(0, BELOW - this.#lowerEdge(row) - node.height), maxOffset.y);
  }

  _updateFloorList(onlySecond = false): void {
    if (this._blockRefreshList) return;
    const { start, end } = ChampionModule.Ins.tower;
    [this._startFloorId, this._endFloorId] = [start, end];
    const rows = towerRows(onlySecond);
    const height = rows.length * ROW;
    this.sl_root.content.height = ABOVE + height + BELOW;
    for (const list of [this.towerContent, this.elevatorFrontList]) {
      list.node.height = height;
      list.dataProvider = rows;
    }
    const skies = Math.ceil((ABOVE + height + BELOW) / SKY);
    this.bgList.node.y = -(ABOVE + height + BELOW);
    if (this.bgList.dataProvider.length !== skies) this.bgList.dataProvider = Array.from({ length: skies }, (_, index) => ({ index }));
  }

  _scrollToFloor(row: number): void {
    this.sl_root.scrollTo(0, this._getFloorScrollOffsetY(row));
  }

  _updatePlayerPos(): void {
    this.stage.x = 0;
    this.playerModel.paused = false;
    this.playerModel.play(ROLE_ACTION.DJ, true);
    this.#figure.stand(this._getPlayerPosByFloor(this._getCurFloor), true);
  }

  /** The box waits on the roof. */
  _checkCanGetReward(): void {
    if (ChampionModule.Ins.checkCurLayerCanGet()) this.sl_root.scrollToStart();
  }

  _updataChallengeTimesInfo(): void {
    this.#keys.update();
  }

  _onChampionInfoUpdate(): void {
    this._updataChallengeTimesInfo();
    // The next tower comes with a leap.
    if (ChampionModule.Ins.tower.start === this._startFloorId) this._updateFloorList();
  }

  _onClickChallengeBtn(): void {
    const { Ins: tower } = ChampionModule;
    if (!tower.championInfo) return;
    if (tower.checkCurLayerCanGet()) {
      this.sl_root.scrollToStart(0.4);
      PopMgr.Ins.show(i18n('先打开塔顶的宝箱'));
    } else if (tower.isPassAllFloor) PopMgr.Ins.show(i18n('已经登上最高的一层'));
    else if (!this.#keys.count) this._buyCount();
    else {
      this._blockRefreshList = true;
      this.blockTouches();
      this.needs.later(ANSWER_TIME, () => this.unblockTouches());
      this.needs.answer(() => ChampionProxy.Ins.ChampionChallengeRequest({ id: tower.curChallengeId }), () => {
        this._blockRefreshList = false;
        this._updateFloorList();
      });
    }
  }

  _buyCount(): void {
    this.#keys.buy();
  }

  _onCloseBattleResultView(_event: BattleModuleEventType, [{ battleType, result }]: [BattleVo]): void {
    if (battleType !== BATTLE) return;
    this._blockRefreshList = false;
    this._updateFloorList();
    if (result !== EBattleResult_Battle_Enum.EBattleResultWin) return;
    this._scrollToFloor(Math.max(0, this._getCurBottomShowFloor - 1));
    this._doChallengeAction();
  }

  /** Up the ladder; the tower follows when the figure has come high enough. */
  _doChallengeAction(row = this._getCurFloor): void {
    const [start, end] = [this.#figure.at, this._getPlayerPosByFloor(row)];
    if (Math.abs(start.y - end.y) < 1) return;
    const { y: offset } = this.sl_root.offset;
    const follows = Math.max(end.y + this._getFloorScrollOffsetY(Math.max(0, row - 2)) - offset, start.y);
    this.#move({ seconds: CLIMB_TIME, end, withBasket: true, follow: ({ y }) => offset - Math.max(0, y - follows) });
  }

  _showNextTower(): void {
    this._blockRefreshList = false;
    this.sl_root.scrollToStart();
    if (ChampionModule.Ins.isPassAllFloor) return;
    this.playerModel.play(ROLE_ACTION.PB, true);
    const { x, y } = this.#figure.at;
    this.#move({ seconds: RUN_TIME, end: { x: x + RUN, y } }, () => this._doNextTowerSecond());
  }

  _doNextTowerSecond(): void {
    this.playerModel.paused = true;
    this._setFloor2Visible(true);
    this._updateFloorList(true);
    tween(this.stage).delay(OLD_TOWER_GONE).call(() => this._updateFloorList()).start();
    const start = this.#figure.at;
    const door = this._getPlayerPosByFloor(0);
    const end = { x: door.x + CYCLE, y: door.y };
    const { y: offset } = this.sl_root.offset;
    const middle = { x: (start.x + end.x) / 2, y: start.y + JUMP_HEIGHT };
    this.#move({ seconds: JUMP_TIME, end, middle, follow: ({ y }) => offset + start.y - y },
      () => void UIUtils.shake(this.stage, 0.5, 20, 4, 2).call(() => this._doNextTowerThird()).start());
  }

  _doNextTowerThird(): void {
    this.playerModel.paused = false;
    const { y } = this.#figure.at;
    this.playerBottom.setPosition(LADDER + CYCLE, y);
    this.#move({ seconds: STEP_TIME, end: { x: LADDER + CYCLE, y } }, () => {
      this.stage.x = 0;
      this.#figure.stand({ x: LADDER, y }, true);
      this._setFloor2Visible(false);
      this.playerModel.play(ROLE_ACTION.DJ, true);
      tween(this.stage).delay(0.1).call(() => this._doChallengeAction()).start();
    });
  }

  _setFloor2Visible(visible: boolean): void {
    for (let index = 0; index < this.#rows; index++) {
      this.towerContent.getItemByIndex(index)?.getComponent(ChampionDoubleFloorItemComp)!.setFloor2Visible(visible);
      this.elevatorFrontList.getItemByIndex(index)?.getComponent(ChampionDoubleShowItemComp)!.setFloor2Visible(visible);
    }
  }

  /** Nothing can be touched until the last way has ended. */
  #move(way: Way, arrived = (): void => this.unblockTouches()): void {
    this.blockTouches();
    this.#figure.move(way, arrived);
  }

  #holdStill(): void {
    this.#figure.stop();
    this.unblockTouches();
  }

  #lowerEdge(row: number): number {
    return -ABOVE - ROW * (this.#rows - row);
  }
}
