import { BUTTON_OUTLINE } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const UI = 'battle/new_ui';
const NAME = { y: -54, width: 292, outlineColor: '#3A1E3A' };

/** The face of its button: all of the weight leads there. */
const Go = ({ name, size, height, y }: { name: string; size: number; height: number; y: number }) => (
  <node name={name} y={y}>
    <Surface piece="btn_yellow" width={236} height={height} />
    <Caption text="前往" size={size} y={3} width={216} height={height - 6} outline={Math.round(size / 8)} outlineColor={BUTTON_OUTLINE} />
  </node>
);

/** Drawn for the heaviest. The others are half as large, with larger letters. */
const weight = (
  <node name="item" width={312} height={400}>
    <Picture name="weight" source={`${UI}/weight`} />
    <Picture name="icon" y={44} width={104} height={104} />
    <Caption name="lb_best" size={46} height={60} outline={6} {...NAME} y={-48} />
    <Caption name="lb_name" size={52} height={66} outline={7} {...NAME} width={306} />
    <Caption name="lb_why" size={26} y={-95} width={270} height={34} color="#FFE9A0" outlineColor="#6A1E10" />
    <node name="go_btn" y={-26} width={312} height={330} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Go name="gp_best" size={40} height={70} y={-118} />
      <Go name="gp_other" size={54} height={80} y={-112} />
    </node>
  </node>
);

/** What would help the loser of a battle, as weights for his end of the beam: `BattleSeesaw` hangs the heaviest below its hook. */
export const Weights = () => (
  <node name="ScrollView_up" ListView={{ itemComponentName: 'BattleWeightItem' }}>
    {weight}
  </node>
);
