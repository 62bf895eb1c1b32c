import type { NoticeImg, NoticeValue } from '#client/module/notice/NoticeImg';
import { NoticeType } from '#client/module/notice/NoticeType';
import type { Node } from '#engine/Node';

/** So many places call at a time: more of them, and the player reads none. */
const MOST = 4;

/** What pays today before what makes stronger, and that before what only is new. */
const FIRST = [
  NoticeType.HangupLeftBottomBtn,
  NoticeType.GuildMain,
  NoticeType.GashaponAndTormaker,
  NoticeType.Entrance_Arrow,
  NoticeType.CampaignMenu,
  NoticeType.HeroMenu,
  NoticeType.EquipmentMenu,
  NoticeType.CrystalMenu,
  NoticeType.Fishing_Entrance,
  NoticeType.SHOP_ShopTypeRefresh,
];

type Place = { id: number; mark: NoticeImg; value: NoticeValue };

/** The queue in which the places of the home screen call. Whoever has looked at one and left it for later hears the next. */
export class NoticeOrder {
  readonly #places = new Map<Node, Place>();
  #queue = [...FIRST];

  join(node: Node, id: number, mark: NoticeImg): void {
    this.#places.set(node, { id, mark, value: false });
    if (!this.#queue.includes(id)) this.#queue.push(id);
  }

  leave(node: Node): void {
    this.#places.delete(node);
  }

  has(node: Node): boolean {
    return this.#places.has(node);
  }

  set(node: Node, value: NoticeValue): void {
    const place = this.#places.get(node)!;
    if (place.value === value) return;
    place.value = value;
    this.show();
  }

  /** What waits there has just become what the player needs most. */
  urge(id: number): void {
    this.#queue = [id, ...this.#queue.filter((each) => each !== id)];
    this.show();
  }

  /** The player has been there. */
  looked(id: number): void {
    if (!this.#queue.includes(id)) return;
    this.#queue = [...this.#queue.filter((each) => each !== id), id];
    this.show();
  }

  /** Also to be called when buttons have come or gone. */
  show(): void {
    for (const node of this.#places.keys()) if (!node.isValid) this.#places.delete(node);
    const turn = ({ id }: Place): number => this.#queue.indexOf(id);
    const due = [...this.#places].filter(([node, { value }]) => value && node.activeInTree).map(([, place]) => place).sort((a, b) => turn(a) - turn(b)).slice(0,
      MOST);
    for (const place of this.#places.values()) place.mark.show(place.id, due.includes(place) ? place.value : false);
  }
}
