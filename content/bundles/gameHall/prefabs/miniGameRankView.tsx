/*
 * Shows a ranking of players by time, with a separate row held below the scrolling list. Both are
 * driven by `MiniGameRankItem`, so both are built from the same names and the same time column.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { PlayerRow } from '#parts/PlayerRow';
import { Text } from '#parts/Text';

/**
 * `MiniGameRankItem` meets these node names in list rows and in the `own` row alike.
 */
const NAMES = { ground: 'itemBg', place: 'rankNum', medal: 'rankImg', head: 'HeadDataComponent', name: 'nameLb' };
/**
 * Shares x 216 with the heading of its column.
 */
const time = <Text name="useTimeLb" size={27} color={SOFT_INK} x={216} width={140} height={40} />;

export default (
  <Panel name="miniGameRankView" title="排行榜" guest="hero_36" width={660} height={1040}>
    <Text text="用时" size={24} color={SOFT_INK} x={216} y={420} width={140} height={34} />
    <List
      name="list_ranks"
      y={36}
      height={720}
      itemComponent="MiniGameRankItem"
      item={<PlayerRow names={NAMES} values={[{ name: 'severId' }]}>{time}</PlayerRow>}
      empty={<Empty who="hero_48" text="还没有人通关，第一名就等你了" />}
    />
    <node name="own" width={586} height={108} y={-420} MiniGameRankItem={{}}>
      <PlayerRow names={NAMES} values={[{ name: 'severId' }]} own>{time}</PlayerRow>
    </node>
  </Panel>
);
