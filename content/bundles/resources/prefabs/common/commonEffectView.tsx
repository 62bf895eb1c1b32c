/*
 * Describes a screen with two separate effects: a banner for a rise in fighting strength, run by
 * `FightUpEffect`, and a cheering figure with a title for a finished floor. Both groups are
 * present from the start, and the second is drawn over the first.
 */
import { Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const SPINE = 'resources/spine/new_ui/ui_zhanlitisheng';

/**
 * Order is depth here: the base effect lies behind the banner picture, `fightUpEffect` between
 * picture and texts, and `fightUpEffect1`, the same skeleton again, in front of everything in the
 * group. `totalFightEffect` has no skeleton yet, so it needs a source before it can play.
 */
export default (
  <Screen name="commonEffectView">
    <node name="fightUpGroup" width={720} height={240} y={270} FightUpEffect={{}}>
      <node name="fightUpEffect2" GameSpine={{ source: `${SPINE}/ui_diban` }} />
      <Picture name="bg" source="player/new_ui/zlts_img_ditu" width={720} height={164} y={26} />
      <node name="fightUpEffect" GameSpine={{ source: `${SPINE}/ui_zhanlitisheng` }} />
      <Caption name="lb_title" text="战力提升" size={38} color="#FFE27A" y={70} />
      <node width={720} height={60} Layout={{ type: 'row', gapX: 12, align: 'center' }}>
        <node name="totalFightNums" anchorX={0} height={60}>
          <Caption name="totalFightNum" text="0" size={44} />
        </node>
        <Caption name="changeFightNum" text="+0" size={30} />
      </node>
      <node name="totalFightEffects" anchorX={0} height={60}>
        <node name="totalFightEffect" GameSpine={{}} />
      </node>
      <node name="fightUpEffect1" GameSpine={{ source: `${SPINE}/ui_zhanlitisheng` }} />
    </node>
    <node name="gp_parts">
      <node name="gougou" y={40} scale={1.8} RoleSpine={{ source: 'model/hero_40/hero_40', defaultAnimation: 'cheer' }} />
      <node name="zi_zhangjietongguan" y={-20}>
        <Title text="这一层走完了" width={420} />
      </node>
    </node>
  </Screen>
);
