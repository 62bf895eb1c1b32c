/*
 * Runs a game of shelves whose cans are opened for a price per ball. One operation does three
 * things, told apart by what is asked: go on to the next shelf, choose a prize for a shelf, or
 * throw. `opened` belongs to the current shelf only, while the choices in `picked` outlast it.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { knock, LAYERS, mayClimb, rewardsInCan, rowsOfLayer, type Burst, type CansData, type CansTold } from '#client/rules/events/cans';
import { did } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { numberIn } from '#host/module/activity/tools';

/** Cans on three shelves: a ball opens one, and what is in it falls when it bursts. */
export const cans = activityKind({
  codes: [Activity.NanGuaDeng],
  fresh: (): CansData => ({ poollayerK: 1, opened: {}, picked: Array<number>(LAYERS).fill(0) }),
  told: ({ config, data }): CansTold => ({
    ...data,
    gameJarShow: rowsOfLayer(config, data.poollayerK).map(([id]) => [id]),
    zMap: Object.values(data.opened),
  }),
  operate(run, asked) {
    const { data, config } = run;
    const { poollayerK: layer, opened } = data;
    if (asked.next) {
      demand(mayClimb(config, data), ErrorCode.NotNow);
      // Shelves count from 1 and start over: with three of them, 1 leads to 2 and 3 back to 1.
      data.poollayerK = (layer % LAYERS) + 1;
      // Places are numbered anew on each shelf, so old entries would make cans there look opened.
      data.opened = {};
      did(run.player, Deed.NanGuaDengFinishLevel);
      return {};
    }
    if (asked.layer !== undefined) {
      const [wanted, choice] = [numberIn(asked, 'layer'), numberIn(asked, 'choice')];
      // The shelf counts from 1, the choice from 0.
      demand(config[1][wanted - 1]?.[choice], ErrorCode.BadValue);
      // What has fallen can't be exchanged.
      demand(wanted !== layer || !mayClimb(config, data), ErrorCode.AlreadyDone);
      data.picked[wanted - 1] = choice;
      return {};
    }
    const all = rowsOfLayer(config, layer).map((_row, place) => place).filter((place) => opened[place] === undefined);
    // A can that is already open or doesn't exist leaves the list empty, which is refused below.
    const places = asked.all ? all : all.filter((place) => place === asked.can);
    demand(places.length, ErrorCode.BadValue);
    const fallen = places.map((place) => ({ place, row: knock(config, data, place, run.player.game.random) }));
    const [type, code, num] = config[0];
    // Three cans cost three balls, whether asked for together or singly.
    return {
      costs: [[type, code, num * places.length]],
      rewards: addedUp(fallen.flatMap(({ row }) => rewardsInCan(config, data, row))),
      drawn: { cans: fallen.map(({ place, row: [id] }) => [place, id]) } satisfies Burst,
    };
  },
});
