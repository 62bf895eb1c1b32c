/*
 * Sets up a score game played as Flight, each run begun from a seed, without a deed.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Flight } from '#client/rules/runs/flight/Flight';
import { scoreGame } from '#host/module/activity/scoreGame';

export const lanternFlight = scoreGame({ code: Activity.Activity6017, begin: (seed) => new Flight(seed) });
