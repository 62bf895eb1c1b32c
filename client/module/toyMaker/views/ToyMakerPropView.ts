import { Node } from '#engine/Node';
import { BaseItem } from '#client/component/ui/item/BaseItem';
import { MultOptGroup } from '#client/component/ui/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/component/ui/item/MultOptGroupTypes';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { i18n } from '#client/core/i18n/i18n';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameRichText } from '#client/extension/components/GameRichText';
import { GameSpine, MODEL_QUALITY } from '#client/extension/components/GameSpine';
import { GameSprite } from '#client/extension/components/GameSprite';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { CommonIconWithNumComponent } from '#client/module/common/component/CommonIconWithNumComponent';
import { ToyMakerEventType, ToyMakerModule, tokenOf } from '#client/module/toyMaker/ToyMakerModule';
import { grabsUntilSure, MOST_GRABS, starsOf, ToyMakerType } from '#client/rules/toyMaker';

export type ToyMakerQuestion = { type: 1; toyMakerType: ToyMakerType };

const MACHINE = 'toyMaker/new_ui/machine';
const LOOKS = {
  [ToyMakerType.Normal]: { art: 'putong', model: 'DLSS_01/DLSS_01', title: () => i18n('普通抓取'), question: () => i18n('确定消耗普通代币，抓取玩具吗？') },
  [ToyMakerType.Senior]: { art: 'gaoji', model: 'MDS_01/MDS_01', title: () => i18n('高级抓取'), question: () => i18n('确定消耗高级代币，抓取玩具吗？') },
};

/** Asks how often the claw is to go down. */
@RefClass
export class ToyMakerPropView extends BasePanel {
  override skinName = 'toyMaker/prefabs/view/toyMakerPropView';
  @child(GameLabel) accessor viewTitle!: GameLabel;
  @child(GameLabel) accessor costTips!: GameLabel;
  @child(GameRichText) accessor toyMakerTips!: GameRichText;
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(GameButton) accessor cancelBtn!: GameButton;
  @child(GameButton) accessor confirmBtn!: GameButton;
  @child(CommonIconWithNumComponent) accessor ciw_cost!: CommonIconWithNumComponent;
  @child(GameSprite) accessor viewBg!: GameSprite;
  @child(GameButton) accessor btn_close!: GameButton;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  @child(GameSprite) accessor img_title!: GameSprite;
  @child(GameSprite) accessor img_star!: GameSprite;
  @child(GameSpine) accessor model!: GameSpine;
  @child(Node) accessor gp_lamps!: Node;
  private _data!: ToyMakerQuestion;
  private _hasNum = 0;
  private standardNum = 0;

  override initRunData(data: ToyMakerQuestion): void {
    this._data = data;
    const { art, model, title, question } = LOOKS[data.toyMakerType];
    const token = tokenOf(data.toyMakerType);
    this._hasNum = token.hasNum;
    this.standardNum = Math.min(this._hasNum, MOST_GRABS);
    this.costTips.node.opacity = 255;
    this.toyMakerTips.node.opacity = 0;
    this.viewTitle.string = title();
    this.costTips.string = question();
    this.base_item.data = { type: token.type, code: token.code, num: this._hasNum };
    this.viewBg.source = `toyMaker/bg/wanjun_img_${art}02`;
    this.img_title.source = `toyMaker/new_ui/wanjun_img_${art}01`;
    this.img_star.source = `toyMaker/new_ui/wanjun_img_${art}03`;
    this.model.qualityLevel = MODEL_QUALITY.HIGH;
    this.model.source = ResPathUtils.getModelPath(model);
    this.model.play('daiji', true);
    Object.assign(this.mult_opt_group, { maxTips: i18n('道具不足'), min: 0, max: this._hasNum, num: this.standardNum });
    this.#showNumber();
  }

  override addEvents(): void {
    this.needs.listen(this.mult_opt_group, MultOptGroupTypes.NumberChanged, this.onOptNumChanged);
    this.needs.tap(this.cancelBtn, this.close);
    this.needs.tap(this.btn_close, this.close);
    this.needs.tap(this.confirmBtn, this.onTapConfirm);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.CloseCommonRewardView, this.close);
    this.needs.listen(ToyMakerModule.Ins, ToyMakerEventType.toyMaker, this.close);
  }

  /** Whoever reaches a bound hears of it. */
  onOptNumChanged(): void {
    const wanted = this.mult_opt_group.num;
    if (wanted === this.standardNum) return;
    this.standardNum = wanted;
    this.#keepTo(this.standardNum >= MOST_GRABS, MOST_GRABS, i18n('每轮最大进行10次抓取'));
    this.#keepTo(this.standardNum >= this._hasNum, this._hasNum, i18n('道具不足'));
    this.#keepTo(this.standardNum <= 1, Math.min(1, this._hasNum), i18n('不能再少了'));
    this.mult_opt_group.num = this.standardNum;
    this.#showNumber();
  }

  #keepTo(isReached: boolean, bound: number, tip: string): void {
    if (!isReached) return;
    PopMgr.Ins.show(tip);
    this.standardNum = bound;
  }

  #showNumber(): void {
    const { toyMakerType: type } = this._data;
    const { type: kind, code } = tokenOf(type);
    this.ciw_cost.data = [kind, code, this.standardNum];
    for (const [index, lamp] of this.gp_lamps.children.entries()) {
      lamp.getComponent(GameSprite)!.source = `${MACHINE}/bulb_${index < this.standardNum ? 'on' : 'off'}`;
    }
    const left = grabsUntilSure(ToyMakerModule.Ins.getSpecialInfo()?.hTimes ?? 0);
    const stars = starsOf(type, this.standardNum);
    this.lb_desc.string = type === ToyMakerType.Senior && this.standardNum >= left
      ? i18n('这一轮必得橙色玩具及以上') : i18n`这一轮会往罐子里投${stars}颗星`;
  }

  onTapConfirm(): void {
    if (this.standardNum > 0) ToyMakerModule.Ins.grab(this._data.toyMakerType, this.standardNum);
    else PopMgr.Ins.show(i18n('道具不足'));
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { ToyMakerPropView: ToyMakerPropView } }
