import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarBattleStatus as Stage } from '#client/module/guildWar/GuildWarType';
import { GuildWarSubView } from '#client/module/guildWar/views/GuildWarSubView';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { ROUTES } from '#client/rules/guildWar';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

const UI = 'guild_war/new_ui/field';
const DAWN = 1.2;

/** The quilt itself: night and day, the ribbons in the colour of whoever has won them, and the cat. */
export class GuildWarMainBedSubView extends GuildWarSubView {
  @child(Node) accessor night!: Node;
  @child(GameSprite) accessor cat!: GameSprite;

  override initRunData(): void {
    this.night.opacity = this.#isAwake ? 0 : 255;
    this.#refresh();
  }

  override addEvents(): void {
    this.needs.listen(this.war, Event.GuildWarStatusUpdate, () => {
      const light = tween(this.night).to(DAWN, { opacity: this.#isAwake ? 0 : 255 }).start();
      this.needs.add(() => light.stop());
      this.#refresh();
    });
    this.needs.listen(this.war, Event.SelfGuildInfoUpdate, this.#refresh);
    this.needs.listen(this.war, Event.GuildWarRouteOver, this.#refresh);
  }

  /** Only who has an opponent stays up. */
  get #isAwake(): boolean {
    return this.war.getCurPhaseInfo().status === Status.Battle && this.war.opponent !== null;
  }

  #refresh(): void {
    this.cat.source = `${UI}/cat_${this.#isAwake ? 'awake' : 'asleep'}`;
    for (const route of ROUTES) {
      const isOver = this.war.getRouteStatueByRouteIndex(route) >= Stage.FightEnd;
      const result = isOver ? this.war.getRouteBattleRecordByRouteIndex(route)?.result : undefined;
      const held = result === Result.EBattleResultWin ? 'won' : result === Result.EBattleResultLose ? 'lost' : 'even';
      this.root.find(`lane_${route}`)!.getComponent(GameSprite)!.source = `${UI}/lane_${route}_${held}`;
    }
  }
}
