/*
 * Dresses up the panel of a single offer with a hero figure and a window that depends on the zone.
 * Zones listed in `OWN_WINDOWS` load their own prefab and play two effects on opening, while the
 * others keep the common prefab with its title. The offer itself is left to `SingleOffer`.
 */
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { hasGiftsLeft } from '#client/module/activity/offers/gifts';
import { SingleOffer } from '#client/module/activity/offers/SingleOffer';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';

/** Two zones have a shop window of their own, which lights up when it opens. */
const OWN_WINDOWS: Partial<Record<ZoneType, string>> = { [ZoneType.KR]: '_kr', [ZoneType.JA]: '_ja' };
const [MODEL, MODEL_IN_JAPAN] = [41000202, 41000402];

/** After the first recharge a hero stands in a shop window. */
@RefClass
export class ActView2 extends SingleOffer {
  /**
   * Worked out when the view is created, so the zone must be known by then. KR gives a path ending
   * in `ActView2_kr`; an unlisted zone gets the plain one.
   */
  override skinName = `activity/prefabs/views/ActView2${OWN_WINDOWS[ZoneUtils.Ins.area!] ?? ''}`;
  override readonly code = Activity.CareerGift;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(Node) accessor gp_title!: Node;
  @child(GameLabel) accessor titleTxt!: GameLabel;
  @child(Node) accessor topBg!: Node;
  @child(GameSpine) accessor BG_Effect_role!: GameSpine;
  @child(GameSpine) accessor BG_Effect_lable!: GameSpine;

  override addEvents(): void {
    super.addEvents();
    const { area } = ZoneUtils.Ins;
    // Figure and window are chosen separately: KR has its own window but shares the common figure,
    // and only JA changes both.
    this.heroDynamicModel.model = HeroDataLoader.of({ code: area === ZoneType.JA ? MODEL_IN_JAPAN : MODEL }).model;
    const hasOwnWindow = OWN_WINDOWS[area!] !== undefined;
    // The three title parts go together: shown in the common window, hidden in a zone's own.
    this.topBg.active = this.gp_title.active = this.titleTxt.node.active = !hasOwnWindow;
    if (!hasOwnWindow) return;
    this.BG_Effect_role.play('ui_chuxian_02', false, true);
    this.BG_Effect_lable.play('ui_chuxian_01', false, true);
  }
}

@RegisterActConfig(Activity.CareerGift)
export class ActConfig2 implements ActConfig {
  view = ActView2;
  moduleInfo = { isOpen: hasGiftsLeft };
}
