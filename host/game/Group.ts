import type { RecordClass } from '#client/extension/stream/Message';
import { Keeper } from '#host/game/Keeper';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import type { Sent } from '#host/game/serverModule';

/**
 * People who belong together, such as a guild, a room or a team. It keeps records of its own, like a player does, and
 * reaches all its members at once:
 *
 *     const guild = realm.newGroup('Guild');
 *     guild.join(player);
 *     player.group('Guild')!.push(GuildNotice, { … });
 */
export class Group extends Keeper {
  readonly #members = this.collection<{ playerId: number }>('members');

  constructor(
    readonly realm: Realm,
    readonly kind: string,
    readonly id: number,
  ) {
    super(realm.game, `group/${realm.serverId}/${kind}/${id}`);
  }

  /** In the order in which they joined. */
  get members(): Player[] {
    return this.#members.all.flatMap(({ playerId }) => this.game.player(playerId) ?? []);
  }

  /** Moves nobody in. */
  get memberIds(): number[] {
    return this.#members.ids.map(Number);
  }

  get size(): number {
    return this.#members.size;
  }

  has({ id }: Player): boolean {
    return this.#members.get(id) !== null;
  }

  /** Whoever belongs to another group of the kind leaves it. */
  join(player: Player): void {
    player.group(this.kind)?.leave(player);
    this.#members.set(player.id, { playerId: player.id });
    player.groups[this.kind] = this.id;
  }

  leave(player: Player): void {
    if (!this.has(player)) return;
    this.#members.delete(player.id);
    delete player.groups[this.kind];
  }

  /** Ends the group; what it kept is forgotten. */
  disband(): void {
    for (const member of this.members) this.leave(member);
    this.realm.forgetGroup(this);
    this.game.records.clear(this.shelf);
  }

  /** Tells all members, also those who are cut off for the moment. */
  push<T extends object>(record: RecordClass<T>, values?: Sent<T>): void {
    this.game.push(this.members, record, values);
  }
}
