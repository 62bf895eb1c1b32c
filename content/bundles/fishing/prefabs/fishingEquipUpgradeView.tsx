/*
 * Builds the screen where a piece of gear has its attributes rerolled, with the current set on an
 * upper row and the new set on a lower one. Both rows come from the same cloth template, so they
 * look alike and differ only in the component attached. Sibling order gives the depth of the tub:
 * tub_back, the spine figure, img_gear and then the front of the tub, so the gear appears to sit
 * inside it. The top and bottom groups are held to the screen edges by Widget, while everything
 * between is placed from the centre.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { BigButton, CostButton } from '#parts/Button';
import { GoalRow, LevelAttrRow, ThingTab } from '#parts/Fishing';
import { Items } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * Folder prefix for the still pictures, so `${UI}/tub` becomes fishing/new_ui/tub. The washer
 * skeleton is given by its full path and does not follow a change made here.
 */
const UI = 'fishing/new_ui';

/**
 * The flag changes only the component: true attaches FishingEquipUpgradeItemEffect, false attaches
 * WashedAttrComponent. The children keep the same names in both cases, so img_cloth, attrName and
 * attrValue must stay valid for either component when one of them is renamed.
 */
const cloth = (wet: boolean) => (
  <node width={170} height={180} {...(wet ? { FishingEquipUpgradeItemEffect: {} } : { WashedAttrComponent: {} })}>
    <Picture name="img_cloth" width={172} height={168} />
    <Text name="attrName" size={22} color="#5A3A20" y={16} width={108} height={30} />
    <Text name="attrValue" size={25} y={-14} width={108} height={34} color="#FFFFFF" />
  </node>
);

/**
 * Four cloths of 170 with three gaps of 4 come to 692 within the 716 width, which centres them at
 * x -261, -87, 87 and 261. The _refresh_effect_ nodes are not children of the row; they stand at y
 * 176 and at -267 + index * 178, giving -267, -89, 89 and 267, close over the cloths of
 * _newAttrList. Changing the cloth width, the gap or that row's y means moving the effects as
 * well.
 */
const line = (name: string, y: number, wet: boolean) => <Items name={name} gap={4} align="center" width={716} height={180} y={y} item={cloth(wet)} />;

/** Washing day on the pier: the raccoon scrubs, the gear's talents dry on the line. */
export default (
  <Screen name="fishingEquipUpgradeView">
    <Picture source={`${UI}/yard`} width={720} height={1600} />
    <node name="_newAttrItemBg" y={180} active={false}>
      <Picture source={`${UI}/gleam_3`} width={520} height={240} x={-130} opacity={110} />
    </node>
    <node name="_newAttrItemBg2" y={180} active={false}>
      <Picture source={`${UI}/gleam_5`} width={520} height={240} x={150} opacity={110} />
    </node>
    {line('_currentAttrList', 400, false)}
    {line('_newAttrList', 176, true)}
    {[0, 1, 2, 3].map((index) => <node name={`_refresh_effect_${index}`} x={-267 + index * 178} y={176} scale={0.8} active={false} GameSpine={{}} />)}
    <Surface piece="btn_small_brown" width={150} height={48} x={-285} y={508}>
      <Caption text="当前属性" size={24} y={2} />
    </Surface>
    <Surface piece="btn_small_green" width={150} height={48} x={-285} y={292}>
      <Caption text="新属性" size={24} y={2} />
    </Surface>
    <Caption name="lb_refresh_toast" size={30} y={290} width={420} height={48} />

    <Picture source={`${UI}/tub_back`} x={-164} y={-196} />
    <node x={-166} y={-258} scale={1.85} GameSpine={{ source: 'fishing/spine/washer/washer', defaultAnimation: 'daiji' }} />
    <Picture name="img_gear" width={150} height={150} x={-164} y={-156} />
    <Picture source={`${UI}/tub`} x={-164} y={-258} />
    {[[-320, -50, 48], [-8, -60, 36], [-300, 40, 28], [-20, 46, 44], [-340, -130, 28]].map(([x, y, size]) => (
      <Picture source={`${UI}/shimmer`} width={size} height={size} x={x} y={y} />
    ))}

    <node x={192} y={-112}>
      <Surface piece="panel" width={304} height={376} />
      <Text name="lb_gear" size={27} x={-40} y={154} width={180} height={38} />
      <Text name="lb_gear_level" size={25} color={SOFT_INK} x={100} y={154} width={80} height={38} />
      <Items name="list_level_attr" type="column" gap={2} width={256} height={84} y={84} item={<LevelAttrRow width={256} />} />
      <Items name="list_unlock" type="column" width={272} height={60} y={6} item={<GoalRow width={264} dark />} />
      <CostButton name="btn_upgrade" text="升 级" color="blue" width={264} height={88} y={-112} />
      <Text size={22} active={false} />
    </node>

    <node name="bottom" width={720} height={300} Widget={{ bottom: 0 }}>
      <BigButton name="_btn_save_attr" text="保 存" color="green" size={36} width={240} height={100} x={-222} y={84} />
      <CostButton name="btn_refresh" text="洗 练" size={40} width={420} height={104} x={132} y={86} />
      <Surface piece="menu_bar" width={720} height={176} y={-70} />
      <TabBar name="tabBar" width={700} height={140} gap={8} y={-66} tab={<ThingTab />} />
    </node>
    <node name="top" width={720} height={100} Widget={{ top: 0 }}>
      <Title text="渔具" width={240} />
      <CloseButton x={308} />
      <node name="btn_help" width={80} height={80} x={-308} GameButton={{}}>
        <Picture source={`${KIT}/help`} width={66} height={66} />
      </node>
    </node>
  </Screen>
);
