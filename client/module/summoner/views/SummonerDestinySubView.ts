import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import type { DestinyNode } from '#client/module/summoner/items/SummonerDestinyItem';
import { destinyPlace, SummonerDestinyList } from '#client/module/summoner/items/SummonerDestinyList';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { DestinyLearner } from '#client/module/summoner/utils/DestinyLearner';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { easing } from '#engine/easing';
import { stopTweens, tween } from '#engine/tween';

/** Beside the place where he has arrived. */
const ASIDE = { x: 74, y: -30 };

/** The training book: the summoner walks from place to place, and learns something at each. */
@RefClass
export class SummonerDestinySubView extends BaseView {
  override skinName = 'summoner/prefabs/summonerDestinySubView';
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(SummonerDestinyList, 'path') accessor path!: SummonerDestinyList;
  @child(RoleSpine) accessor walker!: RoleSpine;
  @child(GameSpine) accessor activeEffect!: GameSpine;
  @child(GameLabel) accessor gain!: GameLabel;
  @child(GameLabel) accessor state!: GameLabel;
  @child(ColorCostBtnComponent) accessor activeBtn!: ColorCostBtnComponent;
  @child(GameButton) accessor setSkillBtn!: GameButton;
  @child(GameButton) accessor allAttrBtn!: GameButton;
  readonly #learner = new DestinyLearner();
  /** The id of the node of which the shelf tells. */
  #selected = 0;
  #reached = 0;

  override init(): void {
    this.path.onChoose = (node) => this.#choose(node);
  }

  override addEvents(): void {
    this.needs.tap(this.activeBtn, () => this.#learner.learn(this.#selected));
    this.needs.tap(this.setSkillBtn, () => openView('SummonerBattleSkillSetPanel'));
    this.needs.tap(this.allAttrBtn, this.#openTotal);
    this.needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this.#update);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.#showShelf);
  }

  override updateView(): void {
    this.resourceBar.data = { data: [[Kind.EEntityTypeItem, SummonerDestinyLO.get(1)!.costs.triples[0]![1]]] };
    this.#reached = this.#destiny;
    this.#selected = this.#next;
    this.walker.source = SummonerUtils.getSummonerSkinPath();
    this.#walkTo(this.#reached, 0);
    this.#draw();
    this.path.scrollToNode(this.#selected - 1);
  }

  override onClose(): void {
    stopTweens(this.walker.node);
  }

  get #destiny(): number {
    return SummonerModule.Ins.info?.destiny ?? 0;
  }

  /** Which can be learned now; at the end of the book the last one. */
  get #next(): number {
    return SummonerDestinyLO.get(this.#destiny + 1)?.id ?? this.#destiny;
  }

  #update(): void {
    if (this.#destiny !== this.#reached) {
      this.#reached = this.#destiny;
      this.#selected = this.#next;
      const { x, y } = destinyPlace(this.#reached - 1);
      this.activeEffect.node.setPosition(x, y);
      this.activeEffect.play('ui_tianming_jihuo', false, true);
      this.#walkTo(this.#reached, 0.9);
      this.path.scrollToNode(this.#selected - 1, 0.9);
    }
    this.#draw();
  }

  #draw(): void {
    this.path.data = SummonerDestinyLO.store.getValues().map((cfg) => ({
      cfg,
      actived: cfg.id <= this.#reached,
      selected: cfg.id === this.#selected,
    }));
    this.setSkillBtn.node.active = SummonerModule.Ins.learnedSkills(this.#reached).length > 0;
    this.#showShelf();
  }

  #choose({ cfg }: DestinyNode): void {
    this.#selected = cfg.id;
    this.#draw();
    if (cfg.desSkill?.length) openView('SummonerSkillDetailPanel', UILayerType.View, { id: cfg.id });
  }

  #showShelf(): void {
    const node = SummonerDestinyLO.get(this.#selected)!;
    const skill = SkillBaseLO.get(node.desSkill?.[0] ?? 0);
    const [type, value] = node.baseAttr[0]!;
    this.gain.string = skill ? skill.name : `${GeneralConfig.getAttrName(type)} +${GeneralConfig.getAttrValueStr(type, value)}`;
    const isLearned = node.id <= this.#destiny;
    this.state.string = isLearned ? i18n('已学习') : node.id > this.#next ? i18n('先学习前面的内容') : '';
    this.activeBtn.node.active = !isLearned;
    if (!isLearned) DestinyLearner.showOn(this.activeBtn, node);
  }

  #openTotal(): void {
    const attrDic = new Dictionary<number, number>();
    for (let id = 1; id <= this.#destiny; id++) {
      for (const [type, value] of SummonerDestinyLO.get(id)!.baseAttr) attrDic.setValue(type, (attrDic.getValue(type) ?? 0) + value);
    }
    if (attrDic.length) openView('SummonerDestinyAttrPanel', UILayerType.View, { attrDic });
    else PopMgr.Ins.show(i18n('暂无属性'));
  }

  #walkTo(reached: number, seconds: number): void {
    const place = destinyPlace(Math.max(0, reached - 1));
    const { node } = this.walker;
    const [x, y] = [place.x + (place.x > 60 ? -ASIDE.x : ASIDE.x), place.y + ASIDE.y];
    stopTweens(node);
    if (!seconds) return node.setPosition(x, y);
    this.walker.isFlipX = x < node.x;
    this.walker.play(ROLE_ACTION.PB, true);
    tween(node).to(seconds, { x, y }, easing.sineInOut).call(() => this.walker.play(ROLE_ACTION.DJ, true)).start();
  }
}
