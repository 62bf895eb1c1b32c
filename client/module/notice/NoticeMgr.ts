import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseLog } from '#client/extension/log/BaseLog';
import { PoolMgr } from '#client/extension/pool/PoolMgr';
import { NoticeImg, type NoticeParams, type NoticeValue } from '#client/module/notice/NoticeImg';
import { NoticeOrder } from '#client/module/notice/NoticeOrder';
import { NoticeType } from '#client/module/notice/NoticeType';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Node, Point } from '#engine/Node';

type Check<Owner> = (this: Owner, extra?: unknown) => NoticeValue | null | undefined;

class Notice {
  check: (extra?: unknown) => NoticeValue | null | undefined = () => false;
  module: MODULE_Common_Enum | null = null;
  /** It was off for its module's sake when last asked. */
  isLocked = false;
  readonly children = new Set<number>();
  /** The last result; null before the first one. */
  value: NoticeValue | null = null;
  readonly marks = new Map<Node, NoticeImg>();
}

/** The reason of a mark that a view sets by itself. */
const PLAIN = 0;

/**
 * The red points of the game. A feature registers what decides over an id and reports its changes with `updateNotice`;
 * screens bind nodes to the id and need to know nothing else.
 */
@RefClass
export class NoticeMgr extends BaseLog {
  static get Ins() {
    return single(this);
  }

  readonly #notices = new Map<number, Notice>();
  readonly #marks = new WeakMap<Node, NoticeImg>();
  /** Of the home screen. */
  readonly order = new NoticeOrder();

  /** While `module` is locked, the red point is off and nobody is asked. */
  registerCB<Owner>(id: number, check: Check<Owner>, owner: Owner, module?: MODULE_Common_Enum): void {
    if (!id) return;
    const notice = this.#notice(id);
    notice.check = (extra) => check.call(owner, extra);
    notice.module = module ?? null;
    notice.value = null;
  }

  /** Forgets the check and the children: the red point is off. */
  removeCB(id: number): void {
    const notice = this.#notices.get(id);
    if (!notice) return;
    notice.check = () => false;
    notice.module = null;
    notice.children.clear();
    this.updateNotice(id);
  }

  /** The player leaves: all are off until their features say anew when they are on. */
  forgetChecks(): void {
    for (const notice of this.#notices.values()) Object.assign(notice, { check: () => false, module: null });
    for (const id of this.#notices.keys()) this.updateNotice(id);
  }

  /** The parent is on while one of its children is. */
  setChildType(parent: number, children: number | Iterable<number>): void {
    if (!parent) return;
    const list = typeof children === 'number' ? [children] : children;
    for (const child of list) if (child) this.#notice(parent).children.add(child);
  }

  /** As it was when it last changed. */
  isOn(id: number): boolean {
    const notice = this.#notice(id);
    return Boolean(notice.value ?? this.#evaluate(id, notice));
  }

  /** What decides over the red point has changed. `extra` goes to its check. */
  updateNotice(id: number, extra?: unknown): void {
    const notice = this.#notices.get(id);
    if (!notice) return;
    this.#evaluate(id, notice, extra);
    this.#draw(id, notice);
    for (const [parent, { children }] of this.#notices) if (children.has(id)) this.updateNotice(parent);
  }

  /** Features may have opened: what waits in them shows now. */
  updateLocked(): void {
    for (const [id, { isLocked }] of this.#notices) if (isLocked) this.updateNotice(id);
  }

  addNoticeListener(id: number, node: Node, params?: NoticeParams | null): void {
    if (!id) return;
    const notice = this.#notice(id);
    const mark = this.#markOn(node);
    notice.marks.set(node, mark);
    mark.bind(id, params ?? {});
    if (params?.queues) this.order.join(node, id, mark);
    this.#evaluate(id, notice);
    this.#draw(id, notice);
  }

  /** Without `node`, all nodes lose the red point: give it where another screen may show the same one. */
  removeNoticeListener(id: number, node?: Node): void {
    const notice = this.#notices.get(id);
    for (const bound of node ? [node] : [...(notice?.marks.keys() ?? [])]) {
      if (notice?.marks.delete(bound)) this.#unmark(bound, id);
    }
  }

  /** Marks a node by itself, whatever the red points say. */
  addNoticeImg(node: Node, position?: Point | null, scale?: number): void {
    const mark = this.#markOn(node);
    mark.bind(PLAIN, { ...position, scale });
    mark.show(PLAIN, true);
  }

  removeNoticeImg(node: Node): void {
    this.#unmark(node, PLAIN);
  }

  #notice(id: number): Notice {
    let notice = this.#notices.get(id);
    if (!notice) this.#notices.set(id, notice = new Notice());
    return notice;
  }

  #evaluate(id: number, notice: Notice, extra?: unknown): NoticeValue {
    notice.value = this.#ask(id, notice, extra) || (!notice.isLocked && [...notice.children].some((child) => this.isOn(child)));
    return notice.value;
  }

  #ask(id: number, notice: Notice, extra: unknown): NoticeValue {
    notice.isLocked = notice.module !== null && !UnlockMgr.Ins.checkPass(notice.module, false).allow;
    if (notice.isLocked) return false;
    try {
      const value = notice.check(extra) ?? false;
      return typeof value === 'number' ? Math.max(0, value) : value;
    } catch (error) {
      this.logError(`the check of red point ${NoticeType.getName(id)} failed`, error);
      return false;
    }
  }

  #draw(id: number, { marks, value }: Notice): void {
    for (const [node, mark] of marks) {
      if (node.isValid && this.order.has(node)) this.order.set(node, value!);
      else if (node.isValid) mark.show(id, value!);
      else {
        marks.delete(node);
        this.#unmark(node, id);
      }
    }
  }

  #markOn(node: Node): NoticeImg {
    let mark = this.#marks.get(node);
    if (!mark) {
      mark = PoolMgr.Ins.impl(NoticeImg);
      mark.attach(node);
      this.#marks.set(node, mark);
    }
    return mark;
  }

  #unmark(node: Node, reason: number): void {
    const mark = this.#marks.get(node);
    if (!mark) return;
    this.order.leave(node);
    mark.remove(reason);
    if (mark.isUsed) return;
    this.#marks.delete(node);
    PoolMgr.Ins.recover(mark);
  }
}
