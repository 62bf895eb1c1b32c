import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonHeroProxy } from '#client/module/canyon/CanyonHeroProxy';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';

/** Everybody who has come along. Who can't go on hands his strength to somebody else. */
@RefClass
export class CanyonHeroBagView extends BasePanel {
  override skinName = 'canyon/prefabs/canyonHeroBagView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<CanyonFormationHeroItemItemVo>;

  override init(): void {
    this.list.addItemTouchEvent((_node, index) => this.#pass(this.list.dataProvider[index]!.hero.uuid), this);
  }

  override addEvents(): void {
    this.needs.listen(CanyonModule.Ins, CanyonEventType.ChallengeInfoUpdate, this.updateView);
  }

  override updateView(): void {
    this.list.dataProvider = CanyonModule.Ins.travellers;
  }

  #pass(originUuid: string): void {
    openView('HeroSelectView', UILayerType.View, {
      originUuid,
      getHeroInfoFunc: (uuid: string) => CanyonModule.Ins.travellerAsHero(uuid),
      heirs: this.list.dataProvider.filter(({ life }) => life).map(({ hero }) => hero.uuid),
      inherit: (target: string) => CanyonHeroProxy.Ins.InheritRequest({ origin: originUuid, target }),
      putDown: () => this.#sendHome(originUuid),
    });
  }

  /** He stays as he is in the player's own team. */
  #sendHome(uuid: string): void {
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`${HeroDataLoader.of(CanyonModule.Ins.travellerAsHero(uuid)!).name}会离开这次旅程，这一趟不能再叫回来。确定下阵吗？`,
      clickCB: ({ type }) => {
        if (type === TipsAnswer.Cancel) return;
        UIMgr.Ins.close('HeroSelectView');
        CanyonHeroProxy.Ins.PutDownRequest({ uuid });
      },
    });
  }
}
