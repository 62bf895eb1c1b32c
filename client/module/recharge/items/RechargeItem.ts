import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { LanguageType } from '#client/core/zone/LanguageType';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { Json } from '#client/extension/stream/Json';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { SettingModule } from '#client/module/setting/SettingModule';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Goods } from '#client/proxy/proto/HttpProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { DIAMOND_PACKS } from '#client/rules/recharge';

/** `fixedConfig`: shown in place of what the goods say. */
export type RechargeCard = { info: Goods; index?: number; fixedConfig?: { icon: string; rewards: readonly RewardTriple[] } };

const FOLDER = 'recharge/new_ui';
const LAST_STYLE = 6;
/** By the place of the card: the picture of diamond packs, and that of other goods. */
const STYLES = [1, 2, 3, 4, 5, 6, 6].map((picture) => ({ frame: `${FOLDER}/dqsc_img_tbkuang`, pack: `${FOLDER}/dqsc_icon_dq${picture}`, other: '' }));
const DIAMONDS: RewardTriple = [EEntityType_Common_Enum.EEntityTypeMoney, EPropertyType_Property_Enum.EPropertyTypeDiamond, 0];

/** Goods for money, with their price. A pack that was never bought says what the first purchase brings on top. */
@RefClass
export class RechargeItem extends ListItemRenderComponent<RechargeCard> {
  img_bg(): ChildState {
    return { source: this.#style.frame };
  }

  img_icon(): ChildState {
    return { source: this.data.fixedConfig?.icon ?? (this.#isPack ? this.#style.pack : this.#style.other) };
  }

  gp_double(): ChildState {
    return { active: !this.data.fixedConfig && (this.data.info.buy_num <= 0 || !this.#isPack) };
  }

  blb_extnum(): ChildState {
    const { buy_num, diamond, give } = this.data.info;
    return { string: i18n`赠${this.#isPack && buy_num <= 0 ? diamond : give}` };
  }

  img_canGet(): ChildState {
    const [type, code] = this.#thing;
    return { source: EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '' };
  }

  blb_obtain(): ChildState {
    const { fixedConfig, info } = this.data;
    return { string: String(fixedConfig ? this.#thing[2] : info.diamond) };
  }

  blb_expnum(): ChildState {
    return { string: `VIP+${this.data.info.price}` };
  }

  blb_price(): ChildState {
    const { price_show, price, price_name } = this.data.info;
    const isTraditional = SettingModule.Ins.language === LanguageType.ChineseTraditional;
    return { string: price_name ? (isTraditional ? ZoneUtils.Ins.getPriceText(price) : price_name) : ZoneUtils.Ins.getPriceText(price_show ?? price) };
  }

  onGpPriceTap(): void {
    RechargeMgr.Ins.purchase(this.data.info);
  }

  get #isPack(): boolean {
    return this.data.info.module_id === DIAMOND_PACKS;
  }

  get #style() {
    return STYLES[Math.min(this.data.index ?? 0, LAST_STYLE)]!;
  }

  get #thing(): RewardTriple {
    const { fixedConfig, info } = this.data;
    return (fixedConfig?.rewards ?? Json.parse<RewardTriple[]>(info.rewards ?? ''))?.[0] ?? DIAMONDS;
  }
}
