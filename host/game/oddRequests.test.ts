/*
 * Sends random requests to the modules of a running host, for two players in turn, and gathers
 * what goes wrong by request name. `Stranger` makes the requests from the field descriptions of
 * the message classes, mixing random values with values from earlier replies, which `listen`
 * collects. The seed is fixed, so the choices come from the same random numbers in each run.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { decode, encode } from '#client/extension/stream/codec';
import { PBType, PFType, type MessageField, type RecordClass } from '#client/extension/stream/Message';
import { chosen, seeded, type Random } from '#client/rules/random';
import { grant } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';

const ROUNDS = 60;
const WORDS = ['constructor', '__proto__', '', '{}', '[1]', 'null', '1'];
/** What is there to be taken, not what is fought for or shown beforehand. */
const CLAIM = /Reward|Claim|Receive|Achievement/;
const PREVIEW = /Preview/;

type Reply = { err?: number; clientReward?: { items?: ArrayLike<unknown> }; clientCost?: { items?: ArrayLike<unknown> } };

beforeAll(loadContent);

/** Makes requests with odd values and good ones: those that the host has told under the same name. */
class Stranger {
  readonly #heard = new Map<string, unknown[]>();

  constructor(private readonly random: Random, private readonly ids: readonly number[]) {}

  /**
   * Array places keep the name of their array, so `{ ids: [4, 5] }` files 4 and 5 under `ids`. The
   * newest value comes first, and at most 50 stay.
   */
  listen(value: unknown, name = ''): void {
    if (value && typeof value === 'object') { for (const [key, part] of Object.entries(value)) this.listen(part, /^\d+$/.test(key) ? name : key); }
    else this.#heard.set(name, [value, ...this.#heard.get(name) ?? []].slice(0, 50));
  }

  filled(record: RecordClass): object {
    // About one field in seven is left out, so handlers also meet missing values.
    return Object.fromEntries(record.fields.flatMap((field) => (field && this.random() < 0.85 ? [[field.n, this.#valueOf(field)]] : [])));
  }

  #valueOf(field: MessageField): unknown {
    return field.ft === PFType.Repeated ? Array.from({ length: Math.floor(this.random() * 4) }, () => this.#one(field)) : this.#one(field);
  }

  #one({ n = '', bt, refCls }: MessageField): unknown {
    const { random } = this;
    if (bt === PBType.object) return this.filled(refCls!);
    if (bt === PBType.bool) return random() < 0.5;
    const isText = bt === PBType.string;
    // Half of the time a heard value is tried, first under the exact name and then under a
    // shortened one: `playerIds` also finds what came as `playerId`.
    const heard = random() < 0.5 && (this.#heard.get(n) ?? this.#heard.get(n.replace(/^.+(?=(Id|Uuid|uuid)$)|s$/, '')));
    // A name may have been heard with another type, so what doesn't suit the field is dropped;
    // numbers must lie between 0 and 2 ** 31 - 1.
    const known = (heard || []).filter((
      value,
    ) => (isText ? typeof value === 'string' : Number.isInteger(value) && Number(value) >= 0 && Number(value) < 2 ** 31));
    if (known.length) return chosen(known, random);
    if (isText) return chosen(WORDS, random);
    // Seven times in ten a small number from 0 to 7; otherwise the upper end of the range or one
    // of the real ids.
    return random() < 0.7 ? Math.floor(random() * 8) : chosen([bt === PBType.int32 ? 2 ** 31 - 1 : 2 ** 32 - 1, ...this.ids], random);
  }
}

test('whatever two players send is carried out or refused, never trips the host, and no reward comes twice', { timeout: 60_000 }, async () => {
  const server = new GameServer(hostParts());
  const { game } = server;
  const names = ['ann', 'bob'];
  for (const name of names) await game.parts.control.run('account', { name, preset: 'guild leader' });
  const people = await Promise.all(names.map((name) => new TestPlayer(server, name).enter()));
  const players = names.map((name) => game.playerOf(name, 1)!);
  game.change(() => players.forEach((player) => grant(player, ItemLO.store.getKeys().map((id) => [3, id, 50]))));
  const random = seeded(11);
  const stranger = new Stranger(random, [...players.map(({ id }) => id), ...[ItemLO, HeroLO, ShopLO].flatMap(({ store }) => store.getKeys().slice(0, 20))]);

  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  const faults = new Map<string, unknown>();
  // A reward that cost something may rightly come again, so it doesn't count here.
  const isPaid = ({ err = 0, clientReward, clientCost }: Reply): boolean => !err && Boolean(clientReward?.items?.length) && !clientCost?.items?.length;
  for (let round = 0; round < ROUNDS; round++) {
    for (const { define } of game.modules) {
      for (const { id, record, name } of define.messages.filter((message) => message.record.name.endsWith('_C2S'))) {
        const reply = define.messages.find((message) => message.name === `${name}R`)!;
        const request = encode(record, stranger.filled(record));
        const ask = async (): Promise<Reply> => decode(reply.record, await people[round % 2]!.askRaw(define.module, id, request)) as Reply;
        const answer = await ask();
        stranger.listen(answer);
        // The second request goes out only when the first one paid; it has the same bytes and
        // comes from the same player.
        if (CLAIM.test(name) && !PREVIEW.test(name) && isPaid(answer) && isPaid(await ask())) faults.set(record.name, 'pays twice');
        // A failure inside the host shows as a call of the silenced `console.error`.
        if (log.mock.calls.length) faults.set(record.name, log.mock.calls[0]![1]);
        log.mockClear();
      }
    }
    // Ten steps of 5 hours in 60 rounds: the 50 hours reach into new days, so what depends on the
    // day is met as well.
    if (round % 6 === 5) await game.parts.control.run('clock', { seconds: 5 * 3600 });
  }
  expect([...faults]).toEqual([]);
});
