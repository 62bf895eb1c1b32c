/*
 * Lays out the main screen of the hangup mode: background and camp at the back, then an empty
 * layer for the battle, then messages about its outcome, then the controls at the edges. Siblings
 * are drawn in the order they are written, so this order decides what covers what. Many parts
 * start inactive and wait for code to switch them on by name. The nodes with names in capitals
 * carry no children here; most of them have a place or a layout ready for what is put in. The
 * small functions above the screen each build one part and take their place from the caller.
 */
import { BUTTON_OUTLINE, KIT, SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { CheckBox } from '#parts/CheckBox';
import { MiniChat } from '#parts/MiniChat';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/**
 * Has no slash at its end; each use adds its own.
 */
const UI = 'hangup/new_ui';
/**
 * Spread into a node to make it a button. The same inner object goes to every node that spreads
 * it, so a setting added here would reach all of them at once.
 */
const button = { GameButton: {} };

/** The lanterns of the waves, the present one in the middle. */
function WaveStrip({ y }: NodeProperties) {
  // Only y is taken from the caller; any other placing property would be dropped without a word.
  // The four icon nodes have neither a place nor a picture yet, so they lie on one another until
  // both are set. Their names count from 1, img_icon1 to img_icon4. The two captions just share
  // the plate: one spans -82 to 30, the other 28 to 80, inside its edges at -84 and 84.
  return (
    <node name="gp_waves" y={y}>
      <Picture source={`${UI}/rope`} y={72} />
      <Picture name="light" source={`${UI}/light`} y={16} scale={1.1} />
      <node name="icons">
        {[1, 2, 3, 4].map((number) => (
          <node name={`img_icon${number}`} GameSprite={{}}>
            <Picture width={70} height={70} y={-1} />
          </node>
        ))}
      </node>
      <Surface name="gp_wave" piece="btn_small_orange" width={168} height={46} y={-52}>
        <Caption name="lb_wave_name" size={23} x={-26} y={2} width={112} height={30} />
        <Caption name="lb_wave" size={23} x={54} y={2} width={52} height={30} color="#FFF0B0" />
      </Surface>
    </node>
  );
}

/**
 * Three pictures of the cup lie on one point and stand for its states. Only img_cup starts active.
 * The later ones are drawn over the earlier, so a change of state should switch the old picture
 * off as well as the new one on.
 */
function Cup(place: NodeProperties) {
  // The caller's place comes after the name and size and may replace them; the button comes last
  // and cannot be replaced.
  return (
    <node name="node_reward" width={84} height={90} {...place} {...button}>
      <Picture name="img_cup" source={`${UI}/cup`} />
      <Picture name="img_cup_gray" source={`${UI}/cup_done`} active={false} />
      <Picture name="img_cup_red" source={`${UI}/cup_due`} active={false} />
      <Caption name="lb_reward_level" size={22} outline={4} y={-36} width={104} height={30} />
      <Caption name="lb_reward" size={22} outline={4} color="#FFE27A" y={-62} width={112} height={28} />
    </node>
  );
}

/** What has gathered while the player was away. */
function Bowl(place: NodeProperties) {
  // The spine sp_icon1 has no source yet and is drawn over the bowl, while the plate with
  // lb_reward_cd covers the lower edge of both. The badge img_icon_full sits at the upper right
  // and starts hidden, so it has to be switched on when the bowl is full.
  return (
    <node name="btn_offline_reward" width={180} height={170} {...place} {...button}>
      <Picture name="img_bowl" source={`${UI}/bowl`} y={4} />
      <node name="sp_icon1" y={18} GameSpine={{}} />
      <Surface piece="pill_dark" width={136} height={38} y={-76}>
        <Caption name="lb_reward_cd" size={24} outline={0} width={128} height={32} />
      </Surface>
      <Surface name="img_icon_full" piece="pill_red" width={46} height={38} x={68} y={72} active={false}>
        <Caption text="满" size={22} outline={0} />
      </Surface>
    </node>
  );
}

/** Over the fallen team: how near it was, and what would help. Enemies stand on the other side. */
function Defeat(place: NodeProperties) {
  // Starts hidden, but the caller's properties come after active and could turn that round. The
  // middle row is tight: the enemy's picture spans -164 to -104, the bar -97 to 73 and the number
  // 76 to 160, within a panel that ends at -172 and 172. Widening one of them means moving its
  // neighbours. The button takes the lower part, from -94 to -10, and its picture img_way is empty
  // until a way has been chosen.
  return (
    <Surface name="gp_lost" piece="panel_dark" width={344} height={226} active={false} {...place}>
      <Caption name="lb_near" size={38} outline={6} color="#CFE6FF" outlineColor="#1E2A5E" y={74} width={316} height={52} />
      <Picture name="img_foe" width={60} height={60} x={-134} y={26} />
      <Bar name="bar_left" color="red" dark width={170} x={-12} y={24} />
      <Caption name="lb_left" size={28} color="#FFB8A8" x={118} y={24} width={84} height={36} />
      <node name="btn_way" width={308} height={84} y={-52} CommonButtonComponent={{}}>
        <Surface name="spriteBg" piece="btn_yellow" width={308} height={84} />
        <Picture name="img_way" width={50} height={50} x={-112} y={4} />
        <Caption name="label" size={30} outline={4} outlineColor={BUTTON_OUTLINE} x={26} y={4} width={212} height={60} />
      </node>
    </Surface>
  );
}

/** Buttons that lie folded away behind an arrow, with the first of them beside it. */
function Folded({ side, x, children }: NodeProperties & { side: 'left' | 'right'; children?: Children }) {
  // The sign that points to the middle of the screen, so one layout serves both sides. On the
  // left, at x -310, the drawer lands at -310 + 58 = -252 and the arrow at -310 - 12 = -322; on
  // the right they land at 252 and 322.
  const inwards = side === 'right' ? -1 : 1;
  // The side is part of the names: left gives gp_left, sl_left, btn_left and gp_leftNotice. Drawer
  // and arrow both start inactive and are switched separately. The notice is a child of the arrow,
  // so it can't be seen while the arrow is hidden. The content hangs by its top edge at y 250,
  // half the height of the 500 window, so a longer list grows downwards and is cut off by the mask
  // until it is scrolled.
  return (
    <node name={`gp_${side}`} x={x} y={440}>
      <node name={`sl_${side}`} width={220} height={510} x={inwards * 58} y={-469} active={false}>
        <Surface piece="panel_dark" width={236} height={526} opacity={200} />
        <node width={220} height={500} Mask={{}} ScrollView={{}}>
          <node name="content" width={220} anchorY={1} y={250} Layout={{ type: 'grid', align: 'end', fit: true, paddingBottom: 40 }}>
            {children}
          </node>
        </node>
      </node>
      <node name={`btn_${side}`} width={80} height={80} x={inwards * -12} y={-160} {...button} active={false}>
        <Picture name="img_arrow" source={`${UI}/arrow_tab`} />
        <node name={`gp_${side}Notice`} x={inwards * 26} y={26} />
      </node>
    </node>
  );
}

/** What the signpost leads to; the list grows upwards from it. */
const signs = { type: 'grid', gapX: 6, gapY: 20, align: 'center', fit: true, paddingTop: 24, paddingBottom: 36, paddingLeft: 12, paddingRight: 12 } as const;
/**
 * Shared by LEFT_FIX, LEFT_TOP, RIGHT2 and RIGHT, so a new gap here moves the buttons in all four.
 */
const column = { type: 'column', gapY: 14, fit: true } as const;

/**
 * The battle layer comes after the camp and before the buttons, so fighters cover the camp but
 * never the controls. The foot, gp_top and gp_bottom are tied to the screen's edges by their
 * widgets, while the other parts keep their distance from the middle on taller screens. In
 * gp_bottom the chat, the news and the album share one strip at y -94 and all start hidden; shown
 * together, the album would cover the news and the news the chat. In the right drawer RIGHT2 and
 * RIGHT are 110 wide each and fill the content's 220 side by side.
 */
export default (
  <Screen name="hangupView">
    <Picture name="bg" width={720} height={1600} y={40} />
    <node name="gp_camp" y={-40}>
      <node name="wildlife" y={40} GameSpine={{ source: 'hangup/new_spine/wildlife/wildlife', defaultAnimation: 'daiji' }} />
      <node name="camp" y={-55} GameSpine={{ source: 'hangup/new_spine/camp/camp', defaultAnimation: 'daiji' }} />
      <node
        name="summoner"
        x={-10}
        y={-175}
        width={120}
        height={160}
        anchorY={0}
        scale={1.6}
        GameSpine={{ source: 'model/summoner_1/summoner_1', defaultAnimation: 'daiji' }}
      />
    </node>
    <node name="battle_layer" y={40} width={720} height={1280} />
    <node name="btn_summoner" x={-230} y={262} width={110} height={150} />
    <node name="btn_torch" width={80} height={80} x={-118} y={214} {...button} active={false}>
      <Picture source={`${UI}/pot`} />
    </node>
    <node name="tap_hint" x={128} y={-120} active={false}>
      <node GameSpine={{ source: 'guide/spine/common_zhiyinquan/common_zhiyinquan', defaultAnimation: 'default' }} />
      <Picture source={`${UI}/finger`} x={6} y={-44} />
      <Surface piece="pill_dark" width={190} height={46} y={-116}>
        <Caption text="点击敌人！" size={26} outline={0} width={176} height={36} />
      </Surface>
    </node>
    <node name="gp_won" x={150} y={20} angle={4} active={false}>
      <Picture source={`${UI}/won`} />
      <Caption name="lb_won" size={40} outline={7} outlineColor="#7A1428" width={230} height={56} y={2} />
    </node>
    <Defeat x={-168} y={-70} />
    <node name="foot" width={720} height={330} GameSprite={{ source: `${UI}/dusk` }} Widget={{ bottom: 0, left: 0, right: 0 }} />

    <node name="gp_top" width={720} height={300} Widget={{ top: 0, left: 0, right: 0 }}>
      <Surface piece="pill_dark" width={236} height={84} x={-178} y={88} opacity={190} />
      <Caption name="playerName" size={25} x={-246} y={109} align="left" width={180} height={32} />
      <Picture source={`${KIT}/icon_power`} width={34} height={34} x={-232} y={71} />
      <Caption name="lb_fightcap" size={26} color="#FFE27A" x={-210} y={71} align="left" width={142} height={34} />
      <ResourceBar name="resourceBar" x={188} y={103} />
      <ResourceBar name="resourceBar2" x={188} y={56} active={false} />
      <node name="gp_addPanel" x={116} y={66} active={false}>
        <Caption name="lb_addcoin" size={28} outline={4} color="#FFE27A" />
      </node>
      <WaveStrip y={-50} />
      <PlayerHead x={-302} y={90} />
      <Cup x={-304} y={-18} />
      <SmallButton name="guide_install_btn" text="收藏游戏" width={150} x={262} y={-120} active={false} />
      <node name="TOP" />
      <node name="LEFT_FIX" x={-304} y={-170} Layout={column} />
    </node>

    <Folded side="left" x={-310}>
      <node name="LEFT_TOP" width={100} Layout={column} />
    </Folded>
    <node name="gp_test" x={-250} y={-250} active={false}>
      <SmallButton name="btn_report" text="打印战报" y={40} />
      <CheckBox name="btn_replay" text="重复战斗" color="#FFFFFF" />
    </node>
    <node name="NewNodeGM2" width={80} height={80} x={320} y={200} {...button} active={false} />
    <node name="gp_right_first_one" x={306} y={470} />

    <node name="gp_bottom" width={720} height={300} Widget={{ bottom: 112, left: 0, right: 0 }}>
      <Bowl x={250} y={-30} />
      <node name="gp_canyon" x={300} y={170} CanyonShortcut={{}}>
        <node name="btn_canyon" width={96} height={100} {...button}>
          <Picture source="canyon/new_ui/pot" width={84} height={63} y={12} />
          <Caption name="lb_canyon_tip" text="狗神保卫战" size={20} y={-26} width={130} height={28} />
          <node name="lb_canyon_tip2" width={120} y={-50} GameRichText={{ fontSize: 21, horizontalAlign: 'center' }} />
        </node>
      </node>
      <node name="LEFT_BOTTOM_BG" x={-104} y={8} active={false} />
      <node name="LEFT_BOTTOM" x={-104} y={8} width={480} height={112} Layout={{ type: 'row', gapX: 20 }} />
      <node name="CENTER_BOTTOM" />
      <node name="RIGHT_BOTTOM" />
      <node name="btn_left_bottom" width={80} height={85} x={-313} y={-94} {...button} active={false}>
        <Picture source={`${UI}/signpost`} />
        <node name="btn_left_bottom_red" x={30} y={30} />
      </node>
      <MiniChat name="gp_chat" x={-70} y={-94} width={384} height={60} active={false} />
      <node name="gp_news" width={408} height={80} x={-54} y={-94} active={false}>
        <Surface piece="pill_dark" width={408} height={64} />
        <Surface piece="tile" width={64} height={66} x={-180} y={-2} />
        <Picture name="img_news" width={46} height={46} x={-180} />
        <Caption name="lb_news" size={24} outline={0} color="#FFE9A8" x={4} width={300} height={36} />
        <Caption text="›" size={36} outline={0} x={180} y={3} />
      </node>
      <node name="gp_album" width={420} height={84} x={-54} y={-94} active={false} Mask={{}}>
        <node name="toast" width={420} height={84} GameSprite={{ type: 'sliced' }}>
          <Picture name="icon_img" width={56} height={56} x={-168} />
          <node width={336} x={36} Layout={{ type: 'column', align: 'center', fit: true }}>
            <Text name="title_lb" size={25} width={336} height={34} />
            <Text name="desc_lb" size={22} color={SOFT_INK} width={336} height={30} />
            <Bar name="progress_bar" width={240} height={16} />
          </node>
        </node>
      </node>
      <node name="new_msg_item" width={96} height={96} x={-10} y={116} GameButton={{}} active={false}>
        <PlayerHead name="new_msg_player_head" scale={0.8} />
        <Picture source="shuzhi/item_love-letter" width={44} height={44} x={30} y={34} />
      </node>
      <node name="gp_list" x={-180} y={-44} active={false}>
        <node name="LEFT" width={348} anchorY={0} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }} Layout={signs} />
      </node>
    </node>
    <Folded side="right" x={310}>
      <node name="RIGHT2" width={110} Layout={column} />
      <node name="RIGHT" width={110} Layout={column} />
    </Folded>
  </Screen>
);
