import { JumpMgr } from '#client/core/manager/JumpMgr';
import { named, RefClass, withClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { BtnEventType } from '#client/extension/components/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import type { BaseView } from '#client/extension/ui/BaseView';
import { avatarPicture } from '#client/module/player/avatar';
import { PlayerModule } from '#client/module/player/PlayerModule';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    PlayerHeadDataComponent: PlayerHeadDataComponent;
  }
}

/** What a head needs of its player: the base record of others and the own record both have it. */
export type HeadData = { baseInfo: { playerId: number; avatar: string; level?: number } };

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

  openVip(): void {
    named('RechargeMgr')?.openVipView();
  }

  protected override onLoad(): void {
    super.onLoad();
    this.getComponent(GameButton)?.addListener(BtnEventType.OnTouchTap, this.#openCard, this);
  }

  #openCard(): void {
    if (!this.clickHead || !this.data) return;
    const { playerId } = this.data.baseInfo;
    const { blockArrest, blockVisit } = this;
    if (playerId === PlayerModule.Ins.playerInfo?.playerId) jumpTo('PlayerInfoPanel');
    else jumpTo('OtherPlayerInfoPanel', { playerId, blockArrest, blockVisit });
  }
}

/** The cards show heads themselves, so they can't be imported here. */
function jumpTo(card: string, data?: object): void {
  withClass<BaseView>(card, (view) => JumpMgr.Ins.jumpTo(view, data));
}
