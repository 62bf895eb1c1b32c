import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { LearnedSkillItem, type LearnedSkill } from '#client/module/summoner/items/LearnedSkillItem';
import { SummonerSkillSetComponent } from '#client/module/summoner/items/SummonerSkillSetComponent';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerProxy } from '#client/module/summoner/SummonerProxy';
import { CAST_SLOTS } from '#client/rules/summoner';

/** Which of his skills the summoner takes into battle; a tap takes one along, or leaves it at home. */
@RefClass
export class SummonerBattleSkillSetPanel extends BasePanel {
  override skinName = 'summoner/prefabs/summonerBattleSkillSetPanel';
  @child(SummonerSkillSetComponent, 'castSlots') accessor castSlots!: SummonerSkillSetComponent;
  @child(ListView) accessor skillList!: ListView<LearnedSkill>;

  override init(): void {
    this.skillList.setItemComponent(LearnedSkillItem);
    this.skillList.addItemTouchEvent((_node, index) => this.#toggle(this.skillList.dataProvider[index]!), this);
  }

  override addEvents(): void {
    this.needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this.updateView);
  }

  override updateView(): void {
    const { battleSkillMap, info } = SummonerModule.Ins;
    this.castSlots.data = battleSkillMap;
    this.skillList.dataProvider = SummonerModule.Ins.learnedSkills(info?.destiny).map((code) => ({ code, isSet: battleSkillMap.includes(code) }));
  }

  #toggle({ code, isSet }: LearnedSkill): void {
    const skills = SummonerModule.Ins.battleSkillMap;
    if (!isSet && skills.length >= CAST_SLOTS) return PopMgr.Ins.show(i18n`最多带${CAST_SLOTS}个技能出战`);
    SummonerProxy.Ins.SetBattleSkillsRequest({ battleSkills: isSet ? skills.filter((skill) => skill !== code) : [...skills, code] });
  }
}
