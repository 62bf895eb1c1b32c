import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { GuildFlag } from '#parts/GuildFlag';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/** A tap beside it closes it. */
export default themed('guild', (
  <Screen name="guildDetailView">
    <node name="touchArea" width={1400} height={2400} />
    <Panel title="联盟" closable={false} guest="hero_32" width={600} height={620}>
      <GuildFlag x={-196} y={136} scale={1.2} />
      <Text name="nameLb" size={32} align="left" x={-108} y={196} width={250} height={44} />
      <Text name="serverLb" size={23} color={SOFT_INK} align="left" x={150} y={195} width={120} height={32} />
      <Text name="fightCapLb" size={25} color={SOFT_INK} align="left" x={-106} y={148} width={370} height={34} />
      <Picture source="shuzhi/item_crown" width={34} height={34} x={-88} y={102} />
      <Text name="presidentLb" size={25} color={SOFT_INK} align="left" x={-62} y={102} width={218} height={52} />
      <Picture source="shuzhi/item_paw-prints" width={34} height={34} x={176} y={102} />
      <Text name="numLb" size={25} color={SOFT_INK} align="left" x={198} y={102} width={78} height={34} />
      <Surface piece="inset" width={532} height={150} y={-56} />
      <Text name="noticeLb" size={24} align="left" x={-248} y={-56} width={496} height={128} />
      <BigButton name="btn_chat" text="联系盟主" width={270} y={-212} />
    </Panel>
  </Screen>
));
