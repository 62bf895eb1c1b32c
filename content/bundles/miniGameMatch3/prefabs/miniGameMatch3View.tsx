/*
 * Lays out the screen of the tram matching game. Match3Board sits on the board node, which holds
 * the layers for cards and riders, the tram scenery and the templates to copy from. Outside the
 * board come the level plate, the restart and back buttons and a bottom bar with three helpers.
 */
import { BackButton, FilmMark, GamePlate } from '#parts/Games';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const ART = 'miniGameMatch3/ui';

/**
 * Builds one helper button. The colour picks the plate, so blue gives btn_blue, and the sign picks
 * a picture under ART. With 216 of width and places 230 apart, the three helpers leave 14 between
 * them. gp_left sits almost on top of FilmMark and comes later, so it covers the mark while both
 * are shown.
 */
const helper = (name: string, sign: string, text: string, color: string, x: number) => (
  <node name={name} width={216} height={104} x={x} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Surface piece={`btn_${color}`} width={216} height={104} />
    <Picture source={`${ART}/${sign}`} width={58} height={58} x={-58} y={4} />
    <Caption text={text} size={34} x={30} y={4} width={110} height={48} outline={4} />
    <FilmMark x={92} y={46} />
    <node name="gp_left" x={90} y={44}>
      <Surface piece="pill_red" width={46} height={38} />
      <Caption name="lb_left" size={24} />
    </node>
  </node>
);

/**
 * The order of the siblings is the order of drawing. The riders come after the tram and before the
 * rims, which have the tram's size and place, so the riders appear inside it. The inactive
 * templates node keeps both patterns out of sight. cardPrefab is switched off itself too, so a
 * copy of it must be switched on before it shows, while a copy of handsPrefab needs no such step.
 */
export default (
  <Screen name="miniGameMatch3View">
    <Picture source={`${ART}/station`} width={720} height={1600} />
    <node name="board" width={720} height={1280} Match3Board={{}}>
      <node name="cards" />
      <node x={286} y={-258} scale={0.8} scaleX={-1} GameSpine={{ source: 'model/hero_40/hero_40', defaultAnimation: 'daiji' }} />
      <node y={-326} width={720} height={260}>
        <Picture source={`${ART}/tram`} width={720} height={260} />
        <Picture name="warning" source={`${ART}/warning`} width={92} height={100} y={32} />
        <Picture name="shutter" source={`${ART}/shutter`} width={92} height={100} x={288} y={32} />
      </node>
      <node x={-254} y={-214}>
        <Surface piece="btn_dark" width={196} height={50} />
        <Caption text="终点：被窝" size={25} color="#FFB84A" y={3} outline={0} width={176} height={38} />
      </node>
      <node name="riders" />
      <Picture source={`${ART}/rims`} width={720} height={260} y={-326} />
      <node name="templates" active={false}>
        <node name="cardPrefab" width={94} height={94} active={false}>
          <Picture name="card" width={103} height={117} y={-5} />
          <Picture name="rider" width={84} height={84} y={16} />
        </node>
        <Picture name="handsPrefab" source={`${ART}/hands`} width={90} height={40} />
      </node>
    </node>
    <node width={720} height={110} Widget={{ top: 14 }}>
      <GamePlate kind="night" width={330} height={84}>
        <Caption name="lb_level" size={32} color="#FFD76A" y={4} width={290} height={48} />
      </GamePlate>
      <node name="btn_again" width={88} height={88} x={306} GameSprite={{ source: 'gameHall/ui/again' }} GameButton={{ ClickSound: 'UI_Click1' }} />
    </node>
    <BackButton />
    <node width={720} height={120} Widget={{ bottom: 22 }}>
      {helper('btn_out', 'out', '移出', 'blue', -230)}
      {helper('btn_undo', 'undo', '撤回', 'purple', 0)}
      {helper('btn_shuffle', 'shuffle', '洗牌', 'yellow', 230)}
    </node>
  </Screen>
);
