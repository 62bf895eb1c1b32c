import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { encode } from '#client/extension/stream/codec';
import { PBType, PFType, type MessageField, type RecordClass } from '#client/extension/stream/Message';
import { chosen, seeded } from '#client/rules/random';
import { grant } from '#host/game/booking';
import { heroesOf } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';

const ROUNDS = 60;
const WORDS = ['constructor', '__proto__', '', '{}', '[1]', 'null', '1'];

beforeAll(loadContent);

test('whatever a client sends is carried out or refused, and never trips the host', { timeout: 60_000 }, async () => {
  const { server: { game }, ann, player } = await annPlays(EVERYTHING_OPEN);
  const random = seeded(11);
  game.change(() => grant(player, ItemLO.store.getKeys().map((id) => [3, id, 50])));
  const ids = [ItemLO, HeroLO, ShopLO].flatMap(({ store }) => store.getKeys().slice(0, 20));
  const texts = [...WORDS, ...heroesOf(player).all.map(({ uuid }) => uuid)];

  /** Some of its fields, with odd values and good ones. */
  const filled = (record: RecordClass): object =>
    Object.fromEntries(record.fields.flatMap((field) => (field && random() < 0.85 ? [[field.n, valueOf(field)]] : [])));
  const valueOf = (
    field: MessageField,
  ): unknown => (field.ft === PFType.Repeated ? Array.from({ length: Math.floor(random() * 4) }, () => one(field)) : one(field));
  const one = ({ bt, refCls }: MessageField): unknown => {
    if (bt === PBType.object) return filled(refCls!);
    if (bt === PBType.string) return chosen(texts, random);
    if (bt === PBType.bool) return random() < 0.5;
    return random() < 0.7 ? Math.floor(random() * 8) : chosen([bt === PBType.int32 ? 2 ** 31 - 1 : 2 ** 32 - 1, player.id, ...ids], random);
  };

  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  const tripped = new Map<string, unknown>();
  for (let round = 0; round < ROUNDS; round++) {
    for (const { define } of game.modules) {
      for (const { id, record } of define.messages.filter((message) => message.record.name.endsWith('_C2S'))) {
        await ann.askRaw(define.module, id, encode(record, filled(record)));
        if (log.mock.calls.length) tripped.set(record.name, log.mock.calls[0]![1]);
        log.mockClear();
      }
    }
  }
  expect([...tripped]).toEqual([]);
});
