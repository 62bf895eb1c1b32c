/*
 * Composes the stall for a first recharge: animations, a chest, a hero, tabs, a buy button and a
 * column of reward drawers. The templates nest, `thing` in `drawer` and `drawer` in
 * `rewards_list`, while `lamp` is the tab of the tab bar. They are constants made when the module
 * loads, so `thing` must stand before `drawer`. `hint` picks the source of `topSpine1` and adds
 * the line above the buy button.
 */
import { Taken } from '#parts/Activity';
import { BigButton, SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Stall, StallName } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

const CHEST = 'activity/new_ui/345';

/**
 * The item is copied so that it can bear the name `item`; `effect` comes after it and so lies over
 * it.
 */
const thing = (
  <node width={96} height={96} ActView345RewardComp={{}}>
    {{ ...<Item size={94} />, name: 'item' }}
    <node name="effect" scale={0.7} GameSpine={{}} />
  </node>
);
/**
 * The list of 360 has room for three things: 3 × 96 + 2 × 12 = 312. Three drawers likewise fit the
 * column of 560 without scrolling: 3 × 168 + 2 × 14 = 532.
 */
const drawer = (
  <node width={600} height={168} ActView345Comp={{}}>
    <Picture name="item_bg" width={600} height={168} />
    <Caption name="item_title" size={28} outline={4} align="left" x={-262} y={48} width={300} height={40} />
    <Items name="reward_list" width={360} height={96} gap={12} x={-84} y={-16} item={thing} />
    <SmallButton name="btn_get" text="领 取" color="green" size={28} width={150} height={76} x={196} y={-8} />
    <Taken name="item_receive" x={66} y={-14} />
  </node>
);
/**
 * The picture has no source of its own; the two grounds for the normal and the selected state are
 * given to the tab component. Three lamps with gaps of 20 take 232 of the bar's 260.
 */
const lamp = (
  <node width={64} height={64} GameButton={{}} TabBarItemComponent={{ groundNormal: `${CHEST}/lamp_off`, groundSelected: `${CHEST}/lamp_on` }}>
    <Picture name="background" width={64} height={64} />
  </node>
);

/** The first recharge. Some zones have a `hint`, the others an entrance of their own. */
export const FirstPack = ({ name, hint = false }: { name: string; hint?: boolean }) => (
  <Stall name={name} light={`${CHEST}/light`}>
    <node
      name="topSpine1"
      x={-120}
      y={330}
      scale={1.4}
      GameSpine={{ source: hint ? 'activity/spine/ui_shouchong/ui_shouchong' : 'activity/spine/ui_chuxian_02/ui_chuxian_02' }}
    />
    <node name="topSpine2" y={540} GameSpine={{ source: 'activity/spine/ui_chuxian_01/ui_chuxian_01' }} />
    <node name="topSpine3" x={-120} y={330} scale={1.5} GameSpine={{ source: 'activity/spine/ui_xsth/ui_xsth', defaultAnimation: 'ui_xsth' }} />
    <node name="topSpine4" y={540} GameSpine={{ source: 'resources/spine/new_ui/ui_xingxing/ui_xingxing', defaultAnimation: 'ui_xingxing' }} />
    <StallName text="首次充值" y={546} />
    <Picture source={`${CHEST}/chest`} width={720} height={780} y={-210} />
    <node name="heroDynamicModel" width={320} height={360} anchorY={0} x={-130} y={160} scale={1.7} HeroDynamicModel={{}} />
    <TabBar name="tabbar_main" tab={lamp} width={260} height={64} gap={20} x={220} y={134} />
    {hint && <Caption name="hint_title" text="买一次，连拿三天" size={27} outline={4} color="#FFF3A0" x={176} y={380} width={320} height={44} />}
    <BigButton name="buyBtn" size={44} width={280} height={100} x={176} y={292} />
    <Items name="rewards_list" type="column" width={600} height={560} gap={14} y={-188} item={drawer} itemComponent="ActView345Comp" />
    <CloseButton name="closeBtn" x={310} y={584} />
  </Stall>
);
