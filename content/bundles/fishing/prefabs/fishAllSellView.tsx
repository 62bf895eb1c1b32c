/*
 * Builds the panel for selling fish in bulk, by ticking qualities.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { ChoiceRow } from '#parts/Fishing';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Caption } from '#parts/Text';

/**
 * The rows span 236 to -184, between the question, which ends at 244, and the sum, which starts at
 * -198; a taller list would cover one of them.
 */
export default themed('water', (
  <Panel name="fishAllSellView" title="赶早市" width={600} height={790}>
    <Caption text="哪些品质的鱼一起卖掉？鱼缸里的不会动。" size={24} y={276} width={500} height={64} />
    <Items name="list_color" type="column" gap={6} width={420} height={420} y={26} item={<ChoiceRow width={420} />} />
    <Caption name="lb_sum" size={28} y={-218} width={500} height={40} />
    <BigButton name="btn_ok" text="卖 掉" width={280} y={-302} />
  </Panel>
));
