/*
 * Lets the player hand one hero's progress to another, or simply take him off the field. The
 * origin hero stands left of the arrow and the target right of it; the filtered grid below offers
 * the candidates, and two buttons at the foot finish the choice.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { HeroCard } from '#parts/HeroCard';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Text } from '#parts/Text';

/**
 * The question mark lies under targetHeroItem at the same spot and is smaller, 90 against 130, so
 * an item shown there covers it. This holds just as long as the mark comes first.
 */
export default (
  <Panel name="heroChangePutDownConfirmPanel" title="宠 物 继 承" width={680} height={1080} closable={false}>
    <CloseButton name="closeBtn" x={308} y={524} />
    <Item name="originHeroItem" size={130} x={-150} y={390} showNum={false} />
    <Text name="originHeroName" size={25} x={-150} y={302} width={200} height={36} color="#FFFFFF" />
    <Picture source="resources/ui/kit/arrow_right" width={64} height={64} y={390} />
    <Picture name="item_mask" source="shuzhi/item_red-question-mark" width={90} height={90} x={150} y={390} opacity={150} />
    <Item name="targetHeroItem" size={130} x={150} y={390} showNum={false} />
    <Text name="targetHeroName" size={25} x={150} y={302} width={200} height={36} color="#FFFFFF" />
    <Text name="tips" size={24} color={SOFT_INK} y={260} width={620} height={36} />
    <TabBar name="filterTabBar" width={640} height={70} y={200} gap={4} tab={<Tab width={84} height={66} />} />
    <List name="heroes" type="grid" item={<HeroCard />} gap={8} padding={6} width={650} height={520} y={-110} emptyText="暂无数据" />
    <BigButton name="putDownBtn" text="下 阵" color="blue" width={240} height={86} x={-150} y={-456} />
    <BigButton name="okBtn" text="继 承" width={280} height={92} x={140} y={-456} />
  </Panel>
);
