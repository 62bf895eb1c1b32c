import { HangUpLO } from '#client/config/lo/HangUpLO';
import type { Entity } from '#client/config/RewardList';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { getStrongWay, waysWait, type BattleStrongWayItemVo } from '#client/module/battle/views/strongWays';
import { ChapterScene } from '#client/module/hangup/pass/ChapterScene';
import { HangupBattleResultRewardItem } from '#client/module/hangup/pass/HangupBattleResultRewardItem';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

type Data = { sectionID: number; round: number; uuid: string; battleVo?: BattleVo };

const SECONDS = 2;
/** In seconds: by then the postcard is there, if one comes. */
const ALONE = 0.4;
const VICTORY = 'battle/new_spine/ui_shengli/ui_shengli';
const DEFEAT = 'battle/new_spine/ui_shibai_1/ui_shibai';
/** The fewer rewards, the larger they are: so many of their own size fill the board. */
const [LARGE, BOARD] = [1.2, 6.6];
/** Where the countdown stands: so far below the upper edge of the rewards' board, or below the ways to become stronger. */
const BELOW_REWARDS = 65;
const BELOW_WAYS = -319;

/** How the battle with a chapter's boss has ended. It closes by itself; only the day's first ways to become stronger wait for the player. */
@RefClass
export class HangupBattleResultView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangup_battle_result_view';
  @child(Node) accessor win!: Node;
  @child(Node) accessor lose!: Node;
  @child(Node) accessor gp_reward!: Node;
  @child(Node) accessor gp_strong!: Node;
  @child(ListView) accessor ScrollView_reward!: ListView<Entity>;
  @child(ListView) accessor ScrollView_up!: ListView<BattleStrongWayItemVo>;
  @child(GameLabel) accessor lb_cd!: GameLabel;
  private _cd = SECONDS;
  readonly #scene = this.part(ChapterScene);

  override init(): void {
    this.ScrollView_reward.setItemComponent(HangupBattleResultRewardItem);
    onTap(this.root, () => void (this.isSeen && this.close()));
  }

  override updateView(data: Data): void {
    if (data.battleVo) this.updateInfo(data as Required<Data>);
  }

  updateInfo({ sectionID, battleVo }: Required<Data>): void {
    const hasWon = battleVo.result === EBattleResult_Battle_Enum.EBattleResultWin;
    this.win.active = hasWon;
    this.lose.active = this.gp_strong.active = !hasWon;
    if (hasWon) {
      this.#scene.celebrate(sectionID);
      this.#showVictory([...HangUpLO.get(sectionID)!.passRewards.entites]);
    } else {
      this.#scene.comfort();
      this.#showDefeat();
    }
    this.lb_cd.node.active = false;
    if (!hasWon && (UIMgr.Ins.isAskedFor(this.name) || waysWait())) return;
    this._cd = SECONDS;
    this.#showTime();
    // With the chapter's postcard, which has a countdown of its own, it is read together.
    const isAlone = (): boolean => (this.lb_cd.node.active = !UIMgr.Ins.isOpen('HangupSectionPassView'));
    this.needs.later(ALONE, isAlone);
    this.needs.listen(UIMgr.Ins, UIEventType.Open, isAlone);
    this.needs.every(1, () => {
      if (!isAlone()) return;
      if (--this._cd < 0) this.close();
      else this.#showTime();
    });
  }

  #showVictory(rewards: Entity[]): void {
    play(this.win, [[VICTORY, 'ui_shengli_01'], [VICTORY, 'ui_shengli_02'], ['battle/new_spine/ui_shengli/ui_guangxiao', 'ui_guangxiao']]);
    this.gp_reward.active = rewards.length > 0;
    this.ScrollView_reward.dataProvider = rewards;
    this.ScrollView_reward.node.scale = Math.min(LARGE, BOARD / rewards.length);
    this.lb_cd.node.setPosition(0, -BELOW_REWARDS - this.gp_reward.height);
    AudioMgr.Ins.playSound(AudioConfig.Battle_Win);
  }

  #showDefeat(): void {
    play(this.lose, [[DEFEAT, 'ui_shibai'], [DEFEAT, 'ui_xunhuanshuye']]);
    this.gp_reward.active = false;
    this.ScrollView_up.dataProvider = getStrongWay();
    this.lb_cd.node.setPosition(0, BELOW_WAYS);
    AudioMgr.Ins.playSound(AudioConfig.Battle_Fail);
  }

  #showTime(): void {
    this.lb_cd.string = i18n`${this._cd}秒后自动关闭`;
  }
}

/** The children `img1`, `img2` … play once each. */
function play(node: Node, actions: [source: string, action: string][]): void {
  actions.forEach(([source, action], index) => {
    const spine = node.find(`img${index + 1}`)!.getComponent(GameSpine)!;
    spine.source = source;
    spine.play(action, false, true);
  });
}
