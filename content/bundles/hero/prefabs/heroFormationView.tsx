/*
 * Arranges a team on a stage with five places, above a panel that holds the filtered hero grid and
 * the team's power. The stage has a fixed height and the panel takes what the screen has left
 * below it, so a taller screen gives its extra room to the heroes. Header and team tabs come last
 * and lie over the stage.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { FormationPlace, ProfessionTab } from '#parts/Formation';
import { HeroPhoto } from '#parts/HeroPhoto';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const ART = 'hero/new_ui/formation';
/**
 * Measured from the top of the screen, and also where the lower half begins. Places are given from
 * the upper left corner but nodes count from the centre, with y upward: pos1 at [232, 482] becomes
 * x = 232 - 360 = -128 and y = 281 - 482 = -201.
 */
const STAGE = 562;
/**
 * From the upper left corner of the stage to the feet, as `pictures/formation` lights them. Who stands behind is smaller,
 * and drawn later: his name lies over the ears in front of it.
 */
const PLACES = [
  { name: 'pos1', at: [232, 482], scale: 0.92 },
  { name: 'pos2', at: [488, 482], scale: 0.92 },
  { name: 'pos3', at: [116, 292], scale: 0.8 },
  { name: 'pos4', at: [360, 292], scale: 0.8 },
  { name: 'pos5', at: [604, 292], scale: 0.8 },
] as const;

/**
 * At x = -318 a flag 84 wide reaches from -360 to -276, so it hangs flush from the left edge of
 * the 720 wide stage.
 */
const Flag = ({ text, y }: { text: string; y: number }) => (
  <node x={-318} y={y}>
    <Picture source={`${ART}/flag`} width={84} height={52} />
    <Caption text={text} size={25} x={-6} outlineColor="#7E4508" />
  </node>
);

/**
 * Template for one team's tab. It carries both the tag for the team in use and the lock, and
 * neither is hidden here, so whatever fills a tab has to set both. Six tabs fit the row: 6 × 112 +
 * 5 × 5 = 697 of 700.
 */
const team = (
  <node width={112} height={54} GameButton={{ ClickSound: 'UI_Switch' }}>
    <node name="background" width={112} height={54} GameSprite={{ source: `${ART}/bz_btn_yeqian2`, type: 'sliced' }} />
    <Caption name="teamName" size={23} y={2} width={96} height={32} />
    <Surface name="inUse" piece="btn_small_green" width={72} height={28} x={18} y={26}>
      <Caption text="使用中" size={17} y={2} />
    </Surface>
    <Picture name="lock" source={`${KIT}/icon_locked`} width={30} height={30} x={42} y={16} />
  </node>
);

/**
 * The theatre is 800 high, more than the stage: its centre at 281 + 180 - 400 = 61 puts the top
 * 180 above the stage and the bottom 58 below it. The lower half is drawn later and covers that
 * rest.
 */
export default (
  <Screen name="heroFormationView">
    <node name="stage" width={720} height={STAGE} Widget={{ top: 0 }}>
      <Picture source={`${ART}/theatre`} width={720} height={800} y={STAGE / 2 + 180 - 400} />
      <node name="board" width={720} height={STAGE} HeroFormationChangePosItemComp={{}}>
        {PLACES.map(({ name, at: [x, y], scale }) => <FormationPlace name={name} size={scale} x={x - 360} y={STAGE / 2 - y} />)}
      </node>
      <Flag text="后 排" y={STAGE / 2 - 186} />
      <Flag text="前 排" y={STAGE / 2 - 420} />
    </node>
    <node name="middle" width={720} Widget={{ top: STAGE, bottom: 0, left: 0, right: 0 }}>
      {pinned({ top: 20, bottom: -60, left: -6, right: -6 }, <Surface piece="panel" width={732} height={800} />)}
      <node width={408} height={68} Widget={{ top: -6 }}>
        <Surface piece="title" width={408} height={68} />
        <Picture source={`${KIT}/icon_power`} width={50} height={50} x={-134} y={4} />
        <Caption text="战力：" size={27} align="right" x={10} y={4} width={118} height={36} />
        <Caption name="fightNum" size={34} color="#FFF3A0" align="left" x={14} y={4} width={160} height={44} />
        <Caption name="fightGain" size={30} color="#C8FF9A" outlineColor="#1C5A1C" x={280} width={140} height={36} opacity={0} />
      </node>
      {pinned({ top: 72 }, <TabBar name="filterTabBar" width={690} height={66} gap={6} tab={<ProfessionTab />} />)}
      <node name="heroGroup" Widget={{ top: 128, bottom: 0, left: 18, right: 18 }}>
        {pinned({ top: 26 }, <Text name="longClickTips" text="[长按已上阵英雄查看穿戴信息]" size={22} color={SOFT_INK} />)}
        {pinned({ top: 19, bottom: 0, left: 0, right: 0 },
          <List
            name="heroList"
            type="grid"
            width={684}
            gapX={20}
            gapY={18}
            padding={12}
            item={<HeroPhoto mark="已上阵" />}
            emptyText="还没有宠物，去冒险吧"
          />)}
      </node>
      {pinned({ bottom: 28 }, <BigButton name="useFormationBtn" text="使 用" size={42} width={340} height={94} />)}
    </node>
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <node name="helpBtn" width={72} height={72} x={-308} GameSprite={{ source: `${KIT}/help` }} GameButton={{}} />
      <Title caption="title" text="布 阵" width={230} y={2} />
      <CloseButton name="closeBtn" x={308} />
    </node>
    {pinned({ top: 100 }, <Items name="teamTabs" width={700} height={54} gap={5} align="center" item={team} />)}
  </Screen>
);
