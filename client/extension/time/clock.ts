let latest = 0;
let correction = 0;

/** The device's time in ms. It goes on where the device clock is set back, so that no timer waits for hours. */
function deviceTime(): number {
  const time = Date.now() + correction;
  if (time < latest) correction += latest - time;
  latest = Math.max(latest, time);
  return latest;
}

/** The one clock of the client. Tests put their own `now` here and move it frame by frame. */
export const clock = { now: deviceTime };
