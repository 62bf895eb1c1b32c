import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneUnlockLO } from '#client/config/lo/RuneUnlockLO';
import { HERO_RUNE_LEVEL } from '#client/core/constant/hero';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { RuneModule } from '#client/module/rune/RuneModule';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { isRuneSlotOpen } from '#client/rules/rune';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type RuneSlot = { runeData: Rune_GameDef_S2C | null; pos: number; isMyself: boolean; heroUuid: string };

/** A slot of the rune board: a lantern that burns, one that waits for its rune, or one that is still closed. */
@RefClass
export class RuneBaseItemComp extends BaseComponent<RuneSlot> {
  @child(GameSprite) accessor lantern!: GameSprite;
  @child(GameSprite) accessor runeIcon!: GameSprite;
  @child(GameSprite) accessor emptyIcon!: GameSprite;
  @child(GameButton) accessor emptyButton!: GameButton;
  @child(Node) accessor choose!: Node;
  @child(Node) accessor lockIcon!: Node;
  @child(Node) accessor redPoint!: Node;
  @child(GameLabel) accessor runeLevel!: GameLabel;
  @child(GameLabel) accessor lockLb!: GameLabel;
  @child(GrayEffect) accessor nodeGray!: GrayEffect;
  onChoose: (slot: RuneBaseItemComp) => void = () => {};

  override setData(slot: RuneSlot): void {
    super.setData(slot);
    this.updateItem();
  }

  updateItem(): void {
    const rune = RuneLO.get(this._data.runeData?.code ?? 0);
    this.redPoint.active = this.nodeGray.enabled = false;
    this.emptyButton.node.active = !rune;
    this.lantern.node.active = this.runeIcon.node.active = this.runeLevel.node.parent!.active = rune !== null;
    if (rune) {
      this.lantern.source = `rune/new_ui/lit_${rune.type}`;
      this.runeIcon.source = ResPathUtils.getShuzhiPath(rune.icon);
      this.runeLevel.string = HERO_RUNE_LEVEL[rune.level]!;
      this.lockIcon.opacity = 0;
      this.lockLb.string = '';
      this.updateRedPoint();
    } else {
      this.emptyIcon.source = this.getEmptyIcon();
      this.updateLockAndAddIcon();
    }
  }

  getEmptyIcon(): string {
    const { pos } = this._data;
    return `rune/new_ui/fuwen_iocn_${pos < 10 ? 'lan' : pos < 19 ? 'hong' : 'lv'}kong`;
  }

  updateLockAndAddIcon(): void {
    const { isMyself, pos } = this._data;
    const sectionId = HangUpModule.Ins.challengeInfo?.sectionId ?? 0;
    const isOpen = isMyself && isRuneSlotOpen(pos, sectionId);
    this.lockIcon.opacity = isOpen ? 0 : 255;
    this.lockLb.string = '';
    if (isOpen) return this.updateRedPoint();
    const condition = RuneUnlockLO.get(pos)?.condition ?? 0;
    const next = Math.min(...RuneUnlockLO.store.getValues().map((row) => row.condition).filter((each) => each >= sectionId));
    if (isMyself && condition === next) this.lockLb.string = i18n`${condition}关`;
    else this.nodeGray.enabled = true;
  }

  updateRedPoint(): void {
    const { isMyself, heroUuid, pos } = this._data;
    this.redPoint.active = isMyself && RuneModule.Ins.canImprove(heroUuid, pos);
  }

  setChooseType(opacity: number): void {
    this.choose.opacity = opacity;
  }

  protected override onLoad(): void {
    onTap(this.node, () => this.onChoose(this));
  }
}
