/*
 * `Note` sets picture, paper, texts and button at fixed heights around its centre, and `NotePage`
 * pins one on a page of its own.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { Picture } from '#parts/Picture';
import { inkOn, Sheet } from '#parts/Street';
import { Text } from '#parts/Text';
import type { NodeProperties, PrefabNode } from '#prefab/vocabulary';

/** A note that asks for something, and what there is for it. `scene`: who has brought it, `postman` or `pocket_town`. */
export const Note = ({ heading, text, rewards, button, seal, scene = 'postman', ...place }: NodeProperties & {
  heading: string;
  text: string;
  /**
   * Goes in as it is, so it brings its own `y`. Between the text, which ends at 34, and the
   * button, which begins at -140, 174 are free.
   */
  rewards: PrefabNode;
  button: string;
  /**
   * Comes last, so it lies over the paper and the button.
   */
  seal?: PrefabNode;
  scene?: string;
}) => (
  <node width={620} height={660} {...place}>
    <Picture source={`activity/new_ui/note_${scene}`} anchorY={0} y={180} />
    <Sheet material="paper" width={600} height={460} y={-30} />
    <Text text={heading} size={34} color="#A8303A" y={146} width={500} height={48} />
    <Text text={text} size={26} color={inkOn('paper')} y={76} width={500} height={84} />
    {rewards}
    <BigButton name="_buyBtn" text={button} width={320} height={92} size={36} y={-186} />
    {seal}
  </node>
);

/**
 * `name` goes to the page; all else reaches the note.
 */
export const NotePage = ({ name, ...note }: Parameters<typeof Note>[0] & { name: string }) => (
  <Page name={name}>{pinned({ centerX: 0, centerY: -100 }, <Note {...note} />)}</Page>
);
