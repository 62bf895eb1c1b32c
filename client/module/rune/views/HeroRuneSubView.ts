import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneUnlockLO } from '#client/config/lo/RuneUnlockLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { HERO_RUNE_LEVEL } from '#client/core/constant/hero';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { mark } from '#client/module/notice/mark';
import { RuneBaseItemComp, type RuneSlot } from '#client/module/rune/items/RuneBaseItemComp';
import { runeAttributeRows } from '#client/module/rune/items/RuneShowItemComp';
import { RuneModule, RuneModuleEventType } from '#client/module/rune/RuneModule';
import { RunePos_Index } from '#client/module/rune/RunePos';
import { RuneProxy } from '#client/module/rune/RuneProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { isRuneSlotOpen, RUNE_SLOTS, runeAttributes, RUNES_FOR_THE_NEXT, runeSuitSkills, runeTypeOfSlot } from '#client/rules/rune';
import { Node } from '#engine/Node';
import { clone } from '#prefab/instantiate';

/** One's own hero, in a saved team with its `teamId`; or another player's with his runes. */
export type RunesOfHero = { myHeroUuid?: string; teamId?: number; hero?: Hero; runeList?: readonly (Rune_GameDef_S2C | null)[] };

/** Lanterns that lie closer than this are tied together. */
const THREAD = 110;

/** The runes of a hero: sky lanterns above the roof on which he stands. */
@RefClass
export class HeroRuneSubView extends BaseView {
  override skinName = 'rune/prefabs/heroRuneSubView';
  @child(Node) accessor board!: Node;
  @child(Node) accessor threads!: Node;
  @child(Node) accessor thread!: Node;
  @child(Node) accessor slot!: Node;
  @child(RoleSpine, 'keeper') accessor keeper!: RoleSpine;
  @child(ListView, 'attrList') accessor _attrList!: ListView<AttrRow>;
  @child(Node, 'empty') accessor _empty!: Node;
  @child(GameLabel, 'rune_name') accessor _rune_name!: GameLabel;
  @child(GameLabel) accessor suits!: GameLabel;
  @child(CommonButtonComponent) accessor changeBtn!: CommonButtonComponent;
  @child(GameButton) accessor handBookBtn!: GameButton;
  @child(GameButton) accessor allAttrBtn!: GameButton;
  @child(GameButton) accessor resolveBtn!: GameButton;
  @child(GameButton) accessor combineBtn!: GameButton;
  private readonly _runeCompDic = new Dictionary<number, RuneBaseItemComp>();
  private _curRuneData: RuneSlot | null = null;
  #threads: { line: GameSprite; ends: [number, number] }[] = [];
  #params: RunesOfHero = {};

  override init(): void {
    this._attrList.setItemComponent(HeroAttrItemComponent);
    this.root.keepAsPatterns(this.slot, this.thread);
    this.#tieThreads();
    for (let pos = 1; pos <= RUNE_SLOTS; pos++) {
      const node = clone(this.slot);
      node.active = true;
      this.board.addChild(node);
      node.setPosition(RunePos_Index[pos]!.x, RunePos_Index[pos]!.y);
      const comp = node.getComponent(RuneBaseItemComp)!;
      comp.onChoose = ({ data }) => this.#choose(data);
      this._runeCompDic.add(pos, comp);
    }
  }

  override initRunData(params: RunesOfHero): void {
    this.#params = params;
    this._curRuneData = null;
  }

