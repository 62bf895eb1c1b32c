import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { BagModule } from '#client/module/bag/BagModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { HangupTorchItem, type DishCell } from '#client/module/hangup/torch/HangupTorchItem';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

/** Seconds between two shots of a turret that shoots once in its measure of time. */
const MEASURE = 1.2;

/** The dishes that feed the summoner's cannon, and the one that burns in it. */
export class HangupTorchSubView1 extends SubView {
  @child(GameLabel) accessor lb_leftTime!: GameLabel;
  @child(GameLabel) accessor lb_cur_name!: GameLabel;
  @child(GameLabel) accessor lb_detail!: GameLabel;
  @child(Node) accessor bg_bottom!: Node;
  @child(ScrollerListComponent, 'ScrollView') accessor dishes!: ScrollerListComponent<DishCell | null>;
  @child(CommonButtonComponent) accessor btnUse!: CommonButtonComponent;
  @child(GameButton) accessor btn_info!: GameButton;
  private _curClickIndex = 0;
  private _curClickCode = 0;
  private _usingCode = 0;
  private _endTime = 0;
  private readonly _downCount = this.needs.timer();

  override init(node: Node): void {
    super.init(node);
    this.dishes.setItemComponent(HangupTorchItem);
    this.dishes.addItemTouchEvent((_node, index) => this.touchItemCallback(index), this);
  }

  /** What burns is chosen first, else the first dish that is there. */
  override initRunData(): void {
    this.updateDownCount();
    const rows = HangUpTurretLO.store.getValues();
    const using = rows.findIndex(({ code }) => code === this._usingCode);
    this._curClickIndex = using >= 0 ? using : Math.max(0, rows.findIndex((row) => dishOf(row).hasNum > 0));
    this.updateList();
  }

  override addEvents(): void {
    for (const row of HangUpTurretLO.store.getValues()) {
      const { code } = dishOf(row);
      this.needs.add(BagModule.Ins.addItemListen(code, this.updateList, this));
    }
    this.needs.tap(this.btnUse, this.onClick);
    helpButton(this.needs, this.btn_info, Module.HangUpSystemTurret);
    this.needs.listen(HangUpModule.Ins, Event.TurretInfoUpdate, this.uppdateData);
    this.uppdateData();
  }

  uppdateData(): void {
    this.updateDownCount();
    this.updateList();
  }

  updateDownCount(): void {
    const { code = 0, endDt = 0 } = HangUpModule.Ins.challengeInfo?.turretList ?? {};
    const isRunning = endDt > serverTime();
    this._endTime = isRunning ? endDt : 0;
    this._usingCode = isRunning ? code : 0;
    this.bg_bottom.active = isRunning;
    this.lb_cur_name.string = isRunning ? HangUpTurretLO.get(code)!.name : '';
    if (isRunning) this._downCount.every(1, this.updateLeftTime);
    else this._downCount.stop();
    this.updateLeftTime();
  }

  updateLeftTime(): void {
    const left = this._endTime - serverTime();
    this.lb_leftTime.string = left > 0 ? TimerManager.Ins.getFormatBySecond3(left) : '';
    if (this._endTime && left <= 0) this.uppdateData();
  }

  updateList(): void {
    this.dishes.replaceAll(HangUpTurretLO.store.getValues().map((row, index) => ({
      id: row.code,
      info: dishOf(row),
      isChoose: index === this._curClickIndex,
      isUsing: row.code === this._usingCode,
    })));
    this.updateDescPart();
  }

  updateDescPart(): void {
    const cell = this.getItem(this._curClickIndex);
    this.btnUse.node.active = cell !== undefined;
    if (!cell) return;
    this._curClickCode = cell.id;
    this.btnUse.string = cell.info.hasNum > 0 ? i18n('投 喂') : i18n('获 取');
    this.updateTorchDetail(cell.id);
  }

  updateTorchDetail(code: number): void {
    const { speed, frequence, time } = HangUpTurretLO.get(code)!;
    const pause = Math.round((MEASURE / frequence) * 100) / 100;
    this.lb_detail.string = i18n`战斗加速${speed / 100}倍，每${pause}秒一发，持续${time / 3600}小时`;
  }

  touchItemCallback(index: number): void {
    this._curClickIndex = index;
    this.updateList();
  }

  onClick(): void {
    const row = HangUpTurretLO.get(this._curClickCode)!;
    if (!EntityDataLoader.Ins.checkEnough(row.cost.triples, true, EntityGetWayType.Panel)) return;
    const feed = (): void => HangUpSystemProxy.Ins.UseTurretRequest({ code: row.code });
    if (!this._usingCode || this._usingCode === row.code) return feed();
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`${HangUpTurretLO.get(this._usingCode)!.name}还没烧完，换成${row.name}吗？`,
      cb: true,
      source: 'HangupTorchView',
      clickCB: ({ type }) => type && feed(),
    });
  }

  // --- for the guide

  getItem(index: number): DishCell | undefined {
    return this.dishes.dataProvider[index] ?? undefined;
  }

  getSelectItemCode(): number {
    return this._curClickCode;
  }
}

function dishOf({ cost }: HangUpTurretLO) {
  const [type, code] = cost.triples[0]!;
  return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)!;
}
