/*
 * Provides the pieces of a welfare page and the page itself: a reward cell, a paper note, and
 * `CommunityHouse`, which puts a scene with its title at the top and the note, the rewards and a
 * button at the bottom. The caller supplies the texts and the name of the scene, and may put
 * something beside the title or replace the button. In a reward cell the cover and the mark for a
 * received reward both start inactive, and the mark comes later so that it lies on top of the
 * cover.
 */
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties, PrefabNode } from '#prefab/vocabulary';

export const TEA = 'communityWelfare/new_ui';

/** A reward that lies under a cover once it has been sent. */
export const WelfareReward = ({ size = 100 }: { size?: number }) => (
  <node width={size} height={size} CommunityWelfareGetItem={{}}>
    <Item name="baseItemNode" size={size} />
    <node name="grayNode" width={size} height={size} active={false} GameSprite={{ source: 'resources/ui/kit/card_dark', type: 'sliced' }} opacity={150} />
    <Picture name="getImg" source={`${TEA}/received`} width={56} height={56} active={false} />
  </node>
);

/** A note with its heading, pinned to the wall. */
export const PinnedNote = ({ heading, text, width, height, ...place }: NodeProperties & { heading: string; text: string; width: number; height: number }) => (
  <node width={width} height={height} {...place} GameSprite={{ source: `${TEA}/paper`, type: 'sliced' }}>
    <Text name="lb_small_title1" text={heading} size={29} color="#A8303A" y={height / 2 - 38} width={width - 90} height={40} />
    <Text name="lb_desc" text={text} size={24} color="#4A2C3A" align="left" x={30 - width / 2} y={-22} width={width - 56} height={height - 84} />
  </node>
);

/** One house of the community: what happens there, why one should come, and what one takes home. */
export function CommunityHouse({ name, scene, title, heading, text, button, beside, children }: {
  name: string;
  /**
   * Name of a picture inside the `TEA` folder, without the folder itself.
   */
  scene: string;
  /**
   * Drawn after the scene and before the title plate, so it covers the former and goes under the
   * latter.
   */
  beside?: PrefabNode;
  title: string;
  heading: string;
  text: string;
  /**
   * Not shown when `children` are given, since they take the place of the whole button. Only null
   * or undefined children bring the button back; `false` does not.
   */
  button: string;
  children?: Children;
}) {
  // The note derives its inner places from its size: at 676 × 240 the heading is centred at y 82
  // and the text starts at x -308 with a box of 620 × 156. The rewards are 100 high around y -24,
  // so their lower edge at -74 rests on the shelf, whose upper edge is at -73.
  return (
    <Screen name={name}>
      {pinned({ top: 0, left: 0, right: 0 }, (
        <node width={720} height={580}>
          <Picture source={`${TEA}/${scene}`} />
          {beside}
          <node width={256} height={66} y={82} GameSprite={{ source: 'resources/ui/kit/btn_yellow', type: 'sliced' }}>
            <Caption name="lb_title" text={title} size={34} y={3} width={232} height={46} />
            <Picture name="img_title" />
          </node>
        </node>
      ))}
      {pinned({ bottom: 130 }, (
        <node width={720} height={566}>
          <PinnedNote heading={heading} text={text} width={676} height={240} y={158} />
          <node width={676} height={26} y={-86} GameSprite={{ source: `${TEA}/shelf`, type: 'sliced' }} />
          <Caption name="lb_small_title2" text="福利奖励" size={28} color="#FFE9A0" align="left" x={-326} y={-24} width={170} height={42} />
          <Items name="list_rewards" width={480} height={100} x={90} y={-24} gap={28} align="center" item={<WelfareReward />} />
          {children ?? <BigButton name="btn_go" text={button} width={460} height={100} size={42} y={-180} />}
        </node>
      ))}
    </Screen>
  );
}
