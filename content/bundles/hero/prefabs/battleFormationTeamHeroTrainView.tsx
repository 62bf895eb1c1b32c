import { INK, KIT, SOFT_INK } from '#content/parts/palette';
import { HeroPhoto } from '#parts/HeroPhoto';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

export default (
  <Panel name="battleFormationTeamHeroTrainView" title="队伍中的他" width={660} height={1000}>
    <Surface piece="panel_purple" width={600} height={270} y={292} />
    <Picture source="hero/new_ui/formation/place_5" width={190} height={57} x={-170} y={200} />
    <node name="model" width={110} height={150} anchorY={0} x={-170} y={200} scale={1.25} HeroDynamicModel={{}} />
    <Caption name="heroName" size={34} align="left" x={-40} y={370} width={300} height={46} />
    <Caption name="heroLevel" size={26} color="#FFE27A" align="left" x={-40} y={326} />
    <Picture source={`${KIT}/icon_power`} width={38} height={38} x={120} y={326} />
    <Caption name="fightNum" size={26} align="left" x={144} y={326} />
    <Items name="worn" gap={6} scrolls width={320} height={86} x={120} y={246} item={<Item size={76} showNum={false} />} />
    <Text text="在这支队伍里，他可以借用别人的等级" size={24} color={INK} y={122} width={580} height={34} />
    <Text text="同一位宠物只能借出一次" size={21} color={SOFT_INK} y={90} width={580} height={30} />
    <List name="lenders" type="grid" gapX={4} gapY={16} padding={14} width={618} height={520} y={-196} item={<HeroPhoto mark="使用中" />} />
  </Panel>
);
