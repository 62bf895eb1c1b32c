import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { GameHallModule } from '#client/module/gameHall/GameHallModule';
import { offerForAd } from '#client/module/gameHall/offerForAd';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** How many tips sharing has brought today. */
const SHARED = 'SaveGoatShare';

/** Offers to show a line that saves the dog. */
@RefClass
export class MiniGameSaveGoatGetTipsView extends BasePanel {
  override skinName = 'miniGameSaveGoat/prefabs/miniGameSaveGoatGetTipsView';
  @child(GameButton) accessor btn_get_ad!: GameButton;
  @child(CommonButtonComponent) accessor btn_get_share!: CommonButtonComponent;
  @child(GameButton) accessor btn_cancel!: GameButton;

  override updateView({ got }: { got: () => void }): void {
    const give = (): void => {
      this.close();
      got();
    };
    const shared = UserCacheMgr.Ins.getTodayData<number>(SHARED) ?? 0;
    const most = GameHallModule.Ins.getMaxShareTime();
    this.btn_get_share.string = i18n`获得（${shared}/${most}）`;
    this.needs.tap(this.btn_get_ad, offerForAd(this.needs, 'SaveGoatGetTips', give));
    this.needs.tap(this.btn_get_share, () => {
      if (shared >= most) return PopMgr.Ins.show(i18n('今天已经分享过了'));
      UserCacheMgr.Ins.saveTodayData(SHARED, shared + 1);
      give();
    });
    this.needs.tap(this.btn_cancel, this.close);
  }
}
