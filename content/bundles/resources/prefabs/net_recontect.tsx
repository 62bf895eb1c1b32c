/*
 * Describes the reconnect overlay, which has two states in one prefab: a running figure on a card,
 * and a dialog with a reason and a button to log in again. Neither starts inactive, so code must
 * hide the one not wanted.
 */
import { BigButton } from '#parts/Button';
import { StackedPanel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

export default (
  <node name="net_recontect" width={600} height={420}>
    <node name="tipNode">
      <Surface piece="card" width={230} height={250} />
      <node name="tipSpine" y={-60} GameSpine={{ source: 'model/summoner_1/summoner_1', defaultAnimation: 'paobu' }} />
      <Text name="lb" text="····" size={40} y={-92} />
    </node>
    <StackedPanel name="dialogNode" title="提 示" gap={28}>
      <Text name="lb_reason" size={28} width={500} />
      <BigButton name="btn_confirm" text="重新登录" />
    </StackedPanel>
  </node>
);
