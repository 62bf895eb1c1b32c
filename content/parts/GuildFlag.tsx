import { Picture } from '#parts/Picture';
import type { NodeProperties } from '#prefab/vocabulary';

/** The banner of a guild: its sign on its ground. `names`: how the screen calls the two. */
export function GuildFlag({ ground = 'avatarBgImg', sign = 'avatarIconImg', ...place }: NodeProperties & { ground?: string; sign?: string }) {
  return (
    <node width={116} height={146} {...place}>
      <Picture name={ground} width={116} height={146} />
      <Picture name={sign} width={118} height={118} y={4} />
    </node>
  );
}
