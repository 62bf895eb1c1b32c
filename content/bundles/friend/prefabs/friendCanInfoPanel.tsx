/*
 * Lays out the details of one dish: the plate with its state, time and rewards above, and below
 * either the player holding it or a note that the place is free. gp_holder and gp_free share the
 * same spot, and neither is switched off here, so the code that opens the panel has to hide one of
 * them. The buttons follow the same pattern: btn_giveup and btn_speedUp stand side by side, while
 * btn_capture is centred at the same height and overlaps both. The plate is stacked from back to
 * front as shine, board, dish and steam.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton, CostButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Power } from '#parts/Power';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Text } from '#parts/Text';

/**
 * Prefix for the plate and place pictures, so `${HOME}/shine` gives friend/new_ui/home/shine. The
 * steam skeleton lies under friend/new_spine and keeps its own full path.
 */
const HOME = 'friend/new_ui/home';

/** The card on the table: what is in the pot, and who sits before it. */
export default (
  <Panel title="料 理" guest="hero_24" width={640} height={950}>
    <Power x={176} y={392} />
    <node name="gp_plate" x={-150} y={238}>
      <Picture name="shine" source={`${HOME}/shine`} scale={1.25} y={16} />
      <Picture source={`${HOME}/board`} y={-74} scale={1.3} />
      <Picture name="img_dish" width={156} height={156} y={-6} />
      <node y={64} GameSpine={{ source: 'friend/new_spine/steam/steam', defaultAnimation: 'daiji' }} scale={0.5} />
    </node>
    <Text name="lb_name" size={34} align="left" x={-8} y={298} width={290} height={48} />
    <Text name="lb_state" size={26} color={SOFT_INK} align="left" x={-8} y={252} width={290} height={38} />
    <Text name="lb_time" size={40} color="#2F7D24" align="left" x={-8} y={202} width={290} height={54} />
    <Surface piece="inset" width={560} height={144} y={46} />
    <Text text="吃掉可获得" size={22} color={SOFT_INK} align="left" x={-262} y={98} />
    <Items name="rewardList" width={540} height={104} y={32} gap={6} align="center" item={<Item size={82} />} />
    <node name="gp_holder" y={-158}>
      <TeamPhoto mount="frame" x={-140} label="lb_power" />
      <PlayerHead name="holderHead" x={64} y={56} />
      <Text name="lb_holder" size={26} align="left" x={122} y={66} width={160} height={38} />
      <Text text="正守着这锅料理" size={22} color={SOFT_INK} align="left" x={122} y={34} width={160} height={32} />
      <Text name="lb_guard" size={22} color={SOFT_INK} x={152} y={-40} width={250} height={70} />
    </node>
    <node name="gp_free" y={-158}>
      <Picture source={`${HOME}/place`} scale={1.2} y={10} />
      <Text name="lb_free" size={25} color={SOFT_INK} y={-88} width={520} height={68} />
    </node>
    <BigButton name="btn_giveup" text="放 弃" color="red" width={220} x={-150} y={-396} />
    <CostButton name="btn_speedUp" text="立即享用" width={270} x={128} y={-396} />
    <CostButton name="btn_capture" text="占 领" width={330} size={36} y={-396} />
  </Panel>
);
