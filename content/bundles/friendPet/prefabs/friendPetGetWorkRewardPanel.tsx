/*
 * Lists what each helper has earned, with one button below to collect everything.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Text } from '#parts/Text';

/**
 * Name and note end at x 66, leaving the icon 82 to 130 and the amount 136 to 268, inside the
 * card's edge at 278.
 */
const jar = (
  <node width={560} height={118}>
    <Surface piece="card" width={556} height={112} />
    <PlayerHead x={-216} />
    <Text name="lb_name" size={27} align="left" x={-154} y={20} width={220} height={40} />
    <Text name="lb_note" size={22} color={SOFT_INK} align="left" x={-154} y={-20} width={220} height={32} />
    <Picture name="img_icon" width={48} height={48} x={106} />
    <Text name="lb_num" size={28} color="#9A5A12" align="left" x={136} width={132} height={40} />
  </node>
);

/**
 * The list ends at y -243 and the button starts at -282, so a taller list soon meets it.
 */
export default (
  <Panel title="工 钱" guest="hero_43" width={620} height={820}>
    <List name="list" width={560} height={590} y={52} gap={8} item={jar} empty={<Empty who="hero_43" text="厨房里还没有人" />} />
    <BigButton name="btn_get" text="全部收下" width={330} height={88} size={36} y={-326} />
  </Panel>
);
