/*
 * Lays out one opened mail: title, dates, rich text, the other player and a team photo on a sheet,
 * with buttons to visit, delete or watch. The root is a plain node instead of a panel, so it
 * brings its own close button. The pocket of the envelope is drawn after the sheet and its
 * contents and before the buttons; moved earlier, it would no longer hide the sheet's lower end,
 * and moved later it would cover the buttons.
 */
import { SmallButton } from '#parts/Button';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Caption } from '#parts/Text';

/**
 * Holds the three layers of the envelope: inside, sheet and pocket.
 */
const MAIL = 'mail/new_ui';

/** The sheet stands in the open envelope, with a photo of whoever it is about. */
export default (
  <node name="friendPetMailDetailPanel" width={640} height={920}>
    <Picture source={`${MAIL}/inside`} y={-250} />
    <Picture source={`${MAIL}/sheet`} y={90} />
    <Caption name="_lb_title" size={36} color="#FFE98A" y={374} width={460} height={52} />
    <Caption name="_lb_date" size={23} color="#BFD8FF" align="left" x={-250} y={324} width={220} height={34} />
    <Caption name="_lb_time" size={23} color="#FFE27A" align="right" x={250} y={324} width={260} height={34} />
    <node name="_rt_content" width={500} y={216} GameRichText={{ fontSize: 28 }} />
    <PlayerHead name="_playerHead" x={-196} y={70} scale={1.1} />
    <Caption name="_playerName" size={27} align="left" x={-246} y={-8} width={230} height={40} />
    <Caption name="_playerFightCap" size={23} color="#FFE27A" align="left" x={-246} y={-44} width={230} height={34} />
    <TeamPhoto mount="frame" x={130} y={10} />
    <Picture source={`${MAIL}/pocket`} y={-300} />
    <SmallButton name="readBtn" text="看看他" color="blue" size={28} width={200} height={76} y={-272} />
    <SmallButton name="_btn_del" text="删除" color="grey" size={30} width={190} height={80} x={-126} y={-374} />
    <SmallButton name="_btn_watch" text="看回放" size={30} width={230} height={80} x={110} y={-374} />
    <CloseButton name="_back_btn" x={282} y={426} />
  </node>
);
