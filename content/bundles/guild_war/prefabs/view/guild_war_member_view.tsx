/*
 * Lays out the guild's list of fighters as a framed dormitory: flag, name and count at the top,
 * and a scrolling grid with one bed for each member below.
 */
import { GuildFlag } from '#parts/GuildFlag';
import { List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * ROOM holds the frame, FIELD the bed and blanket that the war's field uses as well.
 */
const [ROOM, FIELD] = ['guild_war/new_ui/room', 'guild_war/new_ui/field'];

/** Everybody in his bed, as one sees him from above: whoever comes along this evening has a coloured blanket. */
const bed = (
  <node width={204} height={252} GuildWarMemberItem={{}}>
    <Picture source={`${FIELD}/bed_l`} width={184} height={240} y={14} />
    <PlayerHead y={82} scale={0.9} />
    <Picture name="cover_img" source={`${FIELD}/blanket_l`} width={190} height={156} y={-36} />
    <Caption name="name_lb" size={22} y={-16} width={168} height={32} />
    <Caption name="route_lb" size={25} color="#FFF3A8" y={-48} width={160} height={36} />
    <node y={-82}>
      <Picture source="shuzhi/item_crossed-swords" width={26} height={26} x={-66} />
      <Caption name="fightcap_lb" size={20} x={14} width={132} height={28} />
    </node>
    <node name="team_btn" width={204} height={252} CommonButtonComponent={{}} />
  </node>
);

/**
 * The frame is sliced, so its corners keep their shape at 690 by 1100. Three beds of 204 with two
 * gaps of 6 come to 624 against a list width of 628, so a wider bed leaves no room for three
 * abreast. Within a bed the blanket follows the head and covers its lower part, and the button
 * comes last, as large as the bed.
 */
export default (
  <Screen name="guildWarMemberView">
    <node width={690} height={1100} GameSprite={{ source: `${ROOM}/frame`, type: 'sliced' }} />
    <GuildFlag ground="avatar_bg" sign="avatar" x={-250} y={474} scale={0.74} />
    <Surface piece="title" width={330} height={78} y={522} />
    <Caption name="guild_name_lb" size={35} y={526} width={300} height={54} />
    <Caption name="num_lb" size={26} color="#FFE9C8" y={456} width={360} height={38} />
    <List
      name="member_list"
      type="grid"
      gapX={6}
      gapY={10}
      padding={8}
      y={-40}
      width={628}
      height={930}
      item={bed}
      emptyText="还没有人报名"
      emptyColor="#FFE9C8"
    />
    <CloseButton x={310} y={536} />
  </Screen>
);
