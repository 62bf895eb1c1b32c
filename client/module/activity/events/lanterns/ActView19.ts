import { COLOR_2_FONT_COLOR, ITEM_COLOR_2_FRAME } from '#client/core/constant/quality';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { Json } from '#client/extension/stream/Json';
import { RegisterActConfig, type ActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityModuleEventType as Event, type ActivityData, type ActivityReply, type ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { listOf } from '#client/module/activity/base/listOf';
import { askHowMany } from '#client/module/activity/base/useDialog';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { lanternInUse, type Lantern, type LanternConfig } from '#client/rules/events/lanterns';

type Entry = {
  tip: string;
  status: Status;
  key: number;
  max: number | '';
  ext: { cd: number; icon: string; color: number; desc: string; isBest: boolean; cost: Lantern[6] };
  buy: () => void;
};
const BUY = 1;
const MINUTE = 60;

/** A fold of the large lantern: one of those that can be lit. */
@RefClass
export class ActView19Component extends BaseComponent<Entry> {
  @child(GameSprite) accessor img_bg!: GameSprite;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_cd!: GameLabel;
  @child(ColorCostBtnComponent) accessor btn_buy!: ColorCostBtnComponent;
  @child(GameSprite) accessor img_frame!: GameSprite;
  @child(GameSprite) accessor img_icon!: GameSprite;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  @child(GameLabel) accessor lb_amount!: GameLabel;
  private _dirty = false;

  protected override onLoad(): void {
    this.btn_buy.onTap(() => this.data.buy());
  }

  override setData(entry: Entry): void {
    super.setData(entry);
    this._dirty = true;
  }

  protected override update(): void {
    if (!this._dirty) return;
    this._dirty = false;
    this.updateWhenDataChange();
  }

  updateWhenDataChange(): void {
    const { tip, status, key, max, ext: { cd, icon, color, desc, isBest, cost } } = this.data;
    const isLit = status === Status.AVAILABLE;
    this.img_bg.source = `activity/new_ui/19/fold_${isBest ? 'best' : isLit ? 'lit' : 'dark'}`;
    this.lb_name.string = tip;
    this.lb_name.color = COLOR_2_FONT_COLOR[color]!;
    this.lb_cd.string = i18n`${cd / MINUTE}分钟`;
    this.img_icon.source = ResPathUtils.getShuzhiPath(icon);
    this.img_frame.source = ITEM_COLOR_2_FRAME[color]!;
    this.lb_desc.string = desc;
    this.#showButton(isBest, isLit, cost && !max ? cost : null);
    this.lb_amount.string = !cost && max && !isLit ? i18n`累充额度:${key}/${max}` : '';
  }

  #showButton(isBest: boolean, isLit: boolean, cost: Lantern[6]): void {
    const button = this.btn_buy;
    button.fixStyle = true;
    const [color, text] = isBest ? [BTN_COLOR.YELLOW, i18n('正在使用')] as const : isLit
      ? [BTN_COLOR.GREEN, i18n('已激活')] as const
      : cost
      ? [BTN_COLOR.YELLOW, ''] as const
      : [BTN_COLOR.GRAY, i18n('未激活')] as const;
    button.color = color;
    button.string = text;
    button.cost = !isBest && !isLit && cost ? { type: cost[0], code: cost[1], num: cost[2] } : null;
  }
}

/** One tall lantern, whose folds are the lanterns that one can light. */
@RefClass
export class ActView19 extends ActivityBasePanel<Activity.LanternPray> {
  override skinName = 'activity/prefabs/views/ActView19';
  @child(ScrollerListComponent) accessor _list!: ScrollerListComponent<Entry>;
  @child(GameButton) accessor _btn_help!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._btn_help, this.showHelp);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (this.info && this.data) this._list.replaceAll(this.#entries(this.info.config, this.data));
  }

  override commonOperationHandle(type: Event, values: [[ActivityRequest], ActivityReply]): void {
    const [[request]] = values;
    if (request.code === this.code && Json.parse<{ operType?: number }>(request.jsonArgs ?? '')?.operType === BUY) PopMgr.Ins.show(i18n('购买成功，已激活!'));
    super.commonOperationHandle(type, values);
  }

  /** The quickest stand first. */
  #entries(config: LanternConfig, { cdCodeL, amount = 0 }: ActivityData<Activity.LanternPray>): Entry[] {
    const best = lanternInUse(config, listOf(cdCodeL));
    return config[1].map((lantern): Entry => {
      const [code, tip, cd, icon, color, desc, cost, recharge] = lantern;
      const isLit = listOf(cdCodeL).includes(code);
      return {
        tip: i18n(tip),
        status: isLit ? Status.AVAILABLE : Status.UNAVAILABLE,
        key: Math.min(amount, recharge),
        max: recharge || '',
        ext: { cd, icon, color, desc: i18n(desc), isBest: lantern === best, cost },
        buy: () => this.#buy(lantern, isLit),
      };
    }).sort((one, other) => one.ext.cd - other.ext.cd);
  }

  #buy([code, name, , , , , cost, , brings]: Lantern, isLit: boolean): void {
    if (isLit || !cost || !EntityDataLoader.Ins.checkEnough([cost], true)) return;
    askHowMany(i18n(name), brings, [cost], 1, () => SocketMgr.Ins.once(this, () => this.operate({ operType: BUY, code })));
  }
}

/** What the festival's hub leads to. */
const BOATS = [
  Activity.LanternPray,
  Activity.Activity6017,
  Activity.TangYuanEating,
  Activity.LanternCommonTask,
  Activity.LanternTimeLimitGift,
  Activity.LanternDailyCommonTask,
  Activity.LanternFestivalEnvoy,
  Activity.LanternDailyLogin,
  Activity.LanternNewRole,
];

@RegisterActConfig(Activity.LanternPray)
export class ActConfig1019 implements ActConfig {
  view = ActView19;

  setNoticeTree(): void {
    NoticeMgr.Ins.setChildType(NoticeType.ACT_LANTERN_ENTRANCE, BOATS.map((code) => NoticeType.makeActivityType(code)));
  }

  moduleInfo: ActivityHooks<Activity.LanternPray> = {
    claims: (code) => (listOf(ActivityModule.Ins.getData(code)?.rewards).length ? [{ values: {} }] : []),
    onDataUpdate: (code, old, data) => {
      if (ActivityModule.Ins.getInfo(code) && listOf(data.rewards).length > listOf(old?.rewards).length)
        ActivityModule.Ins.dispatchEvent(Event.LANTERNPRAY_DATA_UPDATE);
      return data;
    },
  };
}
