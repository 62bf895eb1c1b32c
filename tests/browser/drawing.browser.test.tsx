import { INK } from '#content/parts/palette';
import { escapeMarkup } from '#engine/text/markup';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Text } from '#parts/Text';
import { useGallery } from '#tests/browser/openGallery';
import { expect, test } from 'vitest';

const EMOJI = 'chat/new_ui/emoji/bq_icon_expression10';

/** Colours with and without "#", outlines closed by either tag, tags that close in the wrong order, pictures and links. */
const TEXTS = [
  '<outline color=#000000  width=3><color=#fffac0>再高级抓取10次，必得</color><size=30><color=#FDED69>橙色玩具及以上</color></size></outline>',
  '<outline width=2 color=#000000 ><color=#00FFe4>【12服】</color>\n <color=#FFE32A>战力：12.34万</color></outline>',
  '<color=#00FE72><outline color=#000000 width=2>(+12)</color></color>  <color=#FF4E4E><outline color=#000000 width=2>(-7)</outline></color>  平常的字',
  `点击<u><color=3E7BD6><on click='openURL' param='{"id":7}'>这里的链接</u></on></color>看详情，<b>粗体</b>和<i>斜体</i>。长的文字自己换行，标点不在行首。`,
  `表情<img src="${EMOJI}" width=26 height=26 />在字里，玩家写的${escapeMarkup('<color=red>')}只是字。`,
];

const gallery = useGallery();

test('texts of every kind are drawn, and each character has its glyph', async () => {
  await gallery().picture(
    'text',
    <node width={720} height={1280}>
      <Surface piece="panel_dark" width={760} height={1320} />
      <Panel title="文字" width={660} height={1000}>
        {TEXTS.map((string, index) => <node y={400 - index * 90} anchorY={1} width={580} GameRichText={{ string, color: INK }} />)}
        <Text y={-120} width={580} bold={false} text="한국어 日本語 繁體中文 Tiếng Việt：每種語言的字都有。" />
        <Text y={-200} width={200} height={40} text="太长的标题会变小，直到放得下" />
      </Panel>
    </node>,
  );
  expect(gallery().errors).toEqual([]);
  const shapes = await gallery().page.evaluate(() => {
    const pen = document.createElement('canvas').getContext('2d')!;
    return [...'战斗한국ベト'].map((character) => {
      pen.reset();
      pen.font = '40px "Noto Sans SC", "Noto Sans KR", "Noto Sans JP", sans-serif';
      pen.fillText(character, 0, 50);
      return pen.canvas.toDataURL();
    });
  });
  expect(new Set(shapes).size).toBe(6);
});

const HEROES = [1, 3, 5, 12].map((hero) => `model/hero_${hero}/hero_${hero}`);
const ACTIONS = ['daiji', 'gongji', 'shouji', 'siwang'];

test('heroes stand, strike, are hit and fall', async () => {
  const stage = (
    <node width={720} height={1280}>
      {ACTIONS.flatMap((defaultAnimation, row) =>
        HEROES.map((source, column) => <node x={column * 170 - 255} y={370 - row * 280} GameSpine={{ source, defaultAnimation }} />)
      )}
    </node>
  );
  const picture = await gallery().picture('models', stage);
  expect(await gallery().page.screenshot()).not.toEqual(picture);
  expect(gallery().errors).toEqual([]);
});
