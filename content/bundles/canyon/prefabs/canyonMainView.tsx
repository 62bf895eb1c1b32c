/*
 * Builds the entry screen of the canyon from blocks pinned to the top or bottom edge, so that they
 * follow the edges on screens of different height. The ranking list lies between the two groups
 * and is pinned on both sides. Nodes that show changing values carry names and mostly start
 * without text, while fixed labels have theirs written here.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Backdrop } from '#parts/Backdrop';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RankRow } from '#parts/Ranks';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/** Up to the menu of the home screen. */
const MENU = 118;

/**
 * The offsets form a stack and have to be changed together. From the top, the scene starts at 118
 * and is 420 high, so it ends at 538, and the list begins at 556. From the bottom, the button row
 * starts at 128 and ends at 258, the player's own rank strip runs from 262 to 310, and the list
 * stops at 318. The 118 at the top is a separate number that only happens to equal MENU; changing
 * MENU moves just the lower blocks.
 */
export default (
  <Screen name="canyonMainView">
    <Backdrop place="canyon" />
    {pinned({ top: 14 }, <Title text="狗神保卫战" width={300} />)}
    {pinned({ top: 14, left: 14 }, <node name="help_btn" width={78} height={78} CommonButtonComponent={{}}>
      <Picture source={`${KIT}/help`} width={76} height={76} />
    </node>)}
    {pinned({ top: 16, right: 16 }, <CloseButton name="back_btn" />)}
    {pinned({ top: 118 }, (
      <node width={720} height={420}>
        <Surface piece="pill_dark" width={400} height={50} y={172} />
        <Caption name="countdown_tip_lb" size={23} align="right" x={-4} y={172} width={190} height={34} />
        <Caption name="countdown_lb" size={24} align="left" x={4} y={172} width={180} height={34} color="#FFE27A" />
        <Picture source="canyon/new_ui/pot" x={120} y={-80} />
        <node name="hero_model" width={130} height={170} anchorY={0} x={-90} y={-170} scale={1.3} RoleSpine={{ defaultAnimation: 'daiji' }} />
        <node name="zhujue_tip_node" x={-40} y={92}>
          <Surface piece="card" width={330} height={62} />
          <Text text="狗神在等我们，带上锅！" size={24} width={310} height={40} />
        </node>
        <node name="rank_btn" width={84} height={100} x={306} y={90} CommonButtonComponent={{}}>
          <Surface piece="tile" width={76} height={82} y={6} />
          <Picture source="shuzhi/item_trophy" width={50} height={50} y={12} />
          <Caption text="排行" size={22} y={-34} />
        </node>
        <Surface piece="pill_dark" width={170} height={60} x={120} y={-180} />
        <Caption name="cur_stage_lb" size={32} x={120} y={-180} width={160} height={46} color="#FFE27A" />
      </node>
    ))}
    {pinned({ top: 556, bottom: MENU + 200 },
      <List name="rank_list" item={<RankRow />} gap={6} padding={6} width={664} height={360} emptyText="还没有人出发" />)}
    {pinned({ bottom: MENU + 144 }, (
      <Surface piece="pill_dark" width={660} height={48}>
        <Caption name="rank_lb" size={24} align="left" x={-306} width={300} height={34} />
        <Caption name="stage_lb" size={24} align="right" x={306} width={300} height={34} color="#FFE27A" />
      </Surface>
    ))}
    {pinned({ bottom: MENU + 10 }, (
      <node width={720} height={130}>
        <Surface piece="pill_dark" width={240} height={54} x={-206} />
        <Picture name="buyIcon" source="shuzhi/item_national-park" width={48} height={48} x={-300} />
        <Caption name="buyTimes" size={24} x={-194} width={180} height={38} />
        <node name="btn_add" width={70} height={70} x={-84} CommonButtonComponent={{}}>
          <Picture source={`${KIT}/icon_add`} width={62} height={62} />
        </node>
        <node name="challenge_btn" width={360} height={112} x={154} ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', offsetX: 16 }}>
          <Surface name="spriteBg" piece="btn_yellow" width={360} height={112} />
          <Caption name="label" text="进入闯关" size={38} outline={5} outlineColor={BUTTON_OUTLINE} y={14} width={320} height={52} />
          <node name="costNode" y={34}>
            <Picture name="costIcon" width={36} height={36} />
            <Caption name="costNum" size={25} />
          </node>
        </node>
      </node>
    ))}
  </Screen>
);
