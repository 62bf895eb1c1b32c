import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { DrawnItem_Gashapon_S2C } from '#client/proxy/proto/GashaponProto';
import { chipsInstead } from '#client/rules/heroGrowth';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** A closed lantern, until it opens. */
@RefClass
export class GashaponResultItem extends BaseComponent<DrawnItem_Gashapon_S2C> {
  @child(Node) accessor light!: Node;
  @child(Node) accessor inside!: Node;
  @child(BaseItem) accessor baseItem!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(Node) accessor gp_new!: Node;
  @child(Node) accessor gp_chips!: Node;
  @child(GameLabel) accessor lb_chips!: GameLabel;
  @child(Node) accessor lantern!: Node;
  @child(GameSprite) accessor upper!: GameSprite;
  @child(GameSprite) accessor lower!: GameSprite;

  override setData(item: DrawnItem_Gashapon_S2C): void {
    super.setData(item);
    const { type, code, num, color, isNew } = item;
    const loader = EntityDataLoader.Ins.getDataLoader({ type, code, num })!;
    const isKnownHero = type === Entity.EEntityTypeHero && !isNew;
    this.baseItem.isShowNumLabel = num > 1;
    this.baseItem.data = loader;
    this.lb_name.string = loader.name;
    this.gp_new.active = isNew;
    this.gp_chips.active = isKnownHero;
    if (isKnownHero) this.lb_chips.string = i18n`碎片 x${chipsInstead(code)[0]![2]}`;
    this.upper.source = `gacha/new_ui/lantern/upper_${color}`;
    this.lower.source = `gacha/new_ui/lantern/lower_${color}`;
    this.#reset();
  }

  /** Falls into its place. */
  drop(delay: number, onDone: () => void): void {
    this.#reset();
    Object.assign(this.lantern, { y: 500, opacity: 0 });
    tween(this.lantern).delay(delay).to(0.05, { opacity: 255 }).to(0.22, { y: 14 }, easing.quadIn)
      .to(0.08, { y: 34 }, easing.sineOut).to(0.08, { y: 14 }, easing.quadIn).call(onDone).start();
  }

  /** The finer, the longer it shakes. `onOpen`: its light comes out. */
  unwrap(onOpen: () => void, onDone: () => void): void {
    const isFine = this.data.color >= Color.EColorTypeOrange;
    const shake = tween(this.lantern).to(0.05, { angle: 8 }).to(0.05, { angle: -8 }).repeat(isFine ? 5 : 1);
    tween(this.lantern).together(shake).call(() => this.#burst()).call(onOpen).delay(isFine ? 0.45 : 0.1).call(onDone).start();
  }

  /** At once, whatever it was doing. */
  open(): void {
    for (const node of this.#moving) stopTweens(node);
    this.lantern.active = false;
    this.#reveal();
  }

  #reveal(): void {
    const isFine = this.data.color >= Color.EColorTypeOrange;
    Object.assign(this.inside, { active: true, scale: 1 });
    this.light.active = isFine;
    if (isFine) tween(this.light).by(8, { angle: 360 }).repeat(Infinity).start();
  }

  #burst(): void {
    AudioMgr.Ins.playSound(AudioConfig.UI_OpenBox);
    this.#reveal();
    tween(this.upper.node).to(0.3, { y: 120, x: -30, angle: 40, opacity: 0 }, easing.quadOut).start();
    tween(this.lower.node).to(0.3, { y: -110, x: 20, angle: 24, opacity: 0 }, easing.quadOut).start();
    this.inside.scale = 0.3;
    tween(this.inside).to(0.26, { scale: 1 }, easing.backOut).start();
  }

  #reset(): void {
    for (const node of this.#moving) stopTweens(node);
    Object.assign(this.lantern, { active: true, y: 14, angle: 0, opacity: 255 });
    Object.assign(this.upper.node, { x: 0, y: -6, angle: 0, opacity: 255 });
    Object.assign(this.lower.node, { x: 0, y: 6, angle: 0, opacity: 255 });
    this.inside.active = false;
    this.light.active = false;
  }

  get #moving(): Node[] {
    return [this.light, this.inside, this.lantern, this.upper.node, this.lower.node];
  }
}
