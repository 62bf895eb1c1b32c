/*
 * Holds the wording of the letters that the game sends, and makes one row of title and text for
 * each kind. `LETTERS` is written as tuples for easy reading, and the last line only gives their
 * parts the names of the columns. Numbers typed into the letters, such as the seven evenings of
 * the guild war or the arena's opening at ten, aren't drawn from the rules, and the test of the
 * help pages doesn't look at them. Whoever changes those rules has to change the letters by hand.
 */
import { MailLO } from '#client/config/lo/MailLO';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { rowsOf } from '#content/tables/rows';

/**
 * What the letters say, by kind: title and text. The sender's first value stands in place of `${0}`, the next of `${1}`;
 * `[text](https://…)` is a link. A kind without text brings its own along.
 */
const LETTERS: [kind: Mail, theme: string, content: string][] = [
  [Mail.EMailTypeSystem, '小镇来信', ''],
  [Mail.EMailTypeReward, '小镇的礼物', ''],
  [Mail.EMailTypePersonalMessage, '玩家来信', ''],
  [Mail.EMailTypeCreateRole, '欢迎来到小镇', '门后的信箱以后就是你的了。不在家时收到的东西，邮差都会塞进来，放多久都不会坏。'],
  [Mail.EMailTypeRechargeDuplicate, '多付的退给你', '「${0}」你已经有了，这一次付的钱换成等价的金券还给你。买别的礼包时，一张抵一元。'],
  [Mail.EMailTypeGuildKillReward, '一起打倒的', '联盟把${0}打趴下了。每个出过力的人都有份，这是你的。'],
  [Mail.EMailTypeGuildBossHurt, '首领伤害排名', '打${0}的时候，你的伤害排在第${1}位，大家给你鼓掌。'],
  [Mail.EMailTypeGuildWarWin, '枕头大战赢了', '对手：${0}。你们醒到了最后，今晚拿下${1}路，这是你的那一份。'],
  [Mail.EMailTypeGuildWarDraw, '枕头大战平手', '和${0}打到灯都快灭了，谁也没赢谁。你们拿下${1}路，这是你的那一份。'],
  [Mail.EMailTypeGuildWarLose, '枕头大战输了', '今晚是${0}手气更好，你们拿下${1}路。拍拍羽毛，明晚再来。'],
  [Mail.EMailTypeGuildWarRank, '枕头大战结算', '一周七个晚上，你的联盟排在赛区第${0}位。每个人都有份，这是你的。'],
  [Mail.EMailTypeGuildWarPlayer, '最能打的枕头', '这一周被你打下床的人，裁判一个一个数过了。这是你的名次该得的。'],
  [Mail.EMailTypeServerBossPlayerHurt, '王座空了', '${0}离开了王座。全镇数过伤害，你排在第${1}位，这是你的那一份。'],
  [Mail.EMailTypeServerBossGuildHurt, '联盟的战利品', '打${0}的时候，你的联盟排在第${1}位。大家凑在一起，把战利品分了。'],
  [Mail.EMailTypeAutoMergeAttachs, '邮差的包裹', '信箱塞满了，邮差把最早的几封信拆开，东西都装进了这个包裹，一件也没少。'],
  [Mail.EMailTypeSeasonArenaDailyRank, '昨晚的竞技场', '打烊的时候数了一遍名次，这是你的那一份。明天早上，门口又会有人等着。'],
  [Mail.EMailTypeSeasonArenaSeasonRank, '赛季结束', '看台空了，彩带还没扫完。你的名次值这些，下个赛季周一早上十点开场。'],
  [Mail.EMailTypeServerArenaRankRewards, '跨服赛季结束', '两个世界的裁判吵了半个晚上，终于算出了名次。这是你的那一份。'],
  [Mail.EMailTypeServerArenaRise, '升赛区了', '你打进了更高的赛区。那里的灯更亮，对手也更会打。'],
  [Mail.EMailTypeServerArenaDemotion, '换个赛区', '这个赛季名次靠后，先去低一个赛区歇口气。下次再打回来。'],
  [Mail.EMailTypeServerArenaNotJoin, '你的椅子空着', '跨服赛季打完了，你的名牌还挂在门口，没人动过。新赛季今晚就开，早点来热身。'],
  [Mail.EMailTypeServerArenaOffSeasonRewards, '隔壁世界的请帖', '两个世界的擂台刚换了一季。你还没来过，第一场的门票我们替你付了。'],
  [Mail.EMailTypeServerQualifying, '排位赛季结束', '整条街的窗户都关上了。爬到多高，就有多少谢礼；下个赛季从半山腰开始。'],
  [Mail.EMailTypeRankingTypeActivity23Player, '冲线了', '灯都亮着，全镇的人都来看最后一圈。你跑了第${0}名，这是你的那一份。'],
  [Mail.EMailTypeRankingTypeActivity23Guild, '一起加的油', '大家凑在一起，把联盟推到了第${0}名。每个出过力的人都有份。'],
  [Mail.EMailTypeValentineSendFlowers, '花榜第一名来信', '谢谢你的花！窗台都摆满了，只好分一点给你。'],
  [Mail.EMailTypeNewZoneBeachRebate, '沙滩收摊了', '雪人都化了，账本还在。你排在第${0}名，这是你的那一份。'],
  [Mail.EMailTypeRecruit7Day, '招募冲榜结束', '门槛收起来了。这三天你招来的朋友排在第${0}名，这是你的那一份。'],
  [Mail.EMailTypeColour7Day, '宝箱冲榜结束', '门槛收起来了。这三天你开的宝箱排在第${0}名，这是你的那一份。'],
  [Mail.EMailTypeExpeditionWholeCardMail, '从峡谷寄来', '星期天峡谷关门扫地。你们一路赢来的东西，狗神替你收好，一件不少地寄来了。'],
  [Mail.EMailTypeHonorOrderRewards, '电车上的行李', '战令换季了。你落在行李架上的东西，售票员一件件打包寄了过来。'],
  [Mail.EMailTypeActivityExpiredItemReturn, '活动收摊了', '「${0}」结束了。你做到了却没来领的，摊主一样样包好，托邮差送来了。'],
  [Mail.EMailTypeCommunityWelfare1, '茶馆的见面礼', '论坛就是街角那家茶馆。谢谢你来坐坐，这壶茶算我们的，点心你带走。'],
  [Mail.EMailTypeCommunityWelfare2, '跟上队伍了', '学舌在前面喊，你在后面跟，队伍又长了一个。这是给新来的见面礼。'],
  [Mail.EMailTypeCommunityWelfare3, '谢谢你告诉朋友', '你一开口，街上又多了几双脚印。每周第一次分享，都有这一份。'],
  [Mail.EMailTypeMonthCardReward, '终生卡的早餐', '终生卡的意思就是：每天早上都有你的一份，刮风下雨也一样。'],
  [Mail.EMailTypeFriendPet, '萌宠寄来的包裹', '萌宠打工挣的东西一天都没人来取，老板托邮差给你送来了。'],
];

/**
 * The kind is the key by which a letter is found, so it should stand in the list once. Texts pass
 * through unchanged: in single quotes `${0}` is plain text, while in backticks it would turn into
 * a bare 0 and the sender's value would have no place to go. For `EMailTypeGuildBossHurt` the
 * sender has to give the boss first and the place second; with 3 as the second value the letter
 * says 第3位.
 */
export const mails = rowsOf(MailLO, LETTERS.map(([key, theme, content]) => ({ key, theme, content })));