  override addEvents(): void {
    this.needs.listen(RuneModule.Ins, RuneModuleEventType.RuneListUpdate, this.#draw);
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.TeamInfoUpdate, this.#draw);
    this.needs.tap(this.changeBtn, () => this.#openSelection(this._curRuneData!));
    this.needs.tap(this.handBookBtn, () => openView('RuneHandBookView'));
    this.needs.tap(this.resolveBtn, () => openView('RuneAllReSolveView'));
    this.needs.tap(this.combineBtn, this.#combine);
    this.needs.tap(this.allAttrBtn, this.#openTotal);
  }

  override updateView(): void {
    this.#draw();
  }

  override onClose(): void {
    for (const template of [this.slot, this.thread]) template.destroy();
  }

  get #hero(): Hero | null {
    return this.#params.hero ?? HeroModule.Ins.getHero(this.#params.myHeroUuid ?? '');
  }

  get #slots(): readonly (Rune_GameDef_S2C | null)[] {
    const { myHeroUuid, teamId, runeList = [] } = this.#params;
    if (teamId) return BattleFormationModule.Ins.getTeamRunes(teamId, myHeroUuid!).map((rune) => (rune.code ? rune : null));
    return myHeroUuid === undefined ? runeList : (RuneModule.Ins.getHeroRunes(myHeroUuid)?.runeInfo ?? []);
  }

  get #codes(): number[] {
    return this.#slots.flatMap((rune) => rune?.code ?? []);
  }

  #draw(): void {
    const hero = this.#hero;
    if (!hero) return;
    const isMyself = this.#params.myHeroUuid !== undefined;
    this.keeper.source = HeroDataLoader.of(hero).model;
    this._runeCompDic.foreach((pos, comp) => {
      comp.data = { runeData: this.#slots[pos - 1] ?? null, pos, isMyself, heroUuid: hero.uuid };
      comp.setChooseType(0);
      if (this.#params.teamId) comp.redPoint.active = false;
    });
    for (const { line, ends } of this.#threads) line.source = `rune/new_ui/thread${ends.every((pos) => this.#slots[pos - 1]) ? '_lit' : ''}`;
    const skills = runeSuitSkills(this.#codes).map((code) => SkillBaseLO.get(code)?.name ?? '');
    this.suits.string = skills.join('  ');
    const isEveryday = isMyself && !this.#params.teamId;
    this.resolveBtn.node.active = this.combineBtn.node.active = isEveryday;
    mark(this.combineBtn.node, isEveryday && RuneModule.Ins.canCombine, { x: 50, y: 24 });
    const chosen = this._curRuneData && this._runeCompDic.getValue(this._curRuneData.pos)!.data;
    if (chosen?.runeData) this.#show(chosen);
    else this.hideCurChoose();
  }

  #show(slot: RuneSlot): void {
    this.hideCurChoose();
    this._curRuneData = slot;
    const rune = RuneLO.get(slot.runeData!.code)!;
    this._runeCompDic.getValue(slot.pos)!.setChooseType(255);
    this._attrList.node.opacity = 255;
    this._attrList.dataProvider = runeAttributeRows(rune.code);
    this._empty.opacity = 0;
    this._rune_name.string = `${rune.name}${HERO_RUNE_LEVEL[rune.level]}`;
    this._rune_name.color = '#B23A1E';
    this.changeBtn.node.active = slot.isMyself;
  }

  hideCurChoose(): void {
    if (this._curRuneData) this._runeCompDic.getValue(this._curRuneData.pos)?.setChooseType(0);
    this._curRuneData = null;
    this._attrList.node.opacity = 0;
    this._empty.opacity = 255;
    this._rune_name.string = i18n('符文属性');
    this._rune_name.color = '#FF6E6E';
    this.changeBtn.node.active = false;
  }

  #choose(slot: RuneSlot): void {
    if (slot.runeData) return this.#show(slot);
    if (!slot.isMyself) return;
    if (isRuneSlotOpen(slot.pos, HangUpModule.Ins.challengeInfo?.sectionId ?? 0)) this.#openSelection(slot);
    else PopMgr.Ins.show(i18n`通关第${RuneUnlockLO.get(slot.pos)!.condition}关解锁`);
  }

  #openSelection({ heroUuid, pos }: RuneSlot): void {
    const { teamId } = this.#params;
    if (teamId) openView('BattleFormationRuneSelectView', UILayerType.View, { heroUuid, pos, teamId });
    else openView('RuneSelectView', UILayerType.View, { heroUuid, pos });
  }

  #combine(): void {
    if (RuneModule.Ins.canCombine) RuneProxy.Ins.CombineRuneRequest({});
    else PopMgr.Ins.show(i18n`${RUNES_FOR_THE_NEXT}个相同的符文可以合成更高一级的`);
  }

  #openTotal(): void {
    const attrs = this.#codes.flatMap(runeAttributes);
    if (attrs.length) openView('HeroRuneAttrDetailView', UILayerType.View, { attrs });
    else PopMgr.Ins.show(i18n('暂无属性'));
  }

  #tieThreads(): void {
    for (let from = 1; from <= RUNE_SLOTS; from++) {
      for (let to = from + 1; to <= RUNE_SLOTS; to++) {
        const [start, end] = [RunePos_Index[from]!, RunePos_Index[to]!];
        const [dx, dy] = [end.x - start.x, end.y - start.y];
        if (runeTypeOfSlot(from) !== runeTypeOfSlot(to) || Math.hypot(dx, dy) > THREAD) continue;
        const node = clone(this.thread);
        node.active = true;
        this.threads.addChild(node);
        node.setPosition((start.x + end.x) / 2, (start.y + end.y) / 2);
        node.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
        this.#threads.push({ line: node.getComponent(GameSprite)!, ends: [from, to] });
      }
    }
  }

  // --- for the panel around it

  resetInfo(): void {
    this.resetData();
    this.clearAllRuneNode();
  }

  resetData(): void {
    this.hideCurChoose();
    this.#params = {};
  }

  clearAllRuneNode(): void {
    this._runeCompDic.foreach((_pos, { node }) => node.destroy());
    this._runeCompDic.clear();
  }
}
