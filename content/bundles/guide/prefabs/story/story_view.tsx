/*
 * Builds the stage on which a story plays. The behaviour tree and its blackboard share one node,
 * apart from what is seen. Background, objects and effects are layers under `camera`, so moving or
 * scaling it carries all three, while dialogue, black bars and skip button stay still.
 */
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const ART = 'guide/story';
/**
 * Zero margins on all four sides stretch a node to its parent; the dialogue is pinned only at the
 * bottom and keeps its height.
 */
const WHOLE = { left: 0, right: 0, top: 0, bottom: 0 };

/** The name of who speaks, on his side of the paper. */
function Name({ name, x }: { name: string; x: number }) {
  // The name belongs to the caption, so hiding that node alone leaves the red plate standing.
  return (
    <Surface piece="btn_red" width={248} height={62} x={x} y={-176}>
      <Caption name={name} size={32} y={3} width={220} height={44} />
    </Surface>
  );
}

/**
 * Everything in `bg` is shifted by its -90, so the text starts at -310 and, hanging from its top
 * edge, grows downwards.
 */
function Dialogue() {
  return (
    <node name="dialogue" width={720} height={1280} Widget={{ bottom: 0 }} StoryDialogue={{}}>
      <Picture name="spot" source={`${ART}/spot`} y={-170} scale={2.2} />
      <node name="mode_parent" />
      <node name="bg" y={-90}>
        <Picture source={`${ART}/paper`} y={-298} />
        <Picture name="light" source={`${ART}/paper_light`} y={-284} />
        <node name="lb_node">
          <Name name="lb_nameA" x={-182} />
          <Name name="lb_nameB" x={182} />
        </node>
        <Text name="lb_content" size={34} color="#5A3413" align="left" width={560} anchorY={1} x={-280} y={-220} />
        <Picture name="arrow_img" source={`${ART}/arrow`} x={276} y={-376} />
      </node>
    </node>
  );
}

/**
 * The skip button comes after `input_blocker` and the bars, so it is drawn above them. It spans 10
 * to 80 from the top, inside the bar of 88.
 */
export default (
  <node name="story_view" width={720} height={1280} Widget={WHOLE} StoryMain={{}}>
    <node name="behaviorTree" BehaviorTree={{}} StoryBlackboard={{}} />
    <node name="hud" width={720} height={1280} Widget={WHOLE} StoryHUD={{}}>
      <node name="camera">
        <node name="bgLayer">
          <Picture name="ground" width={720} height={1600} y={40} />
          <node name="masker" GameSprite={{ source: `${ART}/night` }} UIAnimationAlpha={{ seconds: 0.8 }} />
        </node>
        <node name="objsLayer">
          <node name="onlookers" />
          <Picture name="wall" source={`${ART}/wall`} x={-252} y={-182} />
        </node>
        <node name="effectLayer">
          <Picture name="ropes" y={470} />
        </node>
      </node>
    </node>
    <Dialogue />
    <node name="msgLayer" />
    <node name="input_blocker" width={720} height={1280} Widget={WHOLE} />
    <node name="top_black" width={720} height={88} Widget={{ left: 0, right: 0, top: 0 }} GameSprite={{ source: `${ART}/black` }} />
    <node name="bottom_black" width={720} height={80} Widget={{ left: 0, right: 0, bottom: 0 }} GameSprite={{ source: `${ART}/black` }} />
    <node name="skip_text" width={150} height={70} Widget={{ top: 10, right: 12 }} GameButton={{}}>
      <Caption text="跳过 >>" size={28} outline={0} width={150} height={40} />
    </node>
  </node>
);
