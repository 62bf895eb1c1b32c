import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { PassLevelRowVo } from '#client/module/activity/passes/passState';
import type { SelectFilterItemData } from '#client/pieces/item/SelectFilterItemDataComponent';

const GLOW = 'resources/spine/new_ui/ui_mrrw/ui_mrrw';
const [TICK, LOCK] = ['cjrw_img_gou', 'common_img_suo'].map((name) => ResPathUtils.getCommonTexturePath(`common_frame/${name}`)) as [string, string];
const DUE = 'activity/new_ui/5/zhanling_img_hongsexuanxiang2.png';

const WAITING = ['hero_20', 'hero_31', 'hero_42', 'hero_26', 'hero_53', 'hero_37', 'hero_25', 'hero_48'];

/** A stop of the night tram: luggage for everybody on the left, for passengers with a ticket on the right. */
export abstract class PassLevelRow extends ListItemRenderComponent<PassLevelRowVo> {
  /** Its ground while nothing waits here. */
  protected abstract idle(): string;
  /** The ground of the row behind the last stop. */
  protected terminus = '';
  /** Only the bought track counts. */
  protected hasOneTrack = false;
  /** How dark a level is that lies ahead. */
  protected shade = 0.7;
  /** Its locks hang at the corners of what they keep. */
  protected locksAtCorners = false;

  img_bg(): ChildState {
    const isEnd = this.data.ext.isEnd === 1;
    return { source: isEnd ? this.terminus : this.#isDue ? DUE : this.idle(), setBlack: !isEnd && !this.#isReached && this.shade };
  }

  list_free(): ChildState {
    const { status, rewards } = this.data.ext;
    return { dataProvider: cells(rewards, status, status === Status.RECEIVED ? TICK : '') };
  }

  list_paid(): ChildState {
    const { status, rewards, ext } = this.data;
    const mark = status === Status.RECEIVED ? TICK : ext.isPurchase ? '' : LOCK;
    return { dataProvider: cells(rewards, status, mark, this.locksAtCorners && !ext.isPurchase) };
  }

  lb_id(): ChildState {
    return { string: this.data.ext.isEnd ? '' : String(this.data.id) };
  }

  img_here(): ChildState {
    return { active: this.data.ext.isHere === true };
  }

  /** Somebody waits for the tram, until there is something to take. */
  img_who(): ChildState {
    return { active: !this.data.ext.isEnd && !this.#isDue, source: `shuzhi/bust_${WAITING[this.data.id % WAITING.length]}` };
  }

  btn_get(): ChildState {
    return { active: this.#isDue };
  }

  onBtnGetTap(): void {
    this.data.btnFunc(this.data);
  }

  get #isDue(): boolean {
    const { status, ext } = this.data;
    return !ext.isEnd && (status === Status.AVAILABLE || (!this.hasOneTrack && ext.status === Status.AVAILABLE));
  }

  get #isReached(): boolean {
    const status = this.hasOneTrack ? this.data.status : this.data.ext.status;
    return status === Status.AVAILABLE || status === Status.RECEIVED;
  }
}

function cells(rewards: readonly RewardTriple[], status: Status, mark: string, isPurchase = false): SelectFilterItemData[] {
  return GeneralConfig.convertRewardList(rewards).map((vo) => ({
    vo,
    effect: status === Status.AVAILABLE ? GLOW : '',
    choseSource: mark,
    chosen: mark !== '',
    setBlack: status === Status.RECEIVED,
    isPurchase,
  }));
}
