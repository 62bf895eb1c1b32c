/*
 * Lays out the form for founding a guild: the name, a button with a die beside it, the notice, and
 * the button that confirms, with its cost to the right. The founders' busts and both inputs are
 * children of `FlagChoice`, while the confirm button and the cost stand outside it.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { BigButton } from '#parts/Button';
import { FlagChoice } from '#parts/FlagChoice';
import { Input } from '#parts/Input';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/** Who would like to join at once. */
const FOUNDERS = ['hero_54', 'hero_11', 'hero_31'];

/**
 * The busts are 140 wide but only 118 apart, at x -16, 102 and 220, so neighbours overlap by 22;
 * the middle one is raised by 16. A fourth founder would land at 338, beyond the panel's edge at
 * 330.
 */
export default themed('guild', (
  <Screen name="guildCreationView2">
    <Backdrop place="rooftops" />
    <Panel title="创建联盟" guest="hero_32" width={660} height={1000}>
      <FlagChoice>
        {FOUNDERS.map((who, place) => <Picture source={`shuzhi/bust_${who}`} width={140} height={163} x={place * 118 - 16} y={place === 1 ? 322 : 306} />)}
        <Text text="联盟名称" size={25} color={SOFT_INK} align="left" x={-280} y={98} />
        <Input name="input_name" placeholder="最多八个字" width={470} x={-46} y={46} />
        <node name="btn_random" width={80} height={80} x={240} y={46} GameButton={{}}>
          <Picture source="shuzhi/item_game-die" width={64} height={64} />
        </node>
        <Text text="联盟公告" size={25} color={SOFT_INK} align="left" x={-280} y={-18} />
        <Input name="input_notice" placeholder="想对大家说什么？" size={24} width={562} height={278} y={-180} />
      </FlagChoice>
      <BigButton name="btn_confirm" text="创建" width={300} height={92} y={-390} />
      <Picture name="img_cost" width={42} height={42} x={184} y={-390} />
      <Caption name="lb_cost" size={28} align="left" x={210} y={-390} width={100} height={38} />
    </Panel>
  </Screen>
));
