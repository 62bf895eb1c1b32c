import { BALLOON_X, Flight, FlightAct } from '#client/rules/runs/flight/Flight';
import type { Run } from '#client/rules/runs/Run';

/** Flies towards the next lantern and away from what is in the way; `care`: how far ahead he looks for that. */
export function fly(run: Run<Flight>, care = 260): void {
  const { game } = run;
  let rises = false;
  for (let step = 0; !game.isOver; step++) {
    if (step % 5 === 0) {
      const next = game.lamps.find(({ x }) => x > BALLOON_X - 20);
      const trouble = game.troubles.find(({ x, y }) => x > BALLOON_X - 60 && x < BALLOON_X + care && Math.abs(y - game.y) < 130);
      if (trouble && game.left && trouble.x > BALLOON_X + 130 && Math.abs(trouble.y - game.y) < 60) run.act(FlightAct.Throw);
      const aim = trouble ? (game.y > trouble.y || trouble.y < -220 ? trouble.y + 190 : trouble.y - 190) : next?.y ?? 40;
      const wants = game.y + game.speedY * 14 < Math.max(-330, aim);
      if (wants !== rises) run.act((rises = wants) ? FlightAct.Rise : FlightAct.LetGo);
    }
    run.pass(1 / 60);
  }
}
