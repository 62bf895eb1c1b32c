/*
 * Turns the letters about caught pets, and the reasons why a pet's work ends, into the rows of two
 * tables. A letter is keyed by its type and by who won, and one entry holds the wording for up to
 * three readers. The names in braces are left unfilled here.
 */
import { FriendPetMailLO } from '#client/config/lo/FriendPetMailLO';
import { FriendPetWorkEndLO } from '#client/config/lo/FriendPetWorkEndLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { FriendPetMailType_Friend_Enum as Letter, FriendPetWorkEndReason_Friend_Enum as Reason } from '#client/proxy/proto/FriendProto';
import { rowsOf } from '#content/tables/rows';

const [WON, LOST] = [Result.EBattleResultWin, Result.EBattleResultLose];

/**
 * The same story as the pet reads it, as the master does, and as the one who had the pet before. `{pet}`, `{master}` and
 * `{other}` are their names.
 */
const LETTERS: [type: Letter, result: Result, title: string, pet: string, master: string, other?: string][] = [
  [Letter.CatchPet1, WON, '围裙已系好', '{master}打败了你。从今天起，你在他家厨房洗碗。', '你打败了{pet}。他系上围裙，来你家厨房上班了。'],
  [Letter.CatchPet1, LOST, '没抓着', '{master}想抓你去洗碗，被你赶了出去。', '你想抓{pet}来洗碗，没打过他。'],
  [
    Letter.CatchPet2, WON, '换了一间厨房', '{master}打败了{other}。你搬去他家厨房，碗还是那么多。',
    '你打败了{other}，把{pet}领回了自己的厨房。', '{master}打败了你，把{pet}领走了。',
  ],
  [
    Letter.CatchPet2, LOST, '没抢走', '{master}想把你领走，{other}没有答应。',
    '你想把{pet}领走，可没打过{other}。', '{master}想领走{pet}，被你打了回去。',
  ],
  [Letter.Rebel, WON, '围裙还你', '你打败了{master}，解下围裙，带着工钱回家了。', '{pet}打败了你，留下围裙，带着没交的工钱走了。'],
  [Letter.Rebel, LOST, '碗还没洗完', '你想离开{master}的厨房，可没打过他。', '{pet}想走，没打过你，又回去洗碗了。'],
  [Letter.Release, WON, '可以回家了', '{master}放你回家了。围裙留着做纪念吧。', '你放{pet}回家了。他走的时候把碗都摆好了。'],
  [Letter.Disturb, WON, '家里来过人', '{master}趁你不在，把你家弄得一团糟。', ''],
];

/**
 * Being a Record over the whole enum, this stops compiling when a reason is added without a text.
 */
const ENDS: Record<Reason, string> = {
  [Reason.Taken]: '被别人领走了',
  [Reason.Released]: '你放他回家了',
  [Reason.TimeOver]: '干满三天，回家了',
  [Reason.Rebelled]: '打败你，自己走了',
};

/**
 * A letter's code is its place in LETTERS plus one, so an entry put in the middle renumbers those
 * after it. A missing sixth element becomes an empty desc3. Object.entries hands the reasons back
 * as strings, hence the Number().
 */
export const petTables = [
  rowsOf(FriendPetMailLO, LETTERS.map(([type, result, title, desc1, desc2, desc3 = ''], index) =>
    ({ code: index + 1, type, result, title, desc1, desc2, desc3, array1: '', array2: '', array3: '' }))),
  rowsOf(FriendPetWorkEndLO, Object.entries(ENDS).map(([reason, desc]) => ({ reason: Number(reason), desc }))),
];
