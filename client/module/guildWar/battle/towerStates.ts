import { BaseLog } from '#client/extension/log/BaseLog';
import type { TowerEntityVo } from '#client/module/guildWar/battle/entityVos';
import type { TowerEntity } from '#client/module/guildWar/battle/TowerEntity';
import { GuildTowerType, GuildWarBattleStatus as Stage } from '#client/module/guildWar/GuildWarType';

type Effect = readonly [animation: string, model: string];
type Art = { UI_Broken: Effect; UI_Normal: Effect; EFF_Burn: Effect; EFF_Halation: Effect; EFF_Boom: Effect };

const SPINES = 'guild_war/new_spine/';
const art = (model: string, boom: string, action: string): Art => ({
  UI_Broken: ['', ''],
  UI_Normal: ['', ''],
  EFF_Burn: ['daiji2', SPINES + model],
  EFF_Halation: ['daiji1', SPINES + model],
  EFF_Boom: [action, SPINES + boom],
});

/** What a tower shows: it stands, it sleeps before the battle, and it falls with a bang when its side is beaten. */
export class BaseTowerState extends BaseLog {
  static readonly ResMap: readonly Record<GuildTowerType, Art>[] = [
    {
      [GuildTowerType.Normal]: art('common_ta_02/common_ta_02', 'ui_guanjunliansai/ui_fangyuta_h3', 'ui_fangyuta_h'),
      [GuildTowerType.Highland]: art('ui_guanjunliansai/common_sj_02', 'ui_guanjunliansai/ui_fangyuta_l', 'ui_fangyuta_l'),
    },
    {
      [GuildTowerType.Normal]: art('common_ta_01/common_ta_01', 'ui_guanjunliansai/ui_fangyuta_h', 'ui_fangyuta_h'),
      [GuildTowerType.Highland]: art('ui_guanjunliansai/common_sj_01', 'ui_guanjunliansai/ui_fangyuta_hong', 'ui_fangyuta_hong'),
    },
  ];
  isComplete = false;
  #entity: TowerEntity | null;

  constructor(entity: TowerEntity, private readonly vo: TowerEntityVo) {
    super();
    this.#entity = entity;
    entity.show(this.#art.EFF_Halation[1]);
  }

  get #art(): Art {
    return BaseTowerState.ResMap[this.vo.team]![this.vo.towerType];
  }

  enter(status: Stage): void {
    const entity = this.#entity;
    const isBeaten = status >= Stage.FightEnd && !this.vo.isWin;
    const [standing] = this.#art.EFF_Halation;
    const [beaten] = this.#art.EFF_Burn;
    this.isComplete = true;
    entity?.playAction(isBeaten ? beaten : status === Stage.Waiting ? 'shuijiao' : standing, true, true);
    if (!isBeaten || status !== Stage.FightEnd) return;
    this.isComplete = false;
    const [action, model] = this.#art.EFF_Boom;
    entity?.boom(model, action, () => (this.isComplete = true));
  }

  dispose(): void {
    this.#entity = null;
    this.isComplete = false;
  }
}
