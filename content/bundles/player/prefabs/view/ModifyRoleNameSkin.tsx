/*
 * Lays out the panel for changing the player's name, with an input, a die button beside it, a
 * cancel button and a confirm button that comes in a free and a paid form.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton, CostButton } from '#parts/Button';
import { Input } from '#parts/Input';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * gp_noCreate and gp_created stand at the same place, and the paid one starts inactive. Switch
 * both together, or the two confirm buttons overlap or neither shows.
 */
export default (
  <Panel name="ModifyRoleNameSkin" title="改 名" width={600} height={400}>
    <Input name="ed_input" placeholder="起个炫酷的名字！" x={-40} y={60} width={440} />
    <node name="btn_random" x={225} y={60} width={72} height={72} GameButton={{}}>
      <Picture source="shuzhi/item_game-die" width={64} height={64} />
    </node>
    <BigButton name="btn_cancel" text="取 消" color="blue" width={230} x={-130} y={-110} />
    <node name="gp_noCreate" x={130} y={-110}>
      <BigButton name="btn_comfirm2" text="确 定" width={230} />
      <Text text="首次免费" size={22} color={SOFT_INK} y={62} />
    </node>
    <node name="gp_created" x={130} y={-110} active={false}>
      <CostButton name="btn_comfirm" text="确 定" width={230} />
    </node>
  </Panel>
);
