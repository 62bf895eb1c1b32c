/*
 * Lays out the notice card on the bedroom door: three conditions with their ticks, the start time,
 * two countdowns and a button. The card's anchor lies at 0.92 of its height, beside the knob, so a
 * rotation swings it from there and not about its middle. The inner node then moves down by 342,
 * and everything printed on the card is measured from that point. The help and close buttons are
 * pinned to the screen's edges and don't move with the card.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * PEN is the dark ink for row labels, SOFT the lighter one for the values beside them and the
 * secondary lines.
 */
const [PEN, SOFT] = ['#5A3413', '#7A5230'];
/**
 * The order decides both place and names: index 0 gives y 116, `achieve_cond_lb_01` and
 * `gou_cond_01`, index 2 gives y -32 and the ending 03. The ticked box lies exactly over the empty
 * one, so hiding `gou_cond_0x` is enough to show a condition as unmet. A fourth entry would fall
 * at 116 - 3 * 74 = -106, right on top of `noConditionLb`.
 */
const NEEDS = [['busts-in-silhouette', '成员人数'], ['crossed-swords', '联盟战力'], ['bone', '今日活跃']] as const;

/** A card on the knob of the bedroom door says when the fight begins, and who may come in. */
export default (
  <Screen name="guildWarAdvNoticeView">
    <Picture source="guild_war/new_ui/room/door" />
    <Picture source="guild_war/new_ui/field/cat_asleep" x={-170} y={-520} scale={1.25} />
    <node x={-110} y={-452} scale={0.8} GameSpine={{ source: 'hangup/new_spine/snore/snore', defaultAnimation: 'daiji' }} />
    <Picture source="guild_war/new_ui/room/knob" y={354} />
    <node name="card" width={600} height={860} anchorY={0.92} y={352}>
      <node y={-342}>
        <Picture source="guild_war/new_ui/room/hanger" />
        <Text text="枕头大战" size={52} color="#C2402A" y={238} width={420} height={70} />
        <Text name="war_zone_lb" size={28} color={SOFT} y={186} width={400} height={40} />
        {NEEDS.map(([icon, text], index) => (
          <node y={116 - index * 74}>
            <Surface piece="card" width={510} height={66} />
            <Picture source={`shuzhi/item_${icon}`} width={42} height={42} x={-222} />
            <Text text={text} size={26} color={PEN} align="left" x={-188} width={170} height={40} />
            <Text name={`achieve_cond_lb_0${index + 1}`} size={25} color={SOFT} align="right" x={176} width={190} height={38} />
            <Picture source={`${KIT}/check_off`} width={44} height={44} x={218} />
            <Picture name={`gou_cond_0${index + 1}`} source={`${KIT}/check_on`} width={44} height={44} x={218} />
          </node>
        ))}
        <Text name="noConditionLb" text="还差一点，叫上大家一起来" size={24} color="#C2402A" y={-106} width={500} height={34} />
        <Text name="game_start_lb" size={23} color={SOFT} y={-140} width={510} height={34} />
        <node name="di_01" y={-212}>
          <Surface piece="inset" width={510} height={108} />
          <Text name="phase_name_lb" size={25} color={PEN} align="left" x={-236} y={24} width={250} height={36} />
          <Text name="phase_count_down_lb_01" size={26} color="#2F7D24" align="right" x={236} y={24} width={170} height={38} />
          <Text name="matching_date_lb" size={25} color={PEN} align="left" x={-236} y={-22} width={250} height={36} />
          <Text name="phase_count_down_lb_02" size={26} color="#2F7D24" align="right" x={236} y={-22} width={170} height={38} />
        </node>
        <BigButton name="status_btn" text="知道了" size={34} width={300} height={88} x={40} y={-330} />
        <node name="peakedness_icon" width={96} height={96} x={-196} y={-330}>
          <Surface piece="tile" width={84} height={88} />
          <Picture source="shuzhi/item_crown" width={52} height={52} y={10} />
          <Caption text="巅峰" size={22} y={-28} />
        </node>
      </node>
    </node>
    {pinned({ top: 26, left: 16 }, <node name="help_btn" width={80} height={80} CommonButtonComponent={{}}>
      <Picture source={`${KIT}/help`} />
    </node>)}
    {pinned({ top: 30, right: 20 }, <CloseButton name="back_btn" />)}
  </Screen>
);
