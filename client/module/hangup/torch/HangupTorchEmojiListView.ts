import type { AttrPair } from '#client/config/lo/shapes';
import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { HangupTorchEmojiListLineCmp } from '#client/module/hangup/torch/HangupTorchEmojiListLineCmp';
import type { EmojiCell } from '#client/module/hangup/torch/HangupTorchEmojiListLineItemCmp';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';

const CELLS_OF_A_LINE = 4;

type Line = readonly EmojiCell[];

/** All emoji packs: what each adds, and the button that opens it, uses it, or puts it away. */
@RefClass
export class HangupTorchEmojiListView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangupTorchEmojiListView';
  @child(ScrollerListComponent, 'ScrollView') accessor lines!: ScrollerListComponent<Line>;
  @child(CommonButtonComponent) accessor btnUse!: CommonButtonComponent;
  @child(RoleSpine) accessor captain!: RoleSpine;
  @child(Node) accessor flight!: Node;
  private _curClickIndex = 0;
  private _usingCode = 0;

  override init(): void {
    this.lines.setItemComponent(HangupTorchEmojiListLineCmp);
  }

  override initRunData(): void {
    this.captain.source = SummonerUtils.getSummonerSkinPath();
    this._curClickIndex = this.getDefaultSelect();
    this.uppdateData();
  }

  override addEvents(): void {
    this.needs.tap(this.btnUse, this.onClick);
    this.needs.listen(HangUpModule.Ins, Event.EmojiChanged, this.uppdateData);
    this.needs.listen(HangUpModule.Ins, Event.EmojiActiveInfoChanged, this.uppdateData);
  }

  get #rows(): readonly SummonerEmojiLO[] {
    return SummonerEmojiLO.store.getValues();
  }

  uppdateData(): void {
    this.updateList();
  }

  getDefaultSelect(): number {
    return Math.max(0, this.#rows.findIndex(({ code }) => code === HangUpModule.Ins.hangupInfo?.emoji));
  }

  updateList(): void {
    const { hangupInfo, challengeInfo } = HangUpModule.Ins;
    const activated = new Set(hangupInfo?.activatedEmoji ?? []);
    const sectionId = challengeInfo?.sectionId ?? 0;
    this._usingCode = hangupInfo?.emoji ?? 0;
    if (!this.#rows[this._curClickIndex]) this._curClickIndex = 0;
    const cells = this.#rows.map(({ code, icon, unlockLevel }, index): EmojiCell => ({
      source: ResPathUtils.getShuzhiPath(icon),
      isChoose: index === this._curClickIndex,
      isUsing: code === this._usingCode,
      index,
      isActive: activated.has(code),
      isLock: sectionId <= unlockLevel,
      unlockLevel,
      cb: (at) => this.touchItemCallback(at),
      code,
    }));
    const lines = Array.from({ length: Math.ceil(cells.length / CELLS_OF_A_LINE) },
      (_, line) => cells.slice(line * CELLS_OF_A_LINE, (line + 1) * CELLS_OF_A_LINE));
    this.lines.replaceAll(lines);
    this.updateDescPart(this._curClickIndex);
  }

  findDataByIndex(index: number, lines: readonly Line[] = this.lines.dataProvider): EmojiCell | undefined {
    return lines[Math.floor(index / CELLS_OF_A_LINE)]?.[index % CELLS_OF_A_LINE];
  }

  updateDescPart(index: number): void {
    const cell = this.findDataByIndex(index);
    const row = this.#rows[index];
    if (!cell || !row) return;
    for (const shot of this.flight.getComponentsInChildren(GameSprite)) shot.source = cell.source;
    const [color, text] = this.#offer(cell);
    this.btnUse.color = color;
    this.btnUse.string = text;
    this.#describe('heroAttrItem1', i18n('伤害：'), `+${row.Click_damage}`);
    const [type, value] = Json.parse<AttrPair[]>(row.buff)?.[0] ?? [0, 0];
    this.#describe('heroAttrItem2', i18n('能力：'),
      `+${GeneralConfig.getAttrValue(type, value)}${GeneralConfig.getAttrSuffix(type)}${GeneralConfig.getAttrName(type)}`);
  }

  #describe(item: string, name: string, value: string): void {
    const node = this.ResBase.getNode(item);
    node.find('attrName')!.getComponent(GameLabel)!.string = name;
    node.find('attrValue')!.getComponent(GameLabel)!.string = value;
  }

  #offer(cell: EmojiCell): [BTN_COLOR, string] {
    if (cell.isLock) return [BTN_COLOR.GRAY, i18n`${cell.unlockLevel}关解锁`];
    if (this.#putsAway(cell)) return [BTN_COLOR.RED, i18n('卸 下')];
    return cell.isActive ? [BTN_COLOR.YELLOW, i18n('使 用')] : [BTN_COLOR.GREEN, i18n('激 活')];
  }

  /** A row with the code 0 stands for no emoji. */
  #putsAway({ code }: EmojiCell): boolean {
    return this._usingCode !== 0 && (code === this._usingCode || code === 0);
  }

  onClick(): void {
    const cell = this.findDataByIndex(this._curClickIndex);
    if (!cell || cell.isLock) return;
    if (this.#putsAway(cell)) this.useEmoji(0);
    else if (cell.isActive) this.useEmoji(cell.code);
    else this.actEmoji(cell.code);
  }

  touchItemCallback(index: number): void {
    if (index === this._curClickIndex) return;
    this._curClickIndex = index;
    this.updateList();
    HangUpModule.Ins.dispatchEvent(Event.EmojiSelectChanged);
  }

  useEmoji(emoji: number): void {
    HangUpSystemProxy.Ins.ChangeEmojiRequest({ emoji }, [{ emoji }]);
  }

  actEmoji(emoji: number): void {
    HangUpSystemProxy.Ins.ActivateEmojiRequest({ emoji }, [{ emoji }]);
  }

  // --- for the guide

  getTempSelectEmojiCode(): number {
    return this.findDataByIndex(this._curClickIndex)?.code ?? 0;
  }

  getEmojiElmByCode(code: number): Node | null {
    const index = this.#rows.findIndex((row) => row.code === code);
    const line = index < 0 ? null : this.lines.getItemByIndex(Math.floor(index / CELLS_OF_A_LINE));
    return line?.getComponent(HangupTorchEmojiListLineCmp)?.list.getItemByIndex(index % CELLS_OF_A_LINE) ?? null;
  }
}
