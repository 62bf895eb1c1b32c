/*
 * Draws the main screen for transforming toys. The bench holds the toy, its machine animations and
 * a chart of name, stars and progress; below it a panel pinned to the bottom edge lists attributes
 * and offers either an ordinary transformation or a breakthrough that is fed with other toys.
 * ToyWorkbench and ToyFeedSlot are attached to the bench and the feed slot, so those two parts
 * have components of their own.
 */
import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Items } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, IconTile } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';
import { ToyStep } from '#parts/Toys';
import { Price } from '#parts/Transform';

const SPINES = 'toyTransform/ui/mainView/spine';
/**
 * Folder and file share the name: spine('ui_jixiebi', 'daiji') gives the source
 * toyTransform/ui/mainView/spine/ui_jixiebi/ui_jixiebi. The two nodes that pass no animation,
 * spineEffect and spineLabel, also start inactive.
 */
const spine = (name: string, defaultAnimation = '') => ({ source: `${SPINES}/${name}/${name}`, defaultAnimation });

/**
 * Order matters here, as later siblings are drawn over earlier ones: the toy stands before the
 * machine, and the arm and effects come over the toy. levelLabel shares y -56 with _progressBar
 * and must stay behind it in the list to be readable on top of the bar, which starts at part 0.
 */
const bench = (
  <node name="bench" width={720} height={700} ToyWorkbench={{}}>
    <node name="_spineCan" y={-66} scale={1.06} GameSpine={spine('ui_yinyuehe', 'jingzhi1')} />
    <node y={168}>
      <Picture name="toyIcon" width={230} height={230} />
      <node name="btnToy" width={260} height={260} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source="heroTransform/new_ui/vacant" />
      </node>
    </node>
    <node name="spineArm" x={236} y={480} GameSpine={spine('ui_jixiebi', 'daiji')} />
    <node name="spineEffect" y={150} scale={1.5} active={false} GameSpine={spine('ui_wanjugaizao')} />
    <node name="spineLabel" y={200} scale={1.5} active={false} GameSpine={spine('ui_piaozi')} />
    <node name="stage" x={-234} y={382}>
      <Picture source="toyTransform/new_ui/chart" />
      <Text name="toyName" size={26} y={52} width={196} height={38} />
      <Stars name="toyStars" y={18} size={30} />
      <Text name="_labelSection" size={24} color="#C8601E" y={-20} width={196} height={34} />
      <Bar name="_progressBar" color="green" width={184} height={26} y={-56} part={0} />
      <Caption name="levelLabel" size={22} y={-56} width={170} height={30} />
    </node>
  </node>
);

/**
 * The node pinned to the bottom has no height, so the y of its children counts up from the screen
 * edge: the panel of 378 at y 312 reaches from 123 to 501. gpTransform and gpBreak both stand at y
 * 206 and would overlap, so one is to be hidden while the other shows. Both side tiles are copied
 * by spreading the element, which lets the outer node get the names btnSelect and btnReset.
 */
export default (
  <Screen name="toyTransformView">
    <Picture source="toyTransform/new_ui/workshop" width={720} height={1680} y={20} />
    {bench}
    <Title caption="lbTitle" width={280} y={588} />
    <node name="btnHelp" width={80} height={80} x={-310} y={586} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Picture source={`${KIT}/help`} width={70} height={70} />
    </node>
    {{ ...<IconTile icon="shuzhi/toy_teddy-bear" text="换玩具" x={-306} y={60} />, name: 'btnSelect' }}
    {{ ...<IconTile icon="resources/ui/kit/icon_again" text="重置" x={306} y={60} />, name: 'btnReset' }}
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Surface piece="panel" width={692} height={378} y={312} />
      <Text name="lbTip" size={28} y={330} width={560} height={60} />
      <Items name="listAttr" type="column" gap={2} width={632} height={186} y={390} item={<ToyStep width={632} />} />
      <node name="gpTransform" y={206}>
        <Price />
        <BigButton name="btnTransform" text="改 造" width={290} height={104} size={42} x={180} LongTouchButtonComponent={{}} />
      </node>
      <node name="gpBreak" y={206}>
        <node name="feedSlot" width={340} height={124} x={-164} ToyFeedSlot={{}}>
          <node name="btnFeed" width={330} height={124} GameButton={{ ClickSound: 'UI_Click1' }}>
            <Picture source="toyTransform/new_ui/tray" x={-100} />
            <Picture name="feedIcon" width={84} height={84} x={-100} y={4} />
            <Picture name="addSprite" source={`${KIT}/more`} width={56} height={56} x={-100} y={4} />
            <Stars name="feedStars" x={-100} y={-42} size={22} />
            <Text text="喂给它的玩具" size={23} align="left" x={-22} y={24} width={190} height={32} />
            <Caption name="feedNum" size={34} align="left" x={-22} y={-18} width={180} height={44} />
          </node>
        </node>
        <BigButton name="btnBreak" text="突 破" color="purple" width={290} height={104} size={42} x={180} />
      </node>
    </node>
  </Screen>
);
