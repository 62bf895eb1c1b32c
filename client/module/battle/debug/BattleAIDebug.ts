import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { BattleStateEvents } from '#client/module/battle/scene/BattleStateEvents';
import { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { arranged, contenderOf } from '#client/rules/battle/lineup';
import { battleTeam } from '#client/rules/battle/team';
import { waveAt, waveTeam } from '#client/rules/campaign';
import { SLID, Slider } from '#engine/Slider';
import { onTap } from '#engine/tap';
import { TextInput } from '#engine/TextInput';
import { Toggle } from '#engine/Toggle';

const LEVEL = 60;
const USUAL_TEAM = '赤尾 竹圆 星璃';
const FASTEST = 2;

/** The simulation on teams that are typed in: names or codes of heroes against the first wave of a section. */
@RefClass
export class BattleAIDebug extends BattleMain {
  @child(TextInput) accessor playerCodes!: TextInput;
  @child(GameButton) accessor playerCodesBtn!: GameButton;
  @child(TextInput) accessor passID!: TextInput;
  @child(GameButton) accessor passIDBtn!: GameButton;
  @child(GameLabel) accessor rateText!: GameLabel;
  @child(Slider) accessor rateSlider!: Slider;
  /** Ticked: the same battle begins anew after its end. */
  @child(Toggle) accessor replace!: Toggle;
  @child(GameLabel) accessor log_label!: GameLabel;

  onLoadDataFinish(): void {
    this.onRateUpdate();
    this.#begin();
  }

  onPlayerUpdate(): void {
    this.#begin();
  }

  onEnemyUpdate(): void {
    this.#begin();
  }

  protected override onLoad(): void {
    super.onLoad();
    onTap(this.playerCodesBtn.node, () => this.onPlayerUpdate());
    onTap(this.passIDBtn.node, () => this.onEnemyUpdate());
    this.rateSlider.node.on(SLID, this.onRateUpdate, this);
    this.node.on(BattleStateEvents.End, () => this.replace.isChecked && this.#begin());
    this.playerCodes.string ||= USUAL_TEAM;
    this.passID.string ||= '1';
    this.onLoadDataFinish();
  }

  private onRateUpdate(): void {
    const rate = this.rateSlider.value * FASTEST;
    this.rateText.string = `×${rate.toFixed(1)}`;
    this.setTimeScale(rate);
  }

  #begin(): void {
    this.log_label.string = '';
    const battle = Object.assign(new BattleVo(), { uuid: 'debug', seed: Date.now() });
    try {
      const words = this.playerCodes.string.split(/[\s,，]+/).filter((word) => word !== '');
      const heroes = arranged(words.map((word) => contenderOf(word, LEVEL)));
      battle.teams.add(battleTeam(EBattleSide_Battle_Enum.EBattleSideAttack, heroes));
      battle.teams.add(waveTeam(waveAt({ sectionId: Number(this.passID.string), round: 1 })!));
    } catch (error) {
      this.log_label.string = (error as Error).message;
      return;
    }
    this.procressBattle(battle);
    this.enterScene(battle);
  }
}
