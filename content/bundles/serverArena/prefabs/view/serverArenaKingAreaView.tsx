/*
 * Shows the king area as a podium on stage with a ranking list in a panel beneath it, all pinned
 * to the screen's edges.
 */
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Podium } from '#parts/Podium';
import { RankRow } from '#parts/Ranks';
import { Screen } from '#parts/Screen';

/**
 * The lower block runs 30 past the bottom edge so the panel's lower rim stays off screen. The
 * list's bottom inset of 50 is measured from that block, which leaves it 20 above the visible
 * edge.
 */
export default themed('night', (
  <Screen name="serverArenaKingAreaView">
    <Backdrop place="arena" />
    {pinned({ top: 0 }, <Picture source="season_arena/new_ui/jjc_img_di3" width={720} height={1280} />)}
    {pinned({ top: 24 }, <Title text="至尊王者赛区" width={400} />)}
    {pinned({ top: 20, right: 14 }, <CloseButton />)}
    {pinned({ top: 150 }, <node width={720} height={420}>
      <Podium make="drums" y={-200} scale={1.05} />
    </node>)}
    {pinned({ top: 560, bottom: -30 }, (
      <node width={720} height={750}>
        {pinned({ top: 0, bottom: 0 }, <Surface name="img_panel" piece="panel" width={720} height={750} />)}
        {pinned({ top: 20, bottom: 50 },
          <List name="list" item={<RankRow />} gap={8} padding={6} width={650} height={660} emptyText="舞台刚搭好，还没有人上来" />)}
      </node>
    ))}
  </Screen>
));
