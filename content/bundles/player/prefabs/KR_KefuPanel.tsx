/*
 * Lays out the support panel: a blank label for the contact, a copy button and a CloseButton of
 * its own, named backBtn, since closable is off.
 */
import { BigButton } from '#parts/Button';
import { CloseButton, Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

export default (
  <Panel name="KR_KefuPanel" title="客服" closable={false} width={600} height={380}>
    <Surface piece="inset" width={500} height={84} y={50}>
      <Text name="lb_host" size={26} width={470} height={60} />
    </Surface>
    <BigButton name="btn_copy" text="复制" y={-100} />
    <CloseButton name="backBtn" x={278} y={174} />
  </Panel>
);
