/*
 * Lays out a tower of bosses standing on each other's shoulders, with a boast beside each and the
 * rewards for the lowest, who is fought next. When all are beaten, `gp_done` takes over with the
 * winner before a crowd. Bosses and boasts are both laid out from the lowest up, four of each, so
 * the same index means the same boss in both. Everything hangs from the lower edge, save the timer
 * at the top.
 */
import { BigButton } from '#parts/Button';
import { PaintedPage } from '#parts/hub/ListPage';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of the stage art, used by the boasts as well as the page.
 */
const STAGES = 'activity/new_ui/stages';
/**
 * Violet text colours for the boasts that are not next; other pages take their `INK` from the
 * shared palette.
 */
const [INK, SOFT] = ['#3A2A60', '#6A4AA8'];
/** Of the ring's ground above the lower edge, and of the tower in the page. */
const [GROUND, TOWER] = [170, -138];
/** Where they stand on each other, the lowest first, and how high each is. */
const SHOULDERS = [[0, 0, 220], [8, 172, 172], [0, 308, 142], [8, 420, 118]] as const;
/** The beaten ones in rows, those in front last: places and height. */
const CROWD = [[-132, 62, 116], [0, 78, 124], [132, 62, 116], [-268, 18, 118], [268, 18, 118], [-168, -12, 132], [168, -12, 132], [0, -22, 140]] as const;

/** What a boss says of himself; the lowest one also shows what he guards. */
const boast = (place: number) => {
  // Place 0 is the bottom of the tower and gets the larger box, warmer colours and its own
  // pictures.
  const isNext = place === 0;
  // The taller box leaves its lower half free for `list_rewards`, which the page puts 40 below the
  // box's middle.
  const height = isNext ? 178 : 88;
  // The large box ends at 89 and the small ones follow every 98, that is 88 and a gap of 10: place
  // 1 is centred at 143 and runs from 99 to 187, place 2 at 241. Texts are measured from the upper
  // edge through `height / 2`, so they keep their distance from it in both sizes. The tail at -173
  // sticks out on the left, towards the tower.
  return (
    <node width={318} height={height} y={isNext ? 0 : 45 + 98 * place}>
      <node width={318} height={height} GameSprite={{ source: `${STAGES}/boast${isNext ? '_next' : ''}`, type: 'sliced' }} />
      <Picture source={`${STAGES}/tail${isNext ? '_next' : ''}`} x={-173} />
      <Text name="lb_stage" size={23} color={isNext ? '#A8341E' : SOFT} align="left" x={-142} y={height / 2 - 26} width={100} height={34} />
      <Text name="lb_name" size={23} color={isNext ? '#6B4423' : '#5A4A80'} align="left" x={-36} y={height / 2 - 26} width={182} height={34} />
      <Text
        name="lb_boast"
        size={isNext ? 28 : 25}
        color={isNext ? '#4A2410' : INK}
        align="left"
        x={-142}
        y={height / 2 - 61}
        width={288}
        height={isNext ? 44 : 40}
      />
    </node>
  );
};

/**
 * `gp_done` comes after the tower, the boasts and the rewards and is drawn over them. The rewards
 * are not a child of `gp_boasts`, so hiding the boasts leaves them standing. The crowd follows the
 * winner and so stands in front of him. Of the two floor strips the second is 6 lower, which
 * leaves a dark line along the top; both cover what reaches below them, and the buttons come after
 * so as to stay visible.
 */
export default (
  <PaintedPage name="ActViewPVEBarrier" colors={['#1E1450', '#A2487A']}>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node name="gp_tower" y={GROUND}>
        <Picture source={`${STAGES}/night`} y={260} />
        <Picture source={`${STAGES}/ring`} x={TOWER} y={-12} />
        <node name="beaten" x={TOWER - 158} y={-8} height={110} RoleSpine={{ defaultAnimation: 'jusang' }} />
        <node name="gp_bosses" x={TOWER}>
          {SHOULDERS.map(([x, y, height]) => <node x={x} y={y} height={height} RoleSpine={{ defaultAnimation: 'daiji' }} />)}
        </node>
      </node>
      <node name="gp_boasts" x={192} y={GROUND + 62}>{[0, 1, 2, 3].map(boast)}</node>
      <Items name="list_rewards" width={290} height={78} x={192} y={GROUND + 22} gap={10} align="center" item={<Item size={76} />} />
      <node name="gp_done" y={GROUND}>
        <Picture source={`${STAGES}/night_done`} y={260} />
        <Picture source={`${STAGES}/ring_done`} y={16} scaleY={1.3} />
        <node name="winner" y={176} scale={1.25} RoleSpine={{ defaultAnimation: 'cheer' }} />
        <node name="gp_crowd">{CROWD.map(([x, y, height]) => <node x={x} y={y} height={height} RoleSpine={{ defaultAnimation: 'jusang' }} />)}</node>
        <Caption text="他们都服了！" size={58} color="#FFE27A" outline={8} outlineColor="#7A0F34" y={446} width={620} height={84} />
      </node>
      <node width={720} height={132} anchorY={0} GameSprite={{ source: 'activity/new_ui/hub/paint', color: '#3B2236', sizeMode: 'custom' }} />
      <node width={720} height={126} anchorY={0} GameSprite={{ source: 'activity/new_ui/hub/paint', color: '#46307E', sizeMode: 'custom' }} />
      <BigButton name="btn_rewards" text="奖励详情" color="blue" width={194} height={88} size={28} x={-250} y={62} />
      <BigButton name="btn_team" text="换队伍" color="quiet" width={166} height={88} size={28} x={-60} y={62} />
      <BigButton name="btn_fight" text="挑 战" width={312} height={100} size={44} x={190} y={64} />
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Caption name="lb_timer" size={25} color="#FFE27A" align="right" x={344} y={-22} width={360} height={36} />
    </node>
  </PaintedPage>
);
