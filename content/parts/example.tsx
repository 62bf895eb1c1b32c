import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { BigButton, SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { PlayerRow, type Value } from '#parts/PlayerRow';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';

/** How the screen's code calls the parts of its rows. */
const NAMES = { place: 'rankLb', medal: 'rank_img', head: 'playerHead_node', name: 'nameLb' };
const VALUES: readonly Value[] = [{ name: 'fightCapLb', icon: 'shuzhi/item_crossed-swords' }, { name: 'devoteLb', icon: 'shuzhi/item_trophy' }];

/** A screen of the kit, to copy from: place, tabs, rows of players, the own row below them. */
export const members = (
  <Screen>
    <Backdrop place="rooftops" />
    <Panel title="联盟成员" guest="hero_28" width={660} height={1040}>
      <TabBar name="tabBar" y={420} />
      <List
        name="list_member"
        y={48}
        height={660}
        emptyText="还没有成员"
        item={
          <PlayerRow names={NAMES} values={VALUES} presence>
            <SmallButton name="btn_appoint" text="任命" color="quiet" x={214} />
          </PlayerRow>
        }
      />
      <PlayerRow name="own" names={NAMES} values={VALUES} own y={-352} />
      <BigButton name="btn_invite" text="邀请" color="quiet" width={220} x={-180} y={-454} />
      <BigButton name="btn_devote" text="捐献" width={330} x={118} y={-454} />
    </Panel>
  </Screen>
);

export default themed('guild', members);
