import { screen } from '#engine/screen';
import { Container } from 'pixi.js';

const prints = new Set<Container>();

/** Is made once and then drawn like any picture, until its `updateCacheTexture` is called. */
export function print(picture: Container): Container {
  const body = new Container({ children: [picture] });
  body.cacheAsTexture({ resolution: screen.pixelsPerUnit });
  prints.add(body);
  body.once('destroyed', () => prints.delete(body));
  return body;
}

/** In a larger window they would be blurred, and the device may forget them while the game is in the background. */
export function printAgain(): void {
  for (const body of prints) body.cacheAsTexture({ resolution: screen.pixelsPerUnit });
}
