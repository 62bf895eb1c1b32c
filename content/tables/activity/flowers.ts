/*
 * Offers one flower game under three codes, each with its own title, banner and verb, while gifts,
 * price and earnings stay the same. One sprout wakes one flower.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { FlowerConfig } from '#client/rules/flowers';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item } from '#content/tables/values';

/**
 * The three rows share this very object, so a change to it reaches all of them. Five gifts hide in
 * a bouquet, and the second list is paid when it is in full bloom.
 */
const content: FlowerConfig = [
  [[diamonds(10)], goldBags(1), [item(ITEM.heroSection, 5)], [diamonds(5)], [item(ITEM.gashaponTicket, 1)]],
  [diamonds(20), item(ITEM.heroSection, 15), ...goldBags(2)], 0, 0, 0, 0, [item(ITEM.sprout, 1)],
];

/**
 * The title is also the heading of the first help page, so it must differ from the second heading,
 * which would replace it.
 */
const bouquet = (code: number, title: string, banner: string, rider: string, deed: string): ActivityRows => ({
  code, title, banner, icon: 'seedling', rider, entrance: ENTRANCE.festival, priority: 46, content,
  earns: [earning(Deed.MixTask, 10, item(ITEM.sprout, 1), 10, '每得{0}点日活跃', '株花苗'), earning(Deed.HangUpSystemPassSection, 1, item(ITEM.sprout, 1), 5, '每往前闯{0}关', '株花苗')],
  help: {
    [title]: [`一株花苗${deed}一次，叫醒一朵打瞌睡的花。`, '礼物花周围连着藤的花都开了，礼物就是你的。'],
    满束: ['整束都开满，再得一份大礼，然后换上新的一束。'],
  },
});

/** The same bouquet in the three looks it has. */
export const flowerRows: ActivityRows[] = [
  bouquet(Activity.IWD_DogSendFlowers, '小狗送花', '花太多了，小狗都看不见路', 'hero_40', '栽培'),
  bouquet(1356, '春风送花', '风一吹，花就醒了', 'hero_40', '吹风'),
  bouquet(2356, '海边送花', '退潮了，花还没睡醒', 'hero_3', '赶海'),
];
