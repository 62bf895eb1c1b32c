import type { TextInput } from '#engine/TextInput';
import { Input } from '#parts/Input';
import type { Gallery } from '#tests/browser/gallery';
import { useGallery } from '#tests/browser/openGallery';
import { expect, test } from 'vitest';

const gallery = useGallery();

test('a touch opens a field; composed and plain letters arrive, as many as there may be', async () => {
  const { page, picture, errors } = gallery();
  await picture(
    'typing',
    <node width={720} height={1280}>
      <Input name="chat" placeholder="说点什么" y={200} maxLength={6} />
    </node>,
  );
  const fingers = await page.context().newCDPSession(page);
  const touch = async (x: number, y: number): Promise<void> => {
    await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
    await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  const field = () => page.locator('input').count();
  const written = () =>
    page.evaluate(() => {
      const node = (window as unknown as Gallery).world.root.find('chat')!;
      return node.components.map((component) => (component as TextInput).string).find((text) => text !== undefined);
    });

  await touch(360, 440);
  await page.locator('input:focus').waitFor();
  await fingers.send('Input.imeSetComposition', { text: 'nihao', selectionStart: 5, selectionEnd: 5 });
  expect(await written()).toBe('nihao');
  await fingers.send('Input.insertText', { text: '你好' });
  await page.keyboard.type('abcdef');
  expect([await written(), await page.locator('input').inputValue()]).toEqual(['你好abcd', '你好abcd']);
  await touch(360, 1000);
  expect(await field()).toBe(0);

  await page.mouse.click(360, 440);
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Enter');
  expect([await field(), await written()]).toEqual([0, '你好abc']);
  expect(errors).toEqual([]);
});
