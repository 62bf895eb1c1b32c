import type { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { FishLO } from '#client/config/lo/FishLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { sizeText } from '#client/module/fishing/records';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';

const BOOK = 'fishing/new_ui/book';

/** A page of the hand book: whoever was never caught is only a shadow with a rumour. */
@RefClass
export class FishingHandBookItemRenderComponent extends ListItemRenderComponent<FishHandbookLO> {
  img_page(): ChildState {
    return { source: `${BOOK}/pane_${this.#entry ? this.#fish.color : 0}` };
  }

  img_fish(): ChildState {
    return { source: ResPathUtils.getShuzhiPath(this.#fish.icon), setBlack: this.#entry ? false : 0.85 };
  }

  lb_fish(): ChildState {
    return { string: this.#entry ? this.data.name : '？？？' };
  }

  lb_story(): ChildState {
    if (this.#entry) return { string: this.#fish.desc1 };
    const { lockLevel } = this.#fish;
    if (this.data.fishCfg.length > 1) return { string: i18n('有人在码头边留下一串光脚印。它好像在找东西。') };
    const isTooRare = lockLevel > (FishingModule.Ins.fishingInfo?.fishingLevel ?? 0);
    return { string: isTooRare ? i18n`听说要${lockLevel}级的渔夫才见得到。` : i18n('就在这片水里，还没人见过它。') };
  }

  img_tape(): ChildState {
    return { source: `${BOOK}/tape${this.#entry ? '' : '_unknown'}` };
  }
  img_bubbles(): ChildState {
    return { active: this.#isKnown };
  }
  lb_unknown(): ChildState {
    return { active: !this.#isKnown };
  }
  img_ruler(): ChildState {
    return { active: this.#isKnown };
  }
  lb_size(): ChildState {
    return { string: this.#entry ? sizeText(this.#entry.maxSize) : '' };
  }
  gp_count(): ChildState {
    return { active: this.#isKnown };
  }
  lb_count(): ChildState {
    return { string: `×${this.#entry?.num ?? 0}` };
  }

  lb_lesson(): ChildState {
    const [type, value] = this.data.rewardAttr[0]!;
    return { string: `${GeneralConfig.getAttrName(type)}${attrText(type, value, '+')}`, color: this.#isKnown ? '#1F6F8A' : '#5A6470' };
  }

  btn_active(): ChildState {
    return { active: Boolean(this.#entry && !this.#entry.isActive) };
  }

  img_active(): ChildState {
    return { active: this.#entry?.isActive === 1 };
  }

  onBtnActiveTap(): void {
    FishingProxy.Ins.ActivateFishHandBookRequest({ code: this.data.code });
  }

  get #isKnown(): boolean {
    return this.#entry != null;
  }

  get #fish(): FishLO {
    return FishLO.get(this.data.code)!;
  }

  get #entry() {
    return FishingModule.Ins.fishingHistoryInfoMap.getValue(this.data.code);
  }
}
