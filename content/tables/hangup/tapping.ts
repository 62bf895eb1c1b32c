/*
 * Two short lists become the rows of the turret table and the emoji table. The place of an entry
 * in its list decides its code and, by formula, its strength, price or unlocking, so the lists
 * hold just what can't be calculated. The order of the entries is therefore data: putting one in
 * the middle renumbers and rebalances those behind it.
 */
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const HOUR = 3600;
const FIRST_TURRET_SKILL = 1001;

/**
 * The fifth name gets code 5, speed 170, frequence 4 and skill 1005. Each name needs a dish at the
 * same place in ITEM.dishes, since that dish is its cost.
 */
const TURRETS = ['饭团弹弓', '热狗连发', '拉面水炮', '披萨飞盘', '大锅迫击炮', '蛋糕礼炮'];

type Pack = [picture: string, name: string, attribute: Attr, value: number];

/**
 * The picture goes into three resource names, with item_, bullet_ and strike_ in front. Click
 * damage grows with the square of the place: 5, 20, 45, up to 500 for the tenth.
 */
const PACKS: Pack[] = [
  ['smiling-face-with-sunglasses', '酷', Attr.Atk, 2000],
  ['face-with-tears-of-joy', '笑哭', Attr.Life, 20000],
  ['angry-face', '生气', Attr.Atk, 4000],
  ['face-blowing-a-kiss', '飞吻', Attr.Life, 40000],
  ['thinking-face', '思考', Attr.Hit, 100],
  ['sleeping-face', '犯困', Attr.Defence, 4000],
  ['star-struck', '崇拜', Attr.Crit, 100],
  ['face-vomiting', '受不了', Attr.CritHurt, 300],
  ['partying-face', '庆祝', Attr.Atk, 10000],
  ['exploding-head', '震惊', Attr.Hurt, 200],
];
/**
 * The first pack opens at 10, the second at 35, the tenth at 235.
 */
const SECTIONS_BETWEEN_PACKS = 25;

export const tappingTables = [
  rowsOf(HangUpTurretLO, TURRETS.map((name, index) => ({
    code: index + 1,
    name,
    speed: 110 + index * 15,
    // So many shots in 1.2 seconds: the quickest tap as often as a busy finger.
    frequence: 2 + Math.floor(index / 2),
    skill: FIRST_TURRET_SKILL + index,
    cost: [item(ITEM.dishes[index]!, 1)],
    time: 2 * HOUR,
  }))),
  rowsOf(SummonerEmojiLO, PACKS.map(([picture, jumpName, attribute, value], index) => ({
    code: index + 1,
    jumpName,
    icon: `item_${picture}`,
    Bullet_effect: `bullet_${picture}`,
    Strike_effect: `strike_${picture}`,
    Click_damage: 5 * (index + 1) ** 2,
    buff: JSON.stringify([[attribute, value]]),
    unlockLevel: 10 + index * SECTIONS_BETWEEN_PACKS,
  }))),
];
