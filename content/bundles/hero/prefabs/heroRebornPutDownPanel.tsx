import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const returned = <node width={112} height={118} HeroRebornPutDownPanelItem={{}}><Item name="baseItem" size={104} /></node>;

export default (
  <Panel name="heroRebornPutDownPanel" title="重 生" width={640} height={620} closable={false} guest="hero_53">
    <CloseButton name="closeBtn" x={298} y={294} />
    <Surface piece="btn_small_green" width={110} height={46} y={222}><Caption text="全额" size={25} y={2} /></Surface>
    <Text text="返还100%养成资源，武将等级重置为1级" size={25} color={SOFT_INK} y={170} width={580} height={40} />
    <Items name="rewardList" type="grid" item={returned} gap={8} width={590} height={250} y={10} align="center" />
    <BigButton name="putDownBtn" text="直接下阵" color="blue" width={250} height={86} x={-148} y={-222} />
    <BigButton name="rebornBtn" text="重生下阵" width={270} height={90} x={142} y={-222} />
  </Panel>
);
