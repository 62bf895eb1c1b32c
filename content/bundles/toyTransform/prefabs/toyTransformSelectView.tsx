/*
 * Lays out the toy picker: a tip on top, a scrolling grid of cards and a confirm button below.
 * When the grid has no toys, its empty state offers a button to go and catch some.
 */
import { BigButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Text } from '#parts/Text';
import { ToyCard } from '#parts/Toys';

/**
 * The heights are fitted by hand: the grid of 730 at y 6 ends at 371, and the tip strip begins at
 * 384. Change one and the others have to follow.
 */
export default (
  <Panel name="toyTransformSelectView" title="选 择 玩 具" closable={false} width={660} height={980}>
    <Surface name="chooseNumtips" piece="inset" width={600} height={52} y={410}>
      <Text name="labelTip" size={24} width={580} height={36} />
    </Surface>
    <List
      name="ScrollView"
      type="grid"
      gap={8}
      padding={6}
      width={616}
      height={730}
      y={6}
      item={<ToyCard />}
      empty={<Empty text="没有合适的玩具，去抓几个吧" picture="toyMaker/new_ui/machine/bear" button="去抓玩具" />}
    />
    <node name="btnNode" y={-414}>
      <BigButton name="btnSure" text="确 定" />
    </node>
    <CloseButton name="btnClose" x={308} y={474} />
  </Panel>
);
