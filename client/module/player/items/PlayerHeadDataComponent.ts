import { serverTime } from '#client/core/manager/TimerManager';
import { agoText } from '#client/core/utils/durationText';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { avatarPicture } from '#client/module/player/avatar';
import { openPlayerCard } from '#client/module/player/openPlayerCard';

/** What a head needs of its player: the base record of others and the own record both have it. */
export type HeadData = {
  baseInfo: { playerId: number; avatar: string; level?: number; offlineTime?: number };
  /** He is in a fight right now. */
  fights?: boolean;
};

/** The head of any player. A tap opens his card; where that isn't wanted, the screen disables the head's button. */
@RefClass
export class PlayerHeadDataComponent extends ListItemRenderComponent<HeadData> {
  clickHead = true;
  /** From the card that opens, he can't be caught, or visited. */
  blockArrest = false;
  blockVisit = false;

  imgBg(): ChildState {
    return { source: '' };
  }

  imgFrame(): ChildState {
    return { source: '' };
  }

  avatar(): ChildState {
    return { source: avatarPicture(this.data.baseInfo.avatar) };
  }

  level(): ChildState {
    const { level } = this.data.baseInfo;
    return { string: level ? `Lv.${level}` : '' };
  }

  presence(): ChildState {
    const { baseInfo, fights } = this.data;
    return { source: `resources/ui/kit/presence_${fights ? 'fights' : baseInfo.offlineTime ? 'away' : 'online'}` };
  }

  lb_away(): ChildState {
    const { baseInfo: { offlineTime }, fights } = this.data;
    if (fights) return { string: i18n('战斗中'), color: '#FFB8A8' };
    const seconds = offlineTime ? Math.max(1, serverTime() - offlineTime) : 0;
    return { string: agoText(seconds), color: offlineTime ? '#D9D2F0' : '#B8FF8A' };
  }

  openVip(): void {
    named('RechargeMgr')?.openVipView();
  }

  protected override onLoad(): void {
    super.onLoad();
    this.getComponent(GameButton)?.onTap(this.#openCard, this);
  }

  #openCard(): void {
    if (!this.clickHead || !this.data) return;
    openPlayerCard(this.data.baseInfo.playerId, this);
  }
}
