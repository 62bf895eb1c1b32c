/*
 * Checks the build of the tables from both ends. One test builds everything into a temporary
 * folder and loads it with the game's own parsers, zone by zone, to see that texts arrive in the
 * right language; it then builds again to see that unchanged inputs write nothing. The other feeds
 * small pieces of source to the collector of texts and compares what it finds.
 */
import { ConstLO } from '#client/config/ConstLO';
import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { LangParser } from '#client/config/LangParser';
import { HeroLO } from '#client/config/lo/HeroLO';
import { mainTables } from '#client/config/lo/mainTables';
import { PreloadConfigParser } from '#client/config/PreloadConfigParser';
import { readTables } from '#client/config/TableFile';
import { newWorld } from '#client/extension/basecore/Single';
import { buildTables } from '#tools/content/tables';
import { collectCode } from '#tools/content/texts';
import { mkdtemp, readFile, rm, stat } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';

test('the game reads what the build writes, in the language of each zone', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'tables-'));
  onTestFinished(() => rm(folder, { recursive: true }));
  // The second argument limits what is compared for changes, not what is built.
  const missing = await buildTables(folder, ['content/lang']);
  // The converter for Traditional Chinese returns a text for every source, so nothing can be
  // missing.
  expect(missing.tw).toEqual([]);
  const file = (path: string) => readFile(join(folder, `${path}.bin`));

  for (
    const [zone, language, heroName, full] of [
      ['trunk', 'lang_tw', '竹圓', '當前伺服器已爆滿，請選擇其他伺服器'],
      ['kr', 'lang_kr', '죽순이', '현재 서버가 가득 찼습니다. 다른 서버를 선택해 주세요'],
      ['ja', 'lang_ja', 'ササマル', '現在のサーバーは満員です。他のサーバーを選んでください'],
      ['sea', 'lang_vi', 'Trúc Tròn', 'Máy chủ hiện đã đầy, vui lòng chọn máy chủ khác'],
    ] as const
  ) {
    newWorld();
    PreloadConfigParser.parseLanguage(await file(`login/config/${zone}/${language}`));
    PreloadConfigParser.parse(await file(`login/config/${zone}/preload_config`));
    readTables(await file(`resources/config/${zone}/config`), mainTables);
    // The same sentence is reached in two ways: by the number of the error, and by its Chinese
    // source.
    expect(ErrorCodeLO.get(10462)!.errorStr).toBe(full);
    expect(LangParser.getCode('当前服务器已爆满，请选择其他服务器')).toBe(full);
    expect(HeroLO.get(41000201)!.name).toBe(heroName);
    expect(Number(ConstLO.get('maxMailNum')!.constValue)).toBe(100);
  }

  const written = (await stat(join(folder, 'resources/config/trunk/config.bin'))).mtimeMs;
  // The digest of the inputs equals the one in the stamp file, so the list comes from there, and
  // the time of the written file stays as it was.
  expect(await buildTables(folder, ['content/lang'])).toEqual(missing);
  expect((await stat(join(folder, 'resources/config/trunk/config.bin'))).mtimeMs).toBe(written);
});

test.each([
  ['a plain text', `i18n('领取')`, ['领取']],
  ['a text around values, by its key', 'i18n`第${wave}关`', ['第{0}关']],
  ['texts within values', 'i18n`第${more ? i18n(`上一关`) : 1}关`', ['第{0}关', '上一关']],
  ['texts of a constant', `const NAMES = { fire: '火' };`, ['火']],
  ['nothing that is only logged', `this.logError('读取失败'); logger.warn('慢'); // 注释`, []],
])('collects %s', (_what, source, expected) => {
  const texts = new Set<string>();
  collectCode('Some.ts', source, texts);
  // A set keeps the order of insertion, so the expected lists follow the walk through the syntax
  // tree: a template comes before the texts within its values.
  expect([...texts]).toEqual(expected);
});
