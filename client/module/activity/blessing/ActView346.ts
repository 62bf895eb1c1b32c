import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { i18n } from '#client/extension/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameSpine } from '#client/extension/components/GameSpine';
import { GameSprite } from '#client/extension/components/GameSprite';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import type { TaskRecord } from '#client/module/activity/base/cycleRows';
import { listOf } from '#client/module/activity/base/listOf';
import { previewRewards } from '#client/module/common/entites/previewRewards';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

type Box = [code: number, rewards: RewardTriple[], tasks: number[]];
type Task = [code: number, target: number, rewards: RewardTriple[], deed: number, desc: string, jumpCode: number];
export type BlessingTask = { code: number; desc: string; rewards: RewardTriple[]; jumpCode?: number; status: Status; key: number; max: number };
type BoxEntry = { actCode: number; code: number; rewards: RewardTriple[]; status: Status };

const CODE = Activity.SdBlessing;
const PRESENT = 'activity/new_ui/346/auto/bfly_icon_lb';

export function blessingTasks(): BlessingTask[] {
  const records = new Map(listOf<TaskRecord>(ActivityModule.Ins.getData(CODE)?.tasks).map((record) => [record.code, record]));
  return listOf<Task>(ActivityModule.Ins.getInfo(CODE)?.config?.[2]).map(([code, max, rewards, , desc, jumpCode]) => {
    const { key = 0, targeted = false } = records.get(code) ?? {};
    return { code, desc, rewards, jumpCode, max, key: Math.min(key, max), status: targeted ? Status.RECEIVED : key >= max ? Status.AVAILABLE : Status.UNAVAILABLE };
  });
}

function blessingBoxes(tasks: readonly BlessingTask[]): BoxEntry[] {
  const opened = listOf<number>(ActivityModule.Ins.getData(CODE)?.gRewards);
  return listOf<Box>(ActivityModule.Ins.getInfo(CODE)?.config?.[1]).map(([code, rewards, needed]) => {
    const isHeld = tasks.some((task) => needed.includes(task.code) && task.status === Status.UNAVAILABLE);
    return { actCode: CODE, code, rewards, status: opened[code - 1] ? Status.RECEIVED : isHeld ? Status.UNAVAILABLE : Status.AVAILABLE };
  });
}

/** Presents below the tree: each opens when the tasks on its label are done. */
@RefClass
export class ActView346 extends ActivityBaseView {
  override skinName = 'activity/prefabs/views/346/ActView346';
  @child(Node) accessor _gp_boxs!: Node;
  @child(ScrollerListComponent) accessor _list!: ScrollerListComponent<ActivityRow>;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  private _taskArr: BlessingTask[] = [];
  private _boxArr: BoxEntry[] = [];
  private boxTween: Tween<Node>[] = [];
  /** How each box was shown last. */
  readonly #shown: Status[] = [];

  override init(): void {
    for (const node of this._gp_boxs.children) onTap(node, () => this._onBoxTap(node));
  }

  override removeEvents(): void {
    super.removeEvents();
    this.#rest();
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this._taskArr = blessingTasks();
    this._list.replaceAll(this._taskArr.map((task): ActivityRow => ({
      activityCode: CODE, id: task.code, title: i18n(task.desc), status: task.status, rewards: task.rewards, key: task.key, max: task.max,
      btnLabel: task.status === Status.UNAVAILABLE ? i18n('查 看') : undefined,
      btnFunc: () => openView('ActView346TaskPanel', UILayerType.View, task),
    })).sort((one, other) => byStatus(one, other)));
    this._updateBoxs();
    this.decorateTimer(this._lb_time);
  }

  _updateBoxs(): void {
    if (!this.info) return;
    this.#rest();
    this._boxArr = blessingBoxes(this._taskArr);
    this._gp_boxs.children.forEach((node, index) => {
      const box = this._boxArr[index];
      if (!box) return;
      const [, image, effect] = node.children as [Node, Node, Node];
      image.setAnchor(0.5, 0);
      image.y = -50;
      image.angle = 0;
      image.getComponent(GameSprite)!.source = `${PRESENT}${box.status === Status.RECEIVED ? 2 : 1}`;
      const isOpened = box.status === Status.RECEIVED && this.#shown[index] === Status.AVAILABLE;
      this.#shown[index] = box.status;
      const stars = effect.getComponent(GameSpine) ?? effect.addComponent(GameSpine);
      if (isOpened) return this.#open(stars);
      // It may still be opening.
      if (box.status === Status.RECEIVED && stars.source) return;
      effect.active = box.status === Status.AVAILABLE;
      if (!effect.active) return;
      stars.source = 'activity/new_ui/346/effect/ui_qwpt_02';
      stars.play('ui_xingxing', true);
      const shake = tween(image);
      for (let i = 0; i < 3; i++) shake.to(0.1, { angle: -5 }).to(0.1, { angle: 5 });
      this.boxTween.push(shake.to(0.1, { angle: 0 }).delay(0.4).repeat(Infinity).start());
    });
  }

  _onBoxTap(node: Node): void {
    const box = this._boxArr[this._gp_boxs.children.indexOf(node)];
    if (!box) return PopMgr.Ins.show(i18n('找不到对应目标的数据'));
    if (box.status === Status.RECEIVED) return PopMgr.Ins.show(i18n('已领取'));
    if (box.status === Status.AVAILABLE) return this.claim({ type: 1, code: box.code });
    previewRewards(box.rewards);
  }

  /** Once the server has paid for it. */
  #open(effect: GameSpine): void {
    effect.node.active = true;
    effect.source = 'activity/ui/346/effect/ui_kaixiang/ui_kaixiang';
    effect.playThen('ui_kaixiang', () => {
      effect.source = '';
      effect.node.active = false;
    });
  }

  #rest(): void {
    for (const shake of this.boxTween.splice(0)) shake.stop();
  }
}

@RegisterActConfig(CODE)
export class ActConfig346 implements ActConfig {
  view = ActView346;
  moduleInfo = {
    noticeFunc: () => {
      const tasks = blessingTasks();
      return [...tasks, ...blessingBoxes(tasks)].some(({ status }) => status === Status.AVAILABLE);
    },
  };
}
