/*
 * A date at dinner played as a board game: dice move a figure over tiles that hold rewards. The
 * dinner picture hangs from the top edge, the round's progress and the dice buttons stand on the
 * bottom edge, and the board hangs from a point 610 below the top. That point has no size, so
 * everything in it is measured from the point itself. The daily note comes last because it has to
 * cover the whole page, buttons included. In the progress strip the claim button and the stamp
 * share x 240, one for a reward still to be taken, one for a reward already taken.
 */
import { INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Page, TimeLeft } from '#parts/Activity';
import { SmallButton } from '#parts/Button';
import { CheckBox } from '#parts/CheckBox';
import { HelpButton, NamedStrip, PlayButton, SideTile } from '#parts/Events';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, RedDot } from '#parts/Pieces';
import { inkOn, Sheet } from '#parts/Street';
import { Caption, Text } from '#parts/Text';

/**
 * Holds the pictures of this page alone, such as the dinner, the bubble and the shade under the
 * figure; the stamp and the sugar cube come from shared folders and are named in full.
 */
const UI = 'activity/ui/343/ui';
/**
 * Each animation lies in a folder of its own name, hence paths like `ui_dianji/ui_dianji`. For the
 * three `ui_` effects the animation to play has that name too, while the dice in `touzi` play
 * `default`; a wrong name here shows up only when the page runs.
 */
const SPINE = 'activity/new_spine';

/** What lies on a chocolate: a reward, or a shop that has opened. */
const cell = (
  <node name="cell" Act343RewardEntity={{}}>
    <node name="build_normal_eff" y={34} GameSpine={{ source: `${SPINE}/ui_xingxing/ui_xingxing`, defaultAnimation: 'ui_xingxing' }} />
    <Picture name="build_img" width={130} height={130} y={42} />
    <node name="special_txt_img">
      <Caption name="special_Label" size={27} color="#FFF3B0" outline={5} y={-16} width={130} height={38} />
    </node>
    <node name="reward_gp" y={10}>
      <Picture name="qipao_img" source={`${UI}/bubble`} width={74} height={74} />
      <Picture name="item_icon" width={52} height={52} />
      <Caption name="num_lb" size={24} outline={4} x={20} y={-20} width={70} height={32} />
    </node>
    <node name="build_eff" y={30} GameSpine={{ source: `${SPINE}/ui_kaixiang/ui_kaixiang`, defaultAnimation: 'ui_kaixiang' }} />
    <node name="click_node" width={84} height={72} y={4} />
  </node>
);

/**
 * The order of the layers is the order of drawing: ground, tiles, what lies on them, the mark of
 * the destination, and the figure on top, so that nothing on a tile hides it. There is one tile
 * and one cell, neither with a position, and `bg_img` and `tile` name no picture, so all of that
 * has to be set at run time by these node names. The ground is 900 wide and reaches 90 past each
 * side of the 720 page. A tile's anchor of 0.57 puts its point about 8 above the middle of the 116
 * high picture.
 */
const board = (
  <node name="board">
    <Picture name="bg_img" width={900} height={900} />
    <node name="start_point" />
    <node name="tile_layer">
      <Picture name="tile" width={140} height={116} anchorY={0.57} />
    </node>
    <node name="reward_show_layer">{cell}</node>
    <node name="destination_eff" active={false} GameSpine={{ source: `${SPINE}/ui_dianji/ui_dianji`, defaultAnimation: 'ui_dianji' }}>
      <Caption name="reach_des_label" size={26} color="#FFF3B0" outline={5} y={-30} width={150} height={38} />
    </node>
    <node name="role_show_layer">
      <node name="role" Act343RoleEntity={{}}>
        <Picture source={`${UI}/shade`} width={84} height={26} />
        <node name="figure" y={2} scale={0.62} RoleSpine={{ defaultAnimation: 'daiji' }} />
      </node>
    </node>
  </node>
);

/** Once a day it lies over the table, until somebody taps it. */
const note = (
  <node name="tip_block_panel" width={720} height={1218} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
    <node width={800} height={1700} GameSprite={{ source: 'resources/ui/kit/card', type: 'sliced', color: '#2A1030' }} opacity={170} />
    <Sheet material="paper" width={560} height={500}>
      <Text text="今天的菜单" size={34} color={inkOn('paper')} y={196} width={460} height={48} />
      <Text name="tip_box_name_lb" size={28} color={INK} y={142} width={460} height={40} />
      <Item name="tip_big_reward_base_item" size={120} y={56} />
      <Text text="路上还有" size={24} color={inkOn('paper')} y={-34} width={460} height={34} />
      <Items
        name="tip_listView"
        width={480}
        height={90}
        y={-104}
        gap={12}
        align="center"
        item={
          <node width={84} height={84} ActView343TipItemComp={{}}>
            <Item name="baseItemNode" size={84} />
          </node>
        }
      />
      <Text text="点一下，开始约会" size={24} color={inkOn('paper')} y={-196} width={460} height={34} />
    </Sheet>
  </node>
);

/** Two at dinner, and the board between them. */
export default (
  <Page name="ActView343">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${UI}/dinner`} anchorY={1} />
      <Title text="甜蜜约会" width={290} y={-52} />
      <HelpButton name="help_btn" x={-308} y={-52} />
      <TimeLeft x={274} y={-136} label="lb_time" />
    </node>
    {pinned({ top: 610, centerX: 0 }, (
      <node width={0} height={0}>
        {board}
        <node name="dice_eff" y={-10} active={false} GameSpine={{ source: `${SPINE}/touzi/touzi`, defaultAnimation: 'default' }} />
        <Caption name="spe_des_label" size={34} color="#FFF3B0" outline={6} y={-70} width={420} height={50} />
        <SideTile name="preview_btn" icon="magnifying-glass-tilted-left" text="预览" x={-306} y={-196} />
        <SideTile name="conver_btn" icon="shopping-bags" text="集市" x={306} y={-196} />
      </node>
    ))}
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Caption name="lb_sub_name" size={24} outline={4} y={332} width={480} height={34} />
      <NamedStrip name="cur_round_lb" caption="reward_desc_lb" y={262}>
        <Bar name="round_pro_bar" color="red" width={230} height={26} x={-66} dark />
        <Caption name="pro_lb" size={24} outline={4} x={-66} />
        <node name="get_reward_node" width={96} height={88} x={102}>
          <Item name="reward_item" size={76} />
        </node>
        <SmallButton name="get_reward_btn" text="领 取" color="green" width={162} height={74} size={30} x={240} />
        <RedDot name="reward_dot" x={316} y={36} />
        <Picture name="getImg" source="activity/new_ui/hub/stamp" width={130} height={56} x={240} />
      </NamedStrip>
      <Surface piece="pill_dark" width={196} height={50} x={-238} y={178}>
        <Picture source="shuzhi/item_sugar-cube" width={42} height={42} x={-72} />
        <Caption name="has_num_lb" size={24} x={22} width={130} height={34} />
      </Surface>
      <node name="togg_btn_node" x={212} y={178}>
        <CheckBox name="toggle_skip" text="跳过动画" size={25} color="#7A2A4A" />
      </node>
      <PlayButton name="use_one_btn" text="掷1次" color="blue" width={304} x={-184} y={84} />
      <PlayButton name="use_ten_btn" text="掷10次" width={350} size={42} x={160} y={84} />
    </node>
    {note}
  </Page>
);
