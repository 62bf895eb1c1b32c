import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import { ToyPlayerItem, type ToyPlayer } from '#client/module/heroArtifact/items/ToyPlayerItem';
import { attrRow, familyName, toyRows, type ToyRow } from '#client/module/heroArtifact/toyRows';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { isToySpecialFor, toySkill, transformAttributes, type ToyRecord } from '#client/rules/heroArtifact';
import { Node } from '#engine/Node';

export type ToyDetail = {
  toyInfo?: ToyRecord;
  /** The toy is shown by its code alone. */
  isHandBook?: boolean;
  toyCode?: number;
  /** A saved team, in which `heroUUid` wears it. */
  teamId?: number;
  heroUUid?: string;
  /** Another player's hero wears it. */
  otherPlayerHeroCode?: number;
  isShowUpStar?: boolean;
  /** The opener has a use for the toy, and hears when the player agrees. */
  isShowSelfBtn?: boolean;
  cb?: (toy: ToyRecord) => void;
  baseItemData?: EntityReference;
  starLevel?: number;
  color?: number;
  name?: string;
};

const [ACTIVE, INACTIVE] = ['#F2E07D', '#898989'];
const FAMILY = '#FF7449';
const [SKILL, SKILL_TEXT] = ['#CE6FFF', '#E0E0E0'];

/** All about a toy, and who plays with it. */
@RefClass
export class ToyDetailView extends BasePanel {
  override skinName = 'toyMain/prefabs/view/toyDetailView';
  @child(GameSprite) accessor img_box!: GameSprite;
  @child(GameSprite) accessor img_toy!: GameSprite;
  @child(GameLabel) accessor lb_toy!: GameLabel;
  @child(GameLabel) accessor lb_level!: GameLabel;
  @child(HeroStarComponent) accessor stars!: HeroStarComponent;
  @child(Node) accessor gp_wearer!: Node;
  @child(BaseItem) accessor wearer!: BaseItem;
  @child(GameLabel) accessor lb_wearer!: GameLabel;
  @child(ListView) accessor list_common!: ListView<ToyRow>;
  @child(Node) accessor gp_transform!: Node;
  @child(ListView) accessor list_transform!: ListView<ToyRow>;
  @child(Node) accessor gp_special!: Node;
  @child(Node) accessor gp_family!: Node;
  @child(GameLabel) accessor lb_special1!: GameLabel;
  @child(GameLabel) accessor lb_special2!: GameLabel;
  @child(GameLabel) accessor lb_special3!: GameLabel;
  @child(ListView) accessor list_special!: ListView<ToyRow>;
  @child(Node) accessor gp_skill!: Node;
  @child(SkillItemComponent) accessor skillItem!: SkillItemComponent;
  @child(GameLabel) accessor lb_skill!: GameLabel;
  @child(GameLabel) accessor lb_skill_desc!: GameLabel;
  @child(Node) accessor gp_players!: Node;
  @child(ListView) accessor list_players!: ListView<ToyPlayer>;
  @child(Node) accessor gp_buttons!: Node;
  @child(GameButton) accessor btn_down!: GameButton;
  @child(GameButton) accessor btn_change!: GameButton;
  @child(GameButton) accessor btn_star!: GameButton;
  @child(GameButton) accessor btn_self!: GameButton;
  #data!: ToyDetail;
  /** It lies in the player's own cupboard. */
  #isOwn = false;

