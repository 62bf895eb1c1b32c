/*
 * A notice board with three rewards in a row, the time left and a button that leads on. The list,
 * the group with three captions and the group with two coins are laid out on one grid, so a change
 * to the item size or gap has to be carried over to both groups.
 */
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Stall } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

const BOARD = 'activity/new_ui/352';

/**
 * Items of 124 with a gap of 28 stand 152 apart, which gives the captions their x of -152, 0 and
 * 152. The coins use the same ±152, the outer places, which are free when a single centred reward
 * is shown; with three rewards they would cover two of them.
 */
export default (
  <Stall name="ActView352JumpView" light={`${BOARD}/light`}>
    <Picture source={`${BOARD}/post`} width={720} height={900} y={70} />
    <Picture source={`${BOARD}/sheet`} width={580} height={540} y={92} />
    <Text name="lb_title" text="三件悬赏" size={58} color="#B32420" y={304} width={440} height={78} />
    <Text name="lb_kind" text="花出去的，悬赏给你补回来" size={27} color="#5A3413" y={222} width={460} height={40} />
    <Items name="list_reward" width={480} height={130} gap={28} align="center" y={122} item={<Item size={124} />} />
    <node name="gp_kindTips">
      {['招募悬赏', '宝箱悬赏', '点券悬赏'].map((text, index) => (
        <Text text={text} size={24} color="#7B532D" x={(index - 1) * 152} y={36} width={146} height={34} />
      ))}
      <Picture source="shuzhi/bust_hero_39" width={250} height={290} x={-226} y={-250} />
    </node>
    <node name="gp_single">
      {[-1, 1].map((side) => <Picture source="activity/new_ui/3/coin_on" width={110} height={110} x={side * 152} y={118} angle={side * 14} />)}
    </node>
    <Text text="揭告示的时间还剩" size={24} color="#7B532D" x={-86} y={-12} width={230} height={36} />
    <Text name="_lb_time" size={27} color="#B32420" x={120} y={-12} width={190} height={38} />
    <node name="heroDynamicModel" width={240} height={300} anchorY={0} x={-226} y={-390} scale={1.5} HeroDynamicModel={{}} />
    <BigButton name="btn_go" text="去看看" size={38} width={320} height={98} x={70} y={-124} />
    <CloseButton x={310} y={540} />
  </Stall>
);
