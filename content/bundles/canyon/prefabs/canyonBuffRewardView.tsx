/*
 * Lists gifts in one column above a confirm button, with a small caption under the button that
 * starts without text.
 */
import { BigButton } from '#parts/Button';
import { CanyonGift } from '#parts/CanyonGift';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Caption } from '#parts/Text';

export default (
  <Panel name="canyonBuffRewardView" title="都下锅了" width={650} height={760} guest="hero_53">
    <List name="list" item={<CanyonGift />} gap={6} padding={6} width={596} height={560} y={24} />
    <BigButton name="btn_ok" text="开 吃" width={300} y={-308} />
    <Caption name="lb_cd" size={24} y={-414} width={400} height={34} />
  </Panel>
);
