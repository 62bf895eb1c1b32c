import { COLOR_2_FONT_COLOR, ITEM_COLOR_2_FRAME_PLUS } from '#client/core/constant/quality';
import { BaseItemType } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import type { Magical } from '#client/module/magical/types/Magical';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import type { Tween } from '#engine/tween';

/** `need`: how many magicals the next step takes; 0 at the top. */
export type Feed = { magical: Magical; chosen: number; need: number };

/** Other lamps go into the stove. Until there are enough of them, they lie in the dark. */
@RefClass
export class LampStove extends BaseComponent<Feed> {
  @child(GameSprite) accessor itemBg!: GameSprite;
  @child(GameSprite) accessor itemIcon!: GameSprite;
  @child(Node) accessor addImg!: Node;
  @child(GameLabel) accessor iconName!: GameLabel;
  @child(GameLabel) accessor infoLine!: GameLabel;
  @child(GameLabel) accessor costNum!: GameLabel;
  @child(commonProgressBar) accessor expBar!: commonProgressBar;
  #blinking: Tween<Node> | null = null;

  override setData(feed: Feed): void {
    super.setData(feed);
    const { magical: { code, uuid }, chosen, need } = feed;
    this.node.active = need > 0;
    const loader = EntityDataLoader.Ins.getDataLoader({ type: EEntityType_Common_Enum.EEntityTypeMagical, code, uuid })!;
    this.itemBg.source = ITEM_COLOR_2_FRAME_PLUS[loader.color] ?? '';
    this.itemIcon.source = loader.getItemRenderData(BaseItemType.Plus).icon;
    this.iconName.string = loader.name;
    this.iconName.color = COLOR_2_FONT_COLOR[loader.color]!;
    const isEnough = chosen >= need;
    this.addImg.active = !isEnough;
    this.costNum.string = `${chosen}/${need}`;
    this.expBar.init(chosen, need);
    this.infoLine.string = isEnough ? i18n('火候正好，点亮它吧') : i18n`再放入${need - chosen}件同名神器`;
    this.#blink(!isEnough);
    UIUtils.setBlack(this.itemIcon.node.parent!, !isEnough);
  }

  protected override onDisable(): void {
    this.#blink(false);
  }

  #blink(on: boolean): void {
    this.#blinking?.stop();
    this.#blinking = on ? UIUtils.blink(this.addImg, 1) : null;
  }
}
