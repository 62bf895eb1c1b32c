import { CanyonLO } from '#client/config/lo/CanyonLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BattleBaseWidget } from '#client/module/battle/widgets/BattleBaseWidget';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleData } from '#client/rules/battle/BattleData';
import { heroSkillIds } from '#client/rules/heroSkill';
import { enemiesFor } from '#client/rules/party';
import { Node } from '#engine/Node';

/** Over the battle with a boss of the canyon: who he is, what he can do, and the life that is left to him. */
@RefClass
export class CanyonBattleTrialBossInfo extends BattleBaseWidget {
  @child(commonProgressBar) accessor boss_blood_bar!: commonProgressBar;
  @child(GameLabel) accessor boss_blood_lb!: GameLabel;
  @child(GameLabel) accessor boss_tip_lb!: GameLabel;
  @child(GameLabel) accessor RuondLabel!: GameLabel;
  @child(Node) accessor skill_gp!: Node;
  @child(SkillItemComponent) accessor skillItem_01!: SkillItemComponent;
  @child(SkillItemComponent) accessor skillItem_02!: SkillItemComponent;
  @child(SkillItemComponent) accessor skillItem_03!: SkillItemComponent;
  @child(SkillItemComponent) accessor skillItem_04!: SkillItemComponent;
  @child(GameSprite) accessor boss_icon!: GameSprite;
  /** 0 where no boss waits. */
  #boss = 0;

  override setData(data: unknown): void {
    super.setData(data);
    this.updateWhenDataChanged();
  }

  override onEntitiesDataChanged(): void {
    this.setData(this._data);
  }

  override onBattleDataChanged(battle: BattleData): void {
    this._updateBossInfo();
    this._updateRound(battle);
  }

  updateWhenDataChanged(): void {
    const boss = this.entities.find(({ camp, code }) => camp === EBattleSide_Battle_Enum.EBattleSideDefence && code === this.#boss);
    const [life, lifeMax] = boss ? [Math.max(0, boss.life), boss.lifeMax] : [0, 1];
    this.boss_blood_bar.init(life, lifeMax);
    this.boss_blood_lb.string = NumberFormatUtils.formatNumStyle1(life);
  }

  _updateRound({ round, maxRound }: BattleData): void {
    this.RuondLabel.string = maxRound > 0 ? i18n`剩余${Math.max(0, maxRound - round)}回合` : '';
  }

  _updateBossInfo(): void {
    const { Ins: canyon } = CanyonModule;
    const { stageId = 0, level = 1 } = canyon.stageInfo ?? {};
    const stage = canyon.isBossStage(stageId) ? CanyonLO.get(stageId) : null;
    const [[creep] = [0]] = stage ? enemiesFor(stage.creeps, level) : [];
    this.#boss = CreepLO.get(creep)?.heroId ?? 0;
    this.node.active = this.#boss > 0;
    if (!this.#boss) return;
    this.boss_tip_lb.string = HeroLO.get(this.#boss)!.name;
    this.boss_icon.source = ResPathUtils.getShuzhiPath(stage!.avatar);
    const skills = heroSkillIds({ code: this.#boss });
    [this.skillItem_01, this.skillItem_02, this.skillItem_03, this.skillItem_04].forEach((item, index) => {
      item.node.active = skills[index] !== undefined;
      if (skills[index]) item.data = { code: skills[index] };
    });
  }

  override reset(): void {}
  override clear(): void {}

  protected override onLoad(): void {
    CanyonModule.Ins.addListener(CanyonEventType.StageInfoUpdate, this._updateBossInfo, this);
  }

  protected override onDestroy(): void {
    CanyonModule.Ins.removeListener(CanyonEventType.StageInfoUpdate, this._updateBossInfo, this);
  }
}
