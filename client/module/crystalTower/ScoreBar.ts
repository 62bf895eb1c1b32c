import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { countUp } from '#client/extension/moments/countUp';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CrystalTowerModule } from '#client/module/crystalTower/CrystalTowerModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import type { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { targetAfter } from '#client/rules/crystalTower';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

interface Parts {
  readonly bonus_points_pro_bar: commonProgressBar;
  readonly lb_points: GameLabel;
  readonly difference_count_lb: GameRichText;
  readonly exchange_btn: CommonButtonComponent;
  readonly bouns_red_point: Node;
}

export const OUTLINED = '<outline color=#000000 width=3>';

/** The points on the way to the next target, and the gift that shakes once they suffice. */
export class ScoreBar {
  readonly #shake: Tween<Node>;
  /** The points that it shows; while stars fly, the player has more. */
  #curScore = 0;

  constructor(private readonly parts: Parts) {
    this.#shake = tween(parts.exchange_btn.node).to(0.1, { angle: -5 }).to(0.1, { angle: 5 }).repeat(3).to(0.05, { angle: 0 }).delay(0.35).repeat(Infinity);
  }

  get curScore(): number {
    return this.#curScore;
  }

  /** What the player has. */
  get points(): number {
    return WalletModule.Ins.getCurrency(Currency.EPropertyTypeCrystalTower);
  }

  countTo(points: number): void {
    const { bonus_points_pro_bar: bar, lb_points } = this.parts;
    const { maxValue } = bar;
    countUp(lb_points, this.#curScore, points, (value) => `${value}/${maxValue}`);
    this.#curScore = bar.curValue = points;
  }

  /** Shows the next target, and how far it is. */
  update(): void {
    const { bonus_points_pro_bar: bar, lb_points, difference_count_lb, exchange_btn, bouns_red_point } = this.parts;
    const { costs, reward } = targetAfter(CrystalTowerModule.Ins.info?.targeted);
    const needed = costs.entites[0]!.num;
    const { name, icon } = EntityDataLoader.Ins.getDataLoader(reward.entites[0]!)!;
    const short = Math.max(0, needed - this.points);
    this.#curScore = this.points;
    bar.init(this.#curScore, needed);
    lb_points.string = `${this.#curScore}/${needed}`;
    difference_count_lb.string = `${OUTLINED}<color=#FFE87A>${i18n`还差${`<color=#90ff7a>${short}</color>`}积分领取${name}`}</color></outline>`;
    difference_count_lb.node.parent!.active = short > 0;
    exchange_btn.icon!.source = icon;
    UIUtils.setBlack(exchange_btn.node, short > 0, 0.5);
    exchange_btn.enabled = bouns_red_point.active = short === 0;
    this.#shake.stop();
    exchange_btn.node.angle = 0;
    if (!short) this.#shake.start();
  }

  stop(): void {
    this.#shake.stop();
  }
}
