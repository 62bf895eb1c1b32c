/*
 * Lays out the panel for writing a letter: the receiver's head and name, a multiline input on
 * lined paper, and the send button.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { PlayerHead } from '#parts/PlayerHead';
import { Text } from '#parts/Text';

/**
 * Shared by the input and its paper so that the touch area matches the drawing. Typed text hangs
 * from y 150, the same height as the top of the placeholder, so the first line does not jump.
 */
const [WIDTH, HEIGHT] = [560, 330];

/** A sheet with lines, and the pen beside it. */
export default (
  <Panel name="mailPrivateSendPanel" title="写 信" guest="hero_28" width={640} height={660}>
    <PlayerHead x={-220} y={204} />
    <Text text="写给" size={24} color={SOFT_INK} align="left" x={-156} y={226} />
    <Text name="lb_name" size={28} align="left" x={-156} y={188} width={380} height={40} />
    <node name="input" width={WIDTH} height={HEIGHT} y={-24} TextInput={{ multiline: true }}>
      <node width={WIDTH} height={HEIGHT} GameSprite={{ source: 'mail/new_ui/lined', type: 'sliced' }} />
      <Text name="placeholder" text="见字如面……" size={26} color={SOFT_INK} bold={false} align="left" x={-250} y={132} width={500} height={36} />
      <Text name="text" size={26} align="left" anchorY={1} x={-250} y={150} width={500} />
    </node>
    <BigButton name="btn_send" text="寄 出" width={300} y={-258} />
  </Panel>
);
