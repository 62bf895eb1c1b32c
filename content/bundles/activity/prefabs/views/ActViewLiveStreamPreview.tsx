/*
 * Shows what the next live sale will bring: a centred row of named items with the time below it,
 * in a festival panel.
 */
import { themed } from '#content/parts/themed';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Caption } from '#parts/Text';

/**
 * The title repeats the caption of `btn_next` in `ActViewLiveStream`; change both together.
 */
export default themed('festival', (
  <StackedPanel name="ActViewLiveStreamPreview" title="下场预告" width={600} guest="hero_45" gap={20}>
    <Items name="list_rewards" width={500} height={140} align="center" item={<Item size={136} showName />} />
    <Caption name="lb_when" size={26} color="#FFF1C9" width={500} height={60} />
  </StackedPanel>
));
