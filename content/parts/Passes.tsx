import { Item } from '#parts/Item';
import { Picture } from '#parts/Picture';

/** For this size everything inside is placed. */
const FULL = 100;

/** A reward that glows while it waits, and bears a tick or a lock. */
export const Prize = ({ size = 76 }: { size?: number }) => (
  <node width={FULL} height={FULL} scale={size / FULL} SelectFilterItemDataComponent={{}}>
    <node name="setBlack" width={FULL} height={FULL}><Item name="vo" size={FULL} /></node>
    <node name="sp_effect" scale={0.9} GameSpine={{}} />
    <node name="img_got"><Picture name="chosenImg" width={46} height={46} /></node>
  </node>
);
