/*
 * Lays out the mailbox as a front door: letters lie on a mat between the door at the top and the
 * footer with capacity, claim-all button and tabs. The mat and the list are pinned from both ends
 * of the screen, with DOOR and FOOT as the shared measures. The list repeats letter, the tab bar
 * repeats tab.
 */
import { BUTTON_OUTLINE, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { EmptyScene } from '#parts/Empty';
import { Items, List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const UI = 'mail/new_ui';
const [WIDTH, HEIGHT] = [640, 118];
/**
 * The left edge of a letter whose middle is at 0, here -320. Positions in the row are counted from
 * it, so LEFT + 66 is 66 in from the edge, at -254.
 */
const LEFT = -WIDTH / 2;
/**
 * The room kept free above and below the mat. FOOT is also the height of the footer, so the two
 * stay in step; the list is inset by 16 at the top and 14 at the bottom of the mat.
 */
const [DOOR, FOOT] = [352, 264];

/**
 * The row is 680 by 124 around a letter of 640 by 118, which leaves a margin of 20 at the sides
 * and 3 above and below. Attachments begin at LEFT + 128 like the content line and use the same
 * strip, so one has to give way to the other. Four attachment cells of 102 fill the 408 width.
 */
const letter = (
  <node width={680} height={HEIGHT + 6} MailItem={{}} MailItem2={{}}>
    <node name="gp_letter" width={WIDTH} height={HEIGHT}>
      <Picture name="img_bg" width={WIDTH} height={HEIGHT} />
      <Picture name="img_paper" x={LEFT + 66} />
      <Picture name="img_stamp" width={74} height={74} x={LEFT + 66} />
      <Text name="lb_title" size={27} align="left" x={LEFT + 128} y={22} width={296} height={38} />
      <Text name="lb_time" size={22} color="#8A3A1E" align="right" x={LEFT + 532} y={23} width={120} height={32} />
      <Text name="lb_content" size={23} color={SOFT_INK} align="left" x={LEFT + 128} y={-21} width={400} height={34} />
      <Items
        name="gp_attachs"
        x={LEFT + 332}
        y={-20}
        width={408}
        height={44}
        gap={0}
        item={
          <node width={102} height={44} CommonIconWithNumComponent={{}}>
            <Picture name="img_icon" width={38} height={38} x={-32} />
            <Text name="lb_num" size={23} align="left" x={-8} width={58} height={32} />
          </node>
        }
      />
      <Picture name="img_iocn" x={LEFT + 584} />
      <node name="lb_status" x={LEFT + 566} y={-26} angle={8}>
        <Text text="已领取" size={24} color="#64483E" width={110} height={34} />
      </node>
    </node>
  </node>
);

/**
 * Two tabs and the gap take 702 of the bar's 712 width. The notice mark starts hidden.
 */
const tab = (
  <node width={346} height={108} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Surface name="background" piece="tab_off" width={346} height={108} />
    <Picture name="icon" width={56} height={56} y={18} />
    <Caption name="text" size={26} y={-30} width={320} height={36} outlineColor={BUTTON_OUTLINE} />
    <node name="noticeParent" x={60} y={38} active={false}>
      <RedDot name="notice_img_obj" />
    </node>
  </node>
);

/**
 * The door comes after the mat and is 360 high, while the mat begins at 348, so the mat's upper
 * edge is tucked under the door. The list begins at 364, just below it.
 */
export default (
  <Screen name="mailMainPanel">
    <Picture source={`${UI}/floor`} width={720} height={1700} />
    {pinned({ top: DOOR - 4, bottom: FOOT }, <node width={704} height={660} GameSprite={{ source: `${UI}/mat`, type: 'sliced' }} />)}
    {pinned({ top: DOOR + 12, bottom: FOOT + 14 }, (
      <List
        name="list"
        width={684}
        height={630}
        gap={2}
        padding={18}
        item={letter}
        empty={<EmptyScene scene="doormat" text="门垫上空空的，邮差还在路上" button="写一封" color="#FFF3D9" />}
      />
    ))}
    <node width={720} height={360} Widget={{ top: 0 }}>
      <Picture source={`${UI}/door`} />
      <Picture source={`${UI}/slot`} x={-60} y={-164} />
    </node>
    <node width={720} height={FOOT} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <node name="lb_capacity" width={640} y={104} GameRichText={{ fontSize: 22, horizontalAlign: 'center' }} />
      <BigButton name="btn_all" text="一键领取" width={340} height={88} size={36} y={40} />
      <Surface piece="menu_bar" width={720} height={150} y={-92} />
      <TabBar name="tabBar" y={-76} width={712} height={112} gap={10} tab={tab} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <CloseButton x={308} />
    </node>
  </Screen>
);
