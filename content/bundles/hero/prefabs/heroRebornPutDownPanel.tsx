/*
 * Offers to take a hero off the field, either as he is or reborn. The diorama sets his present
 * self beside a smaller one, and the list beneath shows what he gives back, with a line of text in
 * its place when there is nothing. Both figures come from one builder, which scales the body but
 * not the pedestal or the level plate.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Diorama } from '#parts/Diorama';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * The cell is a little larger than its item. Four fit side by side in the list, 4 × 112 + 3 × 8 =
 * 472 of 540; a fifth would need 592.
 */
const returned = (
  <node width={112} height={118} HeroRebornPutDownPanelItem={{}}>
    <Item name="baseItem" size={104} />
  </node>
);

/** On his pedestal: as he is, and smaller as he begins anew. */
const figure = (name: string, x: number, scale: number) => (
  <node name={name} x={x} y={-66}>
    <Picture name="pedestal" source="hero/new_ui/stage/pedestal_5" width={216} height={84} />
    <node name="figure" y={10} scale={scale} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Surface piece="pill_dark" width={104} height={38} y={-28} />
    <Caption name="lb_level" size={24} y={-28} width={96} height={32} />
  </node>
);

/**
 * The green tag is centred on the card's upper edge, -94 + 84 = -10, and has to come after card
 * and list to lie on top.
 */
export default (
  <Panel name="heroRebornPutDownPanel" title="重 生" width={640} height={740} closable={false} guest="hero_53">
    <CloseButton name="closeBtn" x={298} y={354} />
    <Diorama width={580} height={240} y={194}>
      {figure('heroNow', -150, 1.06)}
      <Picture source={`${KIT}/arrow_right`} width={64} height={64} y={-20} />
      {figure('heroThen', 150, 0.66)}
    </Diorama>
    <Text text="返还100%养成资源，武将等级重置为1级" size={25} color={SOFT_INK} y={44} width={580} height={40} />
    <Surface piece="card" width={580} height={168} y={-94} />
    <Items
      name="rewardList"
      type="grid"
      item={returned}
      gap={8}
      width={540}
      height={118}
      y={-100}
      align="center"
      emptyTip={<Text text="他还没有花过养成材料" size={25} color={SOFT_INK} width={520} height={40} />}
    />
    <Surface piece="btn_small_green" width={110} height={46} x={-216} y={-10}>
      <Caption text="全额" size={25} y={2} />
    </Surface>
    <BigButton name="putDownBtn" text="直接下阵" color="blue" width={250} height={86} x={-148} y={-262} />
    <BigButton name="rebornBtn" text="重生下阵" width={270} height={90} x={142} y={-262} />
  </Panel>
);
