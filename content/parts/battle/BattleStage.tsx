import { HERO, SUMMONER, TORCH } from '#parts/battle/fighters';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, ComponentProperties } from '#prefab/vocabulary';

/** The back row stands close to the left edge: whoever is wide there has his tail in sight as well. */
const ASIDE = 20;

/** Ground, fighters, and what is said over them. */
export const BattleScene = () => (
  <node name="camera" CameraController={{}}>
    <node name="hud" BattleHUD={{ heroPerfab: HERO, summonerPerfab: SUMMONER, torchPerfab: TORCH }}>
      <node name="bgLayer">
        {/* Wider than the screen: the ground trembles. */}
        <Picture name="battle_bg" width={746} height={1658} />
        <Picture name="blackBg" source="battle/new_ui/dusk_over_fight" width={1000} height={1700} opacity={0} />
      </node>
      <node name="coinsOnStreet" x={ASIDE} />
      <node name="objsLayerBottom" x={ASIDE} />
      <node name="objsLayer" x={ASIDE} />
      <node name="objUILayer" x={ASIDE} />
      <node name="effectLayer" x={ASIDE} />
      <node name="msgLayer" x={ASIDE} />
    </node>
  </node>
);

/** The scene of every battle, and around it the widgets of the view. */
export function BattleStage({ name, driver, children }: { name: string; driver?: ComponentProperties; children?: Children }) {
  const scene = (
    <node name={name} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} BattleBlackboard={{}} BehaviorTree={{}} EffectManager={{}} BattleMain={{}}>
      <BattleScene />
      {children}
    </node>
  );
  return { ...scene, components: { ...driver, ...scene.components } };
}

/** Counts the blows of a skill. */
export const HitCount = ({ x = 60, y = 328 }: { x?: number; y?: number }) => (
  <node name="node_hit" x={x} y={y} opacity={0} BattleHitCountBoard={{}}>
    <node name="hit_node">
      <Caption name="hit_label" size={84} color="#FFC21F" outline={9} outlineColor="#6A1030" x={-30} />
    </node>
    <Caption name="lb_hit_1" text="连击" size={32} color="#FFE27A" outline={5} outlineColor="#6A1030" x={44} y={-14} />
  </node>
);
