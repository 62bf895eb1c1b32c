/*
 * Shows the guild's bosses as a grid of cards inside one panel, with `boss` as the template for
 * each card.
 */
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * The model stands in a node lowered by 70 inside a rounded mask of 176, so whatever reaches past
 * that square is cut off. The cross, the level and the name come after the mask and are therefore
 * drawn over the model, uncut.
 */
const boss = (
  <node width={196} height={270} GuildTranscriptBossInfoItem={{}}>
    <Surface piece="card" width={196} height={264} />
    <Picture name="root_bg_img" width={184} height={184} y={30} />
    <Picture source="guild/new_ui/boss/night" />
    <node width={176} height={176} y={30} Mask={{ radius: 16 }}>
      <node width={176} height={176} y={-70}>
        <node name="model" scale={0.66} RoleSpine={{ defaultAnimation: 'daiji' }} />
      </node>
    </node>
    <Picture name="death_img" source="shuzhi/item_cross-mark" width={84} height={84} y={30} />
    <Surface piece="pill_dark" width={56} height={40} x={-66} y={108} />
    <Caption name="level_lb" size={24} x={-66} y={108} width={50} height={34} />
    <Caption name="boss_name_lb" size={23} y={-60} width={184} height={32} />
    <SmallButton name="rank_btn" text="排名" color="quiet" size={22} width={120} height={52} y={-100} />
  </node>
);

/**
 * Three cards fit side by side: 3 × 196 + 2 × 12 = 612 of 620. A wider card or gap would drop the
 * grid to two.
 */
export default themed('guild', (
  <Screen name="guildTranscriptBossListView">
    <Backdrop place="rooftops" />
    <Panel title="首领图鉴" guest="hero_32" width={676} height={1080}>
      <List name="list" type="grid" y={-24} width={620} height={950} gap={12} item={boss} />
    </Panel>
  </Screen>
));
