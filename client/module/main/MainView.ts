import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { BottomMenuEnum } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { BottomMenuBaseSubBtn } from '#client/module/main/BottomMenuBaseSubBtn';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';

/** Each button's node, the main screen that it leads to, and its red point. */
const BUTTONS = [
  ['btn_risk', BottomMenuEnum.Risk, 0],
  ['btn_hero', BottomMenuEnum.Hero, NoticeType.HeroMenu],
  ['btn_equip', BottomMenuEnum.Equip, NoticeType.EquipmentMenu],
  ['btn_crystal', BottomMenuEnum.CrystalTower, NoticeType.CrystalMenu],
  ['btn_bag', BottomMenuEnum.Bag, NoticeType.bagEntryRedpoint],
  ['btn_campaign', BottomMenuEnum.Campaign, NoticeType.CampaignMenu],
] as const;

/** The menu along the lower rim. It stays while the main screens slide past above it. */
@RefClass
export class MainView extends BaseView {
  override skinName = 'main/prefabs/view/mainView';
  readonly #buttons: BottomMenuBaseSubBtn[] = [];

  override init(): void {
    for (const [name, module] of BUTTONS) {
      const button = new BottomMenuBaseSubBtn(module);
      button.init(this.ResBase.getNode(name));
      this.#buttons.push(button);
    }
  }

  override addEvents(): void {
    BUTTONS.forEach(([name, , notice], index) => {
      const button = this.#buttons[index]!;
      this.needs.tap(this.ResBase.getComponent(name, GameButton), () => this.#choose(button));
      redPoint(this.needs, notice, button.red, { queues: true });
    });
    this.needs.listen(UIMgr.Ins, UIEventType.Open, this.updateView);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.UnlockTypeUpdate, this.updateView);
  }

  override updateView(): void {
    for (const button of this.#buttons) {
      button.isSelect = button.module === CommonModule.Ins.state;
      button.UpdateValidState();
    }
  }

  #choose({ module }: BottomMenuBaseSubBtn): void {
    const reason = CommonModule.Ins.lockReason(module);
    if (reason) return PopMgr.Ins.show(reason);
    CommonModule.Ins.switchMainState(module);
    NoticeMgr.Ins.order.looked(BUTTONS.find(([, each]) => each === module)![2]);
    this.updateView();
  }
}
