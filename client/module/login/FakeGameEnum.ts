import type { ViewClass } from '#client/extension/ui/UIMgr';

/** Games that stand in for this one where the remote switch `FakeGame` names them. */
export const FakeGameConfig: Readonly<Record<string, ViewClass>> = {};
