/*
 * Lays out the mailbox as a fridge door: a list of notes in the middle, a capacity line with
 * buttons for all mails and a tab bar below, and a title on top. The list is pinned 300 above the
 * bottom while the lower block is 290 high, which keeps 10 between them. Pins of 30 at the sides
 * leave 660 of 720, the width of a note, so these numbers have to change together.
 */
import { SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { SignTab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * The button is an empty node beneath the pictures and texts, almost as large as the row, so a
 * touch nearly anywhere on the note opens it. The title ends at x 76 and the time, aligned to the
 * right, reaches back to 118, so a title wider than its 300 would come near the time.
 */
const note = (
  <node width={660} height={126}>
    <node name="mailButton" width={656} height={118} GameButton={{ ClickSound: 'UI_Click1' }} />
    <Picture name="mailBgImg" source="mail/new_ui/renwu_img_list2" width={650} height={124} />
    <Picture name="mailReadImg" width={68} height={68} x={-274} />
    <Text name="mailTitle" size={28} align="left" x={-224} y={24} width={300} height={42} />
    <Text name="mailTime" size={22} color={SOFT_INK} align="right" x={308} y={26} width={190} height={32} />
    <Text name="mailContent" size={23} color={SOFT_INK} align="left" x={-224} y={-22} width={530} height={36} />
    <Caption name="mailState" size={23} color="#FFE27A" x={-304} y={42} width={50} height={34} />
  </node>
);

/** The door of the fridge, with everything that was stuck to it. */
export default (
  <Screen name="friendPetMailMainPanel">
    <Picture source="friendPet/new_ui/kennel/fridge" width={720} height={1600} />
    {pinned({ top: 120, bottom: 300, left: 30, right: 30 }, (
      <List
        name="pet_mail_list_item"
        width={660}
        height={860}
        gap={6}
        padding={8}
        item={note}
        empty={<Empty text="冰箱门上什么都没贴" who="hero_43" beside="open-mailbox-with-lowered-flag" color="#FFFFFF" />}
      />
    ))}
    <node width={720} height={290} Widget={{ bottom: 0, left: 0, right: 0 }}>
      <Surface piece="pill_dark" width={560} height={46} y={118} />
      <node name="lb_capacity" width={640} y={118} GameRichText={{ fontSize: 22, horizontalAlign: 'center' }} />
      <BigButton name="btn_deleteAll" text="全部删除" color="grey" width={260} height={84} x={-160} y={46} />
      <BigButton name="btn_getAll" text="全部已读" width={300} height={84} x={134} y={46} />
      <Surface piece="menu_bar" width={720} height={136} y={-90} />
      <TabBar name="bottomTabbar" width={700} height={112} y={-82} tab={<SignTab width={340} />} />
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="titleLb" text="萌宠信息" width={270} />
      <CloseButton name="back_btn" x={308} />
    </node>
  </Screen>
);
