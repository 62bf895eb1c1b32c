import { SOFT_INK } from '#content/parts/palette';
import { CostButton, SmallButton } from '#parts/Button';
import { CloseButton, Panel } from '#parts/Panel';
import { PetTeam } from '#parts/PetTeam';
import { Picture } from '#parts/Picture';
import { PlayerHead } from '#parts/PlayerHead';
import { Text } from '#parts/Text';

/** Pinned to the board: who is wanted. */
export default (
  <Panel title="招 工" guest="hero_41" width={620} height={810} closable={false}>
    <Picture source="friendPet/new_ui/kennel/poster" y={200} />
    <PlayerHead x={-160} y={190} scale={1.5} />
    <Text name="playerName" size={30} align="left" x={-70} y={238} width={280} height={60} />
    <Text name="playerFightCap" size={25} color="#B3551E" align="left" x={-70} y={190} width={280} height={36} />
    <Text name="challengeTips" size={27} color="#B3201A" align="left" x={-70} y={148} width={280} height={40} />
    <Text name="identityTips" size={24} color={SOFT_INK} y={-14} width={520} height={70} />
    <Text name="lb_opponent" size={25} y={-78} width={440} height={36} />
    <PetTeam y={-154} />
    <SmallButton name="formationBtn" text="布阵" color="blue" size={30} width={170} height={84} x={-170} y={-318} />
    <CostButton name="challengeBtn" text="消耗体力" width={310} height={84} size={34} x={94} y={-318} />
    <CloseButton name="closeBtn" x={288} y={389} />
  </Panel>
);
