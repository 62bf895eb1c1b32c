/*
 * Shows the page of a hero from configuration, with the strength he has at his highest section and
 * level. `updateView` fills in looks, name and story, then `#showStrength` works out the numbers,
 * and finally the `WayHint` is told whether the player owns him. The hint is created in `init` and
 * used by the button from then on.
 */
import type { HeroLO } from '#client/config/lo/HeroLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { COLOR_CONFIG, COLOR_2_NAME_BG } from '#client/core/constant/quality';
import type { EntityDetail } from '#client/core/entity/BaseEntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { WayHint } from '#client/module/handBook/WayHint';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { HeroSkillAwakeComp, type AwakeSkill } from '#client/module/hero/items/HeroSkillAwakeComp';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { HeroProfessionType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import { fightPower } from '#client/rules/fightPower';
import { heroAttributes } from '#client/rules/hero';
import { maxLevel } from '#client/rules/heroGrowth';
import { heroSkillSlots } from '#client/rules/heroSkill';

/**
 * The rows of the attribute list appear in this order.
 */
const MAIN_ATTRIBUTES = [Attr.Atk, Attr.Life, Attr.Defence, Attr.Speed];
/**
 * Passed to the skill items as the awakening level the hero has reached.
 */
const LAST_AWAKENING = 4;

/** A hero as he can become with these stars, whether the player has him or not. */
@RefClass
export class HandBookHeroDetailView extends BasePanel {
  override skinName = 'handBook/prefabs/handBookHeroDetailView';
  @child(GameSprite) accessor heroQualityItem!: GameSprite;
  @child(GameLabel) accessor qualityName!: GameLabel;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(HeroStarComponent) accessor heroStarBig!: HeroStarComponent;
  @child(GameSprite) accessor professionIcon!: GameSprite;
  @child(GameLabel) accessor heroProfessionTxt!: GameLabel;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(GameSprite) accessor hero_name_bg!: GameSprite;
  @child(GameLabel) accessor heroLevel!: GameLabel;
  @child(GameLabel) accessor heroFight!: GameLabel;
  @child(GameLabel) accessor lb_story!: GameLabel;
  @child(ListView) accessor heroAttrs!: ListView<AttrRow>;
  @child(ListView) accessor heroSkills!: ListView<AwakeSkill>;
  @child(GameLabel) accessor lb_where!: GameLabel;
  @child(CommonButtonComponent) accessor btn_way!: CommonButtonComponent;
  #way!: WayHint;

  override init(): void {
    this.heroAttrs.setItemComponent(HeroAttrItemComponent);
    this.heroSkills.setItemComponent(HeroSkillAwakeComp);
    // The hint works on two children of the view, so it is created here and not in a field
    // initialiser.
    this.#way = new WayHint(this.lb_where, this.btn_way);
  }

  override addEvents(): void {
    // The hint gets a way to close this page, and decides itself when to call it.
    this.needs.tap(this.btn_way, () => this.#way.go(() => this.close()));
  }

  override updateView({ entity }: EntityDetail): void {
    // The loader gets nothing but the code, so no hero of the player's is named to it.
    const loader = HeroDataLoader.of({ code: entity.code });
    const hero = loader.config;
    // Without a configuration there is nothing to show. The page closes in the next frame, after
    // this update has returned, and the lines below, which need `hero`, are skipped.
    if (!hero) return void this.needs.nextFrame(() => this.close());
    this.heroDynamicModel.model = loader.model;
    this.heroQualityItem.source = HeroDermaModule.Ins.getBgColorConfig(hero.color).qualityBgPath;
    this.qualityName.string = i18n(COLOR_CONFIG[hero.color]!.qualityName);
    this.hero_name_bg.source = COLOR_2_NAME_BG[hero.color]!;
    this.heroName.string = loader.name;
    // The stars are those the hero starts with.
    this.heroStarBig.data = hero.initStar;
    const { icon, name } = PROFESSION_CONFIG[hero.profession as HeroProfessionType_Hero_Enum];
    this.professionIcon.source = icon;
    this.heroProfessionTxt.string = i18n(name);
    this.lb_story.string = loader.desc;
    this.#showStrength(hero);
    // Ownership is asked by `subType`, while the hint itself goes by `code`. Owning another hero
    // of the same `subType` therefore counts too.
    this.#way.show({ type: Kind.EEntityTypeHero, code: hero.code }, HeroModule.Ins.hasHeroBySubType(hero.subType));
  }

  /**
   * The order matters: the section limits the level, both decide the attributes, and the
   * attributes give the fight power.
   */
  #showStrength({ code, subType }: HeroLO): void {
    // The last section is taken from the number of rows, which holds as long as sections count
    // from 0 without gaps. With 11 rows it is 10.
    const sectionLevel = HeroSectionLO.store.length - 1;
    const level = maxLevel(code, sectionLevel);
    const attributes = heroAttributes({ code, level, sectionLevel });
    this.heroLevel.string = `Lv.${level}`;
    this.heroFight.string = NumberFormatUtils.formatNumStyle1(fightPower(attributes));
    // The list shows just the four main attributes, whereas the fight power above is worked out
    // from the whole set.
    this.heroAttrs.dataProvider = MAIN_ATTRIBUTES.map((type) => ({ type, value: attributes[type] }));
    // The skills are marked as unlocked, whatever the player has reached, since the page shows the
    // hero at his best.
    this.heroSkills.dataProvider = heroSkillSlots({ code }).map(({ skill, slot }) => ({
      code: skill,
      unlock: true,
      isHandBook: true,
      heroSubType: subType,
      heroCurAwakedLevel: LAST_AWAKENING,
      skillAwakeLevel: slot || undefined,
    }));
  }
}
