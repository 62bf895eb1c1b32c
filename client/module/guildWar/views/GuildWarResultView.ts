/*
 * Shows the final result of a guild war, with both guilds, the score, the rewards and a matching
 * sound and animation. openResult builds the view's data from the war module, and openResultOnce
 * adds the check that lets it appear once per evening. In the view, initRunData fills in the
 * contents and remembers the result, then updateView waits for the layout before playMask starts
 * the animation. Running tweens are kept in a list so that removeEvents can stop them.
 */
import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { GuildBaseView, showFlag } from '#client/module/guild/views/GuildBase';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import type { GuildInfo_Guild_S2C as GuildInfo } from '#client/proxy/proto/GuildProto';
import { addedUp } from '#client/rules/entries';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

type Flag = Pick<GuildInfo, 'icon' | 'avatar' | 'name'>;
/** `score`: the own guild's first. `breakRouteNum`: routes that it has broken through. */
export class GuildWarResultViewVo {
  myGuild!: Flag;
  enemyGuild: Flag | null = null;
  score: readonly number[] = [0, 0];
  result = Result.EBattleResultDraw;
  breakRouteNum = 0;
}

type Outcome = { text: string; rewards: string; sound: string; effect: 'win' | 'draw' | 'lose' };
/**
 * Looked up by result. A value without an entry gives undefined despite the declared type, which
 * is why the users below guard the access.
 */
const OUTCOMES: { [result: number]: Outcome } = {
  [Result.EBattleResultWin]: { text: '胜利', rewards: 'GuildWarWinRewards', sound: AudioConfig.Battle_Win, effect: 'win' },
  [Result.EBattleResultDraw]: { text: '平局', rewards: 'GuildWarDrawRewards', sound: AudioConfig.Battle_Win, effect: 'draw' },
  [Result.EBattleResultLose]: { text: '惜败', rewards: 'GuildWarLoseRewards', sound: AudioConfig.Battle_Fail, effect: 'lose' },
};
const EFFECTS = ['win', 'draw', 'lose'] as const;
const NO_FLAG = { icon: '', avatar: '' };

/** How the evening has ended, and what comes by mail for it. */
@RefClass
export class GuildWarResultView extends GuildBaseView {
  override skinName = 'guild_war/prefabs/view/guild_war_result_view';
  @child(GameButton) accessor btn_back!: GameButton;
  @child(GameSprite) accessor avatar_bg_l!: GameSprite;
  @child(GameSprite) accessor avatar_l!: GameSprite;
  @child(GameSprite) accessor avatar_bg_r!: GameSprite;
  @child(GameSprite) accessor avatar_r!: GameSprite;
  @child(GameLabel) accessor name_lb_l!: GameLabel;
  @child(GameLabel) accessor name_lb_r!: GameLabel;
  @child(GameLabel) accessor score_lb_l!: GameLabel;
  @child(GameLabel) accessor score_lb_r!: GameLabel;
  @child(GameLabel) accessor result_lb!: GameLabel;
  @child(Node) accessor wenhao_img!: Node;
  @child(ListView) accessor ScrollView_reward!: ListView<RewardEntry>;
  @child(Node) accessor content!: Node;
  @child(Node) accessor _mask!: Node;
  readonly twList = new List<Tween<Node>>();
  #result = Result.EBattleResultDraw;

