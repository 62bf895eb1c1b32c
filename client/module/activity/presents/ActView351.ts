/*
 * Ranks heroes by the flowers they got and lets the player give more. updateView fills the places
 * from the activity's data and hands each occupied one a callback, which leads back to #give, the
 * dialog for the amount and the operation. The flower itself comes from the config through
 * flowerOf, which the picture, the stock label, the dialog and the red point share.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { askHowMany } from '#client/module/activity/base/useDialog';
import { ActView351Comp } from '#client/module/activity/presents/ActView351Comp';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { sumOf } from '#client/rules/presents';
import { Node } from '#engine/Node';

const CODE = Activity.ValentineSendFlowers;
/**
 * Upper limit that #give hands to the dialog.
 */
const MOST = 9999;

function flowerOf(): RewardTriple | null {
  const config = ActivityModule.Ins.getInfo(CODE)?.config;
  // A reward triple is type, code and number; the code stands second in the config, and the number
  // is one flower.
  return config ? [Entity.EEntityTypeItem, config[1], 1] : null;
}
const owned = (): number => {
  // Without a config there is no flower; the pair of zeros keeps the destructuring valid.
  const [type, code] = flowerOf() ?? [0, 0];
  return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0;
};

/** The town waters a vine with its flowers: the better loved somebody is, the higher he sits. */
@RefClass
export class ActView351 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView351';
  override readonly code = CODE;
  @child(Node) accessor gp_places!: Node;
  @child(GameSprite) accessor img_flower!: GameSprite;
  @child(GameLabel) accessor lb_flowers!: GameLabel;
  @child(GameLabel) accessor lb_thanks!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(GameButton) accessor btn_help!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_help, this.showHelp);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data?.heroes) return;
    const { heroes, given } = this.data;
    const sum = sumOf(given);
    this.gp_places.children.forEach((node, place) => {
      const hero = heroes[place];
      // Places beyond the end of the ranking are hidden, so a short list leaves no stale heroes.
      node.active = hero !== undefined;
      // `missing` is what it takes to pass the place before, not merely to draw level: with 120
      // there and 100 here it is 120 - 100 + 1 = 21. The first place has nobody before it and gets
      // 0.
      if (hero)
        node.getComponent(ActView351Comp)!.data = {
          ...hero,
          own: given[hero.hero] ?? 0,
          place: place + 1,
          missing: place ? heroes[place - 1]!.count - hero.count + 1 : 0,
          give: () => this.#give(hero.hero),
        };
    });
    const [type, code] = flowerOf()!;
    this.img_flower.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
    this.updateMoney();
    // Finds the first step above the sum, which relies on the steps being in rising order. With
    // steps at 50 and 100 and a sum of 50, the first counts as reached and the label asks for 50
    // more.
    const next = this.info.config[2].find(([count]) => count > sum);
    this.lb_thanks.string = next ? i18n`再送${next[0] - sum}捧有回礼` : i18n`已送出${sum}捧`;
    this.decorateTimer(this._lb_time);
  }

  /**
   * Redraws the stock alone, without touching the places.
   */
  override updateMoney(): void {
    this.lb_flowers.string = String(owned());
  }

  #give(hero: number): void {
    const flower = flowerOf();
    if (flower) askHowMany(i18n('送花'), [flower], [flower], MOST, (num) => this.operate({ id: hero, num }), i18n('送出'));
  }
}

@RegisterActConfig(CODE)
export class ActConfig351 implements ActConfig {
  view = ActView351;
  /**
   * Depends on the stock of flowers alone, not on the ranking or on what was given.
   */
  moduleInfo = { noticeFunc: () => owned() > 0 };
}
