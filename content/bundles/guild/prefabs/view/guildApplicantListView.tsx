/*
 * Lists those who ask to join a guild, each row with its own buttons to refuse or accept, and two
 * more below for the whole list. `themed` wraps the finished screen, so the guild look covers
 * backdrop, panel and rows.
 */
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { BigButton, SmallButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { PlayerRow } from '#parts/PlayerRow';
import { Screen } from '#parts/Screen';

/**
 * The buttons span 64 to 168 and 180 to 284, inside the row's right edge at 302.
 */
const applicant = (
  <node width={604} height={108} GuildApplicantItem={{}}>
    <PlayerRow width={604} names={{ head: 'playerHead_node', name: 'nameLb' }} values={[{ name: 'fightCapLb', icon: 'shuzhi/item_crossed-swords' }]} room={236}>
      <SmallButton name="btn_reject" text="拒绝" color="quiet" width={104} x={116} />
      <SmallButton name="btn_agree" text="同意" color="green" width={104} x={232} />
    </PlayerRow>
  </node>
);

/**
 * The list ends at 40 - 365 = -325, above the buttons centred on -392.
 */
export default themed('guild', (
  <Screen name="guildApplicantListView">
    <Backdrop place="rooftops" />
    <Panel title="申请列表" guest="hero_43" width={660} height={940}>
      <List
        name="list"
        y={40}
        width={620}
        height={730}
        gap={8}
        item={applicant}
        empty={<Empty text="门口还没有人" who="hero_43" beside="red-paper-lantern" />}
      />
      <BigButton name="btn_rejectAll" text="全部拒绝" color="quiet" width={250} x={-150} y={-392} />
      <BigButton name="btn_agreeAll" text="全部同意" width={250} x={150} y={-392} />
    </Panel>
  </Screen>
));
