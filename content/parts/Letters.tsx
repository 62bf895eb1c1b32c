import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { inkOn, Sheet } from '#parts/Street';
import { Text } from '#parts/Text';
import type { NodeProperties, PrefabNode } from '#prefab/vocabulary';

/** The postman brings a note that asks for something, and what he has for it. */
export const Note = ({ heading, text, rewards, button, seal, ...place }: NodeProperties & {
  heading: string; text: string; rewards: PrefabNode; button: string; seal?: PrefabNode;
}) => (
  <node width={620} height={660} {...place}>
    <Picture source="shuzhi/bust_hero_28" width={230} height={268} x={-166} y={276} />
    <Picture source="activity/new_ui/ringing_phone" x={170} y={270} scale={0.9} />
    <Sheet material="paper" width={600} height={460} y={-30} />
    <Text text={heading} size={34} color="#A8303A" y={146} width={500} height={48} />
    <Text text={text} size={26} color={inkOn('paper')} y={76} width={500} height={84} />
    {rewards}
    <BigButton name="_buyBtn" text={button} width={320} height={92} size={36} y={-186} />
    {seal}
  </node>
);

export const NotePage = ({ name, ...note }: Parameters<typeof Note>[0] & { name: string }) => (
  <Page name={name}>{pinned({ centerX: 0, centerY: 0 }, <Note {...note} />)}</Page>
);
