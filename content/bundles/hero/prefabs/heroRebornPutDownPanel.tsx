import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const returned = (
  <node width={112} height={118} HeroRebornPutDownPanelItem={{}}>
    <Item name="baseItem" size={104} />
  </node>
);

export default (
  <Panel name="heroRebornPutDownPanel" title="重 生" width={640} height={700} closable={false} guest="hero_53">
    <CloseButton name="closeBtn" x={298} y={334} />
    <Item name="heroNow" size={132} x={-134} y={200} showNum={false} tappable={false} />
    <Picture source="shuzhi/item_right-arrow" width={64} height={64} y={200} />
    <Item name="heroThen" size={132} x={134} y={200} showNum={false} tappable={false} />
    <Text text="返还100%养成资源，武将等级重置为1级" size={25} color={SOFT_INK} y={102} width={580} height={40} />
    <Surface piece="card" width={570} height={176} y={-52} />
    <Items
      name="rewardList"
      type="grid"
      item={returned}
      gap={8}
      width={540}
      height={118}
      y={-54}
      align="center"
      emptyTip={<Text text="他还没有花过养成材料" size={25} color={SOFT_INK} width={520} height={40} />}
    />
    <Surface piece="btn_small_green" width={110} height={46} x={-212} y={40}>
      <Caption text="全额" size={25} y={2} />
    </Surface>
    <BigButton name="putDownBtn" text="直接下阵" color="blue" width={250} height={86} x={-148} y={-246} />
    <BigButton name="rebornBtn" text="重生下阵" width={270} height={90} x={142} y={-246} />
  </Panel>
);
