/*
 * Shows stage rewards as a house at night, with one storey for each list entry. A storey holds the
 * stage badge, its rewards, a claim button and a state caption. The list is pinned at top and
 * bottom, so it takes up the height left between roof and street.
 */
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { StageBadge } from '#parts/Qualifying';
import { RewardEntry } from '#parts/RewardEntry';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

/**
 * Folder shared by the storey, sky, roof and street pictures.
 */
const HOUSE = 'qualifying/new_ui/storeys';

/** What a stage brings lies on the sill of its window. */
const storey = (
  <node width={676} height={190}>
    <Picture name="storey" source={`${HOUSE}/floor_0`} />
    <Picture name="tenant" width={190} height={170} anchorY={0.07} x={106} y={-58} scale={0.72} />
    <StageBadge size={92} x={-256} y={24} />
    <Items
      name="rewards"
      item={<RewardEntry size={96} flashes={false} showName={false} />}
      gap={14}
      padding={6}
      scrolls
      width={300}
      height={112}
      x={-2}
      y={-6}
    />
    <SmallButton name="btn_claim" color="green" width={132} height={74} x={254} />
    <Caption name="lb_state" size={25} x={254} width={130} height={36} />
  </node>
);

/**
 * Order matters here: roof and street come after the list, so storeys scroll behind them. The list
 * has no gap because the storeys must join into one wall; at 190 each, five fill the initial
 * height of 950. The header node has no height and sits on the top edge, so its children's
 * negative y values are distances below that edge.
 */
export default themed('night', (
  <Screen name="qualifyingAchieveRewardView">
    <Picture source={`${HOUSE}/night`} />
    {pinned({ top: 250, bottom: 80, centerX: 0 }, <List name="list" item={storey} gap={0} width={676} height={950} />)}
    {pinned({ top: 56, centerX: 0 }, <Picture source={`${HOUSE}/roof`} />)}
    {pinned({ bottom: 0, centerX: 0 }, <Picture source={`${HOUSE}/street`} />)}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Title text="段位奖励" width={300} y={-74} />
      <CloseButton x={308} y={-52} />
    </node>
  </Screen>
));
