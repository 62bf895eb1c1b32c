/*
 * Lays out the screen shown after a guild war: outcome animation and caption, the two guilds with
 * the score between them, the rewards and a button to leave. A table of outcomes is expanded into
 * animation nodes, and one helper draws both guilds mirrored. Every outcome's animations are
 * present in the tree at once, so whoever opens the screen has to choose which ones show.
 */
import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { GuildFlag } from '#parts/GuildFlag';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const [CHEER, SIGH] = ['battle/new_spine/ui_shengli/ui_shengli', 'battle/new_spine/ui_shibai_1/ui_shibai'];
/**
 * Each entry is model, entrance animation, waiting animation, and that order matters because the
 * map below destructures it by position. The keys become node names: win gives win_add_eff and
 * win_eff. A draw plays the same animations as a win.
 */
const EFFECTS = {
  win: [CHEER, 'ui_shengli_cx', 'ui_shengli_xh'],
  draw: [CHEER, 'ui_shengli_cx', 'ui_shengli_xh'],
  lose: [SIGH, 'ui_shibai', 'ui_xunhuanshuye'],
};

const guild = (side: 'l' | 'r') => {
  // Mirrors position and tilt: the left side gives x -206 and angle 4, the right side x 206 and
  // angle -4. The question mark is built for the right side alone.
  const k = side === 'l' ? -1 : 1;
  return (
    <node x={k * 206} y={176}>
      <Picture source={`guild_war/new_ui/field/pillow_${side}`} angle={k * -4} />
      <GuildFlag ground={`avatar_bg_${side}`} sign={`avatar_${side}`} y={104} scale={0.9} />
      {side === 'r' && <Caption name="wenhao_img" text="?" size={110} y={104} outlineColor="#98222E" />}
      <Text name={`name_lb_${side}`} size={28} color={side === 'l' ? '#1D4F98' : '#98222E'} y={-18} width={240} height={42} />
    </node>
  );
};

/**
 * The reward panel has no height of its own; its column fits the content, 26 + 38 + 12 + 176 + 26
 * = 278 with the present sizes.
 */
export default (
  <Screen name="guildWarResultView">
    <Picture source="guild_war/new_ui/room/afterwards" />
    {Object.entries(EFFECTS).map(([name, [model, entrance, waiting]]) => [
      <node name={`${name}_add_eff`} y={400} GameSpine={{ source: model, defaultAnimation: waiting }} />,
      <node name={`${name}_eff`} y={400} GameSpine={{ source: model, defaultAnimation: entrance }} />,
    ])}
    <Caption name="result_lb" size={84} color="#FFF3A8" outlineColor="#6A240A" outline={9} y={410} width={560} height={120} />
    {guild('l')}
    {guild('r')}
    <Surface piece="pill_dark" width={170} height={84} y={176} />
    <Caption name="score_lb_l" size={56} color="#C9EAFF" x={-44} y={178} width={70} height={80} />
    <Caption text=":" size={50} y={182} />
    <Caption name="score_lb_r" size={56} color="#FFC9BC" x={44} y={178} width={70} height={80} />
    <node name="_mask" y={-150}>
      <node
        name="content"
        width={640}
        Layout={{ type: 'column', fit: true, gapY: 12, paddingTop: 26, paddingBottom: 26, align: 'center' }}
        GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}
      >
        <Text text="奖励已经在去你信箱的路上" size={25} color="#6B4423" width={580} height={38} />
        <Items name="ScrollView_reward" item={<RewardEntry size={116} />} gap={26} align="center" width={600} height={176} />
      </node>
    </node>
    <Picture source="guild_war/new_ui/field/cat_asleep" x={-196} y={-548} scale={1.3} />
    <node x={-130} y={-480} scale={0.8} GameSpine={{ source: 'hangup/new_spine/snore/snore', defaultAnimation: 'daiji' }} />
    <BigButton name="btn_back" text="收枕头，睡觉" size={34} width={330} height={94} y={-410} />
  </Screen>
);
