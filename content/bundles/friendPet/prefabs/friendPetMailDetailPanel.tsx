import { INK, SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { CloseButton, Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Text } from '#parts/Text';

export default (
  <Panel width={620} height={850} closable={false}>
    <Text name="_lb_title" size={36} color={INK} y={362} width={440} height={52} />
    <Text name="_lb_date" size={23} color={SOFT_INK} align="left" x={-268} y={312} width={240} height={34} />
    <Text name="_lb_time" size={23} color="#B3551E" align="right" x={268} y={312} width={260} height={34} />
    <Surface piece="panel_dark" width={556} height={230} y={176} />
    <node name="_rt_content" width={510} y={176} GameRichText={{ fontSize: 27 }} />
    <PlayerHead name="_playerHead" x={-222} y={-14} />
    <Text name="_playerName" size={27} color={INK} align="left" x={-164} y={4} width={220} height={40} />
    <Text name="_playerFightCap" size={23} color="#B3551E" align="left" x={-164} y={-32} width={220} height={34} />
    <SmallButton name="readBtn" text="看看他" color="blue" size={26} width={150} height={70} x={-180} y={-136} />
    <TeamPhoto mount="frame" x={150} y={-122} />
    <SmallButton name="_btn_del" text="删除" color="grey" size={30} width={190} height={80} x={-130} y={-348} />
    <SmallButton name="_btn_watch" text="看回放" size={30} width={230} height={80} x={110} y={-348} />
    <CloseButton name="_back_btn" x={288} y={409} />
  </Panel>
);
