/*
 * Presents a newly won hero rising out of a bowl, with his name, stars and values below him. The
 * order of the nodes makes the depth: rays, halo and lights at the back, then the hero, then the
 * bowl in front of his feet.
 */
import { BigButton } from '#parts/Button';
import { AttrRow } from '#parts/Growth';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { Caption } from '#parts/Text';

/**
 * The colour is added to this stem, so a new colour needs a spine file with the matching ending.
 */
const LIGHT = 'resources/spine/new_ui/ui_hdxwj_jingying/ui_hdxwj_jingying';

/** Three lights: one bursts, one rises, one stays. */
function Lights({ color }: { color: string }) {
  // For "zi" this gives the group zi_eff_gp with zi_eff_01 to zi_eff_03, which share one source
  // and one place.
  return (
    <node name={`${color}_eff_gp`} y={50}>
      {['01', '02', '03'].map((number) => <node name={`${color}_eff_${number}`} scale={1.6} GameSpine={{ source: `${LIGHT}_${color}` }} />)}
    </node>
  );
}

/**
 * The mask begins at -330, and the inner node moves up by 330 again, so the hero keeps the
 * screen's coordinates: his feet are at -200. The bowl spans -355 to -161 and hides both the feet
 * and the edge of the cut. Move the mask and the inner node together.
 */
export default (
  <Screen name="heroGetView">
    <Picture name="bg_img" source="hero/new_ui/get/rays" width={720} height={1680} />
    <Picture name="img_halo" source="hero/new_ui/get/halo" width={720} height={720} y={50} />
    <Lights color="zi" />
    <Lights color="cheng" />
    <Lights color="hong" />
    <Lights color="jin" />
    <Picture source="hero/new_ui/get/inside" width={400} height={90} y={-204} />
    <Picture source="hero/new_ui/get/lid" width={210} height={138} x={-258} y={268} />
    <Picture source="hero/new_ui/get/confetti" width={720} height={880} y={120} />
    {/* What is still in the bowl doesn't show below it. */}
    <node width={720} height={1400} anchorY={0} y={-330} Mask={{}}>
      <node y={330}>
        <node name="heroDynamicModel" width={300} height={400} anchorY={0} y={-200} scale={2.5} HeroDynamicModel={{}} />
      </node>
    </node>
    <Picture source="hero/new_ui/get/bowl" width={400} height={194} y={-258} />
    <Caption name="biaoti_lb" size={76} color="#FFE27A" outline={9} outlineColor="#7A0F34" y={524} />
    <node name="heroRaceGroup" y={-344}>
      <Picture source="hero/new_ui/get/ribbon" width={490} height={104} />
      <Picture name="heroProfessionImg" width={60} height={60} x={-168} />
      <Caption name="heroName" size={44} width={260} height={60} />
    </node>
    <Stars y={-284} size={54} />
    <node y={-448}>
      <Items name="heroAttrList" gap={8} align="center" width={700} height={70} item={<AttrRow dark width={166} height={68} />} />
    </node>
    <BigButton name="closeBtn" text="确 定" size={36} width={300} height={92} y={-556} />
  </Screen>
);
