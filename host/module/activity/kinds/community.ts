import { ConstLO } from '#client/config/ConstLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { owe, type Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { numberIn, takeOnce } from '#host/module/activity/tools';

/** `days`: on how many he went to the forum, the `last` time on that day; `eventDt`: when he was last paid for sharing. */
type Data = { mails: number[]; eventDt: number; days: number; last: number; taken: number[] };

const visits = () => ConstLO.json<Entry[][]>('CommunityWelfare')!;

/** What a visit brings, by the letter that thanks for it. */
const VISITS: Partial<Record<Mail, () => Entry[]>> = {
  [Mail.EMailTypeCommunityWelfare1]: () => visits()[0]!,
  [Mail.EMailTypeCommunityWelfare2]: () => visits()[1]!,
};

/** Once a day, however often he reports it. */
function signIn({ data, player: { game: { clock } } }: Run<Data>): void {
  if (data.last >= clock.day) return;
  data.days++;
  data.last = clock.day;
}

/** Whoever visits the forum, follows the town's page or shares the game is thanked for it by letter. */
export const community = activityKind({
  codes: [Activity.GameCommunityTask],
  fresh: (): Data => ({ mails: [], eventDt: 0, days: 0, last: 0, taken: [] }),
  told: (run) => ({
    mails: run.data.mails,
    eventDt: run.data.eventDt,
    tasks: run.config[1].map(([code, , , taskSubType]) => ({ taskSubType, code, key: run.data.days, targeted: run.data.taken.includes(code) })),
  }),
  claim(run, asked) {
    const row = run.config[1].find(([code]) => code === numberIn(asked, 'code'));
    demand(row, ErrorCode.BadValue);
    const [code, [days], rewards] = row;
    demand(run.data.days >= days, ErrorCode.NotNow);
    takeOnce(run.data.taken, code);
    return { rewards };
  },
  operate(run, { mail, progress }) {
    const { data, player } = run;
    if (Array.isArray(progress)) {
      demand(progress.some((each) => Array.isArray(each) && each[0] === Deed.ActivityGameCommunitySignIn), ErrorCode.BadValue);
      signIn(run);
    } else if (mail === Mail.EMailTypeCommunityWelfare3) {
      demand(data.eventDt < player.game.clock.week, ErrorCode.AlreadyDone);
      data.eventDt = player.game.clock.now;
      owe(player, mail, ConstLO.json<Entry[]>('CommunityWelfareReward3')!);
    } else {
      const rewards = VISITS[mail as Mail];
      demand(rewards, ErrorCode.BadValue);
      takeOnce(data.mails, mail as Mail);
      owe(player, mail as Mail, rewards());
    }
    return {};
  },
});
