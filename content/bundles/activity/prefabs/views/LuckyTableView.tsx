/*
 * Lays out a garden track on which a snail runs past cells of prizes and stops at one, with the
 * count of matches and the start button below. The background comes first, then the track, then
 * the controls, so the controls stay in front of the snail. Top and bottom controls hang from
 * nodes of no height pinned to the screen's edges, and their `y` counts from that edge.
 */
import { TimeLeft } from '#parts/Activity';
import { HelpButton, PlayButton } from '#parts/Events';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

const UI = 'activity/new_ui/15';

/**
 * A prize on the track. The light is 260 wide in a cell of 150 and so spills 55 over each side;
 * being the first child it stays behind the leaves and the icon.
 */
const cell = (
  <node name="_luckyTableItem_creator" width={150} height={150} LuckyTableItemComp={{}}>
    <Picture name="img_chosen" source={`${UI}/light`} width={260} height={260} />
    <Picture name="img_leaves" width={160} height={160} />
    <Picture name="img_icon" width={66} height={66} y={6} />
    <Caption name="lb_num" size={28} outline={5} y={-42} width={110} height={40} />
  </node>
);

/**
 * The cells' parent is shifted by (12, -36) against the arrows and the snail. A place read in one
 * of these nodes has to be corrected by that much before it is used in the other. The snail comes
 * last and is drawn over both.
 */
const track = (
  <node>
    <node name="_reward_parent" x={12} y={-36}>{cell}</node>
    <node name="_arrowParent">
      <Picture name="_arrow_creator" width={150} height={150} />
    </node>
    <Picture name="_car" source={`${UI}/snail`} width={150} height={210} />
  </node>
);

/**
 * `_blockNode` has to stay the last child, since only there does it lie over all the rest, the
 * close button included. The desk hangs downwards from 296 above the lower edge because its anchor
 * is at its top.
 */
export default (
  <node name="LuckyTableView" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
    <Picture source={`${UI}/garden`} />
    <node width={720} height={0} Widget={{ bottom: 296 }}>
      <Picture source={`${UI}/desk`} anchorY={1} />
    </node>
    {track}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title width={310} y={-52} />
      <HelpButton x={-308} y={-52} />
      <TimeLeft x={0} y={-128} />
      <CloseButton x={308} y={-52} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Picture name="img_own" width={88} height={88} x={-272} y={212} />
      <Caption text="火柴" size={26} outline={4} x={-200} y={240} width={80} height={36} />
      <Caption name="lb_own" size={34} outline={5} x={-200} y={202} width={90} height={46} />
      <PlayButton name="btn_run" text="点火起跑" size={46} width={480} height={124} x={96} y={202} />
      <Caption text="停在哪棵菜前，菜心就归你！" size={28} outline={4} y={66} width={400} height={44} />
    </node>
    <node name="_blockNode" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} />
  </node>
);
