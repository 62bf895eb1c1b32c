import { BottomMenuEnum } from '#client/core/constant/screen';
import { i18n } from '#client/extension/i18n/i18n';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { whyClosed } from '#client/module/common/whyClosed';
import { offeredModes } from '#client/module/entrance/PveEntranceConfig';

/** A main screen to which the bottom menu leads, under the id of its module. */
export class MenuState {
  constructor(
    readonly id: number,
    readonly view: ViewName,
  ) {}

  /** Why the player can't enter it yet; empty when he can. */
  get lockReason(): string {
    return whyClosed(this.id, this.view);
  }

  isLock(): boolean {
    return this.lockReason !== '';
  }

  open(): void {
    openView(this.view, UILayerType.FullScreen);
  }
}

export class RiskMenuState extends MenuState {
  constructor() {
    super(BottomMenuEnum.Risk, 'HangUpView');
  }
}

export class HeroMenuState extends MenuState {
  constructor() {
    super(BottomMenuEnum.Hero, 'HeroMainView');
  }
}

export class EquipmentMenuState extends MenuState {
  constructor() {
    super(BottomMenuEnum.Equip, 'HeroEquipMainView');
  }
}

export class CrystalMenuState extends MenuState {
  constructor() {
    super(BottomMenuEnum.CrystalTower, 'CrystalTurntableMainView');
  }
}

export class BagMenuState extends MenuState {
  constructor() {
    super(BottomMenuEnum.Bag, 'BagView');
  }
}

export class CampaignMenuState extends MenuState {
  constructor() {
    super(BottomMenuEnum.Campaign, 'CommonEntranceView');
  }

  override get lockReason(): string {
    return super.lockReason || (offeredModes().length ? '' : i18n('敬请期待'));
  }
}
