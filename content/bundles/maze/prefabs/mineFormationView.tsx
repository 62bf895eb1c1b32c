/*
 * Lays out the night-themed panel for picking the team that climbs down. A ladder picture carries
 * five figure places, and below it come a rule with a counter label, a grid of Traveller cells to
 * pick from and the button that sets off. The counter starts blank and the list has no rows here,
 * so both are filled at run time.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import { Traveller } from '#parts/Travellers';

/** On the rungs, the first one deepest. */
const RUNGS = [[218, -142], [112, -90], [4, -36], [-104, 18], [-212, 72]] as const;

/**
 * The places are made from pos5 down to pos1, so pos1, the deepest, comes last among its siblings
 * and is drawn over the figures higher up. Numbers start at one and RUNGS at zero: pos5 reads
 * RUNGS[4], which is x -212 and y 72. A number without a rung would read undefined, and the !
 * hides that from the type checker.
 */
export default themed('night', (
  <StackedPanel name="mineFormationView" title="谁敢下去？" width={670} gap={10}>
    <node width={620} height={346}>
      <node name="team" y={12} width={620} height={370} TeamPhotoComponent={{}}>
        <Picture source="maze/ui/ladder" />
        {[5, 4, 3, 2, 1].map((number) => (
          <node
            name={`pos${number}`}
            width={100}
            height={130}
            anchorY={0}
            x={RUNGS[number - 1]![0]}
            y={RUNGS[number - 1]![1]}
            scale={0.94}
            RoleSpine={{ defaultAnimation: 'daiji' }}
          />
        ))}
        <Caption name="lb_empty" text="梯子上还没有人" size={26} y={20} />
      </node>
    </node>
    <node width={620} height={40}>
      <Text text="梯子只够五位，选好就不能换了。" size={24} color={SOFT_INK} x={-70} width={440} height={36} />
      <Text name="lb_count" size={26} color={SOFT_INK} x={230} width={160} height={40} />
    </node>
    <List name="list" type="grid" item={<Traveller />} gap={6} padding={6} width={630} height={330} emptyText="还没有宠物" />
    <BigButton name="btn_go" text="出 发" size={38} width={320} height={92} />
  </StackedPanel>
));
