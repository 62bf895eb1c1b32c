import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { FISH_COLOR_CONFIG } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { GEAR_NOTICES } from '#client/module/fishing/gearNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { gearRow, type FishGear } from '#client/rules/fishing';

/** A piece of gear in its slot; its data is the code. */
@RefClass
export class FishingEquipComponent extends BaseComponent<number> {
  @child(GameSprite) accessor img_frame!: GameSprite;
  @child(GameSprite) accessor img_icon!: GameSprite;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_level!: GameLabel;
  #notice = 0;

  override setData(code: number): void {
    super.setData(code);
    const { level = 1 } = FishingModule.Ins.getEquip(code) ?? {};
    const row = FishEquipLO.get(code);
    this.img_frame.source = FISH_COLOR_CONFIG[gearRow(code, level)?.color ?? 0]?.colorIcon ?? '';
    this.img_icon.source = row?.icon ?? '';
    this.lb_name.string = row?.name ?? '';
    this.lb_level.string = String(level);
    const notice = GEAR_NOTICES[code as FishGear];
    if (notice === this.#notice) return;
    this.#forget();
    this.#notice = notice;
    NoticeMgr.Ins.addNoticeListener(notice, this.node, { x: 34, y: 34 });
  }

  protected override onDestroy(): void {
    this.#forget();
  }

  #forget(): void {
    if (this.#notice) NoticeMgr.Ins.removeNoticeListener(this.#notice, this.node);
    this.#notice = 0;
  }
}
