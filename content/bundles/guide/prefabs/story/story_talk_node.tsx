/*
 * A speech bubble whose tail is flipped upside down and centred 11 below the bubble's edge at -33.
 */
import { KIT } from '#content/parts/palette';
import { Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

export default (
  <node name="story_talk_node" StoryTalkComponent={{}}>
    <Surface name="bg" piece="bubble" width={190} height={66} />
    <node y={-44} scaleY={-1} GameSprite={{ source: `${KIT}/bubble_tail` }} />
    <Text name="lb_content" size={27} y={2} />
  </node>
);
