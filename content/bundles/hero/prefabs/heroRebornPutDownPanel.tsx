import { KIT, SOFT_INK } from '#content/parts/palette';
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

/** On his pedestal: as he is, and smaller as he begins anew. */
const figure = (name: string, x: number, scale: number) => (
  <node name={name} x={x} y={158}>
    <Picture name="pedestal" source="hero/new_ui/stage/pedestal_5" width={210} height={82} />
    <node name="figure" y={8} scale={scale} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Surface piece="pill_dark" width={96} height={36} y={-26} />
    <Caption name="lb_level" size={23} y={-26} width={88} height={32} />
  </node>
);

export default (
  <Panel name="heroRebornPutDownPanel" title="重 生" width={640} height={700} closable={false} guest="hero_53">
    <CloseButton name="closeBtn" x={298} y={334} />
    <Surface piece="inset" width={580} height={206} y={222} />
    {figure('heroNow', -146, 0.98)}
    <Picture source={`${KIT}/arrow_right`} width={64} height={64} y={214} />
    {figure('heroThen', 146, 0.74)}
    <Text text="返还100%养成资源，武将等级重置为1级" size={25} color={SOFT_INK} y={94} width={580} height={40} />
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
