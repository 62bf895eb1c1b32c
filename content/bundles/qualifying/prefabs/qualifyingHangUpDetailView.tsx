/*
 * Shows what has gathered in a basket, with a time caption and a claim button, and below it a list
 * of what each stage yields in a day. The panel's direct children give no y because the panel
 * stacks them; coordinates are used inside the basket and the rows.
 */
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Items, List } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { StageBadge } from '#parts/Qualifying';
import { RewardEntry } from '#parts/RewardEntry';
import { Caption, Text } from '#parts/Text';

/**
 * Smaller than the entries in the basket, 84 against 98, to fit the 100 high strip of a row.
 */
const reward = <RewardEntry size={84} flashes={false} showName={false} />;
/**
 * The badge ends at -244 + 42 = -202 and the strip starts at 66 - 220 = -154, so they stay clear
 * of each other.
 */
const stage = (
  <node width={610} height={128}>
    <Surface name="bg" piece="card" width={610} height={128} />
    <StageBadge size={84} x={-244} named={false} />
    <Items name="rewards" item={reward} gap={14} padding={6} scrolls width={440} height={100} x={66} />
  </node>
);

/**
 * Stands in the basket when nothing has gathered.
 */
const nothing = <Text text="篮子刚空出来，过一会儿再来看" size={25} color="#7A4A2A" width={520} height={40} />;

/**
 * The entries come after the basket picture so that they lie on top of it.
 */
export default themed('night', (
  <StackedPanel name="qualifyingHangUpDetailView" title="窗台上的篮子" width={670} gap={14}>
    <node width={600} height={270}>
      <Picture source="qualifying/new_ui/basket_open" width={600} height={270} />
      <Items
        name="gathered"
        item={<RewardEntry size={98} flashes={false} showName={false} />}
        gap={10}
        align="center"
        width={560}
        height={100}
        y={28}
        emptyTip={nothing}
      />
      <Caption name="lb_time" size={27} y={-78} width={500} height={40} />
    </node>
    <BigButton name="btn_claim" text="收 下" color="green" />
    <Text text="各段位一天能攒下" size={24} width={500} height={34} />
    <List name="list" item={stage} gap={8} padding={4} width={620} height={440} />
  </StackedPanel>
));
