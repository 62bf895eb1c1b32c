import { StrongWays } from '#parts/battle/StrongWays';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const Effect = ({ name, ...place }: { name: string; y?: number; scale?: number }) => <node name={name} {...place} GameSpine={{}} />;

/** Stands in the upper half, so that the postcard below leaves it readable. */
export default (
  <node name="hangup_battle_result_view" width={700} height={520} y={330}>
    <node name="win" y={120}>
      <Effect name="img3" scale={2} />
      <Effect name="img1" scale={1.5} />
      <Effect name="img2" scale={1.5} />
      <Caption text="胜利" size={72} outline={9} outlineColor="#8A2E12" color="#FFF3B0" />
    </node>
    <node name="lose" y={50} active={false}>
      <Effect name="img1" scale={1.5} />
      <Effect name="img2" scale={1.5} />
      <Caption text="失败" y={88} size={72} outline={9} outlineColor="#3B4A66" />
    </node>
    <Surface name="gp_reward" piece="panel_dark" width={660} height={190} y={26} anchorY={1} opacity={230}>
      <Caption text="通关BOSS关卡获得如下奖励" size={26} y={-36} />
      <Items
        name="ScrollView_reward" type="grid" width={620} height={110} y={-64} anchorY={1} gapX={10} gapY={8} align="center"
        item={
          <node width={300} height={44}>
            <node name="reward" width={300} height={44} RewardItem={{}}>
              <Picture name="icon" x={-126} width={42} height={42} />
              <node name="text" width={250} anchorX={0} x={-98} GameRichText={{ fontSize: 24 }} />
            </node>
          </node>
        }
      />
    </Surface>
    <node name="gp_strong" width={680} height={270} y={-150} active={false}>
      <Caption text="通过以下途径让自己变强" size={28} y={110} />
      <StrongWays y={-20} />
    </node>
    <Caption name="lb_cd" size={24} y={-180} />
  </node>
);
