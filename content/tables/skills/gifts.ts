/*
 * Lists the gifts of the canyon, each a passive skill together with a quality and a value that
 * says which team members can bear it. The skills are made with the same builders as those of the
 * enemies, so they need no rules of their own in this table. `fine`, `rare` and `precious` wrap a
 * finished skill into a `Gift`, and `GIFTS` collects the results when the module loads. Several
 * entries are meant to work in pairs through a buff that one gives and the other looks for, so the
 * numbers of such a pair are best weighed together.
 */
import { EAttrType_Battle_Enum, EBuffType_Battle_Enum as Buff } from '#client/proxy/proto/BattleProto';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { bearersOf, Bearers } from '#client/rules/canyon';
import { allies, anyEnemy, backEnemy, enemies, opponent, self, strongestEnemy, weakestAlly } from '#content/tables/skills/aims';
import {
  burn, detonate, firstAid, guard, hunter, mark, more, rage, rebirth, shield, thorns, toughSkin, wall,
} from '#content/tables/skills/buffs';
import {
  afterActive, afterNormal, atRoundEnd, atStart, bearing, everyRounds, kills, lifeBelow, marked, odds, onHit, passive, whenAllyFalls, whenHit,
} from '#content/tables/skills/conditions';
import { give, heal, hit, mend, perBattle, perRound } from '#content/tables/skills/effects';
import { brings, casts, throws } from '#content/tables/skills/looks';
import { WHOLE_BATTLE, type Skill } from '#content/tables/skills/sketch';

/**
 * Attributes for `more`, the only builder here that takes them. Buff kinds come from the other
 * enum, imported as `Buff`, and serve `marked` and `bearing`, which look for a buff that is
 * already there.
 */
const { Atk, Speed, Crit, CritHurt } = EAttrType_Battle_Enum;
/**
 * Ready-made values for the `bearers` of a gift. Those for a single profession come from
 * `bearersOf`, and both kinds go into the same number field, so the entries below can mix them
 * freely.
 */
const { Everybody, Front, Back } = Bearers;

/** What the canyon's people give to those who get on: who of the team can use it, and what it does for him. */
export type Gift = { bearers: number; quality: 3 | 4 | 5; skill: Skill };

/**
 * The three makers differ only in the quality they fix: 3 here, then 4 and 5. Choosing a maker is
 * thus the whole choice of quality, and moving a gift up or down means changing one word while its
 * skill stays as it is.
 */
const fine = (bearers: number, skill: Skill): Gift => ({ bearers, quality: 3, skill });
const rare = (bearers: number, skill: Skill): Gift => ({ bearers, quality: 4, skill });
const precious = (bearers: number, skill: Skill): Gift => ({ bearers, quality: 5, skill });
/**
 * A short name so that an entry reads as "rare, of this profession".
 */
const of = bearersOf;

/**
 * Mind which measure an entry uses. `mend` restores a share of the life that is missing: a bearer
 * with 600 of 1000 life has lost 400, so `mend(self, 35)` on `[atStart, lifeBelow(75)]` gives back
 * 140, and it would give nothing to one who is unhurt. `heal(allies, 160)` goes by the bearer's
 * attack instead, whatever the wounds. Conditions in one list narrow each other down, as with
 * `afterNormal` and `odds(65)`. Passives act once a round by default; `perRound(2, …)` raises
 * that, and `perBattle(1, …)` allows a single use in the whole fight.
 */
