/*
 * Lays out the panel where a gift code is typed into a ticket and sent with the button below it.
 * The input takes at most 30 characters.
 */
import { BigButton } from '#parts/Button';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Shared by the placeholder and the typed text so that both start at the same place. The
 * placeholder sets its size after the spread, and the later value wins: 28 instead of 38.
 */
const field = { x: -166, width: 340, height: 56, size: 38, align: 'left' } as const;

/** The code is a number from the cloakroom, typed on the ticket itself. */
export default (
  <node name="ActView14" width={644} height={920}>
    <Picture source="activity/new_ui/cloakroom" />
    <Title text="兑换码" width={250} y={452} />
    <CloseButton x={290} y={436} />
    <Caption text="凭号码牌领取礼物" size={29} color="#FFE9B0" y={-92} />
    <Picture source="activity/new_ui/cloakroom_ticket" y={-174} />
    <node name="_editBox" width={380} height={68} x={54} y={-174} TextInput={{ maxLength: 30 }}>
      <Text name="placeholder" text="输入兑换码" color="#A8896A" bold={false} {...field} size={28} />
      <Text name="text" color="#5A2A34" {...field} />
    </node>
    <BigButton name="_btn_ope" text="兑 换" width={420} height={98} size={42} y={-304} />
    <Caption text="游戏论坛每周贴出一个新的兑换码" size={24} color="#FFE0D0" y={-398} />
  </node>
);
