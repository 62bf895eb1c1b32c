import type { DailyTaskBoxRewardLO } from '#client/config/lo/DailyTaskBoxRewardLO';
import { RewardList } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { mark } from '#client/module/notice/mark';
import { grown } from '#client/rules/income';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

type RewardBox = { row: DailyTaskBoxRewardLO; isOpened: boolean; isDue: boolean; open: (id: number) => void };

const ART = 'task/new_ui/street';
const DOT = { x: 44, y: 62 };

/** A street lamp. It is dark until the points reach it; then it holds a present, and after that its flame. */
@RefClass
export class DailyTaskRewardBoxComp extends BaseComponent<RewardBox> {
  @child(GameSprite) accessor lamp!: GameSprite;
  @child(GameSprite) accessor plate!: GameSprite;
  @child(Node) accessor present!: Node;
  @child(GameLabel) accessor lb_points!: GameLabel;
  #swaying: Tween<Node> | null = null;

  override setData(box: RewardBox): void {
    super.setData(box);
    const isLit = box.isOpened || box.isDue;
    this.lamp.source = `${ART}/lamp_${box.isOpened ? 'burning' : box.isDue ? 'lit' : 'dark'}`;
    this.plate.source = `resources/ui/kit/btn_small_${isLit ? 'orange' : 'dark'}`;
    this.lb_points.string = String(box.row.points);
    this.present.active = box.isDue;
    mark(this.node, box.isDue, DOT);
    if (box.isDue) this.#swaying ??= tween(this.present).to(0.3, { angle: 8 }).to(0.6, { angle: -8 }).to(0.3, { angle: 0 }).delay(0.6).repeat(Infinity).start();
  }

  protected override onLoad(): void {
    onTap(this.node, () => {
      const { row, isDue, open } = this._data;
      if (isDue) open(row.id);
      else
        UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, {
          entityList: RewardList.of(grown(row.rewards.triples, HangUpModule.Ins.challengeInfo?.sectionId ?? 1)),
        });
    });
  }
}
