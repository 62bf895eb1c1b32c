/*
 * Lays out a popup that offers a grid of items to choose from, with a card for the chosen one, a
 * number chooser and a confirm button. Grid, card, chooser and button are pinned to the edges and
 * so follow the popup when its height changes, while chipNode stands at a fixed y. From the bottom
 * up, the margins are 44 for the button, 152 for the chooser and 230 for both card and grid.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton, SmallButton } from '#parts/Button';
import { Handout } from '#parts/Handout';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { NumberChooser } from '#parts/NumberChooser';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Serves twice, as the cell of the grid and as the single bagItems in chipNode. The caller's
 * properties come after width and height and may replace them, but before BagItemUseComp, which
 * they cannot replace.
 */
const Outcome = (place: NodeProperties) => (
  <node width={170} height={190} {...place} BagItemUseComp={{}}>
    <Surface name="img_chosen" piece="card_active" width={170} height={196} />
    <Item name="base_item" size={120} y={20} showName />
    <Picture name="toggle" source={`${KIT}/check_off`} width={34} height={34} x={56} y={70} />
  </node>
);

/** The screen makes it as large as what comes out needs. */
export default (
  <Handout name="bagItemUseView" title="看看有什么" width={650} height={890}>
    {pinned({ top: 66, bottom: 230, centerX: 0 }, <List name="ScrollView" type="grid" width={560} gapX={22} gapY={18} padding={10} item={<Outcome />} />)}
    {pinned({ bottom: 230, centerX: 0 }, (
      <Surface name="gp_chosen" piece="card" width={570} height={216}>
        <node name="hero" width={150} height={170} anchorY={0} x={-186} y={-86} scale={0.86} RoleSpine={{ defaultAnimation: 'daiji' }} />
        <Picture name="picture" width={130} height={130} x={-192} />
        <Text name="lb_choice" size={30} align="left" x={-90} y={70} width={230} height={42} />
        <SmallButton name="btn_detail" text="详 情" color="blue" width={110} height={60} x={212} y={66} />
        <Text name="lb_story" size={24} color={SOFT_INK} align="left" x={-90} y={-34} width={356} height={124} />
      </Surface>
    ))}
    <node name="chipNode" y={70}>
      <Outcome name="bagItems" y={56} />
      <Text name="lbNode" size={24} y={-84} width={500} height={70} />
    </node>
    {pinned({ bottom: 152, centerX: 0 }, <NumberChooser name="gp_oper" />)}
    {pinned({ bottom: 44, centerX: 0 }, <BigButton name="btn_confirm" width={320} height={92} size={38} />)}
  </Handout>
);
