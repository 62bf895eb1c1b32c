import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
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

const KIT = 'resources/ui/kit';
const PLATES: Partial<Record<Color, string>> = {
  [Color.EColorTypeGreen]: 'green',
  [Color.EColorTypeBlue]: 'blue',
  [Color.EColorTypePurple]: 'purple',
  [Color.EColorTypeOrange]: 'orange',
  [Color.EColorTypeRed]: 'red',
};
/** Where the upper rim of the lower half is. */
const [CLOSED, OPEN] = [6, -8];
/** What is said of him, beside a lantern and on the hub. */
const ON_LANTERN = { badge: { x: 50, y: 48 }, chips: { x: 0, y: -82 } };
const ON_HUB = { badge: { x: 124, y: 104 }, chips: { x: 0, y: -178 } };

/** A closed lantern, until it opens. Its lower half stays, with the name of whoever looks out. */
@RefClass
export class GashaponResultItem extends BaseComponent<DrawnItem_Gashapon_S2C> {
  @child(Node) accessor light!: Node;
  @child(Node) accessor inside!: Node;
  @child(GameSprite) accessor img_who!: GameSprite;
  @child(RoleSpine) accessor figure!: RoleSpine;
  @child(Node) accessor gondola!: Node;
  @child(Node) accessor throne!: Node;
  @child(GameSprite) accessor plate!: GameSprite;
  @child(GameLabel) accessor lb_finest!: GameLabel;
  @child(Node) accessor words!: Node;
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
    const isHero = type === Entity.EEntityTypeHero;
    const isKnownHero = isHero && !isNew;
    this.baseItem.node.active = !isHero;
    this.baseItem.isShowNumLabel = num > 1;
    if (!isHero) this.baseItem.data = loader;
    this.lb_name.string = this.lb_finest.string = loader.name;
    this.gp_new.active = isNew;
    this.gp_chips.active = isKnownHero;
    if (isKnownHero) this.lb_chips.string = i18n`碎片 x${chipsInstead(code)[0]![2]}`;
    this.upper.source = `gacha/new_ui/lantern/upper_${color}`;
    this.lower.source = `gacha/new_ui/lantern/lower_${color}`;
    this.#reset();
  }

  /** The finest hero steps out of his lantern, large and alive. */
  seat(isFinest: boolean): void {
    const { type, code, color } = this.data;
    const hero = type === Entity.EEntityTypeHero ? HeroDataLoader.of({ code }) : null;
    const stepsOut = isFinest && hero !== null;
    this.throne.active = stepsOut;
    this.gondola.active = this.lb_name.node.active = !stepsOut;
    this.img_who.source = hero && !stepsOut ? `resources/ui/passengers/${hero.avatarConfig?.model}` : '';
    this.figure.source = stepsOut ? hero.model : '';
    this.plate.source = `${KIT}/btn_${PLATES[color as Color] ?? 'yellow'}`;
    const { lantern, light, gp_new: badge, gp_chips: chips } = this;
    [lantern.scale, light.scale] = stepsOut ? [2.3, 1.7] : [1.2, 1];
    const places = stepsOut ? ON_HUB : ON_LANTERN;
    Object.assign(badge, places.badge);
    Object.assign(chips, places.chips);
  }

  /** Falls into its place. */
  drop(delay: number, onDone: () => void): void {
    this.#reset();
    Object.assign(this.lantern, { y: 500, opacity: 0 });
    tween(this.lantern).delay(delay).to(0.05, { opacity: 255 }).to(0.22, { y: 0 }, easing.quadIn)
      .to(0.08, { y: 20 }, easing.sineOut).to(0.08, { y: 0 }, easing.quadIn).call(onDone).start();
  }

  /** The finer, the longer it shakes. `onOpen`: its light comes out. */
  unwrap(onOpen: () => void, onDone: () => void): void {
    const isFine = this.data.color >= Color.EColorTypeOrange;
    const shake = tween(this.lantern).to(0.05, { angle: 8 }).to(0.05, { angle: -8 }).repeat(isFine ? 5 : 1);
    tween(this.lantern).together(shake).call(() => this.#burst()).call(onOpen).delay(isFine ? 0.45 : 0.1).call(onDone).start();
  }

  /** At once, whatever it was doing. */
  open(): void {
    this.#reset();
    this.upper.node.active = false;
    this.#reveal();
  }

  #reveal(): void {
    const isFine = this.data.color >= Color.EColorTypeOrange;
    Object.assign(this.inside, { active: true, scale: 1 });
    this.words.active = true;
    this.lower.node.active = !this.throne.active;
    this.lower.node.y = OPEN;
    this.light.active = isFine;
    if (isFine) tween(this.light).by(8, { angle: 360 }).repeat(Infinity).start();
  }

  #burst(): void {
    AudioMgr.Ins.playSound(AudioConfig.UI_OpenBox);
    this.#reveal();
    tween(this.upper.node).to(0.3, { y: 120, x: -30, angle: 40, opacity: 0 }, easing.quadOut).start();
    this.inside.scale = 0.3;
    tween(this.inside).to(0.26, { scale: 1 }, easing.backOut).start();
  }

  #reset(): void {
    for (const node of this.#moving) stopTweens(node);
    Object.assign(this.lantern, { y: 0, angle: 0, opacity: 255 });
    Object.assign(this.upper.node, { active: true, x: 0, y: -6, angle: 0, opacity: 255 });
    Object.assign(this.lower.node, { active: true, y: CLOSED });
    this.inside.active = this.words.active = this.light.active = false;
  }

  get #moving(): Node[] {
    return [this.light, this.inside, this.lantern, this.upper.node];
  }
}
