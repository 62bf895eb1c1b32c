/*
 * Fills a panel with the rewards of the present section, those of a goal section, and previews of
 * what comes later. updateView gets the goal as its argument and reads the present section from
 * HangUpModule. Both reward lists pass through entriesOf, while next walks the HangUpLO rows after
 * the present section and show puts what it finds into a slot or hides that slot. The upcoming
 * opening is filled in last, because updateView returns early when there is none.
 */
import { HangUpLO } from '#client/config/lo/HangUpLO';
import type { TargetRewardsLO } from '#client/config/lo/TargetRewardsLO';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonRewardBaseItem, type RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { nextOpening } from '#client/module/common/nextOpening';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { EColorType_Common_Enum, EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

type Reward = BaseEntityDataLoader;
/** Something that waits at a section further on. */
type Find = { section: number; reward: Reward };

const isFriend = ({ type }: Reward): boolean => type === EEntityType_Common_Enum.EEntityTypeHero;
/**
 * Orange is the lower bound, so colours with a higher enum number count too.
 */
const isPrecious = ({ type, color }: Reward): boolean => type === EEntityType_Common_Enum.EEntityTypeItem && color >= EColorType_Common_Enum.EColorTypeOrange;

/** Between the rims of the map. */
const ROOM = 600;

/** The trail map: what this section pays, what stands on the cup of the next goal, what is worth the long way, and what opens on it. */
@RefClass
export class HangupRewardPreviewView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangupRewardPreviewView';
  @child(ListView) accessor list!: ListView<RewardEntry>;
  @child(ListView) accessor content2!: ListView<RewardEntry>;
  @child(GameLabel) accessor lb_goal!: GameLabel;
  @child(GameLabel) accessor lb_section!: GameLabel;
  @child(CommonRewardBaseItem) accessor base_item_plus!: CommonRewardBaseItem;
  @child(CommonRewardBaseItem) accessor base_item_plus2!: CommonRewardBaseItem;
  @child(GameLabel) accessor lb_tips!: GameLabel;
  @child(GameLabel) accessor lb_tips_2!: GameLabel;
  @child(GameSprite) accessor img_next!: GameSprite;
  @child(GameLabel) accessor lb_next!: GameLabel;
  @child(GameLabel) accessor lb_next_name!: GameLabel;

  override updateView({ section, rewards }: TargetRewardsLO): void {
    // Without challenge info the panel behaves as if the player stood at section 1.
    const present = HangUpModule.Ins.challengeInfo?.sectionId ?? 1;
    this.lb_section.string = i18n`通过第${present}关`;
    this.content2.dataProvider = entriesOf(rewardsOf(present));
    // Later sections give more kinds of things than fit on the map at full size.
    this.content2.node.scale = Math.min(1, ROOM / this.content2.node.width);
    this.lb_goal.string = i18n`通过第${section}关，捧起奖杯`;
    // The goal's rewards come with the argument, so no HangUpLO row is looked up for them.
    this.list.dataProvider = entriesOf(EntityDataLoader.Ins.getRewardList(rewards.entites).entites);
    show(this.base_item_plus, this.lb_tips, next(present, isFriend));
    show(this.base_item_plus2, this.lb_tips_2, next(present, isPrecious));
    const opening = nextOpening();
    // An opening whose section is Infinity hides the parent node just as a missing one does.
    this.img_next.node.parent!.active = opening !== null && opening.section < Infinity;
    if (!opening) return;
    this.img_next.source = opening.row.pic;
    this.lb_next.string = i18n`第${opening.section}关`;
    this.lb_next_name.string = opening.row.name;
  }
}

const entriesOf = (rewards: Iterable<Reward>): RewardEntry[] => [...rewards].map((entityLoader) => ({ entityLoader }));

/**
 * Expects a section that has a HangUpLO row; next makes sure of that in its loop condition. The
 * spread gives a real array, on which find can be called.
 */
const rewardsOf = (section: number): Reward[] => [...EntityDataLoader.Ins.getRewardList(HangUpLO.get(section)!.passRewards.entites).entites];

/**
 * Starts one past the given section and stops at the first section without a row, so a gap in the
 * numbers would end the search. With after = 5, rows up to 8 and a wanted reward in 7, it returns
 * section 7; with none in 6 to 8 it returns null.
 */
function next(after: number, isWanted: (reward: Reward) => boolean): Find | null {
  for (let section = after + 1; HangUpLO.get(section); section++) {
    const reward = rewardsOf(section).find(isWanted);
    if (reward) return { section, reward };
  }
  return null;
}

function show(item: CommonRewardBaseItem, label: GameLabel, find: Find | null): void {
  // The parent node is switched, not the item itself. With no find, the item and label keep their
  // old content.
  item.node.parent!.active = find !== null;
  if (!find) return;
  item.data = { entityLoader: find.reward };
  label.string = i18n`第${find.section}关`;
}
