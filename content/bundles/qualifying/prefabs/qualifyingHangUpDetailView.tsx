import { INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { Items, List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { StageBadge } from '#parts/Qualifying';
import { RewardEntry } from '#parts/RewardEntry';
import { Text } from '#parts/Text';

const reward = <RewardEntry size={84} flashes={false} showName={false} />;
const stage = (
  <node width={610} height={128}>
    <Surface name="bg" piece="card" width={610} height={128} />
    <StageBadge size={84} x={-244} named={false} />
    <Items name="rewards" item={reward} gap={14} padding={6} scrolls width={440} height={100} x={66} />
  </node>
);

export default themed('night', (
  <Panel name="qualifyingHangUpDetailView" title="窗台上的篮子" width={670} height={980}>
    <Picture source="qualifying/new_ui/basket" y={380} />
    <Text name="lb_time" size={24} color={INK} y={284} width={500} height={34} />
    <Items name="gathered" item={reward} gap={14} align="center" width={600} height={96} y={214} />
    <BigButton name="btn_claim" text="收 下" color="green" y={118} />
    <Text text="各段位一天能攒下" size={24} color={INK} y={48} width={500} height={34} />
    <List name="list" item={stage} gap={8} padding={4} width={620} height={480} y={-216} />
  </Panel>
));
