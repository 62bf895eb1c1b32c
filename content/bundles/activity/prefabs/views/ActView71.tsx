/*
 * Sets the stage for a jumping game: a world of blocks with a frog on it, a strength bar below,
 * the score above, and the shared lobby and corners over everything. The world's layers are
 * ordered blocks, frog, tips, so the frog stands before the blocks and the tips before both.
 */
import { themed } from '#content/parts/themed';
import { GameCorners, GameLobby, ScorePrizes } from '#parts/Games';
import { Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * Root folder for the cloud, the spine and the strip under the bar.
 */
const JUMP = 'activity/new_ui/71';
/** As large as `content/art/games/pillows.ts` draws them. */
const [WIDTH, HEIGHT, TOP] = [320, 910, 150];
/**
 * Number of block nodes the scene starts with; all are made from the same element.
 */
const BLOCKS = 3;

/**
 * Starts inactive and without a position, so a block stays unseen until it is switched on and
 * placed. The anchor puts the node's origin 150 below the picture's top edge: 1 - 150 / 910 is
 * about 0.835, which leaves 760 of the picture hanging below the origin.
 */
const block = (
  <node active={false} JumpBlock={{}}>
    <Picture name="iconBlock" width={WIDTH} height={HEIGHT} anchorY={1 - TOP / HEIGHT} />
    <node name="mid">
      <Picture source="shuzhi/item_wrapped-gift" width={70} height={70} y={10} />
    </node>
    <Picture name="cloud" source={`${JUMP}/cloud`} width={320} height={200} y={30} />
    <node name="cloudSpine" GameSpine={{ source: `${JUMP}/spine/ui_xiangzi/ui_xiangzi` }} />
  </node>
);

/**
 * The strip with the bar reaches 20 below the screen's bottom edge, and the bar starts at part 0.
 */
export default themed('festival', (
  <Screen name="ActView71">
    <Picture name="_bg_111" />
    <node name="game" width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} JumpViewComp={{}}>
      <node name="gp_world" y={-260}>
        <node name="gp_blocks">{Array.from({ length: BLOCKS }, () => block)}</node>
        <node name="gp_frog">
          <node name="frog" scale={1.3} RoleSpine={{ source: 'model/hero_39/hero_39', defaultAnimation: 'daiji' }} />
        </node>
        <node name="tipLayer">
          <Caption name="flyTip" size={46} color="#FFF3A8" outlineColor="#A8285A" outline={7} active={false} />
        </node>
      </node>
      <node width={720} height={180} Widget={{ bottom: -20 }}>
        <Picture source={`${JUMP}/sheet`} width={720} height={180} />
        <Bar name="bar_strength" width={620} height={38} y={8} part={0} dark />
        <Caption text="按住蓄力 · 松手起跳" size={30} outline={5} outlineColor="#5A1440" y={-34} />
      </node>
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title text="枕头跳跳" width={280} y={-54} />
      <ScorePrizes y={-186} />
      <Caption name="lb_score" size={88} color="#FFE27A" outline={10} outlineColor="#1B2A5C" y={-308} width={520} height={120} />
    </node>
    <GameLobby title="枕头跳跳" hint="按得越久，跳得越远。落在正中，分数一次比一次多！" />
    <GameCorners />
  </Screen>
));
