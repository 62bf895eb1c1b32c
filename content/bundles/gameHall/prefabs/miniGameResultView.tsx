/*
 * Shows the result of a mini game that was won: a small crowd, the time, the rewards and two
 * buttons. `StackedPanel` sets these blocks one under another with a gap of 14, so they carry no y
 * of their own. The hint about closing stands outside the panel.
 */
import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * The feet stand at y -76, 14 above the lower edge of the 180 high crowd.
 */
const fan = (who: string, x: number, scale: number) => (
  <node x={x} y={-76} scale={scale} GameSpine={{ source: `model/${who}/${who}`, defaultAnimation: 'daiji' }} />
);

/**
 * The root reaches down to -380, so the hint at -400 is centred just below it.
 */
export default (
  <node name="miniGameResultView" width={600} height={760}>
    <StackedPanel title="挑战成功" closable={false} width={600} gap={14}>
      <node name="gp_crowd" width={560} height={180}>{fan('hero_49', -170, 0.9)}{fan('hero_16', 0, 1.05)}{fan('hero_48', 170, 0.9)}</node>
      <Text name="lb_time" size={32} color={INK} width={480} height={44} />
      <node name="gp_rewards" width={540} height={170}>
        <Surface piece="inset" width={540} height={168} />
        <Text text="获得奖励" size={24} color={INK} y={62} width={300} height={34} />
        <Items name="list_rewards" width={500} height={100} y={-18} gap={14} align="center" item={<Item size={96} />} />
      </node>
      <node width={540} height={92} Layout={{ type: 'row', gapX: 20, align: 'center' }}>
        <BigButton name="btn_again" text="重新开始" color="quiet" width={240} height={88} />
        <BigButton name="btn_next" text="下一关" width={270} height={88} size={34} />
      </node>
    </StackedPanel>
    <Caption text="点击空白区域关闭" size={24} y={-400} width={400} height={36} />
  </node>
);
