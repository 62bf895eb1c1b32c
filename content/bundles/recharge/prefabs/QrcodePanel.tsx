/*
 * Shows a payment code to scan; the image has no source until one is set and leaves a margin of 20
 * inside its card.
 */
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

export default (
  <StackedPanel name="QrcodePanel" title="扫码支付">
    <Surface piece="card" width={360} height={360}>
      <Picture name="img_qrCode" width={320} height={320} />
    </Surface>
    <Text text="请使用微信扫一扫完成支付" size={26} width={500} />
  </StackedPanel>
);
