import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FishTankUpInfoItem } from '#client/module/fishTank/items/FishTankUpInfoItem';
import { tankRows } from '#client/module/fishTank/tankRows';
import type { FishTankUpgradeResultViewVo, FishTankUpInfoItemVo } from '#client/module/fishTank/vos/FishTankVos';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

const PAUSE = 0.3;
const [HOP, HOP_SECONDS] = [40, 0.15];
const GROWTH = 0.4;

/** The tank has grown: before and after. */
@RefClass
export class FishTankUpgradeResultView extends BasePanel {
  override skinName = 'fish_tank/prefabs/fish_tank_upgrade_result_view';
  @child(ListView) accessor fish_up_info_list!: ListView<FishTankUpInfoItemVo>;
  @child(Node) accessor layoutGroup!: Node;
  @child(Node) accessor maskNode!: Node;
  @child(Node) accessor closeTips!: Node;
  @child(GameLabel) accessor biaoti_zi!: GameLabel;
  @child(GameSpine) accessor heroBgEffect!: GameSpine;
  @child(GameSpine) accessor heroBgEffect01!: GameSpine;
  @child(GameSpine) accessor heroBgEffect02!: GameSpine;
  @child(Node) accessor modelScaleNode!: Node;
  @child(Node) accessor fullLevel_img!: Node;
  readonly #timer = this.needs.timer();
  #height = 0;
  #y = 0;

  override init(): void {
    this.fish_up_info_list.setItemComponent(FishTankUpInfoItem);
    this.#y = this.modelScaleNode.y;
  }

  override addEvents(): void {
    this.needs.listen(UIMgr.Ins, UIEventType.OpenAnimationDone, (_type: unknown, [name]: unknown[]) => void (name === this.name && this.#reveal()));
  }

  override updateView({ level }: FishTankUpgradeResultViewVo): void {
    AudioMgr.Ins.playSound(AudioConfig.UI_HeroUpSection);
    this.isClickMaskerToClose = false;
    this.fish_up_info_list.dataProvider = tankRows(level);
    this.fullLevel_img.active = !FishingBoxUpgradeLO.get(FishingBoxUpgradeLO.get(level)?.nextLevel ?? 0);
    if (this.fullLevel_img.active) this.#timer.later(PAUSE, () => this.#layouts.forEach((layout) => layout.updateLayout()));
    for (const layout of this.#layouts) layout.enabled = true;
    for (const node of this.#hidden) node.opacity = 0;
    this.biaoti_zi.string = i18n('升阶成功');
    this.biaoti_zi.node.active = false;
  }

  get #layouts(): Layout[] {
    return [this.layoutGroup, this.maskNode].flatMap((node) => node.getComponent(Layout) ?? []);
  }

  get #hidden(): Node[] {
    return [this.modelScaleNode, this.maskNode, this.closeTips, this.heroBgEffect.node, this.heroBgEffect01.node, this.heroBgEffect02.node];
  }

  #reveal(): void {
    this.biaoti_zi.node.active = true;
    this.#timer.later(PAUSE, () => {
      const { modelScaleNode: model, heroBgEffect01: burst } = this;
      model.opacity = 255;
      model.y = this.#y;
      tween(model).to(HOP_SECONDS, { y: this.#y + HOP }).to(HOP_SECONDS, { y: this.#y }).start();
      burst.node.opacity = 255;
      burst.setCompleteListener(() => {
        burst.setCompleteListener(null);
        this.#unroll();
      });
      burst.play('ui_shengxing_chuxian', false, true);
    });
  }

  /** The rows come into sight from the top. */
  #unroll(): void {
    for (const node of [this.maskNode, this.heroBgEffect02.node, this.heroBgEffect.node]) node.opacity = 255;
    this.heroBgEffect02.play('ui_shengxing_xunhuan', true);
    for (const layout of this.#layouts) layout.enabled = false;
    this.#height ||= this.maskNode.height;
    this.maskNode.height = 0;
    tween(this.maskNode).to(GROWTH, { height: this.#height }).call(() => {
      this.closeTips.opacity = 255;
      this.isClickMaskerToClose = true;
    }).start();
  }
}