export const GIFTS: readonly Gift[] = [
  // For everybody.
  fine(Everybody, passive('磨好的爪子', 'claws_orange', atStart, give(self, more(Atk, 20)))),
  fine(Everybody, passive('厚棉袄', 'armor-vest_orange', atStart, give(self, wall(26, 6)))),
  fine(Everybody, passive('热牛奶', 'milk-carton_blue', atRoundEnd, brings('glass-of-milk'), mend(self, 8))),
  fine(Everybody, passive('提前叫早', 'ringing-alarm_red', atStart, give(self, more(Speed, 25), rage(50)))),
  rare(Everybody, passive('爆辣浓汤', 'camp-cooking-pot_orange', atStart, give(self, more(Atk, 24), more(CritHurt, 40)))),

  // Wounds stay in the canyon: some make something of them.
  fine(Everybody, passive('创可贴', 'first-aid-kit_red', [atStart, lifeBelow(75)], mend(self, 35))),
  rare(Everybody, passive('带伤上阵', 'strong_orange', [atStart, lifeBelow(65)], give(self, more(Atk, 60)))),
  rare(Everybody, perBattle(1, passive('最后一块饼干', 'eating_orange', [whenHit, lifeBelow(35)], mend(self, 50)))),
  rare(Everybody, passive('赢了再吃', 'meat_red', [onHit, kills], mend(self, 30), give(self, rage(40)))),

  // Who stands in front.
  fine(Front, passive('堵在门口', 'defensive-wall_grey', atStart, give(self, toughSkin(35, WHOLE_BATTLE)))),
  fine(Front, passive('带刺的围巾', 'porcupine_orange', atStart, give(self, thorns(60, WHOLE_BATTLE)))),
  rare(Front, passive('越挨越来劲', 'enrage_red', whenHit, give(self, more(Atk, 12, WHOLE_BATTLE, 8)))),
  rare(Front, passive('我替你挡着', 'guards_yellow', everyRounds(3), give(weakestAlly(1), guard(60, 3)))),
  precious(Front, passive('九条命', 'cat_dark', atStart, give(self, rebirth(80)))),

  // Who stands behind them.
  fine(Back, passive('站得高看得远', 'telescope_blue', atStart, give(self, more(Crit, 40)))),
  fine(Back, passive('后排的零食', 'sandwich_yellow', everyRounds(2), give(self, rage(50)))),
  rare(Back, passive('隔山打牛', 'boomerang_orange', [afterNormal, odds(60)], throws('boomerang'), hit(backEnemy(1), 160))),

  // Some want each other: what burns can be blown up, who is marked is hit by all, who sits in a box strikes out of it.
  fine(Everybody, passive('辣椒酱', 'flame_red', [onHit, odds(35)], give(opponent, burn(50, 3)))),
  rare(Everybody, passive('开窗通风', 'bright-explosion_red', [afterActive], casts('fire'), give(enemies, detonate(160)))),
  fine(Back, passive('画个圈圈', 'targeted_red', everyRounds(2), give(strongestEnemy(1), mark(35, 2)))),
  rare(Front, passive('打圈里那个', 'target-shot_red', [onHit, marked(Buff.Sign)], hit(opponent, 140))),
  fine(Everybody, passive('纸箱铠甲', 'shield_blue', everyRounds(3), give(self, shield(250, 2)))),
  rare(Everybody, passive('箱子里有人', 'shield-bash_red', [whenHit, bearing(Buff.Shield)], hit(opponent, 120))),

  // Each trade has a present of its own.
  rare(of(Profession.Warrior), passive('说好一起回家', 'shaking-hands_red', whenAllyFalls, give(self, more(Atk, 80), rage(100)))),
  rare(of(Profession.Enchanter), passive('大块头的怀抱', 'bear-face_orange', atRoundEnd, mend(weakestAlly(1), 20))),
  rare(of(Profession.Assassinator), passive('闻到味道了', 'hunter-eyes_red', atStart, give(self, hunter(90, WHOLE_BATTLE), more(Speed, 20)))),
  rare(of(Profession.Pastor), passive('魔法茶会', 'teapot_brown', afterActive, give(allies, rage(40)))),
  rare(of(Profession.Assistor), passive('多带了一份', 'heart-plus_red', everyRounds(2), heal(allies, 160))),
  rare(of(Profession.Shooter), perRound(2, passive('顺手再来一发', 'bow-arrow_orange', [afterNormal, odds(65)], throws('bow-and-arrow'), hit(anyEnemy(1), 180)))),
  precious(Everybody, passive('晨间浇水', 'drop_blue', atStart, give(self, firstAid(180, WHOLE_BATTLE), more(Atk, 20)))),
];
