import { SOFT_INK } from '#content/parts/palette';
import { CostButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { PetTeam } from '#parts/PetTeam';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

/** Two ends of one leash. */
export default (
  <Panel title="反 抗" width={620} height={800}>
    <Surface piece="inset" width={560} height={290} y={180} />
    <node name="masterFigure" width={110} height={130} anchorY={0} x={-186} y={76} scale={1.5} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <node name="ownFigure" width={110} height={130} anchorY={0} x={186} y={76} scale={1.3} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture source="friendPet/new_ui/kennel/cut" y={150} scale={0.72} />
    <Text name="masterName" size={28} y={8} width={480} height={40} />
    <Text name="masterFight" size={24} color="#B3551E" y={-28} width={480} height={34} />
    <PetTeam y={-112} />
    <Text name="lb_tips" size={24} color={SOFT_INK} y={-206} width={520} height={66} />
    <CostButton name="challengeBtn" text="反 抗" color="red" width={330} height={84} size={36} y={-318} />
  </Panel>
);
