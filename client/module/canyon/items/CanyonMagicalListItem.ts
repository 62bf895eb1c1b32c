import type { Entity } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Timer } from '#client/extension/time/Timer';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { tween } from '#engine/tween';

export interface CanyonMagicalListItemVo {
  rewardInfo: Entity & { uuid?: string };
  /** Seconds until it begins to appear. */
  delay: number;
}

const LETTERS: Partial<Record<number, string>> = {
  [Color.EColorTypePurple]: 'z',
  [Color.EColorTypeOrange]: 'c',
  [Color.EColorTypeRed]: 'h',
  [Color.EColorTypeDarkGold]: 'h',
};
const FADE = 0.3;
/** Of what still waits for its light: it can be read at once, however slowly the lights come. */
const WAITING = 200;

/** Something won, that its light brings to life. */
@RefClass
export class CanyonMagicalListItem extends BaseComponent<CanyonMagicalListItemVo> {
  @child(BaseItem) accessor baseItemNode!: BaseItem;
  @child(GameSpine) accessor cxEff!: GameSpine;
  @child(GameSpine) accessor xhEff!: GameSpine;
  @child(GameSpine) accessor jsEff!: GameSpine;
  readonly timer = new Timer(this);
  #isDirty = false;

  override setData(data: CanyonMagicalListItemVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { rewardInfo, delay } = this._data;
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(rewardInfo.type, rewardInfo.code);
    this.baseItemNode.data = rewardInfo;
    this.baseItemNode.node.opacity = WAITING;
    this.cxEff.node.opacity = this.xhEff.node.opacity = this.jsEff.node.opacity = 0;
    const letter = LETTERS[loader?.color ?? 0] ?? 'l';
    this.timer.later(delay, () => this.#reveal(letter));
  }

  /** Three lights, one after the other, and then it is there. */
  #reveal(letter: string): void {
    const steps: [GameSpine, string, boolean][] = [
      [this.cxEff, `ui_hdxsb_cx_${letter}`, false],
      [this.xhEff, `ui_hdxsb2_xh_${letter}`, true],
      [this.jsEff, `ui_hdxsb3_xs_${letter}`, false],
    ];
    const play = (step: number): void => {
      if (!this.node.isValid) return;
      const next = steps[step];
      if (!next) return void tween(this.baseItemNode.node).to(FADE, { opacity: 255 }).start();
      const [light, action, isLoop] = next;
      light.node.opacity = 255;
      light.setCompleteListener(() => {
        light.setCompleteListener(null);
        light.node.opacity = 0;
        play(step + 1);
      });
      light.play(action, isLoop, true);
    };
    play(0);
  }
}
