/*
 * Puts a scrolling row of chat partners on a rope above the shared conversation view. One template
 * serves two uses: gp_1 shows a partner with a removal button and a red dot, gp_2 a button for
 * finding a friend. Both groups lie on the same spot and start visible, so only one of them should
 * be left on in a given item.
 */
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Talk } from '#parts/Talk';
import { Caption } from '#parts/Text';

/** Each partner looks out of a lantern on the rope. */
const partner = (
  <node width={116} height={150} GameButton={{}} ChatPmPlayerItem={{}}>
    <node name="gp_1">
      <Picture name="select_img" source="chat/new_ui/chosen" y={14} />
      <PlayerHead name="player_head_node" y={14} />
      <Caption name="player_name_lb" size={20} y={-52} width={118} height={40} />
      <node name="new_tip_gp" x={40} y={52}>
        <RedDot />
      </node>
      <node name="rm_btn" width={40} height={40} x={-42} y={54} GameButton={{}}>
        <Picture source="resources/ui/kit/close" width={30} height={30} opacity={210} />
      </node>
    </node>
    <node name="gp_2">
      <node name="add_btn" width={100} height={110} y={10} GameButton={{}}>
        <Picture source="resources/ui/kit/icon_add" width={60} height={60} y={10} />
        <Caption text="找朋友" size={22} y={-40} />
      </node>
    </node>
  </node>
);

/**
 * Five lanterns need 5 * 116 + 4 * 6 = 604 units, just over the 600 available, hence the
 * scrolling.
 */
export default (
  <Talk name="ChatPmView" above={190}>
    <node width={720} height={200} Widget={{ top: 0, left: 0, right: 0, inSight: true }}>
      <Picture source="chat/new_ui/rope" width={720} height={200} />
      <Items name="pm_head_list" x={-50} y={8} width={600} height={160} gap={6} scrolls item={partner} />
    </node>
  </Talk>
);
