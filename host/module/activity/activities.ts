import type { ActivityKind } from '#host/module/activity/ActivityKind';
import { animalBoard } from '#host/module/activity/kinds/animalBoard';
import { blessing } from '#host/module/activity/kinds/blessing';
import { board } from '#host/module/activity/kinds/board';
import { bounties } from '#host/module/activity/kinds/bounties';
import { cans } from '#host/module/activity/kinds/cans';
import { cards } from '#host/module/activity/kinds/cards';
import { carnival } from '#host/module/activity/kinds/carnival';
import { cartRace, notes } from '#host/module/activity/kinds/cartRace';
import { community } from '#host/module/activity/kinds/community';
import { dailyTreat } from '#host/module/activity/kinds/dailyTreat';
import { dragonDance } from '#host/module/activity/kinds/dragonDance';
import { dumplings } from '#host/module/activity/kinds/dumplings';
import { enjoyPrivileges } from '#host/module/activity/kinds/enjoyPrivileges';
import { firstRecharge } from '#host/module/activity/kinds/firstRecharge';
import { flowers } from '#host/module/activity/kinds/flowers';
import { groupBuying } from '#host/module/activity/kinds/groupBuying';
import { honorTasks } from '#host/module/activity/kinds/honorTasks';
import { lanternFlight } from '#host/module/activity/kinds/lanternFlight';
import { lanterns } from '#host/module/activity/kinds/lanterns';
import { limitedGifts } from '#host/module/activity/kinds/limitedGifts';
import { liveStream } from '#host/module/activity/kinds/liveStream';
import { logins } from '#host/module/activity/kinds/logins';
import { magpie } from '#host/module/activity/kinds/magpie';
import { newFirstRecharge } from '#host/module/activity/kinds/newFirstRecharge';
import { newRole } from '#host/module/activity/kinds/newRole';
import { passes } from '#host/module/activity/kinds/passes';
import { passGifts } from '#host/module/activity/kinds/passGifts';
import { pillowJump } from '#host/module/activity/kinds/pillowJump';
import { intimacyGifts, popularHeroes, redPackets } from '#host/module/activity/kinds/presents';
import { pricedGifts } from '#host/module/activity/kinds/pricedGifts';
import { rechargeDays } from '#host/module/activity/kinds/rechargeDays';
import { rechargeTargets } from '#host/module/activity/kinds/rechargeTargets';
import { recruits } from '#host/module/activity/kinds/recruits';
import { runeSwap } from '#host/module/activity/kinds/runeSwap';
import { singleOffers } from '#host/module/activity/kinds/singleOffers';
import { smallGift } from '#host/module/activity/kinds/smallGift';
import { snowmen } from '#host/module/activity/kinds/snowmen';
import { sprint } from '#host/module/activity/kinds/sprint';
import { stages } from '#host/module/activity/kinds/stages';
import { taskCycles } from '#host/module/activity/kinds/taskCycles';
import { bindPhone, install } from '#host/module/activity/kinds/thanks';
import { triggerGifts } from '#host/module/activity/kinds/triggerGifts';
import { vipPrivilege } from '#host/module/activity/kinds/vipPrivilege';
import { weekCard } from '#host/module/activity/kinds/weekCard';
import { wheel } from '#host/module/activity/kinds/wheel';
import { wishGifts } from '#host/module/activity/kinds/wishGifts';

/** How the activities work. A new one adds its line. */
export const activities: readonly ActivityKind[] = [
  animalBoard,
  blessing,
  board,
  bounties,
  cans,
  cards,
  carnival,
  community,
  cartRace,
  dailyTreat,
  dragonDance,
  dumplings,
  enjoyPrivileges,
  firstRecharge,
  flowers,
  magpie,
  groupBuying,
  honorTasks,
  lanternFlight,
  lanterns,
  limitedGifts,
  liveStream,
  logins,
  newFirstRecharge,
  newRole,
  notes,
  passes,
  passGifts,
  pillowJump,
  intimacyGifts,
  popularHeroes,
  redPackets,
  pricedGifts,
  rechargeDays,
  rechargeTargets,
  recruits,
  singleOffers,
  runeSwap,
  smallGift,
  snowmen,
  sprint,
  stages,
  taskCycles,
  bindPhone,
  install,
  triggerGifts,
  vipPrivilege,
  weekCard,
  wheel,
  wishGifts,
];
