/*
 * Sets up automatic fishing: two drop buttons choose which quality and kind of fish to keep, and a
 * third button starts it. There is a single option list for the two drop buttons, inactive at
 * first.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { ChoiceRow, DropButton } from '#parts/Fishing';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * The option list comes last so that it opens over the texts and btn_start. Its top edge is at 143
 * - 304 + 235 = 74, which suits btn_rarity at y 104; to hang the same way under btn_kind it has to
 * move down by 90.
 */
export default themed('water', (
  <Panel name="fishingHostView" title="自动钓鱼" width={620} height={660}>
    <Picture source="fishing/new_ui/dy_btn_tuoguan2" width={110} height={110} x={-210} y={214} />
    <Caption text="我来看着鱼竿，你去忙吧。要留下什么样的鱼？" size={26} x={60} y={216} width={390} height={80} />
    <Caption text="品质" size={28} x={-190} y={104} width={130} />
    <DropButton name="btn_rarity" label="lb_rarity" width={330} x={86} y={104} />
    <Caption text="种类" size={28} x={-190} y={14} width={130} />
    <DropButton name="btn_kind" label="lb_kind" width={330} x={86} y={14} />
    <Caption text="其余的会直接卖成渔币。鱼箱满了，只留更好的。" size={23} y={-78} width={520} height={64} />
    <BigButton name="btn_start" text="开始自动钓鱼" width={340} height={90} y={-206} />
    <node name="_node_list_fish_color" x={86} y={143} anchorY={1} active={false}>
      <Surface piece="card_dark" width={340} height={470} y={-304} />
      <Items name="_list_fish_color" type="column" gap={4} width={320} height={454} y={-304} item={<ChoiceRow width={316} />} />
    </node>
  </Panel>
));
