import { GuildDailyActNumRewardLO } from '#client/config/lo/GuildDailyActNumRewardLO';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildProxy } from '#client/module/guild/GuildProxy';

/** The next of the day's rewards for what all members do together. */
export const nextActivity = (): GuildDailyActNumRewardLO | undefined =>
  GuildDailyActNumRewardLO.store.getValues().find(({ num }) => !GuildModule.Ins.playerGuild.actNumTargeted.includes(num));

/** All that the guild has reached. */
export function takeActivity(): void {
  const { actNum = 0 } = GuildModule.Ins.playerGuildDetail ?? {};
  if ((nextActivity()?.num ?? Infinity) > actNum) return;
  const reached = GuildDailyActNumRewardLO.store.getValues().filter(({ num }) => num <= actNum);
  GuildProxy.Ins.GetDailyActNumRewardRequest({ num: Math.max(...reached.map(({ num }) => num)) });
}

/** What the guild has reached together comes along. */
export function signIn(): void {
  if (!GuildModule.Ins.playerGuild.hasDevoted) GuildProxy.Ins.GuildDevoteRequest();
  takeActivity();
}
