import { CanyonAchievementLO } from '#client/config/lo/CanyonAchievementLO';
import { CanyonBuffPoolLO } from '#client/config/lo/CanyonBuffPoolLO';
import { CanyonLevelLO } from '#client/config/lo/CanyonLevelLO';
import { CanyonLO } from '#client/config/lo/CanyonLO';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { ITEM } from '#content/tables/items/codes';
import { habitatAt, lineup } from '#content/tables/modes/lineup';
import { diamonds, gold, item, steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

const STAGES = 30;
const STAGES_OF_A_BOSS = 5;

type Buff = [name: string, icon: string, color: Color, attribute: Attr, value: number, desc: string];

const { EColorTypeBlue: Blue, EColorTypePurple: Purple, EColorTypeOrange: Orange } = Color;
const BUFFS: Buff[] = [
  ['磨好的爪子', 'claws', Blue, Attr.Hurt, 1000, '伤害提高10%'],
  ['厚棉袄', 'leather-armor', Blue, Attr.FreeHurt, 1000, '受到的伤害减少10%'],
  ['好运硬币', 'clover', Blue, Attr.Crit, 1000, '暴击率提高10%'],
  ['热牛奶', 'milk-carton', Blue, Attr.BeCrue, 2000, '受到的治疗提高20%'],
  ['大嗓门', 'shouting', Purple, Attr.SkillHurt, 2000, '技能伤害提高20%'],
  ['滑溜溜', 'slipknot', Purple, Attr.Miss, 1200, '闪避率提高12%'],
  ['以牙还牙', 'fangs', Purple, Attr.AntiInjury, 1500, '反弹15%受到的伤害'],
  ['吸管', 'drink-me', Purple, Attr.SockBlood, 1500, '伤害的15%变成生命'],
  ['狮子的心', 'lion', Orange, Attr.Hurt, 2500, '伤害提高25%'],
  ['乌龟的壳', 'turtle-shell', Orange, Attr.FreeHurt, 2500, '受到的伤害减少25%'],
];

const buffs = BUFFS.map(([name, icon, color, attribute, value, desc], index): RowOf<typeof CanyonBuffPoolLO> => ({
  id: index + 1, name, desc, icon: `skill_${icon}`, color, attr: [[attribute, value]], weight: 60 - color * 10,
}));

export const canyonTables = [
  rowsOf(CanyonLO, steps(STAGES).map((id) => {
    const habitat = habitatAt(Math.floor((id - 1) / STAGES_OF_A_BOSS) * 3);
    const isBoss = id % STAGES_OF_A_BOSS === 0;
    return {
      id,
      // Levels are added to the one that the player's own progress gives.
      creeps: JSON.stringify(lineup(habitat, id, isBoss)),
      battleRound: isBoss ? 20 : 15,
      rewards: JSON.stringify([gold(5000 * id), item(ITEM.crystals[Math.floor(id / 7)]!, 1)]),
      fixedRewards: JSON.stringify(isBoss ? [diamonds(20), item(ITEM.awakening, id)] : []),
      positionType: 1,
      avatar: `bust_creep_${isBoss ? habitat.boss.code : habitat.creeps[0].code}`,
    };
  })),
  rowsOf(CanyonLevelLO, steps(30).map((level) => ({ level: level * 10, section: level * 10 - 5 }))),
  rowsOf(CanyonAchievementLO, steps(STAGES / STAGES_OF_A_BOSS).map((id) => ({
    id, stage: id * STAGES_OF_A_BOSS, rewards: [diamonds(20 * id), item(ITEM.awakening, 10 * id)],
  }))),
  rowsOf(CanyonBuffPoolLO, buffs),
];
