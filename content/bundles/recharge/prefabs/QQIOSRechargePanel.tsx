/*
 * Guides the player through paying in a browser: a price line, numbered steps and a button for
 * copying the link.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { StackedPanel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * The order counts, since each number shown is the position plus one.
 */
const STEPS = ['点击「复制链接」', '在浏览器里粘贴链接，并完成支付', '首充礼包、月卡特权等随后自动到账'];

/**
 * The price line has no text until one is set.
 */
export default (
  <StackedPanel name="QQIOSRechargePanel" title="充值指引">
    <Text name="lb_price" size={26} width={500} />
    {STEPS.map((text, index) => (
      <Surface piece="card" width={520} height={84}>
        <Surface piece="btn_small_orange" width={50} height={50} x={-222} />
        <Caption text={String(index + 1)} size={26} x={-222} y={2} />
        <Text text={text} size={24} color={SOFT_INK} align="left" x={-180} width={420} height={64} />
      </Surface>
    ))}
    <BigButton name="btn_copy" text="复制链接" />
  </StackedPanel>
);
