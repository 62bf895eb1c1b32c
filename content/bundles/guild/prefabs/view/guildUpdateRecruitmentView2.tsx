/*
 * Lays out the guild's settings: the flag choice encloses the power asked of applicants and the
 * current notice, and one button below saves. The notice is only displayed here, as a text on an
 * inset surface, with its own button for changing it.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { BigButton, SmallButton } from '#parts/Button';
import { FlagChoice } from '#parts/FlagChoice';
import { Input } from '#parts/Input';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * Left-aligned texts start at their x, so the labels at -280 line up with the 562 wide input,
 * whose edge is at -281.
 */
export default themed('guild', (
  <Screen name="guildUpdateRecruitmentView2">
    <Backdrop place="rooftops" />
    <Panel title="联盟设置" guest="hero_32" width={660} height={1000}>
      <FlagChoice>
        <Text text="申请需要的战力" size={25} color={SOFT_INK} align="left" x={-280} y={98} />
        <Input name="input_require" placeholder="0" maxLength={12} width={562} y={46} />
        <Text text="联盟公告" size={25} color={SOFT_INK} align="left" x={-280} y={-18} />
        <Surface piece="inset" width={562} height={150} y={-116} />
        <Text name="lb_notice" size={24} align="left" x={-262} y={-116} width={524} height={130} />
        <SmallButton name="btn_notice" text="修改公告" color="quiet" width={180} x={190} y={-236} />
      </FlagChoice>
      <BigButton name="btn_confirm" text="保存" width={300} height={92} y={-390} />
    </Panel>
  </Screen>
));
