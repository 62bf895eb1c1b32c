/*
 * Lays out one panel with two pages, the dishes in view1 and the emojis in view2, and a tab bar
 * below them. Both pages take the same place and neither starts inactive, so view2 covers view1
 * until one of them is switched off. The names btn_info, bg_bottom and lb_cur_name occur in both
 * pages, so they have to be looked up within their own page and not from the root of the panel.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { BattleScene } from '#parts/battle/BattleStage';
import { BigButton, SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';
import type { PrefabNode } from '#prefab/vocabulary';

/**
 * The place is fixed at 262, 130, so two of these under one parent would lie on each other.
 */
const Info = ({ name }: { name: string }) => (
  <node name={name} width={64} height={64} x={262} y={130} GameButton={{}}>
    <Picture source={`${KIT}/help`} width={60} height={60} />
  </node>
);

/**
 * The template of a grid cell. Order matters: img_select comes right after the card and covers it,
 * while frame, icon and texts stay visible on top. The badge img_using is centred at 74, near the
 * upper edge at 88, and so stands out a little above the card.
 */
const dish = (
  <node width={184} height={176}>
    <Surface piece="card" width={184} height={176} />
    <Surface name="img_select" piece="card_active" width={184} height={176} />
    <Picture name="frame" width={120} height={50} y={-24} />
    <Picture name="icon" width={92} height={92} y={22} />
    <Text name="itemName" size={22} y={-66} width={170} height={30} />
    <Caption name="num" size={26} align="right" x={78} y={-32} width={90} height={34} />
    <Surface name="img_using" piece="btn_small_green" width={84} height={34} x={-40} y={74}>
      <Caption text="使用中" size={18} y={2} />
    </Surface>
  </node>
);

/**
 * Three dishes fit a line of the grid: 3 * 184 + 2 * 14 + 2 * 6 = 592 of 600. The list ends at
 * -186 - 189 = -375 and the button begins at -384, so a taller list would run into it.
 */
const dishes = (
  <node name="view1" width={612} height={900} y={26}>
    <Picture source="hangup/new_ui/kitchen" width={612} height={330} y={236} />
    <Picture source="hangup/new_ui/cannon" width={230} height={200} x={-120} y={176} />
    <Info name="btn_info" />
    <Surface name="bg_bottom" piece="panel_dark" width={250} height={110} x={160} y={150}>
      <Caption name="lb_cur_name" size={26} color="#FFE27A" y={30} width={220} height={34} />
      <Text text="攻击时长：" size={21} y={-2} color="#FFFFFF" />
      <Caption name="lb_leftTime" size={26} y={-30} />
    </Surface>
    <Text name="lb_detail" size={22} y={44} width={580} height={32} />
    <Text text="（仅探险）" size={20} color={SOFT_INK} y={16} />
    <List name="ScrollView" type="grid" gap={14} padding={6} width={600} height={378} y={-186} item={dish} />
    <BigButton name="btnUse" text="投 喂" size={36} width={300} height={88} y={-428} />
  </node>
);

/**
 * The mask cuts the tall background and the battle down to a window of 612 by 500. The battle's
 * components sit together on main, around the scene they work with. Further down, emojiitem lies
 * exactly over the card with the fixed picture, so that picture comes into sight only while
 * emojiitem is hidden.
 */
const emojis = (
  <node name="view2" width={612} height={900} y={26}>
    <node width={612} height={500} y={150} Mask={{}}>
      <Picture source="summoner/new_ui/fair" width={720} height={1140} y={246} />
      <node name="main" width={612} height={420} y={-30} HangupTorchBattleDebug={{}} BattleBlackboard={{}} BehaviorTree={{}} EffectManager={{}}>
        <BattleScene />
      </node>
    </node>
    <Text text="我的心情" size={26} y={-130} />
    <Surface name="bg_bottom" piece="inset" width={590} height={160} y={-236} />
    <Surface piece="card" width={120} height={120} x={-215} y={-236}>
      <Picture source="hangup/ui_gsd/gsd_img_gou2" width={72} height={72} />
    </Surface>
    <node name="emojiitem" x={-215} y={-236}>
      <Surface piece="frame_5" width={120} height={120} />
      <Picture name="img_cur" width={88} height={88} />
    </node>
    <Text text="当前选择表情" size={23} color={SOFT_INK} x={-135} y={-204} align="left" />
    <Text name="lb_cur_name" size={28} x={-135} y={-254} align="left" width={240} height={42} />
    <SmallButton name="btn_info" text="总属性" color="blue" width={150} height={66} x={200} y={-236} />
    <BigButton name="btnEmoji" text="表情库" size={36} width={300} height={88} y={-398} />
  </node>
);

/**
 * An element is a plain node here, so its children can be read and placed anew below.
 */
const tab = <Tab width={250} height={90} size={30} />;
/** Where the parts of a tab lie: the sign beside the caption, and where the screen's red point is measured from. */
const PLACES: Record<string, Partial<PrefabNode>> = {
  icon: { x: -62, width: 56, height: 56 },
  text: { x: 34, width: 150 },
  noticeParent: { x: 62, y: -8 },
};
/**
 * Copies the tab and its children instead of changing them. PLACES is spread last and wins: the
 * child named text gets x 34 and width 150 but keeps its own height. A child whose name is not
 * listed stays as it was.
 */
const signedTab = { ...tab, children: tab.children!.map((child) => ({ ...child, ...PLACES[child.name!] })) };

/**
 * The tab bar hangs at -546, below the panel's lower edge at -500 and so outside its frame.
 */
export default (
  <Panel name="hangupTorchView" title="料 理" closable={false} width={660} height={1000}>
    {dishes}
    {emojis}
    <TabBar name="tabBar" width={600} height={90} y={-546} tab={signedTab} />
    <CloseButton name="close_btn" x={308} y={484} />
  </Panel>
);
