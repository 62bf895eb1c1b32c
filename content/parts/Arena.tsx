/*
 * Provides the layout that arenas share and the rows for fights that are remembered. ArenaSheet
 * pins a header with the ways to ranks, prizes, records and rules to the top, and stretches a
 * sheet with the list of rivals between a given height and the home menu. DuelRow mirrors one Side
 * for both fighters and takes the node names from the caller, and DuelPanel puts such rows into a
 * panel above an audience.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Ledge, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { IconTile } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { PlayerRow, type Value } from '#parts/PlayerRow';
import { ResourceBar } from '#parts/ResourceBar';
import { TeamChoice } from '#parts/TeamChoice';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties, PrefabNode } from '#prefab/vocabulary';

/** Up to the menu of the home screen. */
const MENU = 118;
/**
 * The names are what a rival row is filled by; the icons tell power and grade apart without words.
 */
const VALUES: readonly Value[] = [{ name: 'lb_power', icon: 'shuzhi/item_crossed-swords' }, { name: 'lb_grade', icon: 'shuzhi/item_trophy' }];
/**
 * The same values under other names, because the player's row and the rivals are on one sheet and
 * a search by name must not mix them up.
 */
const OWN_VALUES: readonly Value[] = [{ name: 'own_power', icon: 'shuzhi/item_crossed-swords' }, { name: 'own_grade', icon: 'shuzhi/item_trophy' }];

/**
 * btn_fight has no text of its own. Two captions lie over it instead, the call to fight at y 15
 * and the stake at y -19, so both must move along with the button.
 */
const rival = (
  <PlayerRow names={{ place: 'lb_rank', name: 'lb_name' }} values={VALUES} width={660} room={166}>
    <SmallButton name="btn_fight" width={150} height={84} x={244} />
    <Caption text="挑 战" size={28} x={244} y={15} width={130} height={38} outlineColor="#7A4312" />
    <Caption name="lb_stake" size={21} color="#FFF6C8" x={244} y={-19} width={136} height={30} outlineColor="#7A4312" />
  </PlayerRow>
);

/**
 * Used when ArenaSheet gets no own row. A replacement stands at the same place, 10 above the foot
 * of the sheet, and needs to fit into the 128 that the list leaves free there.
 */
const ownRow = (
  <PlayerRow names={{ place: 'own_rank', head: 'own_head', name: 'own_name' }} values={OWN_VALUES} own width={690} room={212}>
    <TeamChoice x={182} y={2} scale={0.8} />
    <SmallButton name="btn_refresh" text="换一批" color="quiet" width={112} height={72} x={280} />
  </PlayerRow>
);

/** What both arenas have: ways to ranks, prizes and records, rivals, and the player's own place below them. `children` stand on the ground of the arena. */
export function ArenaSheet({ name, top = 500, own = ownRow, children }: { name: string; top?: number; own?: PrefabNode; children?: Children }): PrefabNode {
  // The sheet is held by two edges, so its height follows the screen: at 1280 with top 500 it is
  // 1280 - 500 - 118 = 662, close to the 660 written here. The list inside keeps 18 above and 128
  // below. The panel reaches 40 further down than the sheet, behind the menu's edge. children are
  // drawn over the resource bar but under the four tiles, which stay visible.
  return (
    <node name={name} width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
      {pinned({ top: 0 }, (
        <node width={720} height={600}>
          <ResourceBar name="resourceBar" width={300} x={-190} y={258} />
          {children}
          <IconTile name="btn_reward" text="奖励" icon="shuzhi/item_wrapped-gift" x={-310} y={58} />
          <IconTile name="btn_rank" text="排行" icon="shuzhi/item_trophy" x={-310} y={-44} />
          <IconTile name="btn_record" text="记录" icon="shuzhi/item_scroll" x={310} y={58} />
          <IconTile name="btn_help" text="规则" icon={`${KIT}/help`} x={310} y={-44} />
        </node>
      ))}
      {pinned({ top, bottom: MENU }, (
        <node width={720} height={660}>
          {pinned({ top: 0, bottom: -40 }, <Surface name="img_panel" piece="panel" width={720} height={700} />)}
          {pinned({ top: 18, bottom: 128 }, <List name="list" item={rival} gap={8} padding={4} width={676} height={500} emptyText="对手们还在路上" />)}
          {pinned({ bottom: 10 }, own)}
        </node>
      ))}
    </node>
  );
}

/** One side of a fight that is remembered. Its texts keep away from the slash between the two. */
function Side({ head, name, score, crown, side }: { head: string; name: string; score: string; crown: string; side: -1 | 1 }) {
  // Text is 196 wide and centred here, so on the left it reaches from -216 to -20 and on the right
  // from 20 to 216, which leaves 40 free for the slash. Heads and crowns are mirrored by
  // multiplying with side; the crown tilts by 18 on the left and by -18 on the right.
  const text = side < 0 ? -118 : 118;
  return (
    <node width={640} height={178}>
      <PlayerHead name={head} x={side * 264} y={2} />
      <Picture name={crown} source="shuzhi/item_crown" width={54} height={54} x={side * 290} y={54} angle={side * -18} />
      <Caption name={name} size={25} x={text} y={29} width={196} height={36} />
      <node name={score} x={text} y={-4} width={196} GameRichText={{ fontSize: 21, horizontalAlign: 'center' }} />
    </node>
  );
}

/**
 * Node names for a DuelRow, so that views with different lookups can share it. In each pair the
 * first entry is the left side and the second the right; swapping them in one pair alone would mix
 * the fighters' data.
 */
export interface DuelNames {
  head: [string, string];
  name: [string, string];
  score: [string, string];
  crown: [string, string];
  /**
   * Name of the background picture, which lets a view find it and exchange the default art.
   */
  ground: string;
  /**
   * Name of the replay button. The statistics button and the time have fixed names and are not
   * part of this.
   */
  watch: string;
}

/** A fight that is remembered: both sides, who won, and the ways to see it again. */
export function DuelRow({ names, ...place }: NodeProperties & { names: DuelNames }) {
  // Both sides are as large as the row and share its centre, so their offsets count from the row's
  // middle. The background comes first and the time and buttons last, to stay on top.
  const { head, name, score, crown, ground, watch } = names;
  return (
    <node width={640} height={178} {...place}>
      <Picture name={ground} source="season_arena/new_ui/duel" width={640} height={178} />
      <Side head={head[0]} name={name[0]} score={score[0]} crown={crown[0]} side={-1} />
      <Side head={head[1]} name={name[1]} score={score[1]} crown={crown[1]} side={1} />
      <Surface piece="pill_dark" width={148} height={36} y={66} />
      <Text name="lb_time" size={20} color="#FFFFFF" y={66} width={128} height={28} />
      <SmallButton name={watch} text="回放" width={96} height={56} x={-52} y={-54} />
      <SmallButton name="btn_statistics" text="统计" color="quiet" width={96} height={56} x={52} y={-54} />
    </node>
  );
}

/** All fights that are remembered, before an audience; `empty` leads whoever has had none to the first. */
export const DuelPanel = (
  { item, empty, ...panel }: Pick<Parameters<typeof Panel>[0], 'name' | 'title' | 'guest'> & { item: PrefabNode; empty: PrefabNode },
) => (
  <Panel width={690} height={1000} {...panel}>
    <List name="list" item={item} gap={10} padding={8} width={656} height={746} y={48} empty={empty} />
    <Ledge who={['hero_54', 'hero_16', 'hero_34', 'hero_28']} width={800} scale={0.8} y={-452} />
  </Panel>
);
