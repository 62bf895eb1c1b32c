/*
 * Lays out the page for the evening's best fighter: a cheering figure above four beds, with name,
 * guild, number beaten and power written on them. The figure has an animation but no source here.
 */
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * The beds under this path are drawn from the lowest up, so each overlaps the one beneath it.
 * Every line of text is placed separately at nearly the height of its bed, such as -430 on the bed
 * at -432, and has to be moved along with it.
 */
const BEST = 'guild_war/new_ui/best';

/** The best fighter of an evening stands on all the beds at once, and each carries a line of his praise. */
export default (
  <Screen name="guildWarMvpView">
    <Picture source={`${BEST}/night`} />
    <Picture source={`${BEST}/bed_3`} y={-432} />
    <Picture source={`${BEST}/bed_2`} y={-318} />
    <Picture source={`${BEST}/bed_1`} y={-211} />
    <Picture source={`${BEST}/bed_0`} y={-108} />
    <Picture source={`${BEST}/pillow`} x={128} y={110} />
    <node name="figure" y={-62} scale={2.1} RoleSpine={{ defaultAnimation: 'cheer' }} />
    <Picture source={`${BEST}/crown`} x={104} y={318} angle={-14} />
    <node name="gp_beaten">
      <Picture source={`${BEST}/beaten_0`} x={-214} y={-526} />
      <Picture source={`${BEST}/beaten_1`} x={214} y={-526} />
    </node>
    <Text name="name_lb" size={54} color="#A01F3E" y={-106} width={410} height={76} />
    <Text name="guild_lb" size={38} color="#7A1F4A" y={-210} width={460} height={56} />
    <Text name="beat_lb" size={38} color="#6A2E08" y={-318} width={530} height={60} />
    <Picture source="shuzhi/item_crossed-swords" width={58} height={58} x={-200} y={-430} />
    <Text name="fightcap_lb" size={38} color="#1E3A74" x={36} y={-430} width={400} height={56} />
    <Caption text="今晚最佳" size={94} color="#FFE27A" outline={12} outlineColor="#8A2A0F" y={508} width={700} height={132} />
    <Caption text="点击任意空白地方关闭" size={24} color="#FFE9C8" outline={4} y={-612} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <CloseButton x={308} y={-52} />
    </node>
  </Screen>
);
