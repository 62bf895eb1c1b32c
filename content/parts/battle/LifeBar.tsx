/*
 * Builds the one node tree for what floats above a fighter: bars, level and three places for
 * buffs. All bars start at the same left edge and share one width, which `BattleEntityUIInfo` gets
 * too.
 */
import { OUTLINE } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * Also handed over as `hpWidth` and `angerWidth`, so what is drawn and what is reckoned with stay
 * equal.
 */
const WIDTH = 80;
/**
 * -40 + 10 = -30: the bars reach from -30 to 50, centred on 10, where `hpBg` stands as well.
 */
const LEFT = -WIDTH / 2 + 10;

/**
 * Anchored at its left end, so a change of width moves the right end alone.
 */
const Line = ({ name, piece, y = 0, height = 11 }: { name: string; piece: string; y?: number; height?: number }) => (
  <Surface name={name} piece={piece} anchorX={0} x={LEFT} y={y} width={WIDTH} height={height} />
);

/** What floats above a fighter. */
export const LIFE_BAR = (
  <node name="battle_entity_model_hp_node" BattleEntityUIInfo={{ hpWidth: WIDTH, angerWidth: WIDTH }}>
    <node name="node_top" y={150}>
      <node name="gp_life">
        <Surface name="hpBg" piece="life_back" x={10} y={-4} width={WIDTH + 8} height={26} />
        <Line name="hpLine_2" piece="bar_yellow" />
        <Line name="hpLine" piece="life_green" />
        <Line name="shieldNode" piece="life_blue" />
        <Line name="angerLine" piece="bar_blue" y={-10} height={5} />
        <Surface name="angerFull" piece="bar_yellow" anchorX={0} x={LEFT} y={-10} width={WIDTH} height={5} />
      </node>
      <node name="gp_level" x={LEFT - 12} y={-3}>
        <Picture name="Sprite_type" source="battle/new_ui/level" width={38} height={38} />
        <Caption name="Label_level" size={20} outline={2} outlineColor={OUTLINE} />
      </node>
      <node name="bufflst" y={-56} BattleBuffList={{}}>
        {[0, 1, 2].map((place) => (
          <node name={`buff${place}`} y={-34 * place} width={32} height={32} active={false} GameSprite={{}}>
            <Caption size={20} x={12} y={-9} outline={3} outlineColor={OUTLINE} />
          </node>
        ))}
      </node>
    </node>
  </node>
);
