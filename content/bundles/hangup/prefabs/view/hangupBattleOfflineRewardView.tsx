/*
 * Lays out the offline reward screen as a bus ride by night: two description lines, the bus on its
 * road between two levels, the rewards earned and a button to close. The groups gp_top, gp_mid,
 * gp_reward and gp_bottom each have their own origin, so moving one carries its children along.
 */
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const UI = 'hangup/new_ui';
/**
 * Eight dots take 8 * 22 + 7 * 26 = 358, which fits the 380 of poList. They have no names, so they
 * can only be told apart by their order.
 */
const DOTS = 8;
/**
 * The name is what the text is later set by; y counts from the centre of gp_top, so 66 lands at
 * 398 + 66 = 464.
 */
const line = (name: string, y: number, size: number) => (
  <node name={name} width={640} y={y} GameRichText={{ fontSize: size, maxWidth: 640, horizontalAlign: 'center', outlineWidth: 4, outlineColor: '#1A1450' }} />
);

/**
 * The passenger starts inactive and its head has no picture yet. The head is 58 wide in a mask of
 * 50 by 48, so its rim is clipped. The title hangs from a node of height 0 pinned to the top,
 * which keeps it 56 below the screen edge at any height.
 */
export default (
  <Screen name="hangupBattleOfflineRewardView">
    <Picture source={`${UI}/night/road`} width={720} height={1600} />
    <node name="gp_top" y={398}>
      {line('lb_desc', 66, 30)}
      {line('lb_desc2', 22, 25)}
    </node>
    <node name="gp_mid" y={70}>
      <node name="effect3" GameSpine={{ source: 'hangup/new_spine/ui_bashi/ui_bashi' }} />
      <node name="creeps" y={-64} />
      <node name="role" x={-96} y={-70} GameSpine={{ source: 'hangup/new_spine/dogBus/dogBus', defaultAnimation: 'daiji' }} />
      <node name="passenger" active={false}>
        <node width={50} height={48} Mask={{ radius: 12 }}>
          <Picture name="head" width={58} height={58} y={-7} />
        </node>
      </node>
      <Surface piece="pill_dark" width={660} height={58} y={252} opacity={210} />
      <Caption name="lb_level1" size={27} x={-262} y={252} width={124} height={40} outline={0} />
      <Caption name="lb_level2" size={27} color="#FFE27A" x={262} y={252} width={124} height={40} outline={0} />
      <node name="poList" width={380} height={24} y={252} Layout={{ type: 'row', gapX: 26, align: 'center' }}>
        {Array.from({ length: DOTS }, () => <Picture source={`${UI}/lixianshouyi_img_dian1`} width={22} height={22} />)}
      </node>
      <Item name="base_item_plus" size={128} x={266} y={66} />
    </node>
    <node name="gp_reward" y={-128}>
      <Surface piece="btn_small_orange" width={250} height={46} />
      <Caption text="累积产出资源" size={26} y={2} width={230} height={36} />
      <List name="ScrollView_reward" type="grid" width={640} height={262} gap={14} padding={8} y={-164} item={<Item size={112} />} />
    </node>
    <node name="gp_bottom" y={-530}>
      <node width={640} height={40} y={78} Layout={{ type: 'row', gapX: 8, align: 'center' }}>
        <Caption text="已累积产出：" size={24} color="#C9D2FF" />
        <Caption name="countdownLb" text="00:00:00" size={26} color="#FFE27A" />
      </node>
      <BigButton name="blueButton" text="我知道了" size={48} width={420} height={112} y={-10} />
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title text="离线狗巴士" width={300} y={-56} />
    </node>
  </Screen>
);
