import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import { ToyShelfItem, type ToyOnShelf } from '#client/module/heroArtifact/items/ToyShelfItem';
import { attrRow, type ToyRow } from '#client/module/heroArtifact/toyRows';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { isToySpecialFor, toyAttributes, toySkill, type ToyRecord } from '#client/rules/heroArtifact';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const MOST_ROWS = 4;

/** A hero chooses the toy that he takes along. */
@RefClass
export class ToySelectView extends BasePanel {
  override skinName = 'toyMain/prefabs/view/toySelectView';
  @child(GameSpine) accessor sp_hero!: GameSpine;
  @child(GameSprite) accessor img_held!: GameSprite;
  @child(Node) accessor gp_heart!: Node;
  @child(Node) accessor gp_bubble!: Node;
  @child(GameLabel) accessor lb_toy!: GameLabel;
  @child(GameLabel) accessor lb_skill!: GameLabel;
  @child(ListView) accessor list_rows!: ListView<ToyRow>;
  @child(ScrollerListComponent) accessor list_toys!: ScrollerListComponent<ToyOnShelf>;
  @child(GameButton) accessor btn_on!: GameButton;
  @child(GameButton) accessor btn_down!: GameButton;
  @child(GameButton) accessor btn_detail!: GameButton;
  @child(GameButton) accessor btn_empty!: GameButton;
  protected heroUuid = '';
  #chosen = '';

  override init(): void {
    this.list_toys.setItemComponent(ToyShelfItem);
  }

  override initRunData({ heroUuid }: { heroUuid: string }): void {
    this.heroUuid = heroUuid;
    this.#chosen = this.#toys[0]?.uuid ?? '';
    const hero = HeroModule.Ins.getHero(heroUuid);
    this.sp_hero.source = hero ? HeroDataLoader.of(hero).model : '';
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_on, () => this.#take(this.#toy!));
    needs.tap(this.btn_down, () => this.takeOff(this.#toy!));
    needs.tap(this.btn_detail, () => openView('ToyDetailView', UILayerType.View, { toyInfo: this.#toy!, isShowUpStar: true }));
    needs.tap(this.btn_empty, () => {
      this.close();
      JumpMgr.Ins.jumpTo(Module.ToyMaker);
    });
    needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate, this.#show);
    needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactPutOnAndDown, this.close);
    needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ToyUpStar, (_type, [before, after]) => {
      if (before === this.#chosen) this.#chosen = after;
      this.#show();
    });
  }

  override updateView(): void {
    this.#show();
  }

  override onClose(): void {
    for (const node of [this.img_held.node, this.gp_heart]) stopTweens(node);
    this.sp_hero.source = '';
  }

  protected isWorn(toy: ToyRecord): boolean {
    return this.wearerOf(toy) === this.heroUuid;
  }

  protected wearerOf({ heroUuid }: ToyRecord): string {
    return heroUuid;
  }

  protected putOn({ uuid }: ToyRecord): void {
    HeroArtifactProxy.Ins.PutOnHeroArtifactRequest({ uuid, heroUuid: this.heroUuid });
  }

  protected takeOff({ uuid }: ToyRecord): void {
    HeroArtifactProxy.Ins.PutDownHeroArtifactRequest({ uuid });
  }

  get #toy(): ToyRecord | null {
    return HeroArtifactModule.Ins.getArtifact(this.#chosen);
  }

  get #family(): number {
    return HeroLO.get(HeroModule.Ins.getHero(this.heroUuid)?.code ?? 0)?.subType ?? 0;
  }

  #isFond(code: number): boolean {
    return HeroArtifactLO.get(code)?.exType === this.#family;
  }

  /** A friend plays with it: he is asked first. */
  #take(toy: ToyRecord): void {
    const friend = HeroModule.Ins.getHero(this.wearerOf(toy));
    if (!friend) return this.putOn(toy);
    const name = HeroModule.Ins.getHeroNameFromLo(HeroLO.get(friend.code)!);
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`${name}正在玩，要拿走吗？`,
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && this.putOn(toy)),
    });
  }

  /** What the hero wears, what nobody else does, what suits him, then the finest. */
  get #toys(): ToyRecord[] {
    const worth = (toy: ToyRecord): number => {
      const { color, sectionLevel } = HeroArtifactLO.get(toy.code)!;
      const isFree = HeroModule.Ins.getHero(this.wearerOf(toy)) === null;
      return Number(this.isWorn(toy)) * 1e7 + Number(isFree) * 1e6 + Number(this.#isFond(toy.code)) * 1e5 + color * 1e4 + sectionLevel * 1e3 + toy.level;
    };
    return [...HeroArtifactModule.Ins.artifactList].sort((a, b) => worth(b) - worth(a));
  }

  #show(): void {
    const toys = this.#toys;
    if (!this.#toy) this.#chosen = toys[0]?.uuid ?? '';
    this.list_toys.dataProvider = toys.map((toy): ToyOnShelf => ({
      toy,
      heroUuid: this.wearerOf(toy),
      isFond: this.#isFond(toy.code),
      isChosen: toy.uuid === this.#chosen,
      choose: () => this.#choose(toy.uuid),
    }));
    this.#showChosen();
  }

  #choose(uuid: string): void {
    if (uuid === this.#chosen) return;
    this.#chosen = uuid;
    this.list_toys.dataProvider.forEach((each, index) => {
      const isChosen = each.toy.uuid === uuid;
      if (isChosen !== each.isChosen) this.list_toys.updateItem(index, { ...each, isChosen });
    });
    this.#showChosen();
  }

  /** The hero gets it into his paws, and shows what he thinks of it. */
  #showChosen(): void {
    const toy = this.#toy;
    const isWorn = toy !== null && this.isWorn(toy);
    this.gp_bubble.active = this.img_held.node.active = this.btn_detail.node.active = toy !== null;
    this.btn_on.node.active = toy !== null && !isWorn;
    this.btn_down.node.active = isWorn;
    this.gp_heart.active = toy !== null && this.#isFond(toy.code);
    if (!toy) return;
    const row = HeroArtifactLO.get(toy.code)!;
    const skill = isToySpecialFor(toy.code, this.#family) ? SkillBaseLO.get(toySkill(toy)) : null;
    this.lb_toy.string = row.name;
    this.list_rows.dataProvider = toyAttributes(toy, this.#family).map(attrRow).slice(0, MOST_ROWS);
    this.lb_skill.string = skill ? i18n`会玩出「${skill.name}」` : '';
    this.img_held.source = ResPathUtils.getShuzhiPath(row.iconBig);
    const [held, heart] = [this.img_held.node, this.gp_heart];
    for (const node of [held, heart]) stopTweens(node);
    held.scale = 0.4;
    tween(held).to(0.25, { scale: 1 }, easing.backOut).start();
    if (!heart.active) return;
    AudioMgr.Ins.playSound(AudioConfig.UI_Equip);
    heart.scale = 0.2;
    tween(heart).to(0.3, { scale: 1.2 }, easing.backOut).to(0.5, { scale: 0.95 }).to(0.5, { scale: 1.1 }).start();
  }
}
