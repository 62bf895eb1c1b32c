import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

export default (
  <node name="net_recontect" width={600} height={420}>
    <node name="tipNode">
      <Surface piece="card_dark" width={260} height={280} />
      <node name="tipSpine" y={-70} GameSpine={{ source: 'model/hero_1/hero_1', defaultAnimation: 'paobu' }} />
      <Caption name="lb" text="····" size={48} x={-68} y={-100} align="left" />
    </node>
    <Panel name="dialogNode" title="提 示" width={600} height={420}>
      <Text text="网络连接失败，请确认您的网络环境良好后再重新连接" size={28} color={INK} width={500} y={50} />
      <BigButton name="btn_confirm" text="重新登录" y={-130} />
    </Panel>
  </node>
);
