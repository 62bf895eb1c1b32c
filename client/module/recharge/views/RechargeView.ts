import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { PlayerModuleEventType, RechargeModuleEventType } from '#client/core/constant/moduleEvents';
import { PerformType } from '#client/core/constant/platform';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { TAB_LOOK } from '#client/module/common/tabLook';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { RechargeItem } from '#client/module/recharge/items/RechargeItem';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { RechargeModule } from '#client/module/recharge/RechargeModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { DIAMOND_PACKS, VOUCHER_PACKS } from '#client/rules/recharge';
import { Node } from '#engine/Node';

/** What the tabs sell. */
const rechConfig = [
  { name: '点券', icon: 'shuzhi/item_gem-stone', kind: DIAMOND_PACKS },
  { name: '金券', icon: 'shuzhi/item_label', kind: VOUCHER_PACKS },
];
/** Legal notices of Japan, by their help pages. */
const NOTICES = { btn_jp_shuoming1: 100001, btn_jp_shuoming2: 100002 };

/** The bathhouse, where one bathes in diamonds: the vessel shows how many. */
@RefClass
export class RechargeView extends BasePanel {
  override skinName = 'recharge/prefabs/RechargeView';
  override useDefaultAnimation = false;
  override isOpaque = true;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(Node) accessor gp_1!: Node;
  @child(Node) accessor gp_2!: Node;
  @child(Node) accessor scl_recharge!: Node;
  @child(Node) accessor list_vouchers!: Node;
  @child(commonProgressBar) accessor pb_vipExp!: commonProgressBar;
  @child(GameLabel) accessor lb_vipExp!: GameLabel;
  @child(GameLabel) accessor lb_vipLevel!: GameLabel;
  @child(GameLabel) accessor lb_nextLevel!: GameLabel;
  @child(GameRichText) accessor lb_vipTip!: GameRichText;
  @child(GameLabel) accessor lb_vouchers!: GameLabel;
  @child(GameSprite) accessor img_currency!: GameSprite;
  @child(GameLabel) accessor lb_diamonds!: GameLabel;
  @child(GameLabel) accessor tax_rate_lb!: GameLabel;
  @child(GameButton) accessor btn_oppr!: GameButton;
  @child(GameButton) accessor btn_jb_detail!: GameButton;
  @child(Node) accessor gp_jp!: Node;
  #index = 0;

  override init(): void {
    this.tabBar.onItemSelectCallback = (index) => this.upadteViewByIndex(index);
  }

  override initRunData(data?: { index?: number }): void {
    const area = ZoneUtils.Ins.area ?? ZoneType.GLOBAL;
    this.tax_rate_lb.node.active = area === ZoneType.KR;
    this.gp_jp.active = area === ZoneType.JA;
    RechargeMgr.Ins.getGoodList();
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.ClickStore);
    this.#index = data?.index ?? 0;
    this.updateTab();
    this.upadteViewByIndex(this.#index);
    this.tabBar.setIndex(this.#index, false);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_jb_detail, () => void openView('RechargeDetailView'));
    this.btn_oppr.node.active = ActivityModule.Ins.isOpen(Activity.VipPrivilege);
    if (this.btn_oppr.node.active) this.needs.tap(this.btn_oppr, this.#openVip);
    for (const [name, id] of Object.entries(NOTICES)) helpButton(this.needs, this.ResBase.getComponent(name, GameButton), id);
    this.needs.listen(RechargeModule.Ins, RechargeModuleEventType.GoodListUpdated, this.updateRecharge);
    this.needs.listen(RechargeModule.Ins, RechargeModuleEventType.RechargeActivityChanged, this.updateTab);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.VipExpUpdate, this.updateBaseInfo);
    for (const currency of [Currency.EPropertyTypeDiamond, Currency.EPropertyTypeDiamond2]) this.needs.listen(WalletModule.Ins, currency, this.updateMoney);
  }

  override updateView(): void {
    this.updateMoney();
  }

  updateTab(): void {
    this.tabBar.setData(rechConfig.map(({ name, icon }, index) => ({ ...TAB_LOOK, index, text: name, icon })));
    this.gp_1.active = this.#index === 0;
    this.gp_2.active = this.#index === 1;
  }

  upadteViewByIndex(index: number): void {
    this.#index = index;
    if (index === 0) this.updateBaseInfo();
    else this.updateBaseInfo2();
    this.lb_title.string = i18n(rechConfig[index]!.name);
    this.gp_1.active = index === 0 && !SDKMgr.Ins.getPerformConfig(PerformType.isShenhe, 0);
    this.gp_2.active = index === 1;
    this.updateRecharge();
  }

  updateRecharge(): void {
    const goods = RechargeModule.Ins.goodsList.filter(({ module_id }) => module_id === rechConfig[this.#index]!.kind);
    const places = this.#index === 1 ? this.list_vouchers : this.scl_recharge;
    places.children.forEach((node, index) => {
      const info = goods[index];
      node.active = info !== undefined;
      if (info) node.getComponent(RechargeItem)!.data = { info, index };
    });
  }

  /** How far the player is on his way to the next level. */
  updateBaseInfo(): void {
    const { vipLevel, vipExp } = PlayerModule.Ins.playerVip;
    const next = VipUpgradeLO.get(vipLevel + 1);
    this.lb_vipLevel.string = String(vipLevel);
    this.lb_nextLevel.string = String(next ? vipLevel + 1 : vipLevel);
    const goal = next?.exp ?? vipExp;
    this.pb_vipExp.init(vipExp, goal);
    this.lb_vipExp.string = `${vipExp}/${goal}`;
    this.lb_vipTip.string = next
      ? i18n`<outline color=#3B2A4A width=4>再得<color=#8FF0FF>${goal - vipExp}</color>特权经验升到VIP${vipLevel + 1}</outline>`
      : i18n('<outline color=#3B2A4A width=4>已达最高特权等级</outline>');
  }

  updateBaseInfo2(): void {
    this.updateBaseInfo();
    this.lb_vouchers.string = NumberFormatUtils.formatBrief(this.#loader(EEntityType_Common_Enum.EEntityTypeItem, RechargeModule.Ins.vouchersCode)?.hasNum);
  }

  updateMoney(): void {
    const loader = this.#loader(EEntityType_Common_Enum.EEntityTypeMoney, Currency.EPropertyTypeDiamond);
    this.img_currency.source = loader?.icon ?? '';
    this.lb_diamonds.string = NumberFormatUtils.formatBrief(loader?.hasNum);
    if (this.#index === 1) this.updateBaseInfo2();
  }

  #loader(type: number, code: number) {
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
  }

  #openVip(): void {
    this.close();
    RechargeMgr.Ins.openVipView();
  }
}