  override init(): void {
    this.list_players.setItemComponent(ToyPlayerItem);
    for (const label of [this.lb_special1, this.lb_special2, this.lb_special3]) label.color = FAMILY;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_down, () => HeroArtifactProxy.Ins.PutDownHeroArtifactRequest({ uuid: this.#toy!.uuid }));
    this.needs.tap(this.btn_change, () => openView('ToySelectView', UILayerType.View, { heroUuid: this.#toy!.heroUuid }));
    this.needs.tap(this.btn_star, () => openView('ToyUpStarView', UILayerType.View, { toyInfo: this.#toy! }));
    this.needs.tap(this.btn_self, () => {
      this.#data.cb?.(this.#toy!);
      this.close();
    });
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactPutOnAndDown, this.toyPutOnAndDownCallback);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate, this.#toyChanged);
  }

  override updateView(data: ToyDetail): void {
    this.#data = data;
    this.updateProperty();
    this.#showBox();
    this.#showButtons();
  }

  toyPutOnAndDownCallback(): void {
    this.close();
  }

  updateProperty(): void {
    const row = this.#row;
    if (!row) return void this.needs.nextFrame(() => this.close());
    const { common, special } = toyRows(row);
    const isActive = this.#isActive;
    this.list_common.dataProvider = common;
    const transformed = this.#toy && !this.#data.isHandBook ? transformAttributes(this.#toy).map(attrRow) : [];
    this.gp_transform.active = transformed.length > 0;
    this.list_transform.dataProvider = transformed;

    this.gp_family.active = row.exType > 0;
    this.lb_special1.string = i18n('只有');
    this.lb_special2.string = `[${familyName(row.exType)}]`;
    this.lb_special3.string = i18n('玩得出来：');
    this.list_special.node.active = special.length > 0;
    this.list_special.dataProvider = special.map((each) => ({ ...each, color: isActive ? ACTIVE : INACTIVE }));
    this.#showSkill(row, isActive);
    this.gp_special.active = row.exType > 0 || special.length > 0 || this.gp_skill.active;
  }

  get #toy(): ToyRecord | undefined {
    return this.#data.toyInfo;
  }

  get #row(): HeroArtifactLO | null {
    return HeroArtifactLO.get((this.#data.isHandBook ? this.#data.toyCode : this.#toy?.code) ?? 0);
  }

  /** Who wears it, in the saved team that is looked at or right now. */
  get #wearerUuid(): string {
    const { teamId, heroUUid = '' } = this.#data;
    if (!teamId) return this.#toy?.heroUuid ?? '';
    return BattleFormationModule.Ins.getTeamArtifacrt(teamId, this.#toy?.uuid ?? '', heroUUid) ? heroUUid : '';
  }

  get #wearerCode(): number {
    const uuid = this.#wearerUuid;
    return uuid ? (HeroModule.Ins.getHero(uuid)?.code ?? this.#data.otherPlayerHeroCode ?? 0) : 0;
  }

  /** What is special about the toy acts right now. */
  get #isActive(): boolean {
    if (this.#data.isHandBook) return true;
    return this.#wearerUuid !== '' && isToySpecialFor(this.#row!.code, HeroLO.get(this.#wearerCode)?.subType ?? 0);
  }

  #showSkill(row: HeroArtifactLO, isActive: boolean): void {
    const isDescribed = row.exSkillDesc !== '' && row.exSkillDesc !== '[]';
    const sectionLevel = this.#data.isHandBook ? 0 : (this.#toy?.sectionLevel ?? 0);
    const id = isDescribed ? 0 : toySkill({ code: row.code, sectionLevel });
    const skill = SkillBaseLO.get(id);
    this.gp_skill.active = skill !== null;
    if (!skill) return;
    this.skillItem.data = { code: id, unlock: isActive, showSkillType: false };
    this.lb_skill.string = skill.name;
    this.lb_skill_desc.string = skill.desc;
    this.lb_skill.color = isActive ? SKILL : SKILL_TEXT;
    this.lb_skill_desc.color = isActive ? SKILL_TEXT : SKILL;
  }

  #showBox(): void {
    const row = this.#row;
    if (!row) return;
    const level = this.#data.isHandBook ? 0 : (this.#toy?.level ?? 0);
    this.img_box.source = `toyMain/new_ui/box_${row.color}`;
    this.img_toy.source = ResPathUtils.getShuzhiPath(row.iconBig);
    this.lb_toy.string = row.name;
    this.lb_level.string = level ? `+${level}` : '';
    this.stars.data = row.sectionLevel;
    const code = this.#wearerCode;
    this.gp_wearer.active = code > 0;
    if (!code) return;
    this.wearer.data = { type: Kind.EEntityTypeHero, code };
    this.lb_wearer.string = i18n`${HeroModule.Ins.getHeroNameFromLo(HeroLO.get(code)!)}正在玩`;
  }

  /** Only what lies in the own cupboard can be given to somebody. */
  #showButtons(): void {
    const { isHandBook, teamId, otherPlayerHeroCode, isShowUpStar, isShowSelfBtn, cb } = this.#data;
    this.#isOwn = !isHandBook && !teamId && !otherPlayerHeroCode && HeroArtifactModule.Ins.getArtifact(this.#toy?.uuid ?? '') !== null;
    const canGive = this.#isOwn && !isShowSelfBtn;
    this.btn_down.node.active = this.btn_change.node.active = canGive && this.#toy!.heroUuid !== '';
    this.btn_star.node.active = this.#isOwn && isShowUpStar === true && Boolean(findClass('ToyUpStarView'));
    this.btn_self.node.active = isShowSelfBtn === true && cb !== undefined;
    this.gp_buttons.active = this.gp_buttons.children.some(({ active }) => active);
    this.gp_players.active = canGive;
    const heroes = canGive ? this.#players : [];
    this.list_players.dataProvider = heroes.map(({ uuid, code }): ToyPlayer => ({
      uuid,
      code,
      isFond: this.#row!.exType > 0 && isToySpecialFor(this.#row!.code, HeroLO.get(code)!.subType),
      isWearing: this.#toy!.heroUuid === uuid,
      give: () => HeroArtifactProxy.Ins.PutOnHeroArtifactRequest({ uuid: this.#toy!.uuid, heroUuid: uuid }),
    }));
  }

  /** Whom the toy suits comes first, then those who stand in the formation. */
  get #players() {
    const rank = ({ code, pos }: { code: number; pos: number }): number => (this.#row!.exType === HeroLO.get(code)!.subType ? 0 : 100) + (pos || 50);
    return [...HeroModule.Ins.heroList].sort((a, b) => rank(a) - rank(b) || b.fightCap - a.fightCap);
  }

  /** Something else has changed the toy, or used it up. */
  #toyChanged(): void {
    if (!this.#toy || this.#data.isHandBook) return;
    const toyInfo = HeroArtifactModule.Ins.getArtifact(this.#toy.uuid);
    if (toyInfo) this.updateView({ ...this.#data, toyInfo });
    else if (this.#isOwn) this.close();
  }
}
