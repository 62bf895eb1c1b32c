import { HeroLO } from '#client/config/lo/HeroLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { SKILL_CODE } from '#client/core/constant/hero';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { openView } from '#client/extension/ui/openView';
import type { ResBase } from '#client/extension/ui/ResBase';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import { HeroSkillAwakeComp } from '#client/module/hero/items/HeroSkillAwakeComp';
import type { Hero } from '#client/module/hero/types/Hero';
import { awakeRow } from '#client/module/hero/utils/awakening';
import { isReadyToAwake } from '#client/module/hero/utils/nextSteps';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Node } from '#engine/Node';

type SkillColumn = (typeof SKILL_CODE)[1 | 2 | 3 | 4];
const ICONS = ['', '1', '2', '3', '3'].map((number) => number && `hero/new_ui/subView/juese_img_xing${number}`);

/** The part of the star tab in which skills awaken. A button leads there as soon as the hero has stars enough. */
export class AwakeBlock {
  /** The player looks at it, and not at the next star. */
  isChosen = false;
  readonly button: Node;
  readonly #block: Node;
  readonly #cost: ColorCostBtnComponent;
  #hero!: Hero;

  constructor(
    private readonly res: ResBase,
    private readonly changed: () => void,
  ) {
    this.#block = res.getNode('awake_node');
    this.#cost = res.getComponent('ColorCostBtn_awake', ColorCostBtnComponent);
    this.#cost.fixStyle = true;
    this.button = this.#cost.node;
    this.#cost.onTap(this.#awake, this);
    res.getComponent('heroAwakeBtn', GameButton).onTap(this.#choose, this);
    res.getComponent('heroAttrs_Node', ListView).setItemComponent(HeroAttrItemComponent);
  }

  show(hero: Hero): void {
    this.#hero = hero;
    const step = this.#nextStep;
    this.isChosen &&= step !== undefined;
    this.#block.active = this.isChosen;
    this.res.getNode('heroAwakeBtn').active = step !== undefined;
    if (!step) return;
    this.res.getComponent('heroAwakeIcon', GameSprite).source = ICONS[step.awakeLevel] ?? '';
    this.res.getComponent('heroAwakeLb', GameLabel).string = this.isChosen ? i18n('返回升星') : i18n('技能觉醒');
    if (this.isChosen) this.updateAwakeView();
  }

  /** Each step awakens one skill; its row holds the sums of all steps so far. */
  updateAwakeView(): void {
    const { code } = this.#hero;
    const step = this.#nextStep!;
    const { subType, awakeLevel, cost, attr } = step;
    const column = SKILL_CODE[awakeLevel] as SkillColumn;
    this.res.getComponent('skillItem', SkillItemComponent).data = { code: HeroLO.get(code)![column], showSkillType: true, unlock: true };
    this.res.getComponent('heroSkillAwakeItem', HeroSkillAwakeComp).data = {
      code: step[column],
      showSkillType: false,
      unlock: true,
      heroCurAwakedLevel: 4,
      skillAwakeLevel: awakeLevel,
      isShowAwakeLb: true,
    };
    const before = awakeLevel > 1 ? awakeRow(subType, awakeLevel - 1)?.attr : undefined;
    const gains = attr.map(([type, total], place): AttrRow => ({
      type,
      value: total - (before?.[place]?.[1] ?? 0),
      valuePrefix: '+',
      toFixed: 2,
      typeTxtColor: GeneralConfig.getAttrColor(type),
    }));
    this.res.getComponent('heroAttrs_Node', ListView).dataProvider = gains;
    const [type, item, num] = cost[0]!;
    this.#cost.string = i18n('觉 醒');
    this.#cost.cost = { type, code: item, num };
  }

  get #nextStep() {
    return awakeRow(HeroLO.get(this.#hero.code)!.subType, (this.#hero.awakeLevel ?? 0) + 1);
  }

  /** Before he has the stars, the button tells what will awaken, and when. */
  #choose(): void {
    if (!UnlockMgr.Ins.checkPass(Module.HeroAwaken, true).allow) return;
    if (!isReadyToAwake(this.#hero.code, this.#nextStep!.awakeLevel)) return void openView('HeroAwakeView', UILayerType.View, this.#hero);
    this.isChosen = !this.isChosen;
    this.changed();
  }

  #awake(): void {
    const { uuid, awakeLevel = 0 } = this.#hero;
    if (!EntityDataLoader.Ins.checkEnough(this.#nextStep!.cost, true, EntityGetWayType.Panel)) return;
    HeroProxy.Ins.AwakeHeroRequest({ uuid, awakeLevel }, [(oldHero: Hero, newHero: Hero) => {
      openView('HeroAwakeSuccessView', UILayerType.View, { oldHero, newHero });
    }]);
  }
}
