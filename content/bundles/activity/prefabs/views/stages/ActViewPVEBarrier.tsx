import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const [INK, SOFT] = ['#3A2A60', '#6A4AA8'];
/** Of four who stand on each other, the lowest first. */
const TOWER = [[0, 1], [118, 0.74], [206, 0.6], [276, 0.48]] as const;

/** What a boss says of himself; the lowest one also shows what he guards. */
const boast = (place: number) => {
  const isNext = place === 0;
  const height = isNext ? 196 : 92;
  return (
    <node width={330} height={height} y={isNext ? -128 : -128 + 98 + 52 + (place - 1) * 100}>
      <Surface piece="bubble" width={330} height={height} />
      <Text name="lb_stage" size={23} color={SOFT} align="left" x={-144} y={height / 2 - 24} width={104} height={34} />
      <Text name="lb_name" size={23} color={INK} align="left" x={-32} y={height / 2 - 24} width={180} height={34} />
      <Text
        name="lb_boast"
        size={isNext ? 28 : 25}
        color={INK}
        align="left"
        x={-144}
        y={height / 2 - (isNext ? 68 : 60)}
        width={290}
        height={isNext ? 58 : 42}
      />
    </node>
  );
};

export default (
  <Page name="ActViewPVEBarrier">
    {pinned({ centerX: 0, centerY: 10 }, (
      <node width={720} height={720}>
        <Caption name="lb_timer" size={25} color="#FFE27A" align="right" x={340} y={330} width={360} height={36} />
        <Picture source="activity/new_ui/flight/drum" width={350} height={126} x={-176} y={-238} />
        <node name="gp_tower" x={-176} y={-206}>
          {TOWER.map(([y, scale]) => <node y={y} scale={scale} GameSpine={{ defaultAnimation: 'daiji' }} />)}
        </node>
        <node name="gp_boasts" x={180}>{[0, 1, 2, 3].map(boast)}</node>
        <Items name="list_rewards" width={300} height={84} x={180} y={-170} gap={10} align="center" item={<Item size={74} />} />
        <node name="gp_done">
          <Caption text="他们都服了！" size={46} color="#FFE27A" width={480} height={64} />
        </node>
        <BigButton name="btn_rewards" text="奖励详情" color="quiet" width={196} height={84} size={28} x={-248} y={-308} />
        <BigButton name="btn_team" text="换队伍" color="blue" width={170} height={84} size={28} x={-54} y={-308} />
        <BigButton name="btn_fight" text="挑 战" width={290} height={92} size={42} x={192} y={-308} />
      </node>
    ))}
  </Page>
);
