import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { BaseItem } from '#client/component/ui/item/BaseItem';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSprite } from '#client/extension/components/GameSprite';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { DrawnItem_Gashapon_S2C } from '#client/proxy/proto/GashaponProto';
import { chipsInstead } from '#client/rules/heroGrowth';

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
  drop(delay: number): void {
    this.#reset();
    Object.assign(this.lantern, { y: 500, opacity: 0 });
    tween(this.lantern).delay(delay).to(0.05, { opacity: 255 }).to(0.22, { y: 14 }, easing.quadIn)
      .to(0.08, { y: 34 }, easing.sineOut).to(0.08, { y: 14 }, easing.quadIn).start();
  }

  /** Returns how many seconds it takes; the finer, the longer. */
  unwrap(): number {
    const shaking = this.data.color >= Color.EColorTypeOrange ? 0.5 : 0.1;
    const shake = tween(this.lantern).to(0.05, { angle: 8 }).to(0.05, { angle: -8 }).repeat(Math.round(shaking * 10));
    stopTweens(this.lantern);
    tween(this.lantern).together(shake).call(() => this.#burst()).start();
    return shaking + 0.12;
  }

  open(): void {
    for (const node of this.#moving) stopTweens(node);
    this.lantern.active = false;
    Object.assign(this.inside, { active: true, scale: 1 });
    const isFine = this.data.color >= Color.EColorTypeOrange;
    this.light.active = isFine;
    this.light.scale = 1;
    if (isFine) tween(this.light).by(8, { angle: 360 }).repeat(Infinity).start();
  }

  #burst(): void {
    this.open();
    this.lantern.active = true;
    const [upper, lower] = [this.upper.node, this.lower.node];
    tween(upper).to(0.3, { y: 120, x: -30, angle: 40, opacity: 0 }, easing.quadOut).start();
    tween(lower).to(0.3, { y: -110, x: 20, angle: 24, opacity: 0 }, easing.quadOut).start();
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
