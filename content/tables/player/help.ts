import { ModuleHelpLO } from '#client/config/lo/ModuleHelpLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { rowsOf } from '#tools/content/rows';

/** Besides modules: activities by their code + 100000, and the two notices of the recharge page. */
const PAYMENT_NOTICE = 100001;
const TRADE_NOTICE = 100002;

type Page = Record<string, string[]>;

const PAGES: [id: number, page: Page][] = [
  [Module.TouchGoldHand, {
    点金手: ['每点一次，立刻得到一份挂机金币。', '手气好时会暴击，金币翻倍。', '每天都有免费的次数，用完后可以花点券再点。'],
    翻倍: ['点完之后看一段广告，这次的金币再来一份。'],
  }],
  [Module.HeroGaCha, {
    招募: ['招财猫的肚子里装满灯笼，每盏里都有宠物或道具。', '每天有免费的一次，也可以用招募券，一次或连着十次。'],
    必得红将: ['一直没有遇到红将也不要紧：最多十次，必定来一位。'],
    重复的宠物: ['已经认识的宠物会化作他的碎片，可以用来升星。'],
  }],
  [Module.BattleFormation, {
    站位: ['前排先挨打，适合坦克和战士；后排更安全。', '拖动宠物可以换位置，拖下舞台或点一下就让他休息。'],
    队伍: ['主队在冒险里战斗，其他玩法可以使用各自的队伍。'],
  }],
  [Module.FriendHome, {
    料理: ['每个家园的锅里都煮着料理，派宠物去占下来，煮好就归你。', '别人也会来抢，记得留下能打的宠物看着锅。'],
    串门: ['捣乱和打扫都要花体力，都有奖励。', '家园太乱的时候没法开饭，要先打扫干净。'],
  }],
  [Module.Canyon, {
    规则: ['每周一开放新的峡谷，闯得越深，奖励越好。', '每过一关可以选一个增益，一直陪你到本次结束。', '宠物的生命不会自己恢复，倒下的伙伴要等下一次。'],
  }],
  [Module.TrialBoss, {
    规则: ['每天换一位首领，每天都要换一种打法。', '首领不会倒下，造成的伤害越高，奖励越多。', '只记录当天的最高伤害。'],
  }],
  [Module.DailyFortress, {
    规则: ['每种梦境只在固定的日子出现，星期天全部开放。', '第一次打过有额外奖励。'],
  }],
  [Module.Magical, {
    神器: ['每只宠物可以戴一件神器，神器给他属性，还会教他一招与生俱来的本领。', '集齐二十片神器残片，在背包里拼成一件，冒险和黑市都能找到残片。'],
    升级: ['喂灯油或用不上的神器。满级后多出来的经验会浪费。'],
    升星: ['把同名神器放进火炉，点亮四条词条，就升一颗星。没有名字的灯可以代替同品质的神器。'],
    刻印: ['橙色以上的神器可以改换词条，与生俱来的本领改不了。'],
    重生: ['等级和星级从头开始，喂过的全部退还，刻印留下。'],
  }],
  [PAYMENT_NOTICE, {
    资金结算: ['点券购买后立即到账，分为普通点券和绑定点券。', '付费时优先消耗绑定点券。', '点券没有使用期限，不能兑换成现金，也不能转给别人。'],
  }],
  [TRADE_NOTICE, {
    特定商交易: ['商品的价格以购买页面显示的为准，已含税。', '付款由您选择的支付平台完成，付款后立即提供商品。', '数字商品售出后不能退换；没有到账时请联系客服。'],
  }],
];

export const help = rowsOf(ModuleHelpLO, PAGES.map(([id, page]) => ({
  id, content: Object.entries(page).map(([title, items]) => ({ title, items })),
})));
