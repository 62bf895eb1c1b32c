/*
 * Puts the pieces of the kit together in one panel, as a screen would, and takes a picture of them
 * for people to look at. The test itself checks little: that the page reports no errors and that
 * the picture isn't nearly empty.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { BigButton, SmallButton } from '#parts/Button';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, Card, IconTile, RedDot } from '#parts/Pieces';
import { Tab } from '#parts/TabBar';
import { Text } from '#parts/Text';
import { useGallery } from '#tests/browser/openGallery';
import { expect, test } from 'vitest';

/**
 * The first four stand in one row and the rest in a second, at (index - 1.5) * 145, which is
 * -217.5 to 217.5. A ninth colour would come to 362.5, outside the panel, whose half width is 324.
 */
const COLORS = ['yellow', 'green', 'blue', 'purple', 'red', 'orange', 'grey', 'brown'] as const;

/**
 * `part` is the share that is done, from 0 to 1, and drives the bar, the count, the button and the
 * dot together. The count is out of three, so give thirds: 1 / 3 reads as 1/3, but 0.5 would read
 * as 1.5/3.
 */
function Row({ y, icon, quality, title, part }: { y: number; icon: string; quality: number; title: string; part: number }) {
  // Needs exactly 1: anything less keeps the yellow button and shows no dot.
  const done = part === 1;
  return (
    <Card y={y}>
      <Picture source={`${KIT}/frame_${quality}`} x={-237} width={90} height={90} />
      <Picture source={icon} x={-237} width={61} height={61} />
      <Text text={title} x={-182} y={26} size={25} align="left" />
      <Text text={`完成进度 ${part * 3}/3`} x={-182} y={-4} size={19} color={SOFT_INK} align="left" bold={false} />
      <Bar x={-24} y={-32} width={316} part={part} />
      <SmallButton x={212} text={done ? '领取' : '前往'} color={done ? 'green' : 'yellow'} />
      {done && <RedDot x={272} y={28} />}
    </Card>
  );
}

const gallery = useGallery();

test('the pieces of the kit stand side by side', async () => {
  const picture = await gallery().picture(
    'kit',
    <node width={720} height={1280}>
      <Surface piece="panel_dark" width={760} height={1320} />
      <Panel title="每日任务" width={648} height={900} y={70}>
        <Row y={317} icon="shuzhi/item_crossed-swords" quality={3} title="挑战关卡3次" part={1} />
        <Row y={186} icon="shuzhi/item_fishing-pole" quality={4} title="钓鱼3次" part={1 / 3} />
        <node y={76}>
          {[0, 1, 2, 3, 4, 5, 6].map((quality) => <Picture source={`${KIT}/frame_${quality}`} x={(quality - 3) * 86} width={80} height={80} />)}
        </node>
        <node y={-8}>{COLORS.slice(0, 4).map((color, index) => <SmallButton x={(index - 1.5) * 145} text="购买" color={color} />)}</node>
        <node y={-80}>{COLORS.slice(4).map((color, index) => <SmallButton x={(index - 1.5) * 145} text="升级" color={color} />)}</node>
        <node y={-160}>
          <Tab x={-155} text="日常" on />
          <Tab x={0} text="周常" />
          <Tab x={155} text="成就" />
        </node>
        <node y={-252}>
          <IconTile x={-200} icon="shuzhi/item_wrapped-gift" text="首充特惠" dot />
          <IconTile x={-100} icon="shuzhi/item_trophy" text="排行榜" />
        </node>
        <BigButton y={-375} text="一键领取" />
      </Panel>
    </node>,
  );
  expect(gallery().errors).toEqual([]);
  // The length of the encoded picture: a page of one flat colour compresses to far less, so this
  // notices when nothing was drawn.
  expect(picture.length).toBeGreaterThan(50_000);
});