  override initRunData({ myGuild, enemyGuild, score, result, breakRouteNum }: GuildWarResultViewVo): void {
    this.#result = result;
    showFlag(this.avatar_l, this.avatar_bg_l, myGuild);
    showFlag(this.avatar_r, this.avatar_bg_r, enemyGuild ?? NO_FLAG);
    // With a bye there is no flag to show, so both sprites turn transparent and the question mark
    // takes their place.
    for (const flag of [this.avatar_r, this.avatar_bg_r]) flag.node.opacity = enemyGuild ? 255 : 0;
    this.name_lb_l.string = myGuild.name;
    this.name_lb_r.string = enemyGuild ? enemyGuild.name : i18n('轮空');
    this.wenhao_img.active = !enemyGuild;
    [this.score_lb_l.string, this.score_lb_r.string] = [String(score[0] ?? 0), String(score[1] ?? 0)];
    const outcome = OUTCOMES[result];
    this.result_lb.string = i18n(outcome?.text ?? '');
    // Goes through the effects of all three outcomes, so those of an earlier result are hidden
    // when the view is filled again.
    for (const name of EFFECTS) for (const effect of this.#effects(name)) effect.node.opacity = outcome?.effect === name ? 255 : 0;
    if (outcome) AudioMgr.Ins.playSound(outcome.sound);
    // Joins the rewards for the outcome with those for broken routes. The break table starts at
    // one route: breakRouteNum 2 reads index 1, while 0 reads index -1, finds nothing and adds no
    // reward.
    const rewards = addedUp([...(outcome && ConstLO.json<RewardTriple[]>(outcome.rewards)) ?? [],
      ...ConstLO.json<RewardTriple[][]>('GuildWarBreakRewards')?.[breakRouteNum - 1] ?? []]);
    this.ScrollView_reward.dataProvider = rewards.flatMap(([type, code, num]) => {
      // A reward for which no loader is found gives an empty array, which flatMap drops, so the
      // list has no blank entry.
      const entityLoader = EntityDataLoader.Ins.getDataLoader({ type, code, num });
      return entityLoader ? { entityLoader } : [];
    });
  }

  override addEvents(): void {
    this.needs.tap(this.btn_back, this.onBackClick);
  }

  override updateView(): void {
    // The layout is updated one frame after the contents were set, and the mask starts another
    // frame later, when the content has its final size.
    this.needs.nextFrame(() => {
      this.content.getComponent(Layout)?.updateLayout();
      this.needs.nextFrame(this.playMask);
    });
  }

  override removeEvents(): void {
    this.#stopTweens();
    for (const name of EFFECTS)
      for (const effect of this.#effects(name)) {
        // An effect that is still loading, or still playing its entrance, would otherwise call
        // back into a view whose events are gone.
        effect.removeLoadCompletedHandle();
        effect.setCompleteListener(null);
      }
  }

  onBackClick(): void {
    this.close(true);
  }

  /** The panel unfolds below the light. */
  playMask(): void {
    // Ends an opening that is still running, so two tweens never work on the same mask.
    this.#stopTweens();
    // The stored result picks the pair of effects, and an unknown one falls back to the draw.
    const [entrance, waiting] = this.#effects(OUTCOMES[this.#result]?.effect ?? 'draw');
    const start = (): void => {
      // The entrance plays once, and its completion starts the waiting animation.
      entrance.playThen(entrance.animation, () => waiting.play(waiting.animation, true, true));
      // After 0.2 seconds the mask grows to full height within 0.3, so it is open after about half
      // a second. The tween then removes itself from the list, leaving just unfinished ones there.
      const opening = tween(this._mask).delay(0.2).to(0.3, { scaleY: 1 }).call(() => this.twList.remove(opening));
      // Folded before the tween starts, so that it grows from 0 and the panel stays covered during
      // the delay.
      this._mask.scaleY = 0;
      this.twList.add(opening);
      opening.start();
    };
    if (entrance.isLoaded) return start();
    // If the animation isn't loaded yet, mask and entrance wait for it together. The handler
    // removes itself first, so a later load can't start the sequence again.
    entrance.setLoadCompletedHandle(() => {
      entrance.removeLoadCompletedHandle();
      start();
    });
  }

  #stopTweens(): void {
    // Each tween leaves the list before it is stopped, so the loop gets shorter with every pass
    // and ends with an empty list.
    while (this.twList.length) this.twList.removeAt(0).stop();
  }

  #effects(name: string): [entrance: GameSpine, waiting: GameSpine] {
    // The names follow a fixed pattern: 'win' gives win_eff for the entrance and win_add_eff for
    // the waiting loop. Both nodes must exist in the prefab.
    return [`${name}_eff`, `${name}_add_eff`].map((each) => this.root.find(each)!.getComponent(GameSpine)!) as [GameSpine, GameSpine];
  }
}

/** Once for each evening. */
const SEEN = 'GuildWarResultSeen';

/** This evening's outcome; whoever hasn't fought gets nothing for it, and isn't told so. */
export function openResult(): void {
  const { self, opponent } = GuildWarModule.Ins;
  const outcome = GuildWarModule.Ins.getMyGuildBattleInfo();
  // Without an own side or a result there is nothing to show, and the call ends silently. A
  // missing opponent is allowed and is passed on as null, which the view shows as a bye.
  if (!self || !outcome) return;
  const { score, result, breakRouteNum } = outcome;
  openView('GuildWarResultView', UILayerType.View,
    Object.assign(new GuildWarResultViewVo(), { myGuild: self.guild, enemyGuild: opponent?.guild ?? null, score, result, breakRouteNum }));
}

export function openResultOnce(): void {
  const war = GuildWarModule.Ins;
  // This comes before the evening is marked as seen; otherwise a call made before the result is
  // there would use up the evening's one showing.
  if (!war.self?.selfEnrolled || !war.getMyGuildBattleInfo()) return;
  const evening = war.eveningId;
  // Only the latest evening is stored, so a new id differs from the saved one and lets the view
  // open again.
  if (UserCacheMgr.Ins.getData<string>(SEEN) === evening) return;
  UserCacheMgr.Ins.saveData(SEEN, evening);
  openResult();
}
