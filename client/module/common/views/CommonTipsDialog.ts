import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RichTextUtils } from '#client/core/utils/RichTextUtils';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { attempt } from '#client/extension/log/attempt';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { TipsAnswer } from '#client/module/common/types';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';
import { Toggle } from '#engine/Toggle';

/** The texts may hold markup: what players have written is escaped before it gets here. */
export interface TipsDialogData {
  commonTips?: string;
  /** What follows the cost, or better the whole question around it, since languages put it elsewhere. It goes before `commonTips`. */
  costTips?: string | ((cost: string) => string);
  /** What precedes the cost where `costTips` only follows it. */
  customTips?: string;
  cost?: readonly RewardTriple[];
  /** A second line. */
  commonTips2?: string;
  noOKBtn?: boolean;
  noCancelBtn?: boolean;
  /** Offers an advertisement; `endTime` is the server time until which the next one cools down. */
  adConfig?: { btn_lb: string; tip: string; endTime: number };
  clickCB?: (answer: { type: TipsAnswer }) => void;
  /** Offers not to ask again today; `source` names the question. */
  cb?: boolean;
  source?: string;
}

const ICON_SIZE = 40;

/** The question before everything that can't be undone. It answers once, with the button that was pressed. */
@RefClass
export class CommonTipsDialog extends BasePanel {
  static readonly STORAGE_PREFIX = 'CommonTipsDialog';
  static readonly BTN_STYLE = {
    CONFIRM: { text: '确 定', color: BTN_COLOR.YELLOW },
    CANCEL: { text: '取 消', color: BTN_COLOR.BLUE },
    GOTO: { text: '前往', color: BTN_COLOR.YELLOW },
    RECHARGE: { text: '充值', color: BTN_COLOR.YELLOW },
  };

  /** The player has said today that he doesn't want to be asked this. */
  static isSilenced({ cb, source }: TipsDialogData): boolean {
    return cb === true && UserCacheMgr.Ins.getTodayData<number>(CommonTipsDialog.STORAGE_PREFIX + source) === 1;
  }

  static silence(source: string): void {
    UserCacheMgr.Ins.saveTodayData(CommonTipsDialog.STORAGE_PREFIX + source, 1);
  }

  override skinName = 'resources/prefabs/common/commonTipsDialog';
  @child(GameRichText) accessor lbWithImage!: GameRichText;
  @child(GameLabel) accessor lb_tips_2!: GameLabel;
  @child(CommonButtonComponent) accessor btn_confirm!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_cancle!: CommonButtonComponent;
  @child(Node) accessor ad_node!: Node;
  @child(GameButton) accessor btn_ad!: GameButton;
  @child(GameLabel) accessor btn_adv_label!: GameLabel;
  @child(GameLabel) accessor lb_ad1!: GameLabel;
  @child(GameLabel) accessor lb_ad2!: GameLabel;
  @child(Toggle) accessor gp_cb!: Toggle;
  #data: TipsDialogData = {};
  #waiting: TipsDialogData[] = [];
  #answer = TipsAnswer.Cancel;

  /** A second question waits for the answer to the first. */
  override join(former: TipsDialogData, data: TipsDialogData): TipsDialogData {
    this.#waiting.push(data);
    return former;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_confirm, () => this.onClick(TipsAnswer.Confirm));
    this.needs.tap(this.btn_cancle, () => this.onClick(TipsAnswer.Cancel));
    this.needs.tap(this.btn_ad, () => this.onClick(TipsAnswer.Ad));
    this.needs.every(1, () => this.decorateAdConfig());
  }

  override updateView(data: TipsDialogData): void {
    this.#data = data;
    this.#answer = TipsAnswer.Cancel;
    const { CONFIRM, CANCEL } = CommonTipsDialog.BTN_STYLE;
    this.lbWithImage.string = questionOf(data);
    this.lb_tips_2.string = data.commonTips2 ?? '';
    this.lb_tips_2.node.active = Boolean(data.commonTips2);
    this.#show(this.btn_confirm, CONFIRM, !data.noOKBtn);
    this.#show(this.btn_cancle, CANCEL, !data.noCancelBtn);
    this.gp_cb.node.active = data.cb === true;
    this.gp_cb.isChecked = false;
    this.decorateAdConfig();
  }

  /** The advertisement leaves the question open: it may still be cooling down. */
  onClick(type: TipsAnswer): void {
    if (type === TipsAnswer.Ad) this.#data.clickCB?.({ type });
    else {
      this.#answer = type;
      this.close();
    }
  }

  /** However the dialog closes, who has asked hears an answer. */
  override onClose(): void {
    const { cb, source, clickCB } = this.#data;
    const isConfirmed = this.#answer === TipsAnswer.Confirm;
    if (cb && isConfirmed && this.gp_cb.isChecked) CommonTipsDialog.silence(source!);
    attempt('the answer to a question', () => clickCB?.({ type: this.#answer }));
    for (const question of this.#waiting) named('CommonModule')?.showCommonTip(question);
  }

  decorateAdConfig(): void {
    const { adConfig } = this.#data;
    this.ad_node.active = adConfig !== undefined;
    if (!adConfig) return;
    const left = adConfig.endTime - serverTime();
    this.btn_adv_label.string = adConfig.btn_lb;
    this.lb_ad1.string = adConfig.tip;
    this.lb_ad2.string = left > 0 ? i18n`${TimerManager.Ins.getFormatBySecond3(left)}后可继续观看` : '';
    this.btn_ad.grayEffect.enabled = left > 0;
  }

  #show(button: CommonButtonComponent, { text, color }: { text: string; color: BTN_COLOR }, shown: boolean): void {
    button.string = i18n(text);
    button.color = color;
    button.node.active = shown;
  }
}

function questionOf({ commonTips, costTips, customTips = '', cost = [] }: TipsDialogData): string {
  if (costTips === undefined) return commonTips ?? '';
  return typeof costTips === 'string' ? customTips + costText(cost) + costTips : costTips(costText(cost));
}

function costText(cost: readonly RewardTriple[]): string {
  return cost.map(([type, code, num]) => {
    const icon = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
    return RichTextUtils.getImage(icon, 'center', ICON_SIZE, ICON_SIZE) + NumberFormatUtils.formatNumStyle1(num, 'x');
  }).join(' ');
}
