/*
 * Lays out a game in which a frog eats dumplings from three leaves, each with its own pile, title,
 * count and button. Above the leaves a bar shows the score, with a star at its left end and a
 * reward button at its right. The pond and the leaves stay around the middle of the screen, while
 * title, help and close button follow its top edge.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { HelpButton } from '#parts/Events';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

const UI = 'activity/new_ui/18';
/** From the rear row to the one in front, the highest last. */
const PILE = [[-52, 24], [52, 24], [0, 16], [-27, 62], [27, 62], [0, 96]] as const;

/**
 * The three leaves stand at x -232, 0 and 232. In the pile the first ball is called img_icom and
 * the others ball_1 to ball_5, so the order of PILE also decides the names. The ice animation
 * comes after the pile and plays over it.
 */
const leaf = (index: number) => (
  <node name={`slot_${index}`} x={index * 232 - 232}>
    <node name="img_bg" y={-340}>
      <Picture source={`${UI}/leaf`} />
      <node name="gp_pile">{PILE.map(([x, y], place) => <Picture name={place ? `ball_${place}` : 'img_icom'} width={82} height={82} x={x} y={y} />)}</node>
      <node name="ice_spine" y={90} GameSpine={{ source: 'activity/new_spine/ui_bql/ui_bql' }} />
    </node>
    <Surface name="img_title" piece="card" width={212} height={80} y={-426}>
      <Text name="lb_title" size={26} y={15} width={196} height={36} />
      <Text name="lb_num" size={24} color={SOFT_INK} y={-17} width={196} height={34} />
    </Surface>
    <BigButton name="ColorBtn" text="" width={200} height={88} size={36} y={-530} />
  </node>
);

/**
 * The tongue comes after the leaves so that it passes over them. It is anchored at its top, so a
 * larger scaleY stretches it downwards from the mouth. collectEffect sits exactly on the star.
 * _block_panel is last and covers the screen, so while it is active it takes the touches meant for
 * the buttons below it.
 */
export default (
  <node name="ActView18" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
    <Picture source={`${UI}/pond`} />
    <node width={720} height={1280}>
      <Picture name="frog" source={`${UI}/frog`} y={28} />
      <node name="drift_parent" />
      <node name="_list">{[0, 1, 2].map(leaf)}</node>
      <Picture name="tongue" source={`${UI}/tongue`} anchorY={1} y={-72} scaleY={0.45} />
      <Bar name="bonus_points_pro_bar" width={440} height={28} x={-12} y={345} />
      <Caption name="lb_score" size={24} outline={4} x={-12} y={346} width={240} height={36} />
      <Picture name="satrCollectNode" source={`${UI}/star`} width={92} height={92} x={-232} y={345} />
      <node name="collectEffect" x={-232} y={345} GameSpine={{ source: 'activity/new_spine/ui_tujian/ui_tujian' }} />
      <node name="btnNode" width={112} height={116} x={262} y={346} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="tile" width={112} height={116} />
        <Picture name="icon" width={82} height={82} y={4} />
      </node>
      <Surface name="gp_tips" piece="card" width={420} height={84} x={110} y={456}>
        <Text text="还差" size={26} color="#B3380A" x={-84} y={17} width={96} height={38} />
        <Text name="lbTips_num" size={26} color="#B3380A" align="left" x={-30} y={17} width={200} height={38} />
        <Text name="lbTips_name" size={25} y={-18} width={390} height={36} />
      </Surface>
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title text="吃汤圆" width={240} y={-56} />
      <HelpButton x={-308} y={-58} />
      <CloseButton x={308} y={-58} />
    </node>
    <node name="_block_panel" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} GameButton={{ Scale: 1, ClickSound: '' }} />
  </node>
);
