import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { Needs } from '#client/extension/ui/Needs';
import { playOnce } from '#client/module/common/effects/playOnce';
import { ToyTransformUtil } from '#client/module/toyTransform/utils/ToyTransformUtil';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import type { ToyRecord } from '#client/rules/heroArtifact';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const HOP = 46;
const STAGES = 5;

/** The toy on its turning plate, under the arm that works on it. */
@RefClass
export class ToyWorkbench extends BaseComponent<ToyRecord | null> {
  @child(GameSprite) accessor toyIcon!: GameSprite;
  @child(GameLabel) accessor toyName!: GameLabel;
  @child(HeroStarComponent) accessor toyStars!: HeroStarComponent;
  @child(Node) accessor stage!: Node;
  @child(commonProgressBar) accessor _progressBar!: commonProgressBar;
  @child(GameLabel) accessor _labelSection!: GameLabel;
  @child(GameLabel) accessor levelLabel!: GameLabel;
  @child(GameSpine) accessor _spineCan!: GameSpine;
  @child(GameSpine) accessor spineArm!: GameSpine;
  @child(GameSpine) accessor spineEffect!: GameSpine;
  @child(GameSpine) accessor spineLabel!: GameSpine;

  override setData(toy: ToyRecord | null): void {
    super.setData(toy);
    this.toyIcon.node.active = this.stage.active = toy !== null;
    this._spineCan.play(`jingzhi${(toy?.sectionLevel ?? 0) + 1}`, true);
    if (toy) this.#showToy(toy);
  }

  /** A level more. */
  improve(): void {
    this.#shine();
    const { node } = this.toyIcon;
    stopTweens(node);
    node.y = 0;
    tween(node).to(0.14, { y: HOP }, easing.quadOut).to(0.3, { y: 0 }, easing.bounceOut).start();
  }

  /** The arm works on the toy until it has reached the section. */
  breakThrough(sectionLevel: number, needs: Needs, done: () => void): void {
    this.spineArm.playThen('tupo', () => {
      this.spineArm.play('daiji', true);
      this.#announce(done);
    });
    needs.later(0.6, () => this.#shine());
    if (sectionLevel + 1 > STAGES) return;
    this._spineCan.playThen(`kaiqi${sectionLevel + 1}`, () => this._spineCan.play(`jingzhi${sectionLevel + 1}`, true));
  }

  stop(): void {
    for (const spine of [this.spineArm, this.spineLabel, this._spineCan]) spine.setCompleteListener(null);
    this.spineEffect.node.active = this.spineLabel.node.active = false;
    this.spineArm.play('daiji', true);
    stopTweens(this.toyIcon.node);
  }

  #showToy(toy: ToyRecord): void {
    const { iconBig, name, sectionLevel } = HeroArtifactLO.get(toy.code)!;
    const next = ToyTransformUtil._getUpSectionConfig(toy, true)!;
    const from = ToyTransformUtil._getUpSectionConfig(toy, false)!.level;
    this.toyIcon.source = ResPathUtils.getShuzhiPath(iconBig);
    this.toyName.string = name;
    this.toyStars.data = sectionLevel;
    this._labelSection.string = i18n(ToyTransformUtil.sectionNames[toy.sectionLevel]!);
    this._progressBar.init(toy.level - from, next.level - from);
    this.levelLabel.string = `${toy.level}/${next.level}`;
  }

  #shine(): void {
    this.spineEffect.node.active = true;
    this.spineEffect.play('ui_wanjugaizao', false, true);
  }

  #announce(done: () => void): void {
    playOnce(this.spineLabel, 'ui_piaozi', done);
    const caption = this.spineLabel.findBone('gaizaochenggong');
    if (caption) caption.active = false;
  }
}
