import type { Entity } from '#client/config/RewardList';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import type { Hero } from '#client/module/hero/types/Hero';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { HeroRollbackPreviewR_Hero_S2C } from '#client/proxy/proto/HeroProto';
import { Node } from '#engine/Node';

/** Takes a hero out of the team; on request he begins anew, and gives back what he has cost. */
@RefClass
export class HeroRebornPutDownPanel extends BasePanel {
  override skinName = 'hero/prefabs/heroRebornPutDownPanel';
  @child(Node) accessor heroNow!: Node;
  @child(Node) accessor heroThen!: Node;
  @child(ListView) accessor rewardList!: ListView<Entity>;
  @child(CommonButtonComponent) accessor putDownBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor rebornBtn!: CommonButtonComponent;
  #uuid = '';

  override addEvents(): void {
    this.needs.tap(this.putDownBtn, this._onClickPutDownBtn);
    this.needs.tap(this.rebornBtn, this._onClickRebornBtn);
  }

  override updateView(param: { heroUuid: string } | null): void {
    this.#uuid = param?.heroUuid ?? '';
    const hero = HeroModule.Ins.getHero(this.#uuid);
    const isPlaced = (hero?.pos ?? 0) > 0;
    this.putDownBtn.node.active = isPlaced;
    this.rebornBtn.string = i18n(isPlaced ? '重生下阵' : '重 生');
    if (hero) {
      place(this.heroNow, hero, hero.level);
      place(this.heroThen, hero, 1);
    }
    this.rewardList.dataProvider = [];
    HeroProxy.Ins.HeroRollbackPreviewRequest({ uuid: this.#uuid }, [this._updateRewrdList.bind(this)]);
  }

  _updateRewrdList({ clientReward }: HeroRollbackPreviewR_Hero_S2C): void {
    if (this.visible) this.rewardList.dataProvider = [...clientReward?.items ?? []].map(({ type, code, num }) => ({ type: type!, code: code!, num: num! }));
  }

  _onClickPutDownBtn(): void {
    HeroProxy.Ins.HeroPutDownRequest({ uuid: this.#uuid });
    this.close();
  }

  /** For good: it asks first. */
  _onClickRebornBtn(): void {
    const hero = HeroModule.Ins.getHero(this.#uuid);
    if (!hero || !this.rewardList.dataProvider.length) return PopMgr.Ins.show(i18n('他还没有花过养成材料'));
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`${HeroDataLoader.of(hero).name}会回到1级，材料全部返还。确定重生吗？`,
      clickCB: ({ type }) => {
        if (type === TipsAnswer.Cancel) return;
        HeroProxy.Ins.HeroRollbackRequest({ uuid: hero.uuid });
        if (hero.pos) HeroProxy.Ins.HeroPutDownRequest({ uuid: hero.uuid });
        this.close();
      },
    });
  }
}

function place(pedestal: Node, hero: Hero, level: number): void {
  const { model, color } = HeroDataLoader.of(hero);
  pedestal.find('pedestal')!.getComponent(GameSprite)!.source = `hero/new_ui/stage/pedestal_${color}`;
  pedestal.find('figure')!.getComponent(RoleSpine)!.source = model;
  pedestal.find('lb_level')!.getComponent(GameLabel)!.string = `Lv.${level}`;
}
